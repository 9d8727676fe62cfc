/*
 * Binds the shared multi-day page to meal plan content and reports the view. MultiDayPage loads
 * the plan through source, and the first of its levels goes to MealPlanDays; a plan without levels
 * shows no days.
 */
import { useEffect } from "react";
import { useContent, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { MealPlanDays } from "./MealPlanDays";
import { MultiDayPage } from "./MultiDayPage";

export function MealPlan() {
  const { mealPlanId } = useNavigationParams<EngagementRoutes.ACTION_PLAN_MEALPLAN>();
  const [source] = useViewModel("actionPlanMealPlan");
  const [activity] = useViewModel("actionPlanActivity");
  const { copyright } = useContent().actionPlans.mealPlan;
  const styles = useStyles().actionPlans.mealPlan;
  // Runs on mount and again for another plan id. It does not wait for the content, so a view is
  // tracked even when the load fails.
  useEffect(
    () => source.track(EngagementRoutes.ACTION_PLAN_MEALPLAN, "view", { id: mealPlanId }),
    [mealPlanId, source],
  );
  return (
    <MultiDayPage contentId={mealPlanId} copyright={copyright} source={source} styles={styles}>
      {({ levels: [level] }) =>
        level && (
          <MealPlanDays
            level={level}
            onPressRecipe={(recipe) => activity.onPressContentItem(recipe, activity.isActivityFromPreviousStep)}
          />
        )
      }
    </MultiDayPage>
  );
}
