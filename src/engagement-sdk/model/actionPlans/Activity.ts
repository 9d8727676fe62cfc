import type { Dayjs } from "../../../platform/dates";
import { equalsIgnoringCase } from "../../utils/answers";
import { withFields } from "../withFields";

export enum ActivityType {
  ARTICLE = "article",
  CHALLENGE = "challenge",
  MEALPLAN = "mealplan",
  VIDEO = "video",
}

export interface Feedback {
  questionId: string;
  question: string;
  response: string;
}

export interface ActivityFields {
  activityId: string;
  /** The id of the article, challenge, meal plan or video. */
  referenceId: string;
  activityType: ActivityType;
  /** The rating answers the first question. */
  feedback: Feedback[];
  /** As the server spells it, in any case; empty before the activity is started. */
  status: string;
  /** The days of its step. */
  duration: number;
  /** When the member started it. */
  createdTime?: Dayjs;
}

export class Activity extends withFields<ActivityFields>() {
  get isActive(): boolean {
    return equalsIgnoringCase(this.status, "active");
  }
}
