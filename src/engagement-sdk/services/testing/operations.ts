/*
 * Holds sample calls for the service operations, each with its expected result, and the answers
 * some of their requests need. The table is typed from Services itself, so its keys and arguments
 * follow the real method signatures. Arguments are given directly or fetched from the services
 * first, where an operation needs content that another one loads. The expected results rely on the
 * answers: a value changed in furtherAnswers usually has to change in the table too. Values used
 * by several entries are declared once, ahead of the table.
 */
import { dayjs } from "../../../platform/dates";
import { ActivityTypeEnum } from "../../model/actionPlans/updates";
import { AppointmentType, SlotStatus } from "../../model/clinical/appointments";
import { MetricInterval } from "../../model/devices/LocalDateRange";
import { MetricType } from "../../model/devices/MetricType";
import type { Services } from "../defaultServices";

/**
 * Gives the names of the methods that return a promise. The mapped type turns every other member
 * into never, and indexing it with all keys makes a union, from which never vanishes: { a: "a"; b:
 * never } yields just "a". The parameters are never[] because never fits any parameter type, so
 * methods match whatever arguments they take.
 */
type AsyncName<Service> = {
  [Name in keyof Service]: Service[Name] extends (...args: never[]) => Promise<unknown> ? Name : never;
}[keyof Service];

/** The arguments, or a function that fetches them; and what the result must match. */
export type Call<Args = unknown[]> = [args: Args | ((services: Services) => Promise<Args>), result: unknown];

/**
 * Requires an entry for each asynchronous method of each service, so a new one doesn't compile
 * until it is added here, and a synchronous one is rejected. The arguments are inferred as a
 * tuple, which checks their types and order and lets optional ones be left out, as in the empty
 * list for getVideoComponent.
 */
type Calls = {
  [Key in keyof Services]: {
    [Name in AsyncName<Services[Key]>]: Services[Key][Name] extends (...args: infer Args) => unknown
      ? Call<Args>
      : never;
  };
};

/**
 * Any string with at least one visible character; empty or blank ones fail.
 */
const text = expect.stringMatching(/\S/);
/**
 * An array with at least one element that is neither null nor undefined, so an empty list doesn't
 * pass.
 */
const list = expect.arrayContaining([expect.anything()]);
/**
 * Passes when some element, at any position, has the given properties; further elements and
 * properties are ignored. Nested plain objects are compared in full, though, so a partial match
 * deeper down needs its own matcher, as rewardData has in getBexIncentives.
 */
const holding = (item: object) => expect.arrayContaining([expect.objectContaining(item)]);

/**
 * The content of the action plans must hold this id, since the first entry of the table looks for
 * it there. The calls that start, rate and end a plan use the same one.
 */
const PLAN = "ap1eatkvovr1";
/**
 * Passed whole to registerActivity and spread into updateActivity, but taken apart for
 * unregisterActivity, where the ids are separate arguments in the order plan, task, activity.
 */
const activity = { actionPlanId: PLAN, taskId: "ap1tk1kvovr1", activityId: "ap1tk1act1kvovr1" };
/**
 * The pattern is anchored at both ends, so the id must be a string of exactly 13 digits. The
 * content id passed in, "CL0031269", would not match: the result has to carry the video's own id.
 */
const video = { id: expect.stringMatching(/^\d{13}$/), title: text };
/**
 * Shared by five operations of healthNewsService, which are called with different pages and
 * filters but expect the same topic and a total of 3. The topic may stand anywhere in the list,
 * and its image must already be a path under "dam/".
 */
const topics = {
  topics: holding({ topicId: "CL0033638", image: "dam/sme_md_lg_CL0033638.jpg" }),
  pagination: { total: 3 },
};
/**
 * Expected from both ways of loading the summary. Devices for other metrics may be present besides
 * steps, and the measured value is checked for its type alone, so 0 passes.
 */
const summary = {
  selectedDeviceTypes: expect.objectContaining({ steps: text }),
  measurements: { steps: { value: expect.any(Number) } },
};
/**
 * Free slots and scheduled appointments expect the same day. It is also the day in the arguments
 * and in the answer to GET requests containing "cpcc", so these have to change together.
 */
const slots = { dateTimes: holding({ date: "2021-06-15" }) };
/**
 * Used as an argument, as an expected result and in the answer with two questionnaires. That
 * answer serves two eligibility checks: cpccService looks for this type, and clinicalService
 * expects the id of the other questionnaire.
 */
const CMR = AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW;
/**
 * Midnight in the local time zone; the month is 0 because Date counts months from there. The chart
 * is asked for january(1) to january(7), seven days with both ends included.
 */
const january = (day: number) => dayjs(new Date(2021, 0, day));

/**
 * Loads the content with the same services that then run the operation, which is why the entries
 * using it are functions: the content can't be had before the services exist. It also means that
 * such an entry asks for content before making its own call.
 */
const rewards = (services: Services) => services.rewardsContentService.getContent();
/**
 * Does the same for the three operations of programsService that take the content as an argument;
 * getProgramsV2 needs none.
 */
const programs = (services: Services) => services.programsContentService.getContent();

/** One call of every operation that sends a request. */
// biome-ignore format: one operation per line
export const operations: Calls = {
  actionPlansContentService: {
    getContent: [[], { actionPlans: holding({ id: PLAN }) }],
    getHNVideos: [[], { MHN_VIDEO: { videos: list } }],
    getVideoComponent: [[], { default: { labels: { copyright: text } } }],
  },
  actionPlansService: {
    getActionPlanData: [[false, "MOMCD"], { activeActionPlan: { planName: "Eat Healthy", tasks: holding({ title: text, activities: holding({ activityType: "mealplan" }) }) } }],
    getVideo: [["CL0031269"], video],
    getVideoComponent: [[], { videos: { size: 78 }, feedbackLabels: { header: text } }],
    getVideoThumbnail: [["CL0031269"], video],
    publishEvent: [[{ activityType: ActivityTypeEnum.Video, contentId: "CL1" }], undefined],
    registerActionPlan: [[PLAN], { isSuccess: undefined }],
    registerActivity: [["m1", activity], { isSuccess: undefined }],
    unregisterActionPlan: [["m1", PLAN], { isSuccess: true }],
    unregisterActivity: [["m1", PLAN, activity.taskId, activity.activityId], { isSuccess: true }],
    updateActionPlan: [["m1", { actionPlanId: PLAN, ratingFeedback: 5 }], { isSuccess: true, earnedPoints: expect.any(Number) }],
    updateActivity: [[{ ...activity, feedback: [] }], { isSuccess: true, earnedBadge: "SILVER", earnedPoints: 123 }],
  },
  activityContentService: {
    getArticle: [["CL1"], { imagePath: "dam/sme_md_lg_CL0033625.jpg", images: [{ aspectRatio: 1200 / 675, uri: text }] }],
    getChallenge: [["CL2"], { image: "dam/sme_md_lg_7.jpg", days: [{ image: "dam/sme_md_lg_8.jpg", recipe: [], articles: [{ id: "CL1" }] }] }],
    getMealPlan: [["MP1"], { image: "dam/sme_md_lg_9.jpg", levels: [{ days: [{ slots: [{ uiElements: [{ items: ["Oats"] }] }] }] }] }],
    getRecipe: [["REC1"], { brand: undefined, totalTime: { minutes: 5 }, ingredientGroups: [{ ingredients: [{ quantity: { low: 1 } }] }], tips: [] }],
  },
  badgesContentService: { getContent: [[], { categories: holding({ code: "LEARN" }) }] },
  badgesService: {
    getBadges: [async (s) => [await s.badgesContentService.getContent()], { achievements: holding({ nextLevelLabel: "ELITE", imageUrl: "image/RewardsBadgesTakeActionElite.png" }) }],
  },
  bexService: {
    getBexActivities: [["vab"], { activities: holding({ dollarAmount: 100 }) }],
    getBexIncentives: [async (s) => [await rewards(s), "GC"], { manageMyRewards: true, programs: holding({ isGatekeeper: true, rewardData: expect.objectContaining({ amount: "150" }) }) }],
  },
  cancerContentService: { getContent: [[], { programId: "CAN" }] },
  carePlanContentService: { getContent: [[], { content: { goals: { title: "Goals" } } }] },
  carePlanService: {
    getArticlesDetails: [["a1"], { data: { pageHtml: { bodyHtml: text } } }],
    getCarePlanDetails: [[], { programList: [{ programCode: "P" }] }],
    getFeatureEligibility: [[], { features: ["CLINICALCAREPLAN"] }],
    updateCarePlansDetails: [["android", { programCode: "P", goal: [] }], { isSuccess: true }],
  },
  clinicalService: {
    callOptout: [["Questionnaire_8"], { status: 200 }],
    callQuestionSubmit: [["Questionnaire_8", { item: [] }], { status: 200 }],
    getEligibility: [[], { id: "Questionnaire_8" }],
    getEmailAddress: [[], "ann@example.org"],
    getQuestionDetail: [["Questionnaire_8"], { item: [{ linkId: "1" }] }],
  },
  contentHubService: {
    getContent: [["m1"], { contents: [{ topicId: "CL1", isRead: true }] }],
    getItem: [["m1", "CL1", "article"], { status: "ok" }],
    searchContentFeed: [["m1", "salt", "10", "0"], { items: [{ data: { title: { consumer: { en: "Salt" } } } }], pagination: { count: 1 } }],
    updateContentItem: [["m1", { contents: [{ topicId: "CL1", isSaved: true }] }], undefined],
  },
  cpccService: {
    bookAppointment: [["s1"], { isSuccess: true }],
    cancelAppointment: [["s1"], { isSuccess: true }],
    getEligibility: [[], { questionnaires: holding({ appointmentType: CMR }) }],
    getScheduledAppointments: [["ET", "2021-06-15", SlotStatus.BUSY], slots],
    getSlots: [["ET", CMR, "2021-06-15", SlotStatus.FREE], slots],
    updateAppointment: [["s1", "s2"], { isSuccess: true }],
  },
  deviceIntegrationService: {
    getChartData: [[MetricType.Steps, MetricInterval.daily, january(1), january(7)], { hasNoData: false }],
    loadConnectionData: [[], { connections: holding({ type: "fitbit", logoUrl: expect.stringMatching(/^https:/) }) }],
    loadDeviceTagLines: [[], { fitbit: text }],
    loadSummary: [[true], summary],
    loadSummaryAndAutoFixEdgeCase: [[], summary],
    setMetricDevices: [[[[MetricType.Steps, "fitbit"]]], undefined],
  },
  healthNewsContentService: {
    getCategories: [[], { MHN_CATEGORY: { labels: { loadMore: text } } }],
    getDashboard: [[], { myHealthNews: { title: text } }],
    getExplore: [[], { MHN_EXPLORE: [{ Explore: holding({ imagePath: "image/sme_md_lg_Trending.png" }) }] }],
    getSavedList: [[], { MHN_SAVEDLIST: { labels: { nodatamsg: text } } }],
    getVideos: [[], { CL1: { id: "1001" } }],
    getWhatsNew: [[], { description: text, whatNew: text }],
  },
  healthNewsService: {
    getHealthNewsTopics: [[], { categories: holding({ categoryId: "HNEXE", topics: holding({ image: "dam/sme_md_lg_CL0034481.jpg" }) }) }],
    getNewContentTopics: [[], topics],
    getProviderTopics: [["10", "1", "Qurvane"], topics],
    getRecommendedTopics: [[], topics],
    getSavedTopics: [[undefined, "2"], topics],
    getTrendingTopics: [["10"], topics],
  },
  inAppContentService: { getContent: [[], { default: { labels: { npDaysLimit: "14" } } }] },
  inAppService: {
    getActionPlanInAppData: [["queryMcid"], { notificationIntent: "NP", status: { code: "Inbox" }, buttons: [{ title: "Yes" }] }],
  },
  interestsContentService: {
    getContent: [[], { interests: holding({ code: "E1" }) }],
    getInterestsContent: [[], { interests: holding({ code: "E1" }) }],
  },
  interestsService: {
    getInterests: [[], { interestTypes: holding({ type: "Emotional", interests: [{ code: "E1", isSelected: true, value: text }] }) }],
    updateInterests: [[{ interestTypes: [] }], undefined],
  },
  phgContentService: { getContent: [[], { guidelines: holding({ code: "Pregnant" }) }] },
  programsContentService: { getContent: [[], { programs: holding({ programId: "HRS" }) }] },
  programsService: {
    getChatHours: [async (s) => [{ isFeatured: false, id: "", title: "", images: { large: "", small: "" }, hasProgramDetail: true, isChatAvailable: true, channelInquiryProgramCd: "C" }, await programs(s)], []],
    getPrograms: [async (s) => [await programs(s)], { displayPrograms: holding({ id: "LR", hasProgramDetail: true }), vendorPrograms: holding({ imageUrl: expect.stringMatching(/^sem/) }) }],
    getProgramsV2: [[], [{ isFeatured: true, images: { small: "sem/f.png" }, link: { type: "sso", subtype: "web", additionalParams: { displayProgId: "F" } } }]],
    getSelectedProgram: [async (s) => ["247NRSLN", await programs(s)], { phoneHours: [{ lblDays: expect.stringContaining("24"), lblHours: "" }] }],
  },
  questionDetailService: { getContent: [[], { item: list }] },
  rewardsContentService: { getContent: [[], { rewardsSso: { url: "hr" } }] },
  rewardsService: {
    getRewardsMilestones: [async (s) => [await rewards(s)], { milestones: holding({ earnedPointsLabel: "30/200 Points", imageUrl: "image/mobile/ENGAGE_MHR-KVO200_V1.png" }) }],
    getRewardsMilestonesActivities: [async (s) => ["KVO100", await rewards(s)], { activities: holding({ activityCd: "ENRL_PLN", title: text }) }],
    getRewardsPrograms: [async (s) => [await rewards(s)], { programs: holding({ statusText: "Completed 01/01/2021" }), lark: { totalPoints: 110 } }],
  },
  selfReportingContentService: { getContent: [[], { activities: holding({ activityId: "SLEEP" }) }] },
  selfReportingService: {
    postSelfReporting: [[{ userIdentifier: "m1", activityName: "Sleep", activityCode: "SLEEP", activityCompletionDate: "2021-01-05", activityInfo: [] }], { status: "success" }],
  },
  studentMvkService: { getContent: [[], { default: { labels: { header: text } } }] },
};

/** For the requests that `mockFetch` answers with nothing, or with a placeholder. Matched against "METHOD url". */
// biome-ignore format: one answer per line
export const furtherAnswers: [request: RegExp, answer: object][] = [
  [/recipes/, { totalTime: { minutes: 5 }, images: [{ id: "1" }], ingredientGroups: [{ ingredients: [{ quantity: { low: 1 } }] }], instructions: [{ text: "Stir" }], nutrition: [{ name: "Fat" }], videos: [{ id: "V" }] }],
  [/challenges/, { images: [{ id: "7" }], days: [{ images: [{ id: "8" }], articles: [{ id: "CL1" }] }] }],
  [/mealplans/, { image: { imageId: "9" }, levels: [{ uiElements: [{ text: "Eat" }], days: [{ slots: [{ uiElements: [{ items: ["Oats"] }] }] }] }] }],
  [/op=programsv2/, { data: { programsv2: { programsv2Response: { programs: [{ id: "F", image: "f.png", links: [{ ssoType: "web" }] }] } } } }],
  [/op=membermessaging/, { data: { memberMessaging: { messages: [{ msg: [{ ntfctnIntent: "NP", stts: { code: "Inbox" }, buttons: [{ title: "Yes" }] }] }] } } }],
  [/SHARED_VIDEO/, { CL1: { id: "1001" } }],
  [/CAREPLAN_RESOURCES/, { content: { goals: { title: "Goals" } } }],
  [/hwcontent/, { status: "ok", data: { pageHtml: { bodyHtml: "<p>Rest</p>" } } }],
  [/search/, { items: [{ data: { title: { consumer: { "en-US": "Salt" } } } }], pagination: { count: 1 } }],
  [/features/, { features: ["CLINICALCAREPLAN"] }],
  [/email/, { email: [{ emailAddress: "ann@example.org" }] }],
  [/selfreportedactvity/, { status: "success" }],
  [/^GET .*\/contents$/, { contents: [{ topicId: "CL1", isRead: true }] }],
  [/^GET .*careplans/, { programList: [{ programCode: "P" }] }],
  [/^GET .*questionnaires$/, { questionnaires: [{ appointmentType: CMR, isRx: true }, { id: "Questionnaire_8", isRx: false }] }],
  [/^GET .*questionnaires/, { item: [{ linkId: "1" }] }],
  [/^GET .*cpcc/, { dateTimes: [{ date: "2021-06-15" }] }],
  [/^DELETE|\/fed\/clinical|^PUT .*(contents|interests)$/, { isSuccess: true }],
];
