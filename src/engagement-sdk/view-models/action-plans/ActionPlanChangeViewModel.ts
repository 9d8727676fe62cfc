/*
 * Lists the plans a member could change to, beside the active one, and handles taps on either. The
 * texts come from the loaded data and are empty until then. A tap on the active plan leads to its
 * progress, while one on another plan is tracked and then handed to the selection logic of the
 * parent class.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import { type ActionPlan, Status } from "../../model/actionPlans/ActionPlan";
import type { Dialogs } from "../../model/actionPlans/ActionPlanMasterData";
import { ActionPlanSelectViewModel } from "./ActionPlanSelectViewModel";
import { getTrackedPlanName } from "./getTrackedPlanName";

export class ActionPlanChangeViewModel extends ActionPlanSelectViewModel {
  /** The plans that the member could change to. */
  get actionPlansList(): ActionPlan[] {
    return this.state.actionPlans.filter((plan) => !plan.isActive);
  }

  get badgeLinkText(): string {
    return this.getString("moreRewardsLinkTxt");
  }

  get badgeDialogInfo(): Dialogs | undefined {
    return this.state.data?.dialogs;
  }

  /** The list's own button is for a member without a plan. */
  get showButton(): boolean {
    return !this.state.hasActivePlan;
  }

  get buttonText(): string {
    return this.state.data?.listScreen.buttonText ?? "";
  }

  onActiveActionPlanTapped() {
    if (this.state.hasActivePlan) this.navigate(EngagementRoutes.ACTION_PLAN_PROGRESS);
  }

  handleActivePlanSelected() {
    const name = getTrackedPlanName(this.state.activeActionPlan?.planName);
    // A plan without a tracked name is left out of tracking, but the member still moves on.
    if (name) this.track(Screen.actionPlanChange, `Action Plans - ${name} - Continue Button`);
    this.navigate(EngagementRoutes.ACTION_PLAN_PROGRESS);
  }

  onActionPlanTapped(plan: ActionPlan) {
    // A completed plan counts as started again, a plan of any other status as started.
    const action = plan.status === Status.COMPLETED ? "action_plan_start_again" : "action_plan_start";
    this.track(EngagementRoutes.ACTION_PLAN_CHANGE, action, { id: plan.actionPlanId });
    this.handlePlanSelected(plan);
  }
}
