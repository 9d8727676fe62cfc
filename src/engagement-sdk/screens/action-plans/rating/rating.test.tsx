/*
 * Covers the way from a rating to the next screen, for activities and for whole plans. Answers to
 * the PUT request are scripted where a case needs a refusal or a certain reward, and the tests
 * then compare what was written, tracked and navigated to. A reward holds the navigation back
 * until its drawer is closed; without one the move follows at once.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { activityOf, EAT_HEALTHY, followPlan, press } from "../../../testing/actionPlans";
import { inTurn, withStatus } from "../../../testing/openEngagementScreen";
import { ActionPlanRateScreen } from "./ActionPlanRateScreen";
import { ActivityRateScreen } from "./ActivityRateScreen";

/** Going to the dashboard closes the screens of what is finished. */
const viaDashboard = (...routes: Routes[]) =>
  [Routes.DASHBOARD, ...routes].map((routeName) => ({ routeName, type: "navigate" }));

beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

test("an activity's rating is sent once, and before the last step the member goes on to the plan's progress", async () => {
  const { moves, show, writes } = await followPlan({ stepsDone: 3 });
  show(<ActivityRateScreen />, { activityId: activityOf(4).activityId });
  // Nothing is rated yet, so this press must do nothing: the page is still there on the next line.
  await press("Next Step");
  screen.getByText(/^Step 4: /);
  await press("Yes", "radio");
  await press("No", "radio");
  await press("Next Step");
  // The second press would send the rating again if the screen allowed it; the single record below
  // shows that it doesn't.
  await press("Next Step");
  await screen.findByText("Reward Points Earned");
  // "No" was chosen after "Yes", and the last choice is the one that is sent.
  const feedback = [{ question: "Was this article helpful?", questionId: "1", response: "no" }];
  expect(writes().map(({ record }) => record)).toEqual([{ ...activityOf(4), feedback }]);
  // The drawer is open, so no move has been made yet.
  expect(moves).toEqual([]);

  await press("close button");
  expect(moves).toEqual(viaDashboard(Routes.ACTION_PLAN_PROGRESS));
});

test("a refused rating is an error; the last step leads to the plan's rating, at once without a reward to show", async () => {
  const { answers, moves, show } = await followPlan({ stepsDone: 4 });
  // The first PUT is refused and the second earns a badge.
  answers["PUT api/"] = inTurn({ isSuccess: false }, { earnedBadge: "BASIC" });
  // The badge details can't be loaded either, so there is nothing to show and the drawer is
  // skipped.
  answers.ENGAGE_BADGES = withStatus(500);
  show(<ActivityRateScreen />, { activityId: activityOf(5).activityId });
  await press("Yes", "radio");
  await press("Next Step");
  await press("Try Again", "link");
  expect(moves).toEqual([]);

  // The face is chosen anew after the reload, before the button is pressed again.
  await press("Yes", "radio");
  await press("Next Step");
  await waitFor(() => expect(moves).toEqual(viaDashboard(Routes.ACTION_PLAN_RATE)));
});

test("a plan's stars are sent, and its badge shows before the chosen screen", async () => {
  const { moves, show, tracked, writes } = await followPlan({ stepsDone: 5 });
  show(<ActionPlanRateScreen />);
  // Without a star the buttons can't be pressed.
  expect(await screen.findByRole("button", { name: "Pick a New Plan" })).toBeDisabled();
  await press("3 of 5 stars", "radio");
  await press("Go to Dashboard");
  await screen.findByText(/^Basic .* Badge$/);
  screen.getByText("100");
  expect(writes().map(({ record }) => record)).toEqual([{ actionPlanId: EAT_HEALTHY, ratingFeedback: 3 }]);
  expect(tracked).toContainEqual(["ActionPlansRate", "Action Plans - Eat Healthy Plan Completion"]);

  await press("close button");
  // The button chosen before the drawer opened decides the move: the dashboard, with no further
  // screen on top.
  expect(moves).toEqual(viaDashboard());
});

test("a plan's refused rating is an error and no completion; the next one leads to the other plans", async () => {
  const { answers, moves, show, tracked, writes } = await followPlan({ stepsDone: 5 });
  // Picks the completion events out of everything tracked, by the end of their action text.
  const completions = () => tracked.filter(([, action]) => String(action).endsWith("Plan Completion"));
  // Zero points after the refusal are no reward, so no drawer has to be closed in this case.
  answers["PUT api/"] = inTurn({ isSuccess: false }, { earnedPoints: 0 });
  show(<ActionPlanRateScreen />);
  await press("5 of 5 stars", "radio");
  await press("Pick a New Plan");
  await press("Reload", "link");
  // A refused rating must neither navigate nor count as a completion.
  expect([moves, completions()]).toEqual([[], []]);

  await press("4 of 5 stars", "radio");
  await press("1 of 5 stars", "radio");
  await press("Pick a New Plan");
  await waitFor(() => expect(moves).toEqual(viaDashboard(Routes.ACTION_PLAN_CHANGE)));
  // Both attempts were written, the refused one with 5 stars and the next with 1, since the later
  // press replaced the 4. Just the second counts as a completion.
  expect(writes()).toMatchObject([{ record: { ratingFeedback: 5 } }, { record: { ratingFeedback: 1 } }]);
  expect(completions()).toHaveLength(1);
});
