import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import type { Task } from "../../model/actionPlans/Task";

export const contentRoutes = {
  article: EngagementRoutes.HEALTH_NEWS_DETAIL_ARTICLE,
  recipe: EngagementRoutes.HEALTH_NEWS_DETAIL_RECIPE,
  video: EngagementRoutes.HEALTH_NEWS_DETAIL_VIDEO,
} as const;

/** A link in a challenge or a meal plan. */
export interface ContentItem {
  id: string;
  title: string;
  type: keyof typeof contentRoutes;
}

/** An article or a video offers Next Step only in a single-day step. */
export const getStepKind = (step: Task | undefined) => (step && step.duration > 1 ? "multi-day" : "single-day");
