import { BaseComponent } from "../../../../app/base/BaseComponent";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import { reportBug } from "../../../../app/shared/reportBug";
import { PrescriptionCartCheckout } from "../../../../types";
import { getPharmacyHelpNumber } from "../../../common/prescriptions";
import type { StepProps } from "../StepProps";
import { type Answer, withAnswer } from "./answers";
import { areQuestionsAnswered } from "./areQuestionsAnswered";
import { MedicaidSpecialtyQuestionsView } from "./MedicaidSpecialtyQuestionsView";
import { refreshQuestions } from "./refreshQuestions";

interface State {
  /** Until it is "loaded", the cart may hold the questions about other prescriptions. */
  status: "failed" | "loaded" | "loading";
}

/** The pharmacy's questions about the specialty prescriptions. The answers go into the cart, and with it into the order. */
export class MedicaidSpecialtyQuestions extends BaseComponent<StepProps, State> {
  state: State = { status: "loading" };

  private language = this.appState.selectedLanguage;

  /** What the member typed last. It reaches the cart only when they leave the field, but counts for the button at once. */
  private draft?: Answer;

  componentDidMount() {
    this.load();
  }

  componentDidUpdate() {
    const { selectedLanguage } = this.appState;
    if (selectedLanguage !== this.language) {
      this.language = selectedLanguage;
      this.load(); // the change has emptied the cart's questions
    }
    this.reportCompleteness();
  }

  private get questions() {
    return this.appState.prescriptionCart.specialty.specialtyQuestions;
  }

  private load = this.guarded(async () => {
    this.setState({ status: "loading" });
    try {
      await refreshQuestions(this, { showsErrorModal: false });
      this.setState({ status: "loaded" });
    } catch (failure) {
      reportBug(failure);
      // The callback doesn't run once the member has left the step.
      this.setState({ status: "failed" }, this.showErrorModal);
    }
  });

  private showErrorModal = () => {
    const { body, primaryButton, title } = this.labels.pharmacy.specialtyQuestions.errorModal;
    GlobalModalHandler.show({ bodyText: body, primaryButtonTitle: primaryButton, title });
  };

  private reportCompleteness() {
    const records = this.draft ? withAnswer(this.questions, this.draft) : this.questions;
    const { doseLeft } = this.labels.pharmacy.specialtyQuestions;
    this.props.onDisabledContinue(this.state.status !== "loaded" || !areQuestionsAnswered(records, doseLeft));
  }

  private handleAnswer = (answer: Answer) =>
    this.appStateActions.cart.setSpecialtyQuestions(withAnswer(this.questions, answer));

  private onType = (draft: Answer) => {
    this.draft = draft;
    this.reportCompleteness();
  };

  render() {
    const { status } = this.state;
    const { selectedSpecialtyPrescriptions } = new PrescriptionCartCheckout(this.appState.prescriptionCart);
    return (
      <MedicaidSpecialtyQuestionsView
        handleAnswer={this.handleAnswer}
        hasLoadFailed={status === "failed"}
        hasPrescriptions={selectedSpecialtyPrescriptions.length > 0}
        onPressRetry={this.load}
        onType={this.onType}
        pbmPhoneNumber={getPharmacyHelpNumber(this)}
        questions={status === "loaded" ? this.questions : undefined}
      />
    );
  }
}
