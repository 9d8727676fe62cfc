/*
 * Gives the shared item loading its recipe variant; state and tracking are inherited.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ActivityRecipe } from "../../model/activityContent";
import { ContentTypeEnum } from "../../model/healthNews/contentHub";
import { HealthNewsItemViewModel } from "./HealthNewsItemViewModel";

export class HealthNewsRecipeViewModel extends HealthNewsItemViewModel<ActivityRecipe> {
  readonly contentType = ContentTypeEnum.Recipe;
  readonly route = EngagementRoutes.HEALTH_NEWS_DETAIL_RECIPE;

  /**
   * Leaves out the author that `load` passes: a recipe is asked for by its topic id alone.
   */
  protected fetchItem(topicId: string) {
    return this.services.activityContentService.getRecipe(topicId);
  }
}
