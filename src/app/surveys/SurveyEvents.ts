/** Events after which the survey SDK may show a survey. */
export enum SurveyEvents {
  /**
   * The values, not the member names, are what a caller of `launchSurvey` hands on to the SDK as
   * the event, so changing a value changes the event that is sent.
   */
  APP_LAUNCH = "app_launch",
  BENEFITS = "benefits_view",
  CHECK_SYMPTOMS = "check_symptoms",
  FIND_CARE = "find_care",
  FIND_A_DOCTOR = "find_doctors",
  ID_CARD = "id_card",
  ID_CARD_ERROR = "id_card_error",
  ID_CARD_FULL_SCREEN = "id_card_full_screen",
  LANDING_PAGE = "landing_page",
  NURSE_HELPLINE = "nurse_helpline",
  PLANNED_OUTAGE_MODAL = "planed_outage_modal",
  PRIMARY_DOCTOR = "primary_doctor",
  REGISTER = "register_here",
  REQUEST_CARD = "request_card",
  REQUEST_CARD_MODAL = "request_card_modal",
}
