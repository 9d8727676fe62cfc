/*
 * Supplies the button texts, codes, limits and query for in-app messages about action plans, in
 * each language.
 */
import { localized } from "../localized";

/**
 * Plain GraphQL text that is the same in each language. Its status values, notification types and
 * "queryMcid" repeat values in the labels below, so change both places together.
 */
const query = `{
  memberMessaging(
    mcid: "queryMcid"
    channel: { values: ["inAppNotification"] }
    status: { values: ["Inbox", "IARmnd", "IARTrggr", "IAActdUpn"] }
    ntfctnType: { values: ["NGNA", "NP"] }
    isUpdatedTms: true
  ) {
    messages {
      msg { id ntfctnIntent header desc buttons { title triggerStatus } stts { code name } createdTms lastUpdatedTms isRead }
    }
  }
}`;

/**
 * Only wording goes through t; codes and analytics names must not vary by language. The day limits
 * are strings, so convert them before doing sums.
 */
export const inAppContent = localized((t) => ({
  default: {
    labels: {
      yesBtn: t("Yes", "Sí"),
      noBtn: "No",
      closeBtn: t("Close", "Cerrar"),
      differentPlan: t("I want to try a different plan", "Quiero probar otro plan"),
      moreTime: t("I need more time", "Necesito más tiempo"),
      maybLater: t("Maybe later", "Quizás más tarde"),
      goalSet: "NP",
      noGoal: "NGNA",
      npDaysLimit: "14",
      ngnaDaysLimit: "45",
      days: "14",
      status: { yes: "IAActdUpn", later: "IARmnd", no: "IARTrggr", inbox: "Inbox" },
      nPAnalytics: {
        yes: "yesGoingModalActionPlans",
        diffPlan: "differentGoingModalActionPlans",
        needTime: "moreTimeGoingModalActionPlans",
        close: "closeGoingModalActionPlans",
      },
      nGnaAnalytics: {
        yes: "yesChangeModalActionPlans",
        maybLater: "maybeChangeModalActionPlans",
        no: "noChangeModalActionPlans",
        close: "closeChangeModalActionPlans",
      },
      actionPlanDashboardUrl: "my-health-dashboard/action-plan",
      allowedPages: "my-health-dashboard$|activity-tracking$|action-plan$|achievements$|programs$|for-you-recommended$",
      queryMcid: "queryMcid",
    },
    query,
  },
}));
