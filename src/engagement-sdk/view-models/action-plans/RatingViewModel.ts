import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ActionPlanUpdateResult } from "../../model/actionPlans/updates";
import { describeFailure } from "../../utils/describeFailure";
import { type EarnedReward, transformRewardResponse } from "../rewards/transformRewardResponse";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";

type NextRoute =
  | EngagementRoutes.ACTION_PLAN_CHANGE
  | EngagementRoutes.ACTION_PLAN_PROGRESS
  | EngagementRoutes.ACTION_PLAN_RATE
  | EngagementRoutes.DASHBOARD;

interface Sending {
  /** Shown before the member moves on. */
  reward: EarnedReward;
  /** Set once the rating is accepted. */
  routeName: NextRoute;
  updating: boolean;
}

/** Sends a rating once, shows what it has earned, and then moves on. */
export abstract class RatingViewModel<Extra> extends ActionPlanBaseViewModel<Extra & Sending> {
  onRewardDrawerClosePressed() {
    if (!this.state.extra.reward) return;
    this.setSending({ reward: undefined });
    this.moveOn();
  }

  protected async sendRating(send: () => Promise<ActionPlanUpdateResult>, routeName: NextRoute) {
    if (this.state.extra.updating || this.state.extra.routeName) return;
    const isOvertaken = this.watchTurn();
    this.setSending({ updating: true });
    try {
      const reward = await transformRewardResponse(this.engagement, await send());
      if (isOvertaken()) return;
      this.setSending({ reward, routeName, updating: false });
      if (!reward) this.moveOn();
    } catch (error) {
      this.engagement.logger.warn("Failed to send the rating ", describeFailure(error));
      if (isOvertaken()) return;
      this.setSending({ updating: false });
      this.setState({ error });
    }
  }

  private setSending(changes: Partial<Sending>) {
    this.setState({ extra: { ...this.state.extra, ...changes } });
  }

  /** The screens that led here are about what is finished now, so Back from the next one leads to the dashboard. */
  private moveOn() {
    const routeName: NextRoute | undefined = this.state.extra.routeName;
    if (!routeName) return;
    this.navigate(EngagementRoutes.DASHBOARD);
    if (routeName !== EngagementRoutes.DASHBOARD) this.navigate(routeName);
  }
}
