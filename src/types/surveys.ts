/**
 * String values that tell a survey at login from one at purchase.
 */
export enum SurveyEvents {
  ON_LOGIN = "login",
  ON_PURCHASE = "purchase",
}
