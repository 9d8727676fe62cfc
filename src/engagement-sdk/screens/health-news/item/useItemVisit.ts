import { useEffect, useRef, useState } from "react";
import { createTapGuard } from "../../../../platform/interaction/createTapGuard";
import { useNavFocusEffect } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import type { ActivityItem } from "../../../model/activityContent";
import { ContentTypeEnum } from "../../../model/healthNews/contentHub";
import { type Liked, translateLiked } from "../../../model/healthNews/Liked";
import type { HealthNewsItemViewModel } from "../../../view-models/health-news/HealthNewsItemViewModel";
import { useHealthNewsCache } from "../useHealthNewsCache";

export type ItemVisit<Item extends ActivityItem = ActivityItem> = ReturnType<typeof useItemVisit<Item>>;

/**
 * A member's visit to an article, a recipe or a video: loads it at each focus, and reports the time spent when the
 * screen closes or, for a video, when it loses the focus.
 */
export function useItemVisit<Item extends ActivityItem>(viewModel: HealthNewsItemViewModel<Item>) {
  const params = useNavigationParams<EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE>();
  const { author, fromActionPlan, topicId } = params;
  const { contentType, route, state } = viewModel;
  const [details, { bookmarked, categoryText, liked }] = useViewModel("healthNewsDetails");
  const { save } = useHealthNewsCache();
  const screen = useRef(null);
  const [guardTap] = useState(createTapGuard);

  async function load() {
    const item = topicId && (await viewModel.load(topicId, author));
    if (!item || details.state.topicId !== topicId) return;
    details.setStatus(Boolean(item.isSaved), translateLiked(item.thumbStatus));
    await details.setCategoryText(item.categoryId);
  }

  function leave() {
    if (details.owner !== screen) return;
    // Time in front of an error is no reading.
    if (viewModel.state.item) void details.submitTimeTracked();
    details.reinitialize();
    viewModel.reinitializeState();
  }

  useNavFocusEffect(() => {
    if (!topicId) return;
    details.owner = screen;
    details.track(route, "view", { topicId });
    const step = contentType === ContentTypeEnum.Recipe ? undefined : params;
    void details.setContentAndLoad(topicId, contentType, !fromActionPlan, step);
    void load();
    return contentType === ContentTypeEnum.Video ? leave : undefined;
  }, [topicId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen's view-models stay the same while it is mounted.
  useEffect(() => leave, []);

  const isOwn = state.topicId === topicId;
  return {
    categoryText,
    /** Opened without an id, there is nothing to wait for. */
    error: topicId ? isOwn && state.error : "No topic",
    item: isOwn ? state.item : undefined,
    onPressNextStep: (image?: string) => details.onPressNextStep(image),
    params,
    reload: topicId ? () => void load() : undefined,
    toggles: {
      bookmarked,
      liked,
      onPressBookmark: (isSaved: boolean) =>
        void guardTap(async () => {
          details.onPressBookmark();
          if (topicId) void save({ contentType, topicId }, isSaved);
        }),
      onPressThumbsUpDown: (value: Liked) => void details.onPressThumbsUpDown(value),
    },
  };
}
