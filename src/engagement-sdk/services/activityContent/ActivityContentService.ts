/*
 * Fetches articles, recipes, challenges and meal plans, and passes each answer through its
 * transformer together with the service's context. Challenges and meal plans go through `getOrSet`
 * with a map of their own, while articles and recipes are requested on each call.
 */
import type { RequestOptions } from "../../api/EngagementFetch";
import { ActivityContentApi } from "../../api/tables/activityContentApi";
import type { ActivityChallenge, ActivityMealPlan } from "../../model/activityContent";
import { getOrSet } from "../../utils/getOrSet";
import { restService } from "../RestService";
import {
  transformArticleResponse,
  transformChallengeResponse,
  transformMealPlanResponse,
  transformRecipeResponse,
} from "./activityContentTransformer";

/** Challenges and meal plans are kept. Articles and recipes are not: they say whether the member has saved them. */
export class ActivityContentService extends restService(ActivityContentApi) {
  /**
   * Holds transformed challenges by id, for as long as this instance lives: nothing here removes
   * or renews an entry.
   */
  private readonly challenges = new Map<string, ActivityChallenge>();
  private readonly mealplans = new Map<string, ActivityMealPlan>();

  async getArticle(articleId: string, author?: string, options?: RequestOptions) {
    const answer = await this.api.activityContentControllerGetArticle({ articleId, author }, options);
    return transformArticleResponse(answer, this.context);
  }

  async getRecipe(recipeId: string, options?: RequestOptions) {
    const answer = await this.api.activityContentControllerGetRecipe({ recipeId }, options);
    return transformRecipeResponse(answer, this.context);
  }

  getChallenge(challengeId: string, options?: RequestOptions) {
    // `options` belongs to the request made in the callback, so it has no effect on a call that is
    // answered from the map.
    return getOrSet(this.challenges, challengeId, async () => {
      const answer = await this.api.activityContentControllerGetChallenge({ challengeId }, options);
      return transformChallengeResponse(answer, this.context);
    });
  }

  getMealPlan(mealplanId: string, options?: RequestOptions) {
    return getOrSet(this.mealplans, mealplanId, async () => {
      const answer = await this.api.activityContentControllerGetMealPlan({ mealplanId }, options);
      return transformMealPlanResponse(answer, this.context);
    });
  }
}
