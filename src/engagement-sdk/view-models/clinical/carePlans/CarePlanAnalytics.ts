/**
 * Holds the analytics texts of the post-discharge care plan in two styles: lower-case paths joined
 * by bars for stages of the plan, and dashed titles for buttons and links. Members can be renamed
 * along with their uses, but a changed text counts as a different event.
 */
export enum CarePlanAnalytics {
  MY_HEALTH_DASHBOARD_VIEW_BUTTON = "My Health Dashboard - Post Discharge Care Plan - View Plan Link",
  VIEW_PLAN_BUTTON = "Care Plans - Post-Discharge Care - View Plan Button",
  CAREPLAN_START = "pelora | care plans | post discharge care | care plan start",
  CAREPLAN_OVERVIEW = "pelora | care plans | post discharge care | care plan overview",
  CAREPLAN_ARTICLE = "pelora | care plans | post discharge care | hospital discharge planning",
  ARTICLE_DONE_BUTTON = "Care Plans - Post-Discharge Care - Hospital Care Planning Goal - Done Button",
  ARTICLE_COMPLETED_BUTTON = "Care Plans - Post-Discharge Care - Hospital Care Planning Goal - Completed Button",
  TALK_NURSE_LINK = "Care Plans - Post-Discharge Care - Hospital Care Planning Goal - Talk to Nurse Link",
  GOAL_COMPLETED = "pelora | care plans | post discharge care | goal completed",
  MANAGE_MY_HEALTH = "Care Plans - Post-Discharge Care - Goal Completed - Manage My Health Button",
}
