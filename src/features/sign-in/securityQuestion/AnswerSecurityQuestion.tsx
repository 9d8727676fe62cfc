/*
 * Checks a member's answer to a security question during recovery and carries the user name it
 * yields to the next screen. The question comes from the recovery data in the app state, the typed
 * answer is held here, and the view only displays both. A submit sends them together; success
 * stores the user name and navigates, while a disabled account gets a dialog of its own that leads
 * out of the flow.
 */
import { formatText } from "../../../app/base/formatLabel";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import { contextSpecificLabels } from "../../../app/shared/memberContext";
import { ForgotUserNamePasswordActions } from "../../../navigation/actions";
import { FUP_VALIDATE_ANSWERS } from "../../../network/endpoints";
import { ServiceExceptions } from "../../../types/ServiceExceptions";
import { AnswerSecurityQuestionView } from "./AnswerSecurityQuestionView";

const PAGE = { name: "Answer Security Question" };

/** The question to a member who forgot the user name or password. */
export class AnswerSecurityQuestion extends NavigableComponent<object, { answer: string }> {
  state = { answer: "" };

  private onChangeAnswerText = (answer: string) => this.setState({ answer });

  private onPressSubmit = this.guarded(async () => {
    const { answer } = this.state;
    // The submit key of the keyboard gets here even when the button is disabled, so an empty
    // answer is stopped again.
    if (!answer) return;
    this.trackEvent(PAGE, "Submit Button");
    try {
      const username = await this.execute(FUP_VALIDATE_ANSWERS, {
        errorConfig: { showModal: (code) => code !== ServiceExceptions.ACCOUNT_DISABLED },
        payload: { ...this.appState.fupData.question, answer },
      });
      // Goes into the app state before the navigation, so the next screen can read it.
      this.appStateActions.fup.setUsername(username);
      this.navigate(ForgotUserNamePasswordActions.ANSWER_SECURITY_QUESTION_CONTINUE_PRESSED);
    } catch (failure) {
      // The general modal is suppressed for this code alone, and the dialog below takes its place.
      // After any other failure the screen stays as it is, with the answer still in the field.
      if (this.errorCodeOf(failure) === ServiceExceptions.ACCOUNT_DISABLED) this.showAccountDisabledModal();
    }
  });

  private showAccountDisabledModal() {
    const { accountDisabledModal, memberServicesLabel } = this.labels;
    // The wording for whom to call depends on the member context, so it is worked out when the
    // dialog opens.
    const memberServices = contextSpecificLabels(memberServicesLabel, this.appState.memberContext);
    GlobalModalHandler.show({
      bodyText: formatText(accountDisabledModal.body, memberServices),
      // A tap beside the dialog just closes it and leaves the member on this screen; the button
      // also navigates away.
      onPressBackdrop: () => GlobalModalHandler.hide(),
      onPressPrimaryButton: () => {
        this.trackEvent(PAGE, "Sorry Modal OK Button");
        this.navigate(ForgotUserNamePasswordActions.ACCOUNT_DISABLED_MODAL_OKAY_PRESSED);
        GlobalModalHandler.hide();
      },
      primaryButtonTitle: accountDisabledModal.primaryButtonTitle,
      title: accountDisabledModal.title,
    });
  }

  private onPressCancel = () => {
    this.trackEvent(PAGE, "Cancel Button");
    this.navigate(ForgotUserNamePasswordActions.FORGOT_USERNAME_PASSWORD_CANCELED);
  };

  render() {
    const { screenTitle, subHeading } = this.labels.fup.answerSecurityQuestion;
    return (
      <AnswerSecurityQuestionView
        answer={this.state.answer}
        heading={screenTitle}
        onChangeAnswerText={this.onChangeAnswerText}
        onPressCancel={this.onPressCancel}
        onPressSubmit={this.onPressSubmit}
        question={this.appState.fupData.question?.question}
        subHeading={subHeading}
      />
    );
  }
}
