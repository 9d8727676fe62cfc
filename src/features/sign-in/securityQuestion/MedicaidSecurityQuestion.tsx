/*
 * Completes a sign-in by a security question. The first question of the member context is shown,
 * and the answer goes out with its id and the credentials kept from the step before. An accepted
 * answer marks the member as signed in, stores the new context and then runs the closing steps
 * shared with the code screen.
 */
import { formatText } from "../../../app/base/formatLabel";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { LOGIN_SECURITY_QUESTIONS } from "../../../network/endpoints";
import { showGenericError } from "../../common/forms/showGenericError";
import { completeSecondFactor } from "../shared/completeSecondFactor";
import { AnswerSecurityQuestionView } from "./AnswerSecurityQuestionView";

/** The question that completes a sign-in in place of a code. */
export class MedicaidSecurityQuestion extends NavigableComponent<object, { answer: string }> {
  state = { answer: "" };
  // Kept, because the accepted answer brings a new member context.
  private readonly question = this.appContext.state.memberContext.questions?.[0];

  componentDidMount() {
    // Without a question there is nothing to answer, so the member gets an error and is taken back
    // after it.
    if (!this.question) showGenericError(this.labels, () => this.navigateBack());
  }

  private onChangeAnswerText = (answer: string) => this.setState({ answer });

  private onPressSubmit = this.guarded(async () => {
    const { answer } = this.state;
    if (!answer) return;
    const { login, memberContext } = this.appStateActions;
    const { password, username } = this.appState.twoFactorAuthenticationData;
    // If the request fails, nothing below runs: the member isn't signed in, and the typed answer
    // stays for correction.
    const member = await this.execute(LOGIN_SECURITY_QUESTIONS, {
      payload: { answer, password, questionId: this.question?.id, saveCookie: false, username },
    });
    login.isLoggedIn(true);
    await memberContext.setMemberContext(member);
    await completeSecondFactor(this.appContext);
  });

  render() {
    const { answerSecurityQuestion, headerInfo } = this.labels.twoFactorAuthentication;
    // A missing first name can leave a space at the end of the heading, which trim removes.
    return (
      <AnswerSecurityQuestionView
        answer={this.state.answer}
        heading={formatText(headerInfo, this.appState.memberContext.memberInfo?.firstName).trim()}
        onChangeAnswerText={this.onChangeAnswerText}
        onPressCancel={() => this.navigateBack()}
        onPressSubmit={this.onPressSubmit}
        question={this.question?.question}
        subHeading={answerSecurityQuestion.subHeading}
      />
    );
  }
}
