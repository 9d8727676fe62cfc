/*
 * Runs the progress page and the step screen of an action plan against a plan built by followPlan,
 * and checks the navigation moves they leave behind. A case sets how far the plan has come, shows
 * a screen, presses what a member would press and compares the recorded moves in order. The last
 * case starts without a plan to cover what both screens do then.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { activityOf, EAT_HEALTHY, followPlan, press } from "../../../testing/actionPlans";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { ActionPlanProgress } from "./ActionPlanProgress";
import { ActionPlanStepScreen } from "./ActionPlanStepScreen";

beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

test("a locked step doesn't open, and the page has a way back without the picture of the trackers", async () => {
  // One step done leaves step 2 as the open one, so step 3 is still locked.
  const { moves, show } = await followPlan({ stepsDone: 1 }, { features: [] });
  show(<ActionPlanProgress />);
  // This press must leave no trace: the first recorded move below belongs to step 2.
  await press(/Step 3:/);
  await press(/Step 2:/);
  await press("Back");
  expect(moves).toEqual([
    { params: { stepId: activityOf(2).taskId }, routeName: Routes.ACTION_PLAN_STEP, type: "navigate" },
    { type: "pop" },
  ]);
  expect(screen.getAllByLabelText("Status is Not Performed, ")).toHaveLength(3);
});

test("a step names itself, and opens each kind of activity with what its screen needs", async () => {
  const { moves, sdk, show } = await followPlan({ started: 3, stepsDone: 2 });
  const { activityId, taskId } = activityOf(2, 2);
  show(<ActionPlanStepScreen />, { stepId: taskId });
  await press(/Read a Food Label/);
  screen.getByText("Completed");
  show(<ActionPlanStepScreen />, { stepId: activityOf(3).taskId });
  await press(/Five Days of Better Bites/);
  await press(/In Progress/);
  expect(sdk.headerListener.value).toBe("Step 3");
  // toMatchObject ignores extra properties but still compares the array's length, so a fourth move
  // would fail here.
  expect(moves).toMatchObject([
    {
      params: { actionPlanActivity: { activityId }, actionPlanId: EAT_HEALTHY, fromActionPlan: "single-day", taskId },
      routeName: Routes.HEALTH_NEWS_DETAIL_VIDEO,
    },
    { params: { challengeId: "CL0041130", inProgress: false }, routeName: Routes.ACTION_PLAN_CHALLENGE },
    {
      params: { inProgress: true, mealPlanId: "SimpleMeals-5day", title: "Five-Day Simple Meals Plan" },
      routeName: Routes.ACTION_PLAN_MEALPLAN,
    },
  ]);

  // An id that is not in the plan ends in an error with a reload link.
  show(<ActionPlanStepScreen />, { stepId: "unknown" });
  await screen.findByRole("link", { name: "Reload" });
});

test("without an active plan the progress says so, and a step gives way to the dashboard", async () => {
  const { moves, show } = openEngagementScreen(<ActionPlanProgress />);
  await screen.findByText("We're sorry, something went wrong.");
  show(<ActionPlanStepScreen />, { stepId: activityOf(1).taskId });
  await waitFor(() => expect(moves).toEqual([{ routeName: Routes.DASHBOARD, type: "navigate" }]));
});
