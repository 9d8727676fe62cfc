import { appLink, signOnFor, webLink } from "../ssoLinks";

/** Where the activities of the commercial document lead. */
export const rewardLinks = {
  news: appLink("engagement/healthNewsFeedScreen"),
  devices: appLink("healthDashboard/manageDeviceSource/add"),
  plans: appLink("engagement/actionPlans/change"),
  assessment: signOnFor("WebMDAssessmentSSO", "WHRA"),
  rewards: signOnFor("rewardssso", "BEX"),
  calculators: webLink("https://savings.example.org/calculators"),
  education: webLink("https://savings.example.org/education"),
  retirement: webLink("https://savings.example.org/retirementplans"),
};
