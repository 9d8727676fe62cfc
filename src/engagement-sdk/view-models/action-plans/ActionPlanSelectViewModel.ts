/*
 * Passes the id of the pressed plan to the setup screen as a route parameter; nothing is
 * registered at this point.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ActionPlan } from "../../model/actionPlans/ActionPlan";
import { ActionPlanBaseViewModel } from "./ActionPlanBaseViewModel";

export class ActionPlanSelectViewModel extends ActionPlanBaseViewModel {
  handlePlanSelected({ actionPlanId }: ActionPlan) {
    this.navigate(EngagementRoutes.ACTION_PLAN_SETUP, { params: { actionPlanId } });
  }
}
