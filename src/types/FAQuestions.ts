/** The entries of the frequent questions; each page that shows them chooses its own. */
export enum FAQuestions {
  CONTACT_US_NUMBER = 0,
  GET_USERNAME_PASSWORD = 1,
  USE_USERNAME_PASSWORD = 2,
  WHERES_MY_DOCTOR = 3,
}
