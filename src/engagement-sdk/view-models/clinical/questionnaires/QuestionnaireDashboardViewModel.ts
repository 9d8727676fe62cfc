import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { type QuestionnaireEligibility, QuestionnaireId } from "../../../model/clinical/questionnaires";
import { recordsOf } from "../../../utils/answers";
import { describeFailure } from "../../../utils/describeFailure";
import { convertHoursOfOperation, isOpen } from "../../../utils/hoursOfOperation";
import { filterPrograms } from "../../programs/filterPrograms";
import { ClinicalAnalytics } from "./ClinicalAnalytics";

enum ProgramIds {
  /** Its phone and hours are the nurse line's. */
  CSMNGT = "CSMNGT",
}

/** `error` and `loading` are those of the eligibility check. */
interface State extends LoadState {
  /** What the member is due for, by the last check that was answered. */
  eligible?: QuestionnaireEligibility;
  /** A check has ended, well or not. */
  loaded: boolean;
  showCard: boolean;

  phone?: string;
  showLink: boolean;
  /** The nurse line is closed, so its link shows the hours and doesn't dial. */
  showPopup: boolean;
  workingHours?: string;
}

/** Whether the member is due for the check-in after a hospital stay, and how to reach the nurse line. */
export class QuestionnaireDashboardViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "unable to check which questionnaire is due";

  getInitialState(): State {
    return { loaded: false, showCard: false, showLink: false, showPopup: false };
  }

  /** Only the check-in has a check. */
  async load(questionnaireId: QuestionnaireId) {
    if (questionnaireId !== QuestionnaireId.Questionnaire_8) return;
    await this.request(
      async () => {
        const entry = await this.services.clinicalService.getEligibility();
        const isDue = Boolean(entry.id && entry.clinicalInfo);
        return { eligible: isDue ? entry : undefined, loaded: true, showCard: isDue };
      },
      { afterFailure: { loaded: true }, meanwhile: { loaded: false } },
    );
  }

  getEligibilityFor(questionnaireId: QuestionnaireId) {
    const { eligible, error } = this.state;
    return !error && eligible?.id === questionnaireId ? eligible : undefined;
  }

  handleNavigation(questionnaireId: QuestionnaireId, isRx: boolean) {
    this.track(EngagementRoutes.QUESTIONNAIRE, ClinicalAnalytics.DASHBOARD);
    this.engagement.navigatePush({
      params: { isRx, questionnaireId },
      routeName: EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW,
    });
  }

  removeCardFromDashboard(questionnaireId: QuestionnaireId) {
    if (this.state.eligible?.id === questionnaireId) this.setState({ showCard: false });
  }

  /** After a failure the nurse line stays as it was. */
  async getNurseContent() {
    try {
      const content = await this.services.programsContentService.getContent();
      const programs = await this.services.programsService.getPrograms(content);
      const { displayPrograms } = filterPrograms(programs, this.engagement.features.value);
      const { hours, phone } = displayPrograms.find(({ id }) => id === ProgramIds.CSMNGT) ?? {};
      const entries = recordsOf(hours?.regularHoursOfOperation);
      const lines = entries
        .map(convertHoursOfOperation)
        .map(([days, opens, closes, timeZone]) => `${days} ${opens}-${closes} ${timeZone}`);
      this.setState({
        phone,
        showLink: Boolean(phone),
        showPopup: Object.keys(hours ?? {}).length > 0 && !isOpen(entries),
        workingHours: [...new Set(lines)].join("\n"),
      });
    } catch (error) {
      this.engagement.logger.warn("Error fetching featured programs ", describeFailure(error));
    }
  }
}
