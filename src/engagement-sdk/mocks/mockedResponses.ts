/*
 * Holds the table from which mockFetch answers, pairing a path, and often a method, with a fixed
 * payload or with a function that works the answer out. mockFetch searches it from the top, so
 * where a URL suits two entries the upper one wins. That is why narrower paths stand above broader
 * ones, such as "healthnews/categories" above "healthnews" and "actionplans/tasks/taskinfo" above
 * "actionplans". A new entry with a broad path belongs below the narrower ones, or it may take
 * their requests. A path may appear more than once when the method or the language tells the
 * entries apart.
 */
import {
  getActionPlanInfoMockResponse,
  getActionPlansMockResponse,
  getMockActionPlansTaskInfoResponse,
  putActionPlansMockResponse,
} from "./actionPlanAnswers";
import { getRandomChartDataResponse } from "./chartAnswers";
import { getMockDeviceTypesResponse, getMockSummaryResponse, updateMetricMapping } from "./deviceAnswers";
import { actionPlansContent } from "./payloads/actionPlans/actionPlansContent";
import { inAppContent } from "./payloads/actionPlans/inAppContent";
import { videoComponent } from "./payloads/actionPlans/videoComponent";
import { article } from "./payloads/activities/article";
import { challenge } from "./payloads/activities/challenge";
import { challengePlaceholder } from "./payloads/activities/challengePlaceholder";
import { achievements } from "./payloads/badges/achievements";
import { badgesContent, commercialBadgesContent } from "./payloads/badges/badgesContent";
import { cancerContent } from "./payloads/cancer/cancerContent";
import { clinicalContent } from "./payloads/clinical/clinicalContent";
import { deviceTexts } from "./payloads/devices/deviceTexts";
import { guidelinesContent } from "./payloads/guidelines/guidelinesContent";
import { explore } from "./payloads/healthNews/explore";
import { newsCategories } from "./payloads/healthNews/newsCategories";
import { categoryLabels, dashboardTexts, savedListLabels, whatsNewLabels } from "./payloads/healthNews/newsLabels";
import { newsTopics } from "./payloads/healthNews/newsTopics";
import { videoIds } from "./payloads/healthNews/videoIds";
import { interestsContent } from "./payloads/interests/interestsContent";
import { memberInterests } from "./payloads/interests/memberInterests";
import { commercialProgramCatalog } from "./payloads/programs/commercialProgramCatalog";
import { programCatalog } from "./payloads/programs/programCatalog";
import { programsQuery } from "./payloads/programs/programsQuery";
import { studentNotice } from "./payloads/programs/studentNotice";
import { commercialRewardsContent } from "./payloads/rewards/commercialRewardsContent";
import { incentiveActivities } from "./payloads/rewards/incentiveActivities";
import { incentives } from "./payloads/rewards/incentives";
import { milestones } from "./payloads/rewards/milestones";
import { pointsActivities } from "./payloads/rewards/pointsActivities";
import { rewardPrograms } from "./payloads/rewards/rewardPrograms";
import { rewardsContent } from "./payloads/rewards/rewardsContent";
import { selfReportingContent } from "./payloads/rewards/selfReportingContent";
import { PLAN_LIST, type RequestPattern } from "./takesRequest";

/**
 * Receives the request body first and the URL second, in the order in which mockFetch passes them;
 * the body is undefined when the request has none. The result is awaited, so the function may
 * return a promise, and it then goes to jsonResponse just as a fixed object does. Nothing catches
 * an error here, so a function that throws or rejects makes the mocked fetch reject too.
 */
type AnswerFunction = (body: string | undefined, url: string) => unknown;

/**
 * The language is compared exactly with the Accept-Language header, so "ES" fits a Spanish entry
 * while "es-US" does not. Take the two GET entries for ENGAGE_ACTION-PLANS_RN_V1: a request with
 * "ES" stops at the Spanish one, and a request with "EN" passes over it to the next, which names
 * no language. The Spanish entry has to stay first, because the other one would take Spanish
 * requests as well.
 */
export interface MockedResponse extends RequestPattern {
  /** Without one, any language is taken. */
  language?: "ES";
  /**
   * A fixed object is built once, when its module loads, and the same object serves each request
   * that the entry takes. The PUT for an activity, for example, reports SILVER and 123 points
   * whatever its body holds. A function is called anew for each request, which suits answers that
   * depend on the body or the URL.
   */
  response: object | AnswerFunction;
  /** For URLs of the commercial sites. */
  commercialResponse?: object;
}

/** The first entry that takes a request answers it, so the order counts. */
// biome-ignore format: one entry per line
export const mockedResponses: readonly MockedResponse[] = [
  { path: PLAN_LIST, method: "GET", response: getActionPlansMockResponse },
  { path: PLAN_LIST, method: "PUT", response: putActionPlansMockResponse },
  { path: "actionplans/tasks/taskinfo", method: "GET", response: getMockActionPlansTaskInfoResponse },
  { path: "actionplans/activities/activity", method: "PUT", response: { isSuccess: true, earnedBadge: "SILVER", earnedPoints: 123 } },
  { path: "actionplans", method: "GET", response: getActionPlanInfoMockResponse },
  { path: "actionplans", method: "POST", response: {} },
  { path: "articles", response: article },
  { path: "badges", method: "GET", response: achievements },
  { path: "challenges", response: challengePlaceholder },
  { path: "deviceTypes", response: getMockDeviceTypesResponse },
  { path: "DEVICE_INTEGRATION_RN_V1", response: deviceTexts.EN },
  { path: "ENGAGE_ACTION-PLANS_RN_V1", method: "GET", language: "ES", response: actionPlansContent.ES },
  { path: "ENGAGE_ACTION-PLANS_RN_V1", method: "GET", response: actionPlansContent.EN, commercialResponse: actionPlansContent.EN },
  { path: "HN_VIDEOS_ID_RN_V1", method: "GET", response: videoIds },
  { path: "Engage_Action_Plan_Video_Component", method: "GET", response: videoComponent },
  { path: "healthnews/categories", method: "GET", response: newsCategories },
  { path: "healthnews", method: "GET", response: newsTopics },
  { path: "HN_CATEGORY_RN_V1", method: "GET", response: categoryLabels.EN },
  { path: "MYHEALTH_DASHBOARD_RN_V1", method: "GET", response: dashboardTexts.EN },
  { path: "HN_EXPLORE_RN_V1", method: "GET", response: explore.EN },
  { path: "HN_SAVEDLIST_RN_V1", method: "GET", response: savedListLabels.EN },
  { path: "HN_WHATSNEW_RN_V1", method: "GET", response: whatsNewLabels.EN },
  { path: "bexincentives", method: "GET", response: incentives },
  { path: "bexactivities", method: "GET", response: incentiveActivities },
  { path: "interests", method: "GET", response: memberInterests },
  { path: "ENGAGE_MEMBER_INTERESTS_RN_V1", method: "GET", response: interestsContent.EN },
  { path: "ENGAGE_REWARDS_V1", method: "GET", response: rewardsContent.EN, commercialResponse: commercialRewardsContent },
  { path: "ENGAGE_SELF_REPORTING_V1", method: "GET", response: selfReportingContent.EN },
  { path: "ENGAGE_CLINICAL_V1", method: "GET", response: clinicalContent },
  { path: "mealplans", response: challenge },
  { path: "activities", response: pointsActivities },
  { path: "milestones", response: milestones },
  { path: "metricDeviceTypeMapping", method: "PUT", response: updateMetricMapping },
  { path: "metrics", response: getRandomChartDataResponse },
  { path: "rewards/programs", method: "GET", response: rewardPrograms },
  { path: "op=programs", method: "POST", response: programsQuery },
  { path: "ENGAGE_PROGRAMS_V1", method: "GET", response: programCatalog.EN, commercialResponse: commercialProgramCatalog },
  { path: "ENGAGE_BADGES_V1", method: "GET", response: badgesContent.EN, commercialResponse: commercialBadgesContent },
  { path: "PHG_RN_V1", method: "GET", response: guidelinesContent.EN },
  { path: "CANCER_RN_V1", method: "GET", response: cancerContent.EN },
  { path: "summary", response: getMockSummaryResponse },
  { path: "STUDENT_MVK_MODAL", method: "GET", response: studentNotice.EN },
  { path: "RN_EngageMessaging", method: "GET", response: inAppContent.EN },
];
