/*
 * Gives the shared item loading its article variant; state and tracking are inherited.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ActivityArticle } from "../../model/activityContent";
import { ContentTypeEnum } from "../../model/healthNews/contentHub";
import { HealthNewsItemViewModel } from "./HealthNewsItemViewModel";

export class HealthNewsArticleViewModel extends HealthNewsItemViewModel<ActivityArticle> {
  readonly contentType = ContentTypeEnum.Article;
  readonly route = EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE;

  protected fetchItem(topicId: string, author?: string) {
    // The promise is passed on uncaught, so that a failure reaches the `request` in the inherited
    // `load`.
    return this.services.activityContentService.getArticle(topicId, author);
  }
}
