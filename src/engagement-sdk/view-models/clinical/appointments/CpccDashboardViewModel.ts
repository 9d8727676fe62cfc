/*
 * Loads the member's eligibility entries, keeps those whose call type and status the app knows,
 * and sends a pressed entry to the screen that its status asks for. Loading publishes the entries
 * through the shared request handling, and navigation works from the entry it is given, not from
 * the state.
 */
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { AppointmentStatus, AppointmentType } from "../../../model/clinical/appointments";
import type { QuestionnaireEligibility } from "../../../model/clinical/questionnaires";
import { recordsOf } from "../../../utils/answers";
import { getReviewMove } from "./getReviewMove";

export interface CpccEligibilityEntry extends QuestionnaireEligibility {
  appointmentType: AppointmentType;
  status: AppointmentStatus;
}

/**
 * Both values are compared at run time, so an entry with a new type or status from the server is
 * left out of the list.
 */
const isKnownCall = (entry: QuestionnaireEligibility): entry is CpccEligibilityEntry =>
  Object.values(AppointmentType).some((type) => type === entry.appointmentType) &&
  Object.values(AppointmentStatus).some((status) => status === entry.status);

interface State extends LoadState {
  /** Empty while loading and after a failure. */
  entries: CpccEligibilityEntry[];
}

/** The calls with a pharmacist that the member has booked or is asked to book. */
export class CpccDashboardViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "Error in getting Eligibility Response Content";

  getInitialState(): State {
    return { entries: [], loading: true };
  }

  async load() {
    await this.request(
      async () => {
        const { questionnaires } = await this.services.cpccService.getEligibility();
        return { entries: recordsOf(questionnaires).filter(isKnownCall) };
      },
      { meanwhile: { entries: [] } },
    );
  }

  handleNavigation(entry: CpccEligibilityEntry) {
    const { appointmentType, status } = entry;
    // Taken off `engagement`, it is called without a `this` and must not rely on one.
    const { navigatePush } = this.engagement;
    const isReview = appointmentType === AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW;
    if (status === AppointmentStatus.UNSCHEDULED) {
      navigatePush({ params: { id: appointmentType }, routeName: EngagementRoutes.CPCC_SCHEDULE_APPOINTMENT });
    } else if (status === AppointmentStatus.SCHEDULED_QUESTIONNAIRE_DEFERRED && isReview) {
      // The reset comes before the push, so that the review doesn't open on what an earlier
      // questionnaire left in this view-model.
      this.engagement.getViewModel("questionDetail").resetViewModel();
      navigatePush(getReviewMove(entry));
    } else {
      // Also reached by a deferred questionnaire of another type of call. This route gets the type
      // as `appointmentType`, where scheduling gets it as `id`.
      navigatePush({ params: { appointmentType }, routeName: EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION });
    }
  }
}
