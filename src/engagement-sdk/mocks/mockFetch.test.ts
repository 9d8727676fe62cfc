/*
 * Sends requests through mockFetch and checks which mocked answer comes back. Timers and the date
 * are faked, and Math.random can be scripted, so delays, badges and chart values are exact. The
 * first draw of a request sets its network delay, and the answer uses the later ones. Answers
 * stored through the setters stay in the modules from one test to the next.
 */
import type { EngagementRequest } from "../api/EngagementFetch";
import {
  getMockSummaryResponse,
  mockedResponses,
  mockFetch,
  mockSummaryResponseThreeDevices,
  setMockSummaryResponse,
  setRandomChartDataShouldBeEmptyForMetrics,
} from ".";

const API = "https://host.example.org/member/secure/api/tcp/engage";
const MEMBER = `${API}/member/m1`;
const spanish = { headers: { "Accept-Language": "ES" } };

let warn: jest.SpyInstance;
beforeEach(() => {
  // Months count from 0 here, so this is 15 March 2024, the date that an added metric gets below.
  jest.useFakeTimers({ now: new Date(2024, 2, 15) });
  jest.spyOn(console, "info").mockImplementation();
  warn = jest.spyOn(console, "warn").mockImplementation();
});
// Puts console and Math.random back, but not what the setters have stored in the mock modules.
afterEach(() => jest.restoreAllMocks());

/**
 * The answer waits on a faked timer, so the timers must run while the request is pending. Awaiting
 * mockFetch alone would never end.
 */
async function send(url: string, request?: EngagementRequest) {
  const [response] = await Promise.all([mockFetch(url, request), jest.runAllTimersAsync()]);
  return response;
}
const answerTo = async (url: string, request?: EngagementRequest) => (await send(url, request)).json();

/**
 * Queues results for Math.random in the order of the calls. Once they are used up, the real
 * function answers again unless a test sets a fixed value.
 */
function draw(...draws: number[]) {
  const random = jest.spyOn(Math, "random");
  for (const value of draws) random.mockReturnValueOnce(value);
}

// The third column is a path into the answer: "actionPlans.5.referenceId" is the id of the sixth
// plan. The taskinfo URL also contains "actionplans/", like that of a single plan, so its case
// shows that the task answer wins.
test.each<[string, EngagementRequest | undefined, string, unknown]>([
  [`${API}/v2/member/m1/actionplans?stateCd=IAMCD`, undefined, "actionPlans.5.referenceId", "CL0032294"],
  [`${MEMBER}/actionplans/ap5redkvovr1`, undefined, "tasks.1.status", "Active"],
  [`${MEMBER}/actionplans/tasks/taskinfo?taskId=ap1tk3kvovr1`, undefined, "activities.0.activityType", "Mealplan"],
  [`${MEMBER}/actionplans/activities/activity`, { method: "PUT" }, "earnedPoints", 123],
  [`${MEMBER}/actionplans/activities/activity`, { method: "DELETE" }, "activities.length", 8],
  [`${MEMBER}/rewards/milestones/KVO300/activities`, undefined, "activities.length", 8],
  [`${MEMBER}/bexactivities`, undefined, "activities.length", 3],
  [`${MEMBER}/healthnews/categories`, undefined, "categories.length", 4],
  [`${MEMBER}/healthnews/savedlist`, undefined, "topics.length", 3],
  [
    "/content/ENGAGE_ACTION-PLANS_RN_V1",
    { headers: { "Accept-Language": "EN" } },
    "actionPlans.0.planName",
    "Eat Healthy",
  ],
  ["/MemberSecure/ENGAGE_ACTION-PLANS_RN_V1", spanish, "actionPlans.0.planName", "Comer sano"],
  ["/content/ENGAGE_PROGRAMS_V1", spanish, "programs.1.title", "Healthy Rewards"],
  ["/CONSUMERPUBLIC/ENGAGE_PROGRAMS_V1", undefined, "programs.length", 58],
  ["/content/ENGAGE_BADGES_V1", undefined, "categories.2.badges.2.image", "RewardsBadgesTakeActionBronze.png"],
  [
    "/membersecure/ENGAGE_BADGES_V1",
    undefined,
    "categories.2.imageInactive",
    "../mobile/ENGAGE_BADGE-TAKE-ACTION-INACTIVE_V1.png",
  ],
])("%s with %j is answered by the first entry that takes it", async (url, request, path, value) => {
  expect(await answerTo(url, request)).toHaveProperty(path, value);
});

// The count is written out here, so adding or removing an entry means changing this test.
test("a request that none of the 43 entries takes gets a 400 after the usual delay", async () => {
  // Gives the longest delay: 200 + 99.9, rounded down to 299 ms.
  draw(0.999);
  // The faked clock moves only with the timers, so the difference is exactly the delay.
  const started = Date.now();
  const response = await send(`${API}/recipes/REC0023160`);
  expect([mockedResponses.length, response.status, await response.text(), Date.now() - started]).toEqual([
    43,
    400,
    "",
    299,
  ]);
  expect(warn).toHaveBeenCalledWith(`Missing mock for URL ${API}/recipes/REC0023160`);
});

test.each([
  ["actionplans/ap4inckvovr1", "mock action plans info: no info for ap4inckvovr1"],
  ["actionplans/tasks/taskinfo?taskId=ap2tk1kvovr1", "mock action plans task info: no task info for ap2tk1kvovr1"],
])("%s fails with a 404", async (path, warning) => {
  await expect(send(`${MEMBER}/${path}`)).rejects.toEqual({ status: 404 });
  expect(warn).toHaveBeenCalledWith(warning);
});

test.each([
  [0, { isSuccess: true, earnedBadge: "BASIC", earnedPoints: 0 }],
  [0.999, { isSuccess: true, earnedPoints: 199 }],
])("a plan update that draws %d earns %j", async (value, expected) => {
  // The first draw is the delay, then come badge and points. A draw of 0 takes the first level and
  // 0 points. With 0.999 the points are 199 and the badge is the undefined last outcome, which
  // JSON leaves out.
  draw(0, value, value);
  expect(await answerTo(`${MEMBER}/actionplans`, { method: "PUT" })).toEqual(expected);
});

test("a mapping update shows in the next summary, and adds the metrics that it lacks", async () => {
  // Stored as a function that returns the same record each time, so the edits of an update are
  // still there for the next request.
  setMockSummaryResponse(async () => mockSummaryResponseThreeDevices);
  const metrics = [
    { name: "steps", selectedDeviceType: "nokia" },
    { name: "calories", selectedDeviceType: "fitbit" },
  ];
  const update = (body: string) => send(`${MEMBER}/deviceIntegration/metricDeviceTypeMapping`, { method: "PUT", body });
  await update(JSON.stringify({ metrics }));
  // Without a list of metrics the loop over the choices throws before anything is changed.
  await expect(update("{}")).rejects.toThrow();

  const summary = await answerTo(`${MEMBER}/deviceIntegration/summary`);
  // Only the tracker of a known metric changes, and its value stays 1537.
  expect(summary.metrics[0]).toMatchObject({ ...metrics[0], value: 1537 });
  // The summary had three metrics, so the one it lacked is appended at index 3 with value 0 and
  // the faked date.
  expect(summary.metrics[3]).toEqual({ ...metrics[1], value: 0, date: "2024-03-15" });
  // The update edits the imported payload itself, so whatever else uses that payload sees the
  // changes too.
  expect(await getMockSummaryResponse()).toBe(mockSummaryResponseThreeDevices);
});

describe("chart data", () => {
  const logsOf = async (query: string) =>
    (await answerTo(`${MEMBER}/deviceIntegration/metrics?${query}`)).metricLists[0].logs;

  test("skips days, turns around and stays flat as the draws say", async () => {
    // After the delay, each day draws for a gap, a turn, a flat step and the size of the step. The
    // height is 28800 seconds, so the walk starts at 14400 with steps of up to 2880. Day one rises
    // by 0.5 * 2880 = 1440. The 0.2 leaves day two out. On day three 0.6 turns the walk, which
    // falls by 0.25 * 2880 = 720. On day four the last 0.9 means no step.
    draw(0, ...[0.9, 0, 0, 0.5], 0.2, ...[0.9, 0.6, 0, 0.25], ...[0.9, 0, 0.9]);
    expect(await logsOf("metrics=sleep&intervals=D&startDt=2024-03-09&endDt=2024-03-12")).toEqual([
      { date: "2024-03-09", value: 14400 + 1440 },
      { date: "2024-03-11", value: 14400 + 720 },
      { date: "2024-03-12", value: 14400 + 720 },
    ]);
  });

  test("has one point per month and stops at the floor", async () => {
    // The height is 70, so the walk starts at 35, turns downwards at 0.6 and loses 0.5 * 7 = 3.5,
    // which gives 31.5 for the first month.
    draw(0, 0.9, 0.6, 0, 0.5);
    // Applies once the queue is empty. A draw of 0.5 leaves no gap and does not turn, so each
    // month loses 3.5 until the eighth reaches the floor of 7 and the rest stay there.
    jest.spyOn(Math, "random").mockReturnValue(0.5);
    // Both ends lie inside a month, yet each counts as a whole one: March 2023 to February 2024
    // makes twelve points, dated on the first.
    const logs = await logsOf("metrics=fat&intervals=M&startDt=2023-03-20&endDt=2024-02-10");
    expect([logs.length, logs[0], logs[11]]).toEqual([
      12,
      { date: "2023-03-01", value: 31.5 },
      { date: "2024-02-01", value: 7 },
    ]);
  });

  test("is empty for chosen metrics, and fails without dates", async () => {
    // Replaces the whole list of empty metrics. The answer keeps its usual shape, with no points
    // in its logs.
    setRandomChartDataShouldBeEmptyForMetrics(["steps"]);
    expect(await logsOf("metrics=steps&intervals=D&startDt=2024-03-01&endDt=2024-03-31")).toEqual([]);
    // The query has no endDt, so reading it throws before a chart is built.
    await expect(logsOf("metrics=weight&intervals=D&startDt=03/01/2024")).rejects.toThrow("Not a chart request");
  });
});
