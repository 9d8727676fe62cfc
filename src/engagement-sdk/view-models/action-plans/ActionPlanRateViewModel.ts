/*
 * Holds the chosen stars in the extra state and sends them together with the active plan's id.
 * Both exit buttons go through ratePlanAndNavigate, and they differ only in the route that
 * sendRating, in the base class, opens after the rating is accepted.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import { fillTemplate } from "../../utils/fillTemplate";
import { accepted } from "./accepted";
import { getTrackedPlanName } from "./getTrackedPlanName";
import { RatingViewModel } from "./RatingViewModel";

interface Extra {
  /** 1 to 5 stars. */
  rating: number;
}

/** Asks for the stars of a finished plan. The answer completes the plan. */
export class ActionPlanRateViewModel extends RatingViewModel<Extra> {
  /** "Get Active action plan." */
  get actionPlanName(): string {
    const planName = this.state.activeActionPlan?.planName;
    return fillTemplate(this.getString("rateActionPlanText"), { "{actionPlan}": planName });
  }

  get ratePlanImage(): string | undefined {
    return this.state.activeActionPlan?.images.card;
  }

  get confettiBg(): string | undefined {
    return this.state.data?.images.confettiBackground;
  }

  get clinicalProgramEnabled(): boolean {
    // False until a rating is chosen.
    return Boolean(this.state.extra.rating);
  }

  load(actionPlanId?: string, refresh = false) {
    // Drops the stars of an earlier visit, and with them the route that would make sendRating
    // ignore a new rating.
    this.setState({ extra: {} });
    this.track(Screen.actionPlansRate, "pelora | action plans | rate action plan", { id: actionPlanId }, "trackState");
    return super.load(actionPlanId, refresh);
  }

  onChooseRating(rating: number) {
    this.setExtraState({ rating });
  }

  onPickNewPlanPressed() {
    return this.ratePlanAndNavigate(EngagementRoutes.ACTION_PLAN_CHANGE);
  }

  onGoToDashboardPressed() {
    return this.ratePlanAndNavigate(EngagementRoutes.DASHBOARD);
  }

  async onGoToClinicalProgram() {
    this.engagement.logger.warn("onGoToClinicalProgram not implemented");
  }

  private async ratePlanAndNavigate(route: EngagementRoutes.ACTION_PLAN_CHANGE | EngagementRoutes.DASHBOARD) {
    const { activeActionPlan, extra } = this.state;
    // A rating of 0 counts as missing, like undefined.
    if (!activeActionPlan || !extra.rating) {
      return this.engagement.logger.error("Should not call this without a rating and an action plan.");
    }
    const request = { actionPlanId: activeActionPlan.actionPlanId, ratingFeedback: extra.rating };
    await this.sendRating(async () => {
      // A refused write throws here, so the completion is tracked only for an accepted rating, and
      // before the reward is worked out.
      const answer = await accepted(this.service.updateActionPlan(this.mbrUid, request));
      this.trackRateEvent();
      return answer;
    }, route);
  }

  private trackRateEvent() {
    // Takes the name back out of the filled sentence: "Get Active action plan." gives "Get
    // Active". A text of another form gives undefined, and a name that getTrackedPlanName doesn't
    // yield isn't tracked.
    const name = getTrackedPlanName(/^(.*) action plan\.$/i.exec(this.actionPlanName)?.[1]);
    if (name) this.track(Screen.actionPlansRate, `Action Plans - ${name} Plan Completion`);
  }
}
