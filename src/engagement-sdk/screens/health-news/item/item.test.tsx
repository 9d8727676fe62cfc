/*
 * Runs the article, recipe and video screens against scripted server answers, and judges them by
 * what they show, where they navigate and what they send. A test opens a screen, then drives it
 * from outside: it takes the focus away, closes it, or shows it again with other parameters. The
 * screens send their reports without waiting for the answer, so pending work has to settle before
 * requests are counted or an undone state is read. The plan tests at the end also go through the
 * action plan service.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { fixedImages } from "../../../images/png";
import { inTurn, lateAnswer, lostConnection, openEngagementScreen } from "../../../testing/openEngagementScreen";
import { HealthNewsRecipeScreen } from "../recipe/HealthNewsRecipeScreen";
import { APOLOGY, page, press, pressLabel, records, settle, statesOf } from "../testing/stories";
import { HealthNewsArticleScreen } from "./HealthNewsArticleScreen";
import { HealthNewsVideoScreen } from "./HealthNewsVideoScreen";

const screens = {
  article: <HealthNewsArticleScreen />,
  recipe: <HealthNewsRecipeScreen />,
  video: <HealthNewsVideoScreen />,
};

const item = (id: string, fields?: object) => ({ categoryId: "SLEEP", id, title: `Title ${id}`, ...fields });

/**
 * Opens a screen on item CL1 with an empty saved list. A test's own answers and parameters are
 * spread last, so they replace these defaults key by key.
 */
const open = (kind: keyof typeof screens, answers: Record<string, object> = {}, params: object = {}) =>
  openEngagementScreen(screens[kind], {
    answers: { "/CL1": item("CL1"), "/contents": {}, savedlist: page([]), ...answers },
    params: { topicId: "CL1", ...params },
  });

test.each([
  ["article", 20000, 0, 0],
  ["article", 20500, 0, 1],
  ["recipe", 20500, 0, 1],
  ["video", 20500, 1, 1],
] as const)("%s after %d ms: %d time reports when covered, %d when closed", async (kind, ms, covered, closed) => {
  // The clock stands at 1000 during the load and then jumps by the row's time. 20500 ms becomes
  // the 20.5 seconds of the report, while 20000 ms sends nothing, so a visit must last longer than
  // 20 seconds to count.
  const now = jest.spyOn(Date, "now").mockReturnValue(1000);
  const { close, leave, sentTo } = open(kind);
  await screen.findByText("Sleep");
  now.mockReturnValue(1000 + ms);
  leave();
  await settle();
  // Only the video reports at the loss of focus, because its focus effect returns the clean-up.
  // Closing it afterwards adds no second report, so its total stays at one.
  expect(sentTo("PUT")).toHaveLength(covered);
  close();
  await settle();
  const report = { contents: [{ contentType: kind, isRead: true, secondsSpent: 20.5, topicId: "CL1" }] };
  expect(records(sentTo("PUT"))).toEqual(Array(closed).fill(report));
});

test("an article that fails can be reloaded, and leads to its category", async () => {
  const article = item("CL1", { textWithHtml: "<p>Do <b>not</b> stop</p>" });
  // The first load loses its connection and the second, started by "Reload", gets the article.
  const { moves, tracked } = open("article", { "/CL1": inTurn(lostConnection, article) }, { author: "Ann" });
  // Right after opening nothing has been answered yet, so no apology may show.
  expect(screen.queryByText(APOLOGY)).toBeNull();
  await press("Reload");
  await press("More Sleep");
  screen.getByText("Do not stop");
  expect(moves[0].params).toEqual({ author: "Ann", categoryId: "SLEEP", categoryName: "Sleep" });
  expect(tracked).toEqual([
    [Routes.HEALTH_NEWS_DETAIL_ARTICLE, "view", { topicId: "CL1" }],
    [Routes.HEALTH_NEWS_DETAIL_ARTICLE, "pelora | my health news | article | Title CL1", undefined, "trackState"],
  ]);

  // A picture that fails to load is replaced by the packaged one.
  fireEvent(screen.getByTestId("contentPicture"), "error");
  expect(screen.getByTestId("contentPicture").props.source).toBe(fixedImages.missingImagebackground);
});

test("a double tap on the ribbon saves, and doesn't take it back", async () => {
  const { sentTo } = open("article", {}, { hideActions: true });
  await screen.findByText("Sleep");
  // The two presses come within one double tap. Without the tap guard the second would ask for the
  // opposite state, and a second request with isSaved false would follow.
  await pressLabel("save");
  await pressLabel("save");
  await settle();
  expect(statesOf("save")).toEqual([true]);
  expect(records(sentTo("PUT"))).toEqual([{ contents: [{ contentType: "article", isSaved: true, topicId: "CL1" }] }]);
});

test("a failed thumb and a failed save undo themselves", async () => {
  // The thumb starts as UP and the item as not saved, so the states begin as like true, dislike
  // false, save false.
  open("article", { "/CL1": item("CL1", { thumbStatus: "UP" }), "/contents": lostConnection }, { hideActions: true });
  await screen.findByText("Sleep");
  const states = () => ["like", "dislike", "save"].flatMap(statesOf);
  fireEvent.press(screen.getByLabelText("dislike"));
  fireEvent.press(screen.getByLabelText("save"));
  // Read before anything settles: the presses show at once, and the dislike takes the place of the
  // like. Once the lost connection is noticed, all three return to where they began.
  expect(states()).toEqual([false, true, true]);
  await settle();
  expect(states()).toEqual([true, false, false]);
});

test("the late answer for the item before neither shows nor is saved", async () => {
  // The answer for CL1 is held back until CL2 is on the screen. It says isSaved true, so if it
  // leaked into CL2 the ribbon would show as saved, and the press below would ask for a removal
  // instead of sending isSaved true.
  const late = lateAnswer(item("CL1", { isSaved: true }));
  const { sentTo, show } = open("article", { "/CL1": late, "/CL2": item("CL2") });
  show(screens.article, { topicId: "CL2" });
  await screen.findByText("Sleep");
  await settle(late.arrive);
  screen.getByText("Title CL2");
  await pressLabel("save");
  await settle();
  expect(records(sentTo("PUT"))).toEqual([{ contents: [{ contentType: "article", isSaved: true, topicId: "CL2" }] }]);
});

test("a video plays its first safe source until it is closed", async () => {
  // The file address comes first but is passed over, and the https one plays.
  open("video", { "/CL1": item("CL1", { sources: { a: "file:///secret", b: "https://v.example/1.mp4" } }) });
  // Finds the players by their controls property, so an empty list means that none is mounted.
  const players = () => screen.UNSAFE_queryAllByProps({ controls: true }).map(({ props }) => props.src);
  await pressLabel("Play");
  expect(players()).toEqual(["https://v.example/1.mp4"]);
  await pressLabel("close Icon");
  expect(players()).toEqual([]);
});

describe("in a plan", () => {
  test("a single-day video is reported, explains badges, and takes the place of the step's active activity", async () => {
    // The screen is first opened without a topic, just to reach its services. The plan and its
    // first activity must be registered before the video is shown, or there would be no running
    // activity to replace.
    const { moves, sdk, sent, show } = openEngagementScreen(screens.video);
    const service = sdk.services.value.actionPlansService;
    const [{ actionPlanId }] = (await service.getActionPlanData()).actionPlans;
    await service.registerActionPlan(actionPlanId);
    // The plan is read again after its registration, and the activities below come from this
    // second reading.
    const { tasks } = (await service.getActionPlanData()).actionPlans[0];
    const [running] = tasks[0].activities;
    await service.registerActivity("m1", { actionPlanId, activityId: running.activityId, taskId: tasks[0].id });
    const actionPlanActivity = tasks[1].activities[1];
    const { activityId, referenceId: topicId } = actionPlanActivity;
    const taskId = tasks[1].id;
    // Empties the log of requests in place, so that the writes counted below are the screen's own
    // and not those of the set-up.
    sent.length = 0;

    show(screens.video, { actionPlanActivity, actionPlanId, fromActionPlan: "single-day", taskId, topicId });
    await pressLabel("bookmark");
    screen.getByText("How do badges work?");
    await pressLabel("close button");
    // Within the plan the thumbs are left out.
    expect(screen.queryByLabelText("like")).toBeNull();
    await press("Next Step");
    const image = { uri: `dam/sme_md_lg_${topicId}.jpg` };
    expect(moves).toEqual([{ params: { activityId, image }, routeName: Routes.ACTIVITY_RATE, type: "replace" }]);

    const writes = () => sent.filter(({ method }) => method !== "GET");
    // The writes go out one after another following the press, so the test waits for the third.
    // Their order matters: the content is reported, the running activity is deleted, and then the
    // new one is posted.
    await waitFor(() => expect(writes()).toHaveLength(3));
    expect(writes()).toMatchObject([
      { record: { activityType: "video", contentId: topicId } },
      { line: expect.stringContaining(running.activityId), method: "DELETE" },
      { method: "POST", record: { actionPlanId, activityId, taskId } },
    ]);
  });

  test("a challenge's article has no actions, and its preview note closes", async () => {
    open("article", {}, { fromActionPlan: "multi-day", showChallengeModal: true });
    await press("Try This Challenge");
    await screen.findByText("Sleep");
    // The way back to the top is the one button left, which shows that the thumbs, the bookmark
    // and the closed note are all gone.
    expect(screen.getAllByRole("button").map(({ props }) => props.accessibilityLabel)).toEqual(["Move To Top"]);
    expect(screen.queryByText("More Sleep")).toBeNull();
  });
});
