/*
 * Reshapes the video component's content for the app: videos become a map by content id, cut down
 * to `id` and `title`, and the feedback parts move to the top level.
 */
import { expectPart } from "../../api/errors";
import type { ActionPlanVideoComponent, VideoComponentContent } from "../../model/actionPlans/videos";
import { pick } from "../../utils/answers";

export function transformVideosResponse(content: VideoComponentContent): ActionPlanVideoComponent {
  // `_default` wins when both keys are there.
  const { labels, buttons, videos, feedback } = expectPart(content._default ?? content.default, "video component");
  return {
    labels,
    buttons,
    videos: new Map(Object.entries(videos ?? {}).map(([contentId, video]) => [contentId, pick(video, "id", "title")])),
    feedbackLabels: feedback?.labels,
    feedbackButtons: feedback?.buttons,
  };
}
