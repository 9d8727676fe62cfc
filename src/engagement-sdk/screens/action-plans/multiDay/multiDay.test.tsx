/*
 * Drives the challenge and meal plan screens through a followed plan with canned server answers.
 * Each test sets the plan's progress, shows a screen, presses what a member would press, and then
 * checks the texts, the writes sent to the server and the moves between screens. The helpers that
 * press and find texts are awaited, so each step sees the result of the one before.
 */
import { act, screen } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { activityOf, followPlan, press } from "../../../testing/actionPlans";
import { inTurn, lateAnswer, withStatus } from "../../../testing/openEngagementScreen";
import { Challenge } from "./Challenge";
import { MealPlan } from "./MealPlan";

const VEGETABLES = { challengeId: "CL0041100", inProgress: false, title: "More Vegetables Challenge" };
const LESS_SUGAR = { challengeId: "CL0041110", inProgress: false, title: "Drink Less Sugar Challenge" };
const MEALS = { inProgress: false, mealPlanId: "SimpleMeals-5day", title: "Five-Day Simple Meals Plan" };
const VIDEO = "Read a Food Label, Video";

// Keeps warnings out of the output of each test, those of the refused and failing requests
// included.
beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

test("a challenge's links open once it is started, and a refused start can be tried again", async () => {
  const { answers, moves, show, writes } = await followPlan();
  // The first start is refused and the second goes through, so one test covers both the alert and
  // the retry.
  answers["POST api/"] = inTurn({ isSuccess: false }, undefined);
  show(<Challenge />, VEGETABLES);
  // Before the start a link does not open but brings up the question, whose button is pressed
  // next.
  await press(VIDEO, "link");
  await press("Try This Challenge");
  await screen.findByText("We experienced a network error. Please try again.");

  await press("Try This");
  await screen.findByText("You are now on the More Vegetables Challenge.");
  // Two equal records show that the retry sends the same activity again and that the refusal
  // changed nothing in it.
  expect(writes().map(({ record }) => record)).toEqual([activityOf(1), activityOf(1)]);
  // The challenge has only just begun, so the bottom row stays empty.
  expect(screen.queryByText("Next Step")).toBeNull();
  await press(VIDEO, "link");
  // Matching an array also checks its length, so the first press on the link, before the start,
  // must have made no move.
  expect(moves).toMatchObject([
    { params: { fromActionPlan: "multi-day" }, routeName: Routes.HEALTH_NEWS_DETAIL_VIDEO },
  ]);
});

test("a meal plan asks before it ends the step's other activity", async () => {
  // An activity of the step is already running, so each way to start the meal plan has to ask
  // first.
  const { show, writes } = await followPlan({ started: 1, stepsDone: 2 });
  show(<MealPlan />, MEALS);
  await press("Try This");
  await press("Never mind");
  await press("Day 1");
  screen.getByText("PM Snack");
  // The recipe is as locked as the page's button: it asks again after the earlier no, and nothing
  // has been written up to here.
  await press("Black Bean Tacos", "link");
  expect(writes()).toEqual([]);

  await press("Switch Now");
  await screen.findByText("Done!");
  // The order counts: the running activity is deleted before the new one is posted.
  expect(writes()).toMatchObject([
    { line: expect.stringMatching(`^DELETE.*${activityOf(3).activityId}`) },
    { method: "POST", record: activityOf(3, 3) },
  ]);
});

test("a challenge that has run its days leads to its rating; opened by the message, it is left for its step", async () => {
  const { moves, show } = await followPlan({ started: 1 });
  const { activityId, taskId } = activityOf(1);
  // With fromInAppModal and taskId both set, leaving leads to the step and not simply back.
  show(<Challenge />, { ...VEGETABLES, fromInAppModal: true, inProgress: true, taskId });
  await press("Next Step");
  await press("Try Something Else");
  // Both moves are of type "replace", so neither the rating nor the step has the challenge behind
  // it.
  expect(moves).toMatchObject([
    { params: { activityId }, routeName: Routes.ACTIVITY_RATE, type: "replace" },
    { params: { stepId: taskId }, routeName: Routes.ACTION_PLAN_STEP, type: "replace" },
  ]);
});

test("a completed challenge has only its links", async () => {
  const { moves, show } = await followPlan({ stepsDone: 1 });
  show(<Challenge />, VEGETABLES);
  await press(VIDEO, "link");
  expect(moves).toHaveLength(1);
  // The pattern covers the header button and both start buttons, as their texts all begin with
  // "Try".
  expect(screen.queryByText(/^Try/)).toBeNull();
});

test("the late answer for a closed challenge neither shows nor gets started", async () => {
  const { answers, show, writes } = await followPlan();
  // This answer is held back until arrive is called, well after the second challenge has taken the
  // first one's place.
  const late = lateAnswer({ days: [], id: VEGETABLES.challengeId, title: VEGETABLES.title });
  answers[VEGETABLES.challengeId] = () => late;
  // The first request fails with status 500, which brings up the Reload link; the next one
  // succeeds.
  answers[LESS_SUGAR.challengeId] = inTurn(withStatus(500), undefined);
  show(<Challenge />, VEGETABLES);
  show(<Challenge />, LESS_SUGAR);
  await press("Reload", "link");
  await screen.findByText(LESS_SUGAR.title);
  // The timeout lets the promises that wait on the late answer finish, so that any wrong effect
  // would show before the checks.
  await act(async () => {
    late.arrive();
    await new Promise((resolve) => setTimeout(resolve));
  });

  await press("Try This");
  await screen.findByText("Done!");
  expect(screen.queryByText(VEGETABLES.title)).toBeNull();
  // Only the second challenge's activity is written, which shows that the late answer did not
  // replace the activity to start.
  expect(writes().map(({ record }) => record)).toEqual([activityOf(1, 2)]);
});

test("content that several steps offer is started in the step that the member is at", async () => {
  const { answers, show, writes } = await followPlan();
  const { activityId, taskId } = activityOf(5);
  // The activity of step 5 points to the same challenge as one in step 1, so the content id alone
  // cannot tell which to start.
  const activities = [{ activityId, activityType: "Challenge", referenceId: VEGETABLES.challengeId }];
  answers[`taskId=${taskId}`] = { activities, duration: 3, taskId, taskOrder: 5 };
  show(<Challenge />, VEGETABLES);
  await press("Try This");
  await screen.findByText("Done!");
  expect(writes().map(({ record }) => record)).toEqual([activityOf(1)]);
});

test("a meal plan's days are put in order, and what is missing or unknown is left out", async () => {
  const { answers, show } = await followPlan();
  // The slot has carbs but no calories, and its only element is of a kind that MealSlot does not
  // draw.
  const slots = [{ carbs: "30", timeSlot: "Lunch", uiElements: [{ fieldName: "Chart", text: "unknown" }] }];
  answers[MEALS.mealPlanId] = { levels: [{ days: [{ idx: 2 }, { slots }, { idx: 1 }] }], title: "Meals" };
  show(<MealPlan />, MEALS);
  await press("Day 1");
  // The pattern would also catch a calories line and the text of the unknown element, so a count
  // of four proves that both are missing.
  const texts = screen.getAllByText(/^(Day|CA|unknown)/);
  expect(texts).toHaveLength(4);
  for (const [index, text] of ["Day 1", "CARBS: 30G", "Day 2", "Day 3"].entries()) {
    expect(texts[index]).toHaveTextContent(text);
  }
  // MealSlot itself returns null without a message, so this report comes from an earlier stage
  // than the drawing.
  expect(console.info).toHaveBeenCalledWith("ERROR: unhandled day slot ui element type");
});
