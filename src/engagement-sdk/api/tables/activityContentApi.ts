import type {
  ActivityArticle,
  ActivityChallenge,
  ActivityChallengeDay,
  ActivityMealPlan,
  ActivityRecipe,
} from "../../model/activityContent";
import type { Operations } from "../createClient";
import { json } from "../send";
import { ENGAGE } from "./paths";

export interface ImageAnswer {
  id: string;
  imageCrops?: { wide?: { large?: { height: number; uri: string; width: number } } };
}

type WithImages<Record> = Omit<Record, "image" | "imagePath" | "images"> & { images?: ImageAnswer[] };

export type ArticleAnswer = WithImages<ActivityArticle>;
export type RecipeAnswer = WithImages<ActivityRecipe>;
export type ChallengeDayAnswer = WithImages<ActivityChallengeDay>;
export type ChallengeAnswer = Omit<ActivityChallenge, "days" | "image"> & { days?: ChallengeDayAnswer[] };
export type MealPlanAnswer = Omit<ActivityMealPlan, "image"> & { image?: { imageId?: string } };

export const ActivityContentApi = {
  activityContentControllerGetArticle: {
    method: "GET",
    path: `${ENGAGE}/articles/{articleId}`,
    query: ["author"],
    read: json<ArticleAnswer>,
  },
  activityContentControllerGetChallenge: {
    method: "GET",
    path: `${ENGAGE}/challenges/{challengeId}`,
    read: json<ChallengeAnswer>,
  },
  activityContentControllerGetMealPlan: {
    method: "GET",
    path: `${ENGAGE}/mealplans/{mealplanId}`,
    read: json<MealPlanAnswer>,
  },
  activityContentControllerGetRecipe: { method: "GET", path: `${ENGAGE}/recipes/{recipeId}`, read: json<RecipeAnswer> },
} as const satisfies Operations;
