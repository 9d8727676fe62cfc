/*
 * Assembles the tasks of six action plans, each from two themes and the shared meal plan. Only ids
 * and content types are taken from the English data, and ids are the same in Spanish. Everything
 * is computed once, when the module loads.
 */
import { type Plan, plans } from "../../payloads/actionPlans/plans";
import { type ActivityReference, type TaskInfo, taskInfo } from "../../payloads/actionPlans/taskInfo";
import { inEnglish } from "../../payloads/localized";
import { challengeIdOf, FIVE_DAY_CHALLENGE } from "./challenges";
import { library } from "./library";
import { mealPlan } from "./mealPlan";
import { type Theme, themes } from "./themes";

const { eating, cooking, moving, calm, sleep } = themes(inEnglish);

const challenge = (theme: Theme, number: number): ActivityReference => ["Challenge", challengeIdOf(theme, number)];
const threeDayChallenges = (theme: Theme) => theme.challenges.map((_, number) => challenge(theme, number));
const reading = (theme: Theme) =>
  theme.reading.map((name): ActivityReference => {
    // Whatever is not a video is labeled an article, so a theme's reading must not name a recipe.
    const { contentType, id } = library.EN[name];
    return [contentType === "video" ? "Video" : "Article", id];
  });

/** A plan begins with one theme and ends with another, so that no two of its tasks offer the same content. */
function planOf(plan: Plan, first: Theme, second: Theme): { plan: Plan; tasks: TaskInfo[] } {
  const fiveDays: ActivityReference[] = [
    challenge(first, FIVE_DAY_CHALLENGE),
    challenge(second, FIVE_DAY_CHALLENGE),
    ["Mealplan", mealPlan.EN.id],
  ];
  // The position here is the task number, counted from 1: task 3 offers both five-day challenges
  // and the meal plan. The two themes must differ, or tasks 1 and 5 would repeat each other.
  const offers = [threeDayChallenges(first), reading(first), fiveDays, reading(second), threeDayChallenges(second)];
  return { plan, tasks: offers.map((activities, index) => taskInfo(plan, index + 1, activities)) };
}

export const planTasks = [
  planOf(plans.eatHealthy, eating, cooking),
  planOf(plans.getActive, moving, calm),
  planOf(plans.reduceStress, calm, sleep),
  planOf(plans.sleepWell, sleep, calm),
  planOf(plans.loseWeight, eating, moving),
  planOf(plans.increaseEnergy, moving, sleep),
];
