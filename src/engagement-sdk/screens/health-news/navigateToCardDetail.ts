/*
 * Chooses where a tapped item leads, by its author first and by its content type second.
 */
import { Engagement } from "../../core/Engagement";
import type { EngagementSDK } from "../../core/EngagementSDK";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Topic } from "../../model/healthNews/topics";
import { SsoType } from "../../model/SsoPayload";
import { QURVANE } from "../../view-models/health-news/topicLists";

/** Opens an item on the screen for its kind, or on its own site. */
export function navigateToCardDetail(
  navigate: EngagementSDK["navigate"],
  { author, contentType, topicId, url }: Pick<Topic, "author" | "contentType" | "topicId" | "url">,
  hideActions?: boolean,
) {
  // This comes before the switch, so an item by this author opens its url through single sign-on
  // whatever its contentType. Without an Engagement instance nothing happens.
  if (author === QURVANE)
    return Engagement.instance?.ssoNavigate({ ssoSubType: "web", ssoType: SsoType.StaticLink, url });
  switch (contentType) {
    case "article":
    case "topic":
      return navigate(EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE, { params: { author, hideActions, topicId } });
    case "recipe":
      return navigate(EngagementRoutes.HEALTH_NEWS_DETAIL_RECIPE, { params: { hideActions, topicId } });
    case "video":
      return navigate(EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO, { params: { author, hideActions, topicId } });
    // An unlisted type is only logged, and the member stays on the current screen.
    default:
      Engagement.instance?.logger.log(`unknown content type ${contentType}`);
  }
}
