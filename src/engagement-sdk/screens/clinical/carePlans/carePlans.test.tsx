/*
 * Drives the care plan screens through a simulated app, from the dashboard's card to a completed
 * goal. Requests get prepared answers, and navigation is recorded in `moves` instead of being
 * followed, so a test shows the next screen itself with the recorded parameters. `openGoal` does
 * this for the tests of a goal. Those then mostly check the order of the status updates sent, and
 * where the member ends up.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { getToday } from "../../../../platform/calendar/days";
import { inTurn, lateAnswer, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { press } from "../../../testing/press";
import { CarePlanDashboard } from "./CarePlanDashboard";
import { CarePlanGoalDetails } from "./CarePlanGoalDetails";
import { CarePlanGoals } from "./CarePlanGoals";
import { CarePlanStart } from "./CarePlanStart";

const PLANS = "GET api/fed/clinical/v1/careplans";
const UPDATE = "POST api/fed/clinical/v1/careplans";

beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

/**
 * Every plan made here has the same `interventionId`, "i1". A change can therefore be matched to
 * its plan only by the program and goal codes, which is what the tests with two plans rely on.
 */
const plan = (name: string, interventionStatus?: string) => ({
  programCode: `P-${name}`,
  goal: [
    {
      goalCode: `G-${name}`,
      goalDescription: name,
      intervention: [
        {
          actions: [{ actionDetail: [{ topicId: "visit" }] }],
          interventionId: "i1",
          interventionStatus,
          memberText: "See a doctor",
        },
      ],
    },
  ],
});

/** Goes from the second plan's card to its goal. */
async function openGoal(answers = {}, status?: string) {
  // Only the second plan gets `status`. Using the second shows that the pressed card's own plan is
  // opened, not simply the first in the list.
  const programList = [plan("Heart"), plan("Hip", status)];
  const app = openEngagementScreen(<CarePlanDashboard />, { answers: { [PLANS]: { programList }, ...answers } });
  fireEvent.press((await screen.findAllByRole("button"))[1]);
  // The first move is the one from the card to the goals. Its parameters are kept, so every later
  // return to the list uses the same old data.
  const { params } = app.moves[0];
  const showGoals = () => app.show(<CarePlanGoals />, params);
  const showGoal = async () => {
    showGoals();
    await press(/See a doctor/, "link");
    app.show(
      <SafeAreaInsetsContext value={{ bottom: 34, left: 0, right: 0, top: 59 }}>
        <CarePlanGoalDetails />
      </SafeAreaInsetsContext>,
      app.moves.at(-1)?.params,
    );
  };
  await showGoal();
  return {
    ...app,
    // Looks at the latest move only, and waits because a move may follow an answer that is still
    // to come.
    isAt: (routeName: string) => waitFor(() => expect(app.moves.at(-1)).toMatchObject({ routeName })),
    showGoal,
    showGoals,
    // Reduces each update sent to its status, in order of sending. An opened and then closed goal
    // gives ["OPEN", "CLOSED"].
    statuses: () => app.sentTo(UPDATE).map(({ body }) => /"interventionStatus":"(\w+)"/.exec(String(body))?.[1]),
  };
}

describe("the dashboard's card", () => {
  test("stays after a failure, and goes when the plan has ended", async () => {
    // Three loads get three answers: a plan, a failure, and an empty list. The card has to survive
    // the second and disappear with the third.
    const answers = { [PLANS]: inTurn({ programList: [plan("Hip")] }, withStatus(500), { programList: [] }) };
    const { comeBack } = openEngagementScreen(<CarePlanDashboard />, { answers });
    await screen.findByText("Managing Your Hip");
    comeBack();
    await screen.findByText("Managing Your Hip");
    comeBack();
    // Waits for the loading text to go first. While it shows, the card might be missing just
    // because the load hasn't ended.
    await waitFor(() => expect(screen.queryByText("Loading Care Plans...")).toBeNull());
    expect(screen.queryByText("Managing Your Hip")).toBeNull();
  });

  test.each([
    [["CLINICALCAREPLAN", "SHOW_KVOAPPLNK"], 1],
    [["CLINICALCAREPLAN", "CLINICALQUESTIONNAIRE"], 0],
  ])("with the features %j has %d headings of its own", async (features, count) => {
    openEngagementScreen(<CarePlanDashboard />, { answers: { "featureSet=CLINICAL": { features } } });
    await screen.findByText("Managing Your Recovery at Home");
    expect(screen.queryAllByText("Manage My Health")).toHaveLength(count);
  });
});

describe("the start page", () => {
  test("opens the goals of the plan that it was given", async () => {
    const { moves, sentTo, show } = openEngagementScreen(<CarePlanStart />, { params: { id: "PDCP" } });
    await press("View Plan");
    // The `id` of the route has to reach the request as its `programCode`.
    expect(sentTo(PLANS)[0].line).toContain("programCode=PDCP");
    show(<CarePlanGoals />, moves[0].params);
    expect(screen.getByRole("header", { name: "Post-Discharge Plan" })).toBeTruthy();
    expect(screen.getAllByRole("link")).toHaveLength(3);
  });

  test.each([
    ["fails", withStatus(500)],
    ["has no plan", { programList: [] }],
  ])("leads to the dashboard when the request %s", async (_, answer) => {
    const { moves } = openEngagementScreen(<CarePlanStart />, { answers: { [PLANS]: answer } });
    await press("Ok");
    expect(moves).toMatchObject([{ routeName: "engagement/dashboardScreen", type: "navigate" }]);
  });
});

describe("a goal", () => {
  // The updates have to go out one after the other: the closing may only follow once the opening
  // has been answered.
  test("is closed once, in its own plan, after its opening has been answered, and never reopened", async () => {
    // Holds back the answer to the opening until `arrive` is called, so that both presses fall
    // into the wait.
    const opening = lateAnswer({});
    const { isAt, sentTo, showGoal, statuses } = await openGoal({ [UPDATE]: inTurn(() => opening, {}) });
    await press("Done");
    await press("Done");
    // Neither press has sent anything yet. After the answer exactly one "CLOSED" follows, although
    // the button was pressed twice.
    expect(statuses()).toEqual(["OPEN"]);
    await act(async () => opening.arrive());
    await isAt("engagement/carePlanCompleted");
    const change = { interventionId: "i1", interventionStatus: "CLOSED", interventionStatusReason: "DGTLMBCM" };
    expect(sentTo(UPDATE)[1].record).toEqual({
      programCode: "P-Hip",
      goal: [{ goalCode: "G-Hip", intervention: [{ ...change, dateCompleted: getToday() }] }],
    });

    // Back leads to a list whose parameters still say that the goal is open.
    await showGoal();
    // Opening the goal again sends nothing, so the list of updates stays at two. A further "OPEN"
    // would undo the member's completion.
    await screen.findByText("Completed");
    expect(statuses()).toEqual(["OPEN", "CLOSED"]);
  });

  test("that is closed leads on without a request", async () => {
    const { isAt, statuses, tracked } = await openGoal({}, "CLOSED");
    await press(/^Completed/);
    await isAt("engagement/carePlanCompleted");
    expect(statuses()).toEqual([]);
    expect(tracked.at(-1)?.[1]).toMatch(/Completed Button$/);
  });

  test("that couldn't be closed says so, and can be closed again", async () => {
    // The opening takes the first failure, so the first press starts from a goal whose opening has
    // failed as well. A later press must still get through.
    const { isAt } = await openGoal({ [UPDATE]: inTurn(withStatus(500), withStatus(500), {}) });
    await press("Done");
    await screen.findByText(/couldn't mark this goal/);
    await press("Done");
    await isAt("engagement/carePlanCompleted");
  });

  test("that was closed though the answer got lost isn't closed again, and not reopened", async () => {
    const programList = (status?: string) => ({ programList: [plan("Heart"), plan("Hip", status)] });
    // The update ends in a 504, yet the next load of the plans reports the goal as closed. That
    // stands for a change that was stored although its answer never came.
    const answers = { [PLANS]: inTurn(programList(), programList("CLOSED")), [UPDATE]: inTurn({}, withStatus(504)) };
    const { showGoal, statuses } = await openGoal(answers);
    await press("Done");
    await screen.findByText(/couldn't mark this goal/);
    await showGoal();
    await screen.findByText("Completed");
    // The goal shows as completed without a second "CLOSED" and without a new "OPEN".
    expect(statuses()).toEqual(["OPEN", "CLOSED"]);
  });

  test("that is closed after the member has left gets its tick and moves nobody", async () => {
    const closing = lateAnswer({});
    // The opening is answered at once and the closing is held back, so the member can go back to
    // the list in between.
    const { moves, showGoals } = await openGoal({ [UPDATE]: inTurn({}, () => closing) });
    await press("Done");
    showGoals();
    await act(async () => closing.arrive());
    await waitFor(() => expect(screen.getByRole("link")).toHaveAccessibilityValue({ text: "Completed" }));
    // The last move is still the one that led to the details. A late answer mustn't pull the
    // member from the list to the completed page.
    expect(moves.at(-1)?.routeName).toBe("engagement/carePlanGoalDetails");
  });

  test("hides the publisher's sidebar, and opens articles over itself and web pages in the app", async () => {
    const { opened } = await openGoal();
    await press("warning signs", "link");
    await press("your medicines", "link");
    await screen.findByText("Three steps");
    // Collects the top padding of every view, since the container of the cross has no role or text
    // to find it by. The 59 is the top inset that `showGoal` provides.
    const paddings = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style)?.paddingTop);
    expect(paddings).toContain(59); // the cross lies below the status bar
    expect(screen.queryByText(/Call 911|Videos|Health Library/)).toBeNull();
    await press("close button");
    await press("Ask for a free ride", "link");
    expect(opened).toEqual([{ ssoType: "static-link", url: "https://rides.example.org/" }]);
  });

  test("whose article fails returns to the list, which says why", async () => {
    const { isAt, showGoals } = await openGoal({ "/hwcontent/": withStatus(500) });
    await isAt("engagement/carePlanGoals");
    // The message is expected as soon as the list is shown, so the error must outlast the details
    // page in the shared view-model.
    showGoals();
    expect(screen.getByText(/couldn't open that article/)).toBeTruthy();
  });
});
