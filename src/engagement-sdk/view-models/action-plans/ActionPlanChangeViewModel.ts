import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import { type ActionPlan, Status } from "../../model/actionPlans/ActionPlan";
import { ActionPlanSelectViewModel } from "./ActionPlanSelectViewModel";
import { getTrackedPlanName } from "./getTrackedPlanName";

export class ActionPlanChangeViewModel extends ActionPlanSelectViewModel {
  /** The plans that the member could change to. */
  get actionPlansList(): ActionPlan[] {
    return this.state.actionPlans.filter((plan) => !plan.isActive);
  }

  handleActivePlanSelected() {
    const name = getTrackedPlanName(this.state.activeActionPlan?.planName);
    if (name) this.track(Screen.actionPlanChange, `Action Plans - ${name} - Continue Button`);
    this.navigate(EngagementRoutes.ACTION_PLAN_PROGRESS);
  }

  onActionPlanTapped(plan: ActionPlan) {
    const action = plan.status === Status.COMPLETED ? "action_plan_start_again" : "action_plan_start";
    this.track(EngagementRoutes.ACTION_PLAN_CHANGE, action, { id: plan.actionPlanId });
    this.handlePlanSelected(plan);
  }
}
