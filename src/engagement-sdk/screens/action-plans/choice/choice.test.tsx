/*
 * Checks how a member picks, starts and switches plans, by rendering the real screens against
 * canned server answers. openEngagementScreen returns logs of moves, requests and tracking that
 * grow over a test, so an expectation covers everything since the start. Calling show replaces the
 * screen within the same session, which is how a test leaves one plan for another.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { EngagementRoutes as Routes } from "../../../core/navigation/EngagementRoutes";
import { EAT_HEALTHY, followPlan, press } from "../../../testing/actionPlans";
import {
  inTurn,
  lateAnswer,
  lostConnection,
  openEngagementScreen,
  withStatus,
} from "../../../testing/openEngagementScreen";
import { ActionPlanChangeScreen } from "./ActionPlanChangeScreen";
import { ActionPlanSelectScreen } from "./ActionPlanSelectScreen";
import { ActionPlanSetup } from "./ActionPlanSetup";

const GET_ACTIVE = "ap3getkvovr1";
const REDUCE_STRESS = "ap5redkvovr1";
const NETWORK_ERROR = "We experienced a network error. Please try again.";

// Silences console.warn, so that expected warnings don't fill the output.
beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

test("the list of plans can be loaded again after a failure, and offers a completed plan anew", async () => {
  const actionPlans = [
    { actionPlanId: EAT_HEALTHY, status: "Completed", totalTasks: 5 },
    { actionPlanId: GET_ACTIVE, totalTasks: 1 },
  ];
  // The first read fails with 500 and the second, caused by Reload, brings the plans.
  const answers = { "v2/member/m1/actionplans": inTurn(withStatus(500), { actionPlans }) };
  const { moves } = openEngagementScreen(<ActionPlanSelectScreen />, { answers });
  await press("Reload", "link");
  // One task takes the singular label.
  await screen.findByText("1 Step");
  // This text stands on the completed plan's card, so the press has to open the setup of
  // EAT_HEALTHY.
  await press("Start Again");
  expect(moves).toEqual([
    { params: { actionPlanId: EAT_HEALTHY }, routeName: Routes.ACTION_PLAN_SETUP, type: "navigate" },
  ]);
});

test("only a plan that measures something asks for a tracker, and a second press starts nothing", async () => {
  const { moves, sentTo, show, tracked } = openEngagementScreen(<ActionPlanSetup />, {
    answers: { "/summary": { metrics: [] } },
    params: { actionPlanId: GET_ACTIVE },
  });
  await press("Start Now");
  // Comes while the first start may still be running. It must add neither a request nor a tracking
  // entry.
  await press("Start Now");
  await waitFor(() => expect(moves).toHaveLength(1));
  expect(sentTo("POST api/")).toHaveLength(1);
  expect(tracked).toEqual([
    [Routes.ACTION_PLAN_SETUP, "view", { id: GET_ACTIVE }],
    ["ActionPlanSetup", "pelora | action plans | detail | get active", { name: "Get Active" }, "trackState"],
    ["ActionPlanSetup", "Action Plans - Get Active - Start Now Button"],
  ]);

  // GET_ACTIVE is being followed by now, so this start has to be confirmed with Switch Now. The
  // log of moves still begins with the one from the first plan.
  show(<ActionPlanSetup />, { actionPlanId: REDUCE_STRESS });
  await press("Start Now");
  await press("Switch Now");
  await waitFor(() =>
    expect(moves).toEqual([
      { params: { actionPlanId: GET_ACTIVE }, routeName: Routes.ACTION_PLAN_ADD_DEVICE, type: "replace" },
      { routeName: Routes.ACTION_PLAN_PROGRESS, type: "replace" },
    ]),
  );
});

test.each([
  ["at once", undefined],
  ["with the next press, when the plans can't be read either", withStatus(500)],
])("a plan that was started, though the answer got lost, opens %s", async (_, reload) => {
  // Without an argument the plan has no status, as before a start.
  const plans = (status?: string) => ({ actionPlans: [{ actionPlanId: REDUCE_STRESS, status, totalTasks: 5 }] });
  // The first read fills the page and the next follows the lost POST. In the second case that one
  // fails too, so "Active" arrives only with Reload.
  const reads = [plans(), ...(reload ? [reload] : []), plans("Active")];
  const { moves, sentTo } = openEngagementScreen(<ActionPlanSetup />, {
    answers: { "POST api/": lostConnection, "v2/member/m1/actionplans": inTurn(...reads) },
    params: { actionPlanId: REDUCE_STRESS },
  });
  await press("Start Now");
  if (reload) {
    await press("Reload", "link");
    // The next press should meet a page that has finished loading.
    await waitFor(() => expect(screen.queryAllByLabelText("Loading").length).toBe(0));
    await press("Start Now");
  }
  await waitFor(() => expect(moves).toEqual([{ routeName: Routes.ACTION_PLAN_PROGRESS, type: "replace" }]));
  expect(screen.queryByText(NETWORK_ERROR)).toBeNull();
  // The second press found the plan active and opened it without another POST.
  expect(sentTo("POST api/")).toHaveLength(1);
});

test("a switch asks first; when the new plan is refused, the next try doesn't leave the old one again", async () => {
  const { answers, moves, show, writes } = await followPlan();
  // Refuses the first POST; the second gets through, as the single move at the end shows.
  answers["POST api/"] = inTurn({ isSuccess: false }, undefined);
  show(<ActionPlanSetup />, { actionPlanId: REDUCE_STRESS });
  await press("Start Now");
  await press("Never Mind");
  // Declining must leave the old plan alone, so not even the DELETE may have gone out.
  expect(writes()).toEqual([]);

  await press("Start Now");
  await press("Switch Now");
  await screen.findByText(NETWORK_ERROR);
  await waitFor(() => expect(screen.queryAllByLabelText("Loading").length).toBe(0));
  // A refused start keeps the member on this page, where the button can be pressed again.
  expect(moves).toEqual([]);

  await press("Start Now");
  expect(screen.queryByText(NETWORK_ERROR)).toBeNull();
  await waitFor(() => expect(moves).toHaveLength(1));
  // The pattern cuts from the first space to the last slash, which leaves the method and the
  // plan's id. One DELETE before two POSTs shows that the second try skipped leaving the old plan.
  expect(writes().map(({ line }) => line.replace(/ .*\//, " "))).toEqual([
    `DELETE ${EAT_HEALTHY}`,
    `POST ${REDUCE_STRESS}`,
    `POST ${REDUCE_STRESS}`,
  ]);
});

test("when the old plan can't be left, no new one starts, and other plans don't show that error", async () => {
  const { answers, show, writes } = await followPlan();
  answers.DELETE = { isSuccess: false };
  show(<ActionPlanSetup />, { actionPlanId: REDUCE_STRESS });
  await press("Start Now");
  await press("Switch Now");
  await screen.findByText(NETWORK_ERROR);
  // The one write is the refused DELETE; no POST may follow it.
  expect(writes()).toHaveLength(1);

  show(<ActionPlanSetup />, { actionPlanId: GET_ACTIVE });
  // Waiting for the header first matters: while the page is loading, the error would be absent
  // anyway.
  await screen.findByRole("header", { name: "Get Active" });
  expect(screen.queryByText(NETWORK_ERROR)).toBeNull();
});

test("a start that ends after the member has left replaces no other screen", async () => {
  // This answer stays open until arrive() is called, so the test decides when the start ends.
  const late = lateAnswer({ isSuccess: true });
  const { moves, show } = openEngagementScreen(<ActionPlanSetup />, {
    answers: { "POST api/": () => late },
    params: { actionPlanId: REDUCE_STRESS },
  });
  await press("Start Now");
  // Showing another plan leaves the first screen while its POST is pending.
  show(<ActionPlanSetup />, { actionPlanId: "unknown" });
  late.arrive();
  await screen.findByText("No such action plan");
  await press("Back");
  // The pop from Back is the sole move; the late success added no replace.
  expect(moves).toEqual([{ type: "pop" }]);
});

test("the active plan stands apart from those to change to", async () => {
  const { moves, show, tracked } = await followPlan({ stepsDone: 2 });
  show(<ActionPlanChangeScreen />);
  await press("Continue");
  screen.getByText("2/5 Steps");
  // The text has to match in full, so the active plan's "2/5 Steps" isn't among these five.
  expect(screen.getAllByText("5 Steps")).toHaveLength(5);
  await press(/Get Active/);
  expect(moves.map(({ routeName }) => routeName)).toEqual([Routes.ACTION_PLAN_PROGRESS, Routes.ACTION_PLAN_SETUP]);
  // Skips the first tracking entry, which this test doesn't check.
  expect(tracked.slice(1)).toEqual([
    ["ActionPlanChange", "Action Plans - Eat Healthy - Continue Button"],
    [Routes.ACTION_PLAN_CHANGE, "action_plan_start", { id: GET_ACTIVE }],
  ]);
});
