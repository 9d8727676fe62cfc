/*
 * Sends the member's opt-out and, once it has worked, hides the questionnaire's dashboard card and
 * goes to the dashboard.
 */
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { QuestionnaireId } from "../../../model/clinical/questionnaires";

/** The member's wish never to be asked a questionnaire again. */
export class WelcomeScreenViewModel extends LoadingViewModel<LoadState> {
  protected override readonly failureMessage = "unable to opt out of the questionnaire";

  getInitialState(): LoadState {
    return {};
  }

  async callOptout(id: QuestionnaireId) {
    const hasWorked = await this.request(async () => {
      await this.services.clinicalService.callOptout(id);
      return {};
    });
    // After a failure the card and the screen stay, so the member can try again.
    if (!hasWorked) return;
    this.engagement.getViewModel("questionnaireDashboard").removeCardFromDashboard(id);
    this.navigate(EngagementRoutes.DASHBOARD);
  }

  clearError() {
    // Clears only the error and sends nothing.
    this.setState({ error: undefined });
  }
}
