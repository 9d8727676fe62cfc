/*
 * Fetches one meal plan for the base class, whose load calls fetchContent and stores the result.
 * On the way, the first level is checked for element kinds outside the two lists, which are logged
 * but don't fail the load.
 */
import type { ActivityMealPlan, MealPlanLevel } from "../../model/activityContent";
import { MultiDayContentViewModel } from "./MultiDayContentViewModel";

const levelKinds = ["Photo", "TextBlock"];
const slotKinds = ["Recipe", "TextBlock", "TextList"];

/**
 * An element without a fieldName counts as "", which is in neither list, so it is reported too.
 */
const hasOthers = (elements: { fieldName?: string }[], kinds: string[]) =>
  elements.some(({ fieldName = "" }) => !kinds.includes(fieldName));

export class ActionPlanMealPlanViewModel extends MultiDayContentViewModel<ActivityMealPlan> {
  protected async fetchContent(id: string) {
    const mealPlan = await this.services.activityContentService.getMealPlan(id);
    if (mealPlan.levels[0]) this.logUnknownElements(mealPlan.levels[0]);
    return mealPlan;
  }

  /** The screen leaves them out. */
  private logUnknownElements({ days, uiElements }: MealPlanLevel) {
    const { logger } = this.engagement;
    const slotElements = days.flatMap(({ slots }) => slots).flatMap((slot) => slot.uiElements);
    if (hasOthers(uiElements, levelKinds)) logger.log("ERROR: unhandled meal plan level ui element type");
    if (hasOthers(slotElements, slotKinds)) logger.log("ERROR: unhandled day slot ui element type");
  }
}
