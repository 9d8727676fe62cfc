/*
 * Supplies the progress screen with its header texts and the active plan's tasks as transformed
 * steps, or an empty list without a plan.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";
import { type ActionPlanProgressStep, transformSteps } from "./transformSteps";

export class ActionPlanProgressViewModel extends ActionPlanBaseViewModel {
  get steps(): ActionPlanProgressStep[] {
    return transformSteps(this.state.activeActionPlan?.tasks ?? []);
  }

  get progressHeaderTitle(): string {
    return this.getString("completePlanTitle");
  }

  get progressHeaderDescription(): string {
    return this.getString("completePlanDesc");
  }

  load(actionPlanId?: string, refresh = false) {
    // Tracked before loading, so the name comes from the state held so far and is undefined when
    // that has no active plan.
    this.track(EngagementRoutes.ACTION_PLAN_PROGRESS, "view", { name: this.state.activeActionPlan?.planName });
    return super.load(actionPlanId, refresh);
  }
}
