/*
 * Adds to the shared item loading what a video needs: the article's text joined with the id under
 * which the video service knows it.
 */
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { ActivityArticle } from "../../model/activityContent";
import { ContentTypeEnum } from "../../model/healthNews/contentHub";
import { HealthNewsItemViewModel } from "./HealthNewsItemViewModel";

interface VideoItem extends ActivityArticle {
  /** The id at the video service. */
  videoId?: string;
}

export class HealthNewVideoViewModel extends HealthNewsItemViewModel<VideoItem> {
  readonly contentType = ContentTypeEnum.Video;
  readonly route = EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO;

  protected async fetchItem(topicId: string, author?: string) {
    // Both requests run at once, and the failure of either fails the whole item.
    const [article, videos] = await Promise.all([
      this.services.activityContentService.getArticle(topicId, author),
      this.services.healthNewsContentService.getVideos(),
    ]);
    // A topic that isn't among the videos still loads, with `videoId` undefined.
    return { ...article, videoId: videos[topicId]?.id };
  }
}
