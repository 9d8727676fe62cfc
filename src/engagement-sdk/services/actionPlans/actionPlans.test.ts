/*
 * Runs the action plan and in-app services against canned answers, and one transform on its own.
 * `start` supplies a full set of valid answers, and a test overrides just those it is about.
 * `sent` records the requests that went out, which is how the tests tell a kept value from a new
 * load.
 */
import { dayjs } from "../../../platform/dates";
import { MetricType } from "../../model/devices/MetricType";
import { inTurn, lateAnswer, MEMBER, startServices, withStatus } from "../testing/startServices";
import { transformTask } from "./transformActionPlan";

const planTexts = (id: string, deviceRequired?: boolean) => ({
  id,
  deviceRequired,
  planName: id,
  widgetSubtitle: "",
  planListSubtitle: "",
  planDetailTitle: "",
  planDetailDesc: "",
  images: { card: { url: "card.png" } },
  steps: [{ id: "t1", stepTitle: "Begin", description: "" }],
});
const content = {
  actionPlans: [planTexts("ap1eatkvovr1", true), planTexts("avr1bvr1", true), planTexts("ap6slekvovr1")],
  widget: {},
  listScreen: {},
  addDeviceScreen: {},
  dialogs: { nonMonetary: { labels: { basic: "Basic", rewards: "Rewards", elite: "Elite" } } },
};
const plan = (actionPlanId: string, status?: string) => ({ actionPlanId, status, tasksCompleted: 2, totalTasks: 3 });
const task = {
  taskId: "t1",
  taskOrder: 1,
  duration: 3,
  activities: [
    {
      activityId: "a1",
      referenceId: "r1",
      activityType: "MealPlan",
      status: "Active",
      createdTMS: "2020-10-08T03:30:21.250Z",
    },
    { activityId: "a2", referenceId: "r2", activityType: "Video", feedback: [{ questionId: "1", question: "Good?" }] },
  ],
};

/**
 * The overrides are spread last, so each replaces a whole answer. The feedback request answers 500
 * by default, so a write with a message set also meets a report that fails.
 */
const start = (answers: Parameters<typeof startServices>[0] = {}) =>
  startServices({
    "v2/member": {
      actionPlans: [
        plan("unknown"),
        plan("ap1eatkvovr1", "ACTIVE"),
        plan("avr1bvr1", "Active"),
        plan("ap6slekvovr1", "completed"),
      ],
    },
    taskinfo: task,
    [`GET ${MEMBER}/actionplans/`]: { tasks: [{ taskId: "t1" }] },
    "ACTION-PLANS": content,
    notificationfeedback: withStatus(500),
    POST: { isSuccess: true, earnedPoints: 5, other: 1 },
    ...answers,
  });

test("plans are joined with their texts, and the first active one with its steps", async () => {
  const data = await start().actionPlansService.getActionPlanData();
  // The plan `unknown` has no texts and drops out. Of the two active plans only the first has a
  // task, and the server's different spellings of the status come out as one.
  expect(data.actionPlans.map((each) => [each.version, each.status, each.tasks.length, each.metricType])).toEqual([
    ["ap1eatkvo", "ACTIVE", 1, MetricType.Calories],
    ["avr1b", "ACTIVE", 0, MetricType.Steps],
    ["ap6slekvo", "COMPLETED", 0, undefined],
  ]);
  const active = data.activeActionPlan!;
  // 2 of 3 tasks are 66.7 percent, which is cut to 66 and not rounded up to 67.
  expect([active.percentComplete, active.allTasksAreCompleted, active.images.card]).toEqual([
    66,
    false,
    "image/card.png",
  ]);
  expect([active.isActivityEnrolled("r1"), active.isActivityEnrolled("r2")]).toEqual([true, false]);
  // Only the activity a1, with the reference r1, is active. Asked about r1 there is no other, and
  // asked about a2 there is.
  expect([active.hasOtherActiveActivity("r1"), active.hasOtherActiveActivity("a2")]).toEqual([false, true]);
  const [meals, video] = active.tasks[0].activities;
  // The 3 is the task's duration, as the activity has none of its own. 03:30 UTC on 8 October is
  // 23:30 on the day before in a zone four hours behind, so both the date and the hour show the
  // conversion.
  expect([meals.activityType, meals.duration, meals.createdTime?.format("M/D H:mm")]).toEqual([
    "mealplan",
    3,
    "10/7 23:30",
  ]);
  expect(video.feedback).toEqual([{ questionId: "1", question: "Good?", response: "" }]);
  expect([data.dialogs.nonMonetary.label2, data.getStringOrEmpty("none")]).toEqual(["Elite", ""]);
});

// Each case breaks one thing that the transform insists on: a step text for the task, a known
// activity type, and a total of tasks. The last plan has no status, so no tasks are fetched for it
// and the missing total is what fails.
test.each([
  [{ taskinfo: { taskId: "t9" } }, 'Missing WCS data for task {"taskId":"t9"}'],
  [{ taskinfo: { ...task, activities: [{ activityType: "Quiz" }] } }, "Invalid activity type Quiz"],
  [
    { "v2/member": { actionPlans: [{ actionPlanId: "avr1bvr1" }] } },
    'required field totalTasks was not found in {"actionPlanId":"avr1bvr1"}.',
  ],
])("a plan that can't be followed fails the load: %#", async (answers, message) => {
  await expect(start(answers).actionPlansService.getActionPlanData()).rejects.toThrow(message);
});

test("a text that came as null takes no plan away", async () => {
  const { id, images } = planTexts("ap1eatkvovr1");
  const steps = [{ id: "t1", stepTitle: null, description: null }];
  const plans = [{ id, images, planDetailDesc: null, planName: null, steps }, planTexts("ap6slekvovr1")];
  const { actionPlansService } = start({ "ACTION-PLANS": { ...content, actionPlans: plans } });
  const { actionPlans } = await actionPlansService.getActionPlanData();
  // The first plan is active, so its step appears with an empty title. The second is completed and
  // thus has no tasks at all. `avr1bvr1` is missing because this content has no texts for it.
  expect(actionPlans.map(({ planName, tasks }) => [planName, tasks.map(({ title }) => title)])).toEqual([
    ["", [""]],
    ["ap6slekvovr1", []],
  ]);
});

test("texts that came without what every plan needs are fetched anew", async () => {
  const { actionPlansService: service } = start({
    "ACTION-PLANS": inTurn({}, content),
    Video_Component: inTurn({}, { default: { videos: { v1: { id: "1", title: "Walk" } } } }),
  });
  // The same call has to fail on the first answer and succeed on the second, which it could not do
  // if the failed document were kept.
  for (const load of [() => service.getActionPlanData(), () => service.getVideo("v1")]) {
    await expect(load()).rejects.toThrow("The answer has no record.");
    expect(await load()).toBeDefined();
  }
});

test("plans are kept until a refresh or a write that succeeds", async () => {
  const { actionPlansService: service, sent } = start({ "v2/member": { actionPlans: [] } });
  await service.getActionPlanData(true, "MOMCD");
  // None of the answers set up fits a DELETE, so this write fails.
  await expect(service.unregisterActionPlan("m1", "p")).rejects.toMatchObject({ httpStatus: 404 });
  await service.getActionPlanData(false, "MOMCD");
  await service.getActionPlanData(true, "MOMCD");
  expect(await service.registerActionPlan("p")).toEqual({ isSuccess: true, earnedPoints: 5 });
  await service.getActionPlanData(false, "MOMCD");
  // The load after the failed DELETE sends nothing, as the plans are still kept. The refresh asks
  // again, but without the state code. After the POST nothing is kept, so the code is sent once
  // more. The texts are asked for only once in all.
  expect(sent.map(({ line }) => line.replace(/ .*\//, " "))).toEqual([
    "GET actionplans?stateCd=MOMCD",
    "GET ENGAGE_ACTION-PLANS_RN_V1",
    "DELETE p",
    "GET actionplans",
    "POST p",
    "GET actionplans?stateCd=MOMCD",
  ]);
});

test("a read begun before a write doesn't bring the old plans back", async () => {
  const late = lateAnswer({ actionPlans: [] });
  const { actionPlansService: service } = start({
    "v2/member": inTurn(late, { actionPlans: [plan("avr1bvr1", "Active")] }),
  });
  // Not awaited: the load must still be open when the write below replaces the record that it will
  // fill.
  const first = service.getActionPlanData();
  await service.registerActionPlan("avr1bvr1");
  late.arrive();
  await first;
  // The late answer has no plans, so an active one can only come from a second request.
  expect((await service.getActionPlanData()).widget.hasActive).toBe(true);
});

test("a write reports the in-app message as acted upon, whatever comes of that", async () => {
  const { actionPlansService: service, sent } = start();
  service.inAppMsgId = "msg1";
  await service.registerActivity("m1", { actionPlanId: "p", activityId: "a", taskId: "t" });
  // The second body shows that the report went out, and the write before it resolved although that
  // report is answered with 500.
  expect(sent.map(({ body }) => body)).toEqual([
    '{"actionPlanId":"p","activityId":"a","taskId":"t"}',
    '{"messageId":"msg1","statusCode":"IAActdUpn","isRead":"true"}',
  ]);
});

describe("the in-app message", () => {
  const messaging = (...entries: string[][]) => ({
    data: {
      memberMessaging: {
        messages: entries.map((intents) => ({ msg: intents.map((ntfctnIntent) => ({ ntfctnIntent })) })),
      },
    },
  });

  // Only the first group of messages counts. A lone message is taken whatever its kind, but of
  // several only one of kind NP, so two of kind NGNA give nothing.
  test.each([
    [[["NGNA"]], "NGNA"],
    [[["NGNA", "NP"]], "NP"],
    [[["NGNA", "NGNA"]], undefined],
    [[[], ["NP"]], undefined],
  ])("of %j is %s", async (entries, intent) => {
    const { inAppService } = startServices({ "op=membermessaging": messaging(...entries) });
    expect((await inAppService.getActionPlanInAppData("{}"))?.notificationIntent).toBe(intent);
  });

  test("is asked for until an answer has data, with the member's id escaped", async () => {
    // The id holds a quote, which would end the GraphQL string early, and `$&`, which a plain
    // string replacement would read as the matched text.
    const { inAppService, sent } = startServices(
      { POST: inTurn({ errors: [] }, messaging()) },
      { getLinkedMbrUid: () => '$&") {' },
    );
    const ask = () => inAppService.getActionPlanInAppData('m(mcid: "queryMcid")');
    await expect(ask()).rejects.toThrow("memberMessaging");
    await ask();
    await ask();
    // The first answer has no data and isn't kept. The second has no messages but is kept all the
    // same, so the third call sends nothing.
    expect(sent).toHaveLength(2);
    expect(JSON.parse(sent[0].body!).query).toBe('m(mcid: "$&\\") {")');
  });

  const { inAppService } = startServices({});

  // The age must exceed the limit, so 14 days with a limit of 14 are not enough. Kind NP uses the
  // limit in the table, and NGNA the fixed 45 passed below. A missing limit parses to NaN, and no
  // number is greater than that. Other statuses ignore the days.
  test.each([
    ["IARTrggr", "NP", 15, "14", true],
    ["IARTrggr", "NP", 14, "14", false],
    ["IARTrggr", "NP", 15, undefined, false],
    ["IARTrggr", "NGNA", 45, "14", false],
    ["IARTrggr", "NGNA", 46, "14", true],
    ["Inbox", "NP", 0, "14", true],
    ["IARmnd", "NP", 0, "14", true],
    ["IAActdUpn", "NP", 99, "14", false],
  ])("in status %s, of kind %s, after %d days with the limit %s is due: %s", (status, intent, days, limit, isDue) => {
    expect(inAppService.statusCheck(status, intent, days, limit, "45")).toBe(isDue);
  });

  // On 21 January a plan from the 1st is 20 days old whatever its hour, and only the first 14 in
  // the text is replaced. One from the 7th is exactly 14 days old, which is not more than 14, so
  // its text stays. An empty date counts as 0 days.
  test.each([
    ["2021-01-01T23:00:00", "20 days, not 14"],
    ["2021-01-07T01:00:00", "14 days, not 14"],
    ["", "14 days, not 14"],
  ])("tells the age of a plan started at %j", (planStart, text) => {
    jest.useFakeTimers({ now: dayjs("2021-01-21 08:00", "YYYY-MM-DD HH:mm").toDate() });
    expect(inAppService.transformDesc("14 days, not 14", planStart, "14")).toBe(text);
    jest.useRealTimers();
  });
});

test("a task on its own may lack its activities", () => {
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  const task = transformTask(
    { taskId: "T1", taskOrder: 1 },
    { description: "Ten minutes", id: "T1", stepTitle: "Walk" },
  );
  expect(task).toMatchObject({ activities: [], isMandatory: false, title: "Walk" });
  expect(warn).toHaveBeenCalledWith("dCSActivities undefined in ActionPlansTransformer");
  warn.mockRestore();
});
