import type { ActivityMealPlan } from "../../model/activityContent";
import { MultiDayContentViewModel } from "./MultiDayContentViewModel";

export class ActionPlanMealPlanViewModel extends MultiDayContentViewModel<ActivityMealPlan> {
  protected fetchContent(id: string) {
    return this.services.activityContentService.getMealPlan(id);
  }
}
