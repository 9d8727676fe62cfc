import { asFlag, asNumber, recordOf } from "../../utils/readers";
import type { Feedback } from "./Activity";

export interface ActionPlanActivityStartRequest {
  actionPlanId: string;
  activityId: string;
  taskId: string;
}

export interface ActivityFeedbackRequest extends ActionPlanActivityStartRequest {
  /** One record, whose `response` is "yes" or "no". */
  feedback: Feedback[];
}

export interface ActionPlanRatingRequest {
  actionPlanId: string;
  /** 1 to 5 stars. */
  ratingFeedback: number;
}

export enum ActivityTypeEnum {
  Article = "article",
  Recipe = "recipe",
  Video = "video",
}

/** Reports what the member has read or watched. */
export interface ActionPlanContentRequest {
  activityType: ActivityTypeEnum;
  contentId: string;
}

export interface ActionPlanUpdateResult {
  /** The code of a badge level. */
  earnedBadge?: string;
  earnedPoints?: number;
  /** Only `false` is a refusal: an accepted write may leave it out. */
  isSuccess?: boolean;
}

export const asUpdateResult = recordOf<ActionPlanUpdateResult>({ earnedPoints: asNumber, isSuccess: asFlag });
