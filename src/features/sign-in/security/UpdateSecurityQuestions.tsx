/*
 * Lets the member pick questions, type answers and save them as a full set. Each edit replaces the
 * whole list of pairs and marks it unsaved; that mark enables Save and decides whether leaving
 * asks first. A successful save clears the mark and shows a banner on the same screen, while a
 * failed one goes to the owner's callback or leaves the screen.
 */
import { Keyboard } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { ProfileActions } from "../../../navigation/actions";
import { GET_SECURITY_QUESTIONS_PROFILE, UPDATE_SECURITY_QUESTIONS } from "../../../network/endpoints";
import { FormButtons, H1, ScreenLevelSuccess } from "../../../ui";
import { FlexFill } from "../../../ui/headers/FlexFill";
import { confirmLeaving, FormPage } from "../../common/forms";
import { areSecurityQuestionsValid, type QuestionAnswer, startPairs } from "../credentials/answerRules";
import { SecurityQuestionFields } from "../credentials/SecurityQuestionFields";
import { SecurityQuestionsSubHeading } from "../credentials/SecurityQuestionsSubHeading";

interface Props {
  /** Takes the place of the error modal and of leaving the screen. */
  failureCallback?: () => void;
  /**
   * Sets how many empty pairs the form starts with, read once when the screen is created; a later
   * change of the prop has no effect.
   */
  numberOfQuestions?: number;
  successCallback?: () => void;
}

interface State {
  /**
   * Any edit sets it, even one that restores the former text; only a successful save clears it.
   */
  hasUnsavedChanges: boolean;
  isSuccessBannerVisible: boolean;
  pairs: QuestionAnswer[];
}

/** A signed-in member replaces the security questions. The gateway doesn't tell the current ones. */
export class UpdateSecurityQuestions extends NavigableComponent<Props, State> {
  state: State = {
    hasUnsavedChanges: false,
    isSuccessBannerVisible: false,
    pairs: startPairs(this.props.numberOfQuestions),
  };

  componentDidMount() {
    // Gives the header's back button the same question as Cancel. The handler reads the state when
    // pressed, so it needn't be registered again after each edit.
    this.setNavigationParams({ onPressBack: this.onPressCancel });
  }

  private goBack = () => this.navigate(ProfileActions.UPDATE_SECURITY_QUESTIONS_CANCEL_PRESSED);

  private onPressCancel = () => confirmLeaving(this.state.hasUnsavedChanges, this.goBack);

  /**
   * Leaves the success banner alone: it goes when dismissed or at the next save.
   */
  private onChangeSecurityQuestions = (pairs: QuestionAnswer[]) => this.setState({ hasUnsavedChanges: true, pairs });

  private onPressSave = this.guarded(async () => {
    const { failureCallback, successCallback } = this.props;
    Keyboard.dismiss();
    this.onDismissSuccessBanner(); // a banner that stays is not announced again
    try {
      // The error modal shows only when no failureCallback is given. Answers are trimmed on the
      // way out, so " Biscuit " is sent as "Biscuit" while the field keeps what was typed.
      await this.execute(UPDATE_SECURITY_QUESTIONS, {
        errorConfig: { showModal: () => !failureCallback },
        payload: this.state.pairs.map(({ answer, question }) => ({ answer: answer.trim(), question })),
      });
      // With the mark cleared, Save is disabled until the next edit and leaving asks nothing. The
      // callback runs after this state is applied.
      this.setState({ hasUnsavedChanges: false, isSuccessBannerVisible: true }, successCallback);
    } catch {
      // Calls goBack and not onPressCancel, so the member isn't asked about the unsaved answers,
      // which are lost with the screen.
      (failureCallback ?? this.goBack)();
    }
  });

  private onDismissSuccessBanner = () => this.setState({ isSuccessBannerVisible: false });

  render() {
    const { primaryButtonTitle, screenTitle, successBanner } = this.labels.profile.updateSecurityQuestions;
    const { hasUnsavedChanges, isSuccessBannerVisible, pairs } = this.state;
    return (
      <>
        <ScreenLevelSuccess
          isVisible={isSuccessBannerVisible}
          message={successBanner.content}
          onDismissAlert={this.onDismissSuccessBanner}
          title=""
        />
        <FormPage>
          <H1>{screenTitle}</H1>
          <SecurityQuestionsSubHeading numberOfQuestions={pairs.length} />
          <SecurityQuestionFields
            getQuestionsFailureNavigation={ProfileActions.UPDATE_SECURITY_QUESTIONS_CANCEL_PRESSED}
            onChange={this.onChangeSecurityQuestions}
            questionEndpoint={GET_SECURITY_QUESTIONS_PROFILE}
            value={pairs}
          />
          <FlexFill />
          <FormButtons
            isPrimaryDisabled={!hasUnsavedChanges || !areSecurityQuestionsValid(pairs, this.labels)}
            onPrimaryButtonOnPress={this.onPressSave}
            onSecondaryButtonOnPress={this.onPressCancel}
            primaryButtonTitle={primaryButtonTitle}
            secondaryButtonTitle={this.labels.registration.securityQuestions.secondaryButtonTitle}
          />
        </FormPage>
      </>
    );
  }
}
