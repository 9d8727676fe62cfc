/** The names of the two pages in analytics events. */
export enum Analytics {
  MY_REWARDS = "pelora | my health dashboard | my rewards | landing page",
  SELF_REPORTED = "pelora | my health dashboard | my rewards |  self reported",
}
