/*
 * Loads the security questions on mounting and hands them to the view that draws the fields. Only
 * the list of questions lives here; the chosen questions and answers belong to the parent and pass
 * through `value` and `onChange`.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { type NavigationActionName, RegistrationActions } from "../../../navigation/actions";
import { GET_SECURITY_QUESTIONS_REGISTRATION } from "../../../network/endpoints";
import { showGenericError } from "../../common/forms";
import { declineNotAuthorized } from "./declineNotAuthorized";
import { SecurityQuestionFieldsView, type SharedProps } from "./SecurityQuestionFieldsView";

interface Props extends SharedProps {
  /** Where the member goes when there are no questions to choose from. */
  getQuestionsFailureNavigation?: NavigationActionName;
  questionEndpoint?: typeof GET_SECURITY_QUESTIONS_REGISTRATION;
}

/** Security questions to choose and answer. It loads the questions, by default those of registration. */
export class SecurityQuestionFields extends NavigableComponent<Props, { securityQuestions: string[] }> {
  /**
   * Empty until the questions arrive, so the view has to cope with an empty list at first.
   */
  state = { securityQuestions: [] as string[] };

  componentDidMount() {
    const {
      getQuestionsFailureNavigation = RegistrationActions.SECURITY_QUESTIONS_FAILURE_MODAL_PRESSED,
      questionEndpoint = GET_SECURITY_QUESTIONS_REGISTRATION,
    } = this.props;
    // Used for the button and for a press beside the error notice, so both ways of closing it lead
    // to the same place.
    const leave = () => this.navigate(getQuestionsFailureNavigation);
    this.executeService(questionEndpoint, this.onLoaded, {
      errorConfig: {
        onPressBackground: leave,
        primaryButtonAction: leave,
        showModal: declineNotAuthorized(this.labels),
      },
      payload: this.appState.selectedLanguage,
    });
  }

  /**
   * An empty list counts as a failure even though the request succeeded, since there would be
   * nothing to choose from.
   */
  private onLoaded = (securityQuestions: string[]) => {
    if (securityQuestions.length) this.setState({ securityQuestions });
    else showGenericError(this.labels);
  };

  render() {
    const { answersInSecureTextField, onChange, validatorLabels, value } = this.props;
    return (
      <SecurityQuestionFieldsView
        answersInSecureTextField={answersInSecureTextField}
        onChange={onChange}
        securityQuestions={this.state.securityQuestions}
        validatorLabels={validatorLabels}
        value={value}
      />
    );
  }
}
