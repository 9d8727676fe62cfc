/*
 * Decides whether an item screen may go on, moves between the screens and leaves the questionnaire
 * by submitting, postponing or discarding. It holds no state of its own: items, answers and the
 * submit status live in the shared `questionDetail` view model, and each call brings its place as
 * a `Step`. Leaving empties that shared model, so whatever needs the items or answers, such as
 * tracking or the e-mail check, has to run first.
 */
import { AbstractViewModel } from "../../../core/AbstractViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { AppointmentType } from "../../../model/clinical/appointments";
import type { QuestionnaireItem } from "../../../model/clinical/questionnaires";
import type { QuestionnaireConfig, QuestionnaireEvent } from "./DigitalQuestionnaireConfig";

/** An item screen's place in its questionnaire. */
export interface Step {
  /** The call that the questionnaire prepares. */
  appointment?: { appointmentType: AppointmentType };
  config: QuestionnaireConfig;
  /**
   * Counts from 0 in the loaded `items`, including those that don't apply.
   */
  index: number;
  isRx?: boolean;
}

/** What the buttons of an item screen do: the way through a questionnaire, and the ways out of it. */
export class QuestionNavigationViewModel extends AbstractViewModel {
  getInitialState() {
    return {};
  }

  /** Whether Next, or on the last item Submit, would do anything. */
  canGoOn({ config, index }: Step): boolean {
    // With no applying item left, the button submits, which takes at least one given answer and no
    // mistyped one.
    if (this.detail.getNextIndex(index) === undefined) return this.detail.allowSubmitCall();
    // Only the first question can be required; later ones may be passed over unanswered.
    return index > 0 || !config.displayQuestionnaireFeatures.firstQuesRequired || this.detail.isAnsweredFor(0);
  }

  navigateToNextQuestion(step: Step) {
    if (!this.canGoOn(step)) return;
    const { appointment, config, isRx } = step;
    this.trackStep(step, "nextButton");
    // Items that don't apply are skipped: from index 1, with 2 and 3 disabled, the next screen
    // gets index 4.
    this.engagement.navigatePush({
      params: { appointment, index: this.detail.getNextIndex(step.index), isRx, questionnaireId: config.id },
      routeName: EngagementRoutes.DIGITAL_QUESTIONNAIRE,
    });
  }

  navigateToPreviousQuestion(step: Step) {
    this.trackStep(step, "previousButton");
    this.navigateBack();
  }

  async submit(step: Step) {
    const { detail } = this;
    // The status stays "sending" after a success until the reset, so a second press is also
    // ignored while the e-mail check runs.
    if (!detail.allowSubmitCall() || detail.state.submit === "sending") return;
    const { config, index, isRx } = step;
    // Submitting while a later item still applies counts as partial.
    const event = detail.getNextIndex(index) === undefined ? "submitButton" : "partialSubmitButton";
    // After a failure the member stays on the screen with the answers kept, and no event is
    // tracked.
    if (!(await detail.submitAnswer(config.id, isRx))) return;
    this.trackStep(step, event);

    const appointment = appointmentOf(step);
    // The e-mail check is awaited before the call because `navigateToAppointment` resets the
    // answers it reads.
    if (appointment) this.navigateToAppointment(appointment, await detail.hasNewEmailAddress());
    else this.navigateToCarePlan(config);
  }

  /**
   * Sends no answers, but an appointment still gets its confirmation, without the e-mail link.
   */
  doLater(step: Step) {
    this.trackStep(step, "laterButton");
    const appointment = appointmentOf(step);
    if (appointment) this.navigateToAppointment(appointment, false);
    else this.navigateToDashboard();
  }

  discard(step: Step) {
    this.trackStep(step, "partialCancelButton");
    this.navigateToDashboard();
  }

  /** Every way out leads over the dashboard, so that Back never returns to the emptied item screens. */
  navigateToDashboard() {
    // Moves away before the reset, since an item screen still in front would have no item left to
    // show.
    this.navigate(EngagementRoutes.DASHBOARD);
    this.detail.resetViewModel();
  }

  trackPageView({ analytics }: QuestionnaireConfig, item: QuestionnaireItem) {
    const text = analytics.questionnaire;
    if (!text) return;
    this.track(EngagementRoutes.DIGITAL_QUESTIONNAIRE, text);
    // The view is tracked twice, once for the questionnaire as a whole and once with the item's
    // link id.
    this.track(EngagementRoutes.DIGITAL_QUESTIONNAIRE, text, { "a.questionnaireScreen": item.linkId });
  }

  trackStep({ config: { analytics }, index }: Step, event: QuestionnaireEvent) {
    const { [event]: text, replacingKeyword } = analytics;
    if (!text) return;
    const linkId = this.detail.state.items[index]?.linkId ?? "";
    // The replacement is a function so that a "$" in a link id is taken literally: "q_KEY" with
    // the id "a$&" gives "q_a$&", where a plain string would give "q_aKEY".
    this.track(
      EngagementRoutes.DIGITAL_QUESTIONNAIRE,
      replacingKeyword ? text.replace(replacingKeyword, () => linkId) : text,
    );
  }

  private navigateToAppointment(appointment: NonNullable<Step["appointment"]>, showEmailLink: boolean) {
    this.navigateToDashboard();
    this.navigate(EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION, { params: { ...appointment, showEmailLink } });
  }

  /** Without a care plan to follow, the member stays on the dashboard. */
  private navigateToCarePlan({ displayQuestionnaireFeatures, id }: QuestionnaireConfig) {
    this.navigateToDashboard();
    const dashboard = this.engagement.getViewModel("questionnaireDashboard");
    // This state belongs to the dashboard's view model, so it outlasts the reset of the
    // questionnaire just above.
    const programCode = dashboard.state.eligible?.clinicalInfo?.programCode;
    if (!displayQuestionnaireFeatures.navigateToCarePlan || !programCode) return;
    dashboard.removeCardFromDashboard(id);
    this.navigate(EngagementRoutes.CAREPLAN_START, { params: { id: programCode } });
  }

  private get detail() {
    return this.engagement.getViewModel("questionDetail");
  }
}

/**
 * Undefined unless the questionnaire leads to an appointment and the step carries one; callers
 * then take their other way out.
 */
const appointmentOf = ({ appointment, config }: Step) =>
  config.displayQuestionnaireFeatures.navigateToAppointment ? appointment : undefined;
