import { screen, waitFor } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { activityOf, EAT_HEALTHY, followPlan, press } from "../../../testing/actionPlans";
import { inTurn, withStatus } from "../../../testing/openEngagementScreen";
import { ActionPlanRateScreen } from "./ActionPlanRateScreen";
import { ActivityRateScreen } from "./ActivityRateScreen";

beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

test("an activity's rating is sent once, and the member moves on after the reward", async () => {
  const { moves, show, writes } = await followPlan();
  show(<ActivityRateScreen />, { activityId: activityOf(1).activityId });
  await press("Next Step");
  screen.getByText("Step 1: More Vegetables");
  await press("Yes", "radio");
  await press("No", "radio");
  await press("Next Step");
  await press("Next Step");
  await screen.findByText("Reward Points Earned");
  const feedback = [{ question: "Was this challenge helpful?", questionId: "1", response: "no" }];
  expect(writes().map(({ record }) => record)).toEqual([{ ...activityOf(1), feedback }]);
  expect(moves).toEqual([]);

  await press("close button");
  expect(moves).toEqual([{ routeName: Routes.ACTION_PLAN_PROGRESS, type: "replace" }]);
});

test("a refused rating is an error; the last step leads to the plan's rating, at once without a reward to show", async () => {
  const { answers, moves, show } = await followPlan({ stepsDone: 4 });
  answers["PUT api/"] = inTurn({ isSuccess: false }, { earnedBadge: "BASIC" });
  answers.ENGAGE_BADGES = withStatus(500);
  show(<ActivityRateScreen />, { activityId: activityOf(5).activityId });
  await press("Yes", "radio");
  await press("Next Step");
  await press("Try Again", "link");
  expect(moves).toEqual([]);

  await press("Yes", "radio");
  await press("Next Step");
  await waitFor(() => expect(moves).toEqual([{ routeName: Routes.ACTION_PLAN_RATE, type: "replace" }]));
});

test("a plan's stars are sent, and its badge shows before the chosen screen", async () => {
  const { moves, show, tracked, writes } = await followPlan({ stepsDone: 5 });
  show(<ActionPlanRateScreen />);
  expect(await screen.findByRole("button", { name: "Pick a New Plan" })).toBeDisabled();
  await press("3 of 5 stars", "radio");
  await press("Go to Dashboard");
  await screen.findByText(/^Basic .* Badge$/);
  screen.getByText("100");
  expect(writes().map(({ record }) => record)).toEqual([{ actionPlanId: EAT_HEALTHY, ratingFeedback: 3 }]);
  expect(tracked).toContainEqual(["ActionPlansRate", "Action Plans - Eat Healthy Plan Completion"]);

  await press("close button");
  expect(moves).toEqual([{ routeName: Routes.DASHBOARD, type: "replace" }]);
});
