/*
 * Checks the dashboard's block in its states: plans on offer, an active plan, a finished one and
 * none at all, then the in-app message. Progress is set up through followPlan, and the expected
 * moves name the screen each press should open. comeBack and leave stand for the dashboard gaining
 * and losing focus, which starts the loads and closes the message.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import { activityOf, EAT_HEALTHY, followPlan, press } from "../../../testing/actionPlans";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { ActionPlansCarousel } from "./ActionPlansCarousel";

/**
 * Passed just to the tests about the message; without it, the block doesn't mount the modal.
 */
const features = [EngagementFeatures.ACTIONPLAN_INAPP_MODAL];

test("without an active plan the block offers the plans, and without any it is gone", async () => {
  // Kept in a variable because the test changes the server's answer halfway through.
  const answers: Record<string, object> = {};
  const { comeBack, moves, sdk, sentTo } = openEngagementScreen(<ActionPlansCarousel />, { answers });
  await press(/Eat Healthy/);
  await press("View All (Action Plans)");
  expect(moves).toMatchObject([
    { params: { actionPlanId: EAT_HEALTHY }, routeName: Routes.ACTION_PLAN_SETUP },
    { routeName: Routes.ACTION_PLAN_SELECT },
  ]);
  // With the feature off, not even the message's content is requested.
  expect(sentTo("EngageMessaging")).toEqual([]);

  answers["v2/member/m1/actionplans"] = { actionPlans: [] };
  // Without this, coming back could show the plans kept from the first load and not the empty
  // list.
  sdk.services.value.actionPlansService.clearCache();
  comeBack();
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});

test("the active plan's card leads to its progress, its next step and the other plans", async () => {
  const { moves, show, tracked } = await followPlan({ stepsDone: 2 });
  show(<ActionPlansCarousel />);
  // The order of the presses is the order of the expected moves. The last two both lead to the
  // change screen.
  for (const name of ["Continue", /A 5-day challenge of your choice/, /^Change Plan/, /^View All/]) await press(name);
  screen.getByText("2/5 Steps");
  // Compares just the fields named here, but the number of moves has to agree. Two steps are done,
  // so the next is the third, activityOf(3).
  expect(moves).toMatchObject([
    { routeName: Routes.ACTION_PLAN_PROGRESS },
    { params: { stepId: activityOf(3).taskId }, routeName: Routes.ACTION_PLAN_STEP },
    { routeName: Routes.ACTION_PLAN_CHANGE },
    { routeName: Routes.ACTION_PLAN_CHANGE },
  ]);
  expect(tracked[0]).toEqual(["MyHealthDashboard", "My Health Dashboard - View Action Plan"]);
});

test("a finished plan's card leads to its rating", async () => {
  const { moves, show } = await followPlan({ stepsDone: 5 });
  show(<ActionPlansCarousel />);
  await press("Rate Your Plan");
  screen.getByText("Great Job!");
  expect(moves).toMatchObject([{ routeName: Routes.ACTION_PLAN_RATE }]);
});

describe("the in-app message", () => {
  // Each row holds the answer, the routes opened, the feedback codes sent and the events tracked.
  // "Maybe later" and the close button send the same code, but closing tracks no event.
  test.each([
    ["Yes", [Routes.ACTION_PLAN_SELECT], [], ["yesChangeModalActionPlans"]],
    ["Maybe later", [], ["IARmnd"], ["maybeChangeModalActionPlans"]],
    ["No", [], ["IARTrggr"], ["noChangeModalActionPlans"]],
    ["close button", [], ["IARmnd"], []],
  ])("without a plan, %s is reported, and the message doesn't come again", async (answer, routes, codes, events) => {
    const { comeBack, moves, sentTo, tracked } = openEngagementScreen(<ActionPlansCarousel />, { features });
    await press(answer);
    // Focus is what loads the message, so this is the moment at which it could wrongly return.
    comeBack();
    await screen.findByText("Eat Healthy");
    expect(screen.queryByText("Ready for a change?")).toBeNull();
    expect(moves.map(({ routeName }) => routeName)).toEqual(routes);
    expect(sentTo("notificationfeedback")).toMatchObject(codes.map((statusCode) => ({ record: { statusCode } })));
    expect(tracked.map(([, event]) => event)).toEqual(events);
  });

  // After one finished step the second is next, so its ids are the expected ones below.
  const { activityId, taskId } = activityOf(2);
  // The same Yes leads to the next step, the rating, a running challenge or a single-day activity,
  // depending on the progress in the second column.
  test.each([
    ["Yes", { stepsDone: 1 }, { params: { stepId: taskId }, routeName: Routes.ACTION_PLAN_STEP }],
    ["Yes", { stepsDone: 5 }, { routeName: Routes.ACTION_PLAN_RATE }],
    ["Yes", { started: 1 }, { params: { challengeId: "CL0041100", fromInAppModal: true, inProgress: true } }],
    [
      "Yes",
      { started: 1, stepsDone: 1 },
      { params: { actionPlanActivity: { activityId }, fromActionPlan: "single-day" } },
    ],
    ["I want to try a different plan", { started: 1 }, { routeName: Routes.ACTION_PLAN_CHANGE }],
  ])("with a plan, %s at %j opens the fitting screen", async (answer, progress, move) => {
    const { moves, show } = await followPlan(progress, { features });
    show(<ActionPlansCarousel />);
    await press(answer);
    expect(moves).toMatchObject([move]);
  });

  test("a label that the content lacks matches no answer", async () => {
    const { answers, moves, show } = await followPlan({}, { features });
    answers.RN_EngageMessaging = { default: { labels: { showView: "true", tryDifferent: "" }, query: "" } };
    show(<ActionPlansCarousel />);
    await press("Yes");
    // Yes must open the next step and not be taken for the wish to try another plan.
    expect(moves).toMatchObject([{ routeName: Routes.ACTION_PLAN_STEP }]);
  });

  test("it waits for the host's consent, and covers no other screen", async () => {
    // Refuses the first request and agrees to the later ones.
    const showInAppModal = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);
    const config = { contextLink: { showInAppModal } };
    const { comeBack, leave } = openEngagementScreen(<ActionPlansCarousel />, { config, features });
    await waitFor(() => expect(showInAppModal).toHaveBeenCalled());
    // Lets the host's refusal settle first; otherwise the message might be absent merely because
    // the answer was still on its way.
    await act(async () => {});
    expect(screen.queryByText("Ready for a change?")).toBeNull();
    comeBack();
    await screen.findByText("Ready for a change?");
    // Losing focus has to close the message at once, so nothing is awaited before the check.
    leave();
    expect(screen.queryByText("Ready for a change?")).toBeNull();
  });
});
