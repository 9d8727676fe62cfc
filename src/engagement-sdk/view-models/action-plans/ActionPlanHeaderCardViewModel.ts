/*
 * Turns taps on the header card of a plan into navigation. The target is a step, the progress, the
 * rating or the change of plan, and only the step needs a parameter, its id.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Task } from "../../model/actionPlans/Task";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";

export class ActionPlanHeaderCardViewModel extends ActionPlanBaseViewModel {
  handleMoveToActionPlan(step: Task) {
    this.navigate(EngagementRoutes.ACTION_PLAN_STEP, { params: { stepId: step.id } });
  }

  handleActionPlanProgress() {
    this.navigate(EngagementRoutes.ACTION_PLAN_PROGRESS);
  }

  handleActionPlanRates() {
    this.navigate(EngagementRoutes.ACTION_PLAN_RATE);
  }

  handleActionPlanChange() {
    this.navigate(EngagementRoutes.ACTION_PLAN_CHANGE);
  }
}
