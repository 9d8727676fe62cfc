import { recordOf } from "../../utils/readers";

export enum NotificationStatus {
  INBOX = "Inbox",
  REMINDER = "IARmnd",
  RETRIGGER = "IARTrggr",
  ACTEDUPON = "IAActdUpn",
}

export enum NotificationType {
  NO_PROGRESS = "NP",
  NO_GOAL_NO_ACTIONPLAN = "NGNA",
}

export interface InAppMessageButton {
  title: string;
  triggerStatus: NotificationStatus;
}

export interface InAppMessage {
  id: string;
  header: string;
  desc: string;
  buttons: InAppMessageButton[];
  notificationIntent: NotificationType;
  status?: { code: NotificationStatus; name: string };
  createdTms?: string;
  lastUpdatedTms?: string;
  isRead?: boolean | string;
}

export interface InAppMessageLabels {
  /** The message shows only while this is not empty. */
  showView?: string;
  yesBtn?: string;
  closeBtn?: string;
  tryDifferent?: string;
  later?: string;
  needMoreTime?: string;
  /** The current task id of a plan that awaits its rating. */
  planLevelFeedback?: string;
  /** Days, as text. */
  npDaysLimit?: string;
  ngnaDaysLimit?: string;
  status?: Record<"yes" | "later" | "no" | "inbox", NotificationStatus>;
  mobileAnalytics?: {
    NGNA?: Record<"Yes" | "later" | "Close" | "No", string>;
    NP?: Record<"Yes" | "different" | "time" | "Close", string>;
  };
}

export interface InAppContent {
  default?: {
    labels?: InAppMessageLabels;
    /** The GraphQL query for the member's messages; "queryMcid" stands for the member's id. */
    query: string;
  };
}

export const asInAppContent = recordOf<InAppContent>({
  default: recordOf({
    labels: recordOf({ mobileAnalytics: recordOf({ NGNA: recordOf({}), NP: recordOf({}) }), status: recordOf({}) }),
  }),
});
