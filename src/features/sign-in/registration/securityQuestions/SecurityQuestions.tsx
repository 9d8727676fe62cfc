/*
 * Collects the security questions and answers of a registration and stores them when the member
 * continues. What the screen shows comes from the local state once something is changed, and from
 * the app state otherwise. The heading, the fields and the check behind the primary button all
 * work on that one list.
 */
import { Keyboard } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { RegistrationActions } from "../../../../navigation/actions";
import { BodyCopy, FormButtons, H1, TextLink } from "../../../../ui";
import { FlexFill } from "../../../../ui/headers/FlexFill";
import { FormPage } from "../../../common/forms";
import { areSecurityQuestionsValid, type QuestionAnswer, startPairs } from "../../credentials/answerRules";
import { SecurityQuestionFields } from "../../credentials/SecurityQuestionFields";
import { SecurityQuestionsSubHeading } from "../../credentials/SecurityQuestionsSubHeading";
import { leaveForLogin } from "../../shared/leaveForLogin";

const PAGE = { name: "Registration - Security Questions" };

interface State {
  /** What is entered and not saved yet. */
  pairs?: QuestionAnswer[];
}

/** The step of registration in which the member chooses and answers security questions. */
export class SecurityQuestions extends NavigableComponent<{ numberOfQuestions?: number }, State> {
  state: State = {};

  /** Once saved, they may be changed on the edit step too. */
  private get pairs() {
    // The first change puts the full list into the state, which wins from then on. Until then the
    // list is built from the stored questions and numberOfQuestions.
    return this.state.pairs ?? startPairs(this.props.numberOfQuestions, this.appState.registrationData.questions);
  }

  private onPressSubmit = () => {
    Keyboard.dismiss();
    this.trackEvent(PAGE, "Next Button");
    // Reads the getter while the local entries are still there, so this has to come before they
    // are cleared.
    this.appStateActions.registration.setSecurityQuestions(this.pairs);
    // Makes the getter fall back to the app state. Otherwise a member who comes back after
    // changing the questions on the edit step would see the older local list.
    this.setState({ pairs: undefined });
    this.navigate(RegistrationActions.SECURITY_QUESTIONS_CONTINUE_PRESSED);
  };

  private onPressCancel = () => {
    this.trackEvent(PAGE, "Cancel Button");
    leaveForLogin(this);
  };

  /**
   * Neither stores nor clears the entries, so they stay in the state while this screen is mounted.
   */
  private onPressTermsOfUse = () => {
    this.trackEvent(PAGE, "Terms of Use Link");
    this.navigate(RegistrationActions.TERMS_OF_USE_PRESSED);
  };

  render() {
    const texts = this.labels.registration.securityQuestions;
    // Read once for the whole render, so the number in the heading matches the fields below it.
    const { pairs } = this;
    return (
      <FormPage>
        <H1>{texts.screenTitle}</H1>
        <SecurityQuestionsSubHeading numberOfQuestions={pairs.length} />
        <SecurityQuestionFields onChange={(changed) => this.setState({ pairs: changed })} value={pairs} />
        <BodyCopy>
          {formatText(texts.termsOfUse.bodyCopy)}
          <TextLink isUnderlined onPress={this.onPressTermsOfUse}>
            {texts.termsOfUse.termsOfUse}
          </TextLink>
        </BodyCopy>
        <FlexFill />
        <FormButtons
          isPrimaryDisabled={!areSecurityQuestionsValid(pairs, this.labels)}
          onPrimaryButtonOnPress={this.onPressSubmit}
          onSecondaryButtonOnPress={this.onPressCancel}
          primaryButtonTitle={texts.primaryButtonTitle}
          secondaryButtonTitle={texts.secondaryButtonTitle}
        />
      </FormPage>
    );
  }
}
