import { BaseComponent } from "../../../../app/base/BaseComponent";
import { type PharmacyPartialError, PrescriptionCartCheckout } from "../../../../types";
import { ScreenLevelAlert } from "../../../../ui";
import { PharmacyPartialErrorAlert } from "../../../common/orderCards";
import { ReviewOrderScreen } from "../ReviewOrderScreen";

const { REVIEW_PHARMACY, REVIEW_SPECIALTY, SPECIALTY_QUESTIONS } = ReviewOrderScreen;

interface Props {
  /** Its flags say which review shows the warning. */
  pharmacyPartialError?: Partial<PharmacyPartialError>;
  step: ReviewOrderScreen;
}

interface State {
  /** How many specialty prescriptions the member saw the questions for. Absent before the first visit. */
  reviewedCount?: number;
}

/** Tells that a half can't be ordered, or that the questions need another look. It stays mounted from step to step. */
export class StepAlerts extends BaseComponent<Props, State> {
  state: State = {};

  componentDidMount() {
    this.noteFirstVisit();
  }

  componentDidUpdate() {
    this.noteFirstVisit();
  }

  private get count() {
    return new PrescriptionCartCheckout(this.appState.prescriptionCart).selectedSpecialtyPrescriptions.length;
  }

  private noteFirstVisit() {
    if (this.props.step === SPECIALTY_QUESTIONS && this.state.reviewedCount === undefined) this.markReviewed();
  }

  private markReviewed = () => this.setState({ reviewedCount: this.count });

  render() {
    const { pharmacyPartialError: error = {}, step } = this.props;
    const { pharmacy } = this.labels;
    if ((step === REVIEW_PHARMACY && error.isPBMError) || (step === REVIEW_SPECIALTY && error.isSpecialtyError)) {
      const label = pharmacy[step].partialErrorMessage;
      return <PharmacyPartialErrorAlert key={step} label={label} pharmacyPartialError={error} />;
    }
    const { count } = this;
    const { reviewedCount = count } = this.state;
    if (step !== SPECIALTY_QUESTIONS || !count || count === reviewedCount) return null;
    return (
      <ScreenLevelAlert alertType="info" onDismissAlert={this.markReviewed}>
        {pharmacy.reviewOrder.specialtyQuestionsAlert}
      </ScreenLevelAlert>
    );
  }
}
