/*
 * Runs the rewards screen and the report form against canned answers and checks what the member
 * sees, where the app moves, what is tracked and what is sent. openEngagementScreen renders a
 * screen and returns the recorded moves, opened links, tracked actions and requests. The two
 * groups meet in the navigation parameters: a sent report moves to the rewards screen with an id,
 * a label and a message, and the rewards tests feed the same three back through comeBack.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Modal, Platform, ScrollView } from "react-native";
import { dayjs } from "../../../../platform/dates";
import { EngagementFeatures } from "../../../model/EngagementFeatures";
import {
  inTurn,
  lateAnswer,
  lostConnection,
  type Options,
  openEngagementScreen,
} from "../../../testing/openEngagementScreen";
import { MyRewardsScreen } from "./MyRewardsScreen";
import { SelfReportedActivities } from "./SelfReportedActivities";

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

describe("my rewards", () => {
  test("a member who collects points sees no dollars, and each press is tracked", async () => {
    // Two programs, one with an amount and a frequency and one with neither, so that the screen is
    // also tried with a program that has little but its code and title.
    const bexincentives = {
      dollarAmountCap: 300,
      earnedDollarAmount: 120,
      manageMyRewards: false,
      programs: [
        { activityCode: "SLEEP", dollarAmount: 5, frequency: "Weekly", isSelfReported: true, title: "Sleep" },
        { activityCode: "NEW", isSelfReported: true, title: "Untagged" },
      ],
      rewardType: "POINTS",
    };
    const { moves, opened, tracked } = openEngagementScreen(<MyRewardsScreen />, { answers: { bexincentives } });
    await screen.findByText("120 /300");
    screen.getByText("Points Collected");
    screen.getByText("points per week");
    expect(screen.queryByText("Manage My Rewards")).toBeNull();

    // A plain string must match the whole accessible name and a pattern only its start, which is
    // why the untagged program is named in full.
    for (const name of ["View Activity", /^Start Now/, /^Log Hours/, "Confirm Now: Untagged"]) press(name);
    // Four presses give three moves here and one opened link below.
    expect(moves.map(({ params }) => params)).toEqual([
      { benefitType: "POINTS" },
      { activityId: "SLEEP" },
      { activityId: "NEW" },
    ]);
    expect(opened).toHaveLength(1);
    // The first entry comes from opening the page. The press on the untagged program adds none.
    expect(tracked.map(([, action]) => action)).toEqual([
      "pelora | my health dashboard | my rewards | landing page",
      "My Rewards - View Activity Button",
      "My Rewards - Track Your Sleep - Start Now Button",
      "My Rewards - Track Your Sleep - Log Hours Button",
    ]);
  });

  test("each report is confirmed, and then what it has earned is fetched", async () => {
    jest.useFakeTimers();
    // One answer per fetch: 0 for the first load, then 5 and 10 for the two returns to the screen.
    // The empty program keeps the list from being empty.
    const bexincentives = inTurn(...[0, 5, 10].map((earnedDollarAmount) => ({ earnedDollarAmount, programs: [{}] })));
    const { comeBack } = openEngagementScreen(<MyRewardsScreen />, { answers: { bexincentives } });
    await screen.findByText("$0 /$0");
    // The id doubles as the amount expected afterwards: coming back with id 5 must end at "$5
    // /$0", with id 10 at "$10 /$0". The second round shows that a new id is confirmed even though
    // label and message are the same.
    for (const id of [5, 10]) {
      comeBack({ id, label: "Sleep", selfReportedMessage: "Got it" });
      await screen.findAllByLabelText("Sleep Got it");
      await act(() => jest.advanceTimersByTimeAsync(3000));
      // The time passes in two steps because act applies the pending updates when it ends. A timer
      // that is set as a result of the first step can then still run in the second.
      await act(() => jest.advanceTimersByTimeAsync(1000));
      expect(screen.queryByText("Got it")).toBeNull();
      screen.getByText(`$${id} /$0`);
    }
    // The last tests in this file wait on a real setTimeout, which would never fire under fake
    // timers.
    jest.useRealTimers();
  });
});

describe("a report", () => {
  // Serves both as a key in answers, to choose the reply to a report, and as the filter for
  // sentTo, to read what was reported.
  const SEND = "POST ";

  // Returns once the submit button is there, so the tests can fill in fields without waiting for
  // the load themselves.
  async function openForm(params: Record<string, unknown>, options?: Options) {
    const opened = openEngagementScreen(<SelfReportedActivities />, { ...options, params });
    await screen.findByRole("button", { name: "Submit" });
    return opened;
  }

  function pickToday() {
    press("Calendar, choose a date");
    // Day buttons have a year in their name. The last enabled one is today, because later days
    // cannot be chosen.
    fireEvent.press(screen.getAllByRole("button", { disabled: false, name: /\d{4}/ }).slice(-1)[0]);
    press("Select Date");
  }

  test("is sent when every field is filled in", async () => {
    const { moves, sdk, sentTo } = await openForm({ activityId: "BIOMETRICS" });
    press("Submit");
    // Seven messages: one for the date and one for each of the six text fields that show up in
    // activityInfo below.
    expect(screen.getAllByText(/^(Enter|Choose) .*\.$/)).toHaveLength(7);

    pickToday();
    type("Provider's name", "Dr. Ruiz");
    type("Provider's phone number", "5550100");
    type("Provider's address", "1 Main St");
    type("Blood pressure", "120/80");
    type("Body mass index (BMI)", "24");
    press("Submit");
    // getByText throws on more than one match, so this also proves that the other six messages are
    // gone.
    expect(screen.getByText(/^(Enter|Choose) .*\.$/)).toHaveTextContent("Enter your cholesterol.");
    type("Total cholesterol", "180");
    press("Submit");

    await waitFor(() => expect(moves).toHaveLength(1));
    const name = sdk.headerListener.value;
    // One record in all, so the two incomplete submits before it sent nothing. The phone was typed
    // before the address but comes after it here: the order of activityInfo does not follow the
    // typing.
    expect(sentTo(SEND).map(({ record }) => record)).toEqual([
      {
        userIdentifier: "m1",
        activityName: name,
        activityCode: "BIOMETRICS",
        activityCompletionDate: dayjs().format("MM/DD/YYYY"),
        activityInfo: [
          { providerName: "Dr. Ruiz" },
          { providerAddress: "1 Main St" },
          { providerPhone: "5550100" },
          { bp: "120/80" },
          { bmi: "24" },
          { cholesterol: "180" },
        ],
      },
    ]);
    expect(moves[0]).toMatchObject({
      params: { id: expect.any(Number), label: name, selfReportedMessage: "Thank you. We got your report." },
      routeName: "engagement/myRewards",
    });
  });

  test.each([
    ["lost", lostConnection],
    ["refused", { status: "failure" }],
  ])("that is %s stays, and can be sent again", async (_, failure) => {
    jest.spyOn(console, "warn").mockImplementation(() => {});
    // The first send gets the failure and the second gets undefined, which counts as success.
    const { moves, sentTo } = await openForm(
      { activityId: "MNTLY_ACT", navigateToActivityTracker: true },
      { answers: { [SEND]: inTurn(failure, undefined) }, features: [EngagementFeatures.SMART_REWARDS] },
    );
    pickToday();
    type("Minutes", "30");
    press("Submit");
    await screen.findByText(/your report didn’t go through/);
    expect(moves).toEqual([]);

    press("Submit");
    await waitFor(() => expect(moves).toEqual([{ type: "pop" }]));
    // The minutes were typed once, before the failure, so finding them in the second request shows
    // that the form kept its values. The parameter navigateToActivityTracker is what makes the
    // move a pop instead of a route to the rewards.
    expect(sentTo(SEND)[1].record).toMatchObject({
      activityInfo: [{ reportedActivityCode: "AEROBICDANCE" }, { minutes: "30" }],
      activityName: "Active Minutes",
    });
  });

  test("that lacks a field scrolls to it", async () => {
    await openForm({ activityId: "SLEEP" });
    pickToday();
    // Nothing is really laid out under Jest, so the position has to be supplied. The event climbs
    // from the label to the nearest parent with an onLayout handler, the field's container;
    // without it the scroll would go to 0.
    fireEvent(screen.getByText("Hours of sleep"), "layout", { nativeEvent: { layout: { y: 240 } } });
    press("Submit");
    expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ y: 240 });
  });

  test("is awaited without a modal on an iPhone, which would refuse the banner while that closes", async () => {
    // The answer is never released, so the screen stays in its loading state for the checks below.
    await openForm({ activityId: "SLEEP" }, { answers: { [SEND]: lateAnswer({}) } });
    pickToday();
    type("Hours of sleep", "8");
    // The platform is swapped just for the press, since the render that shows the indicator
    // happens within it.
    const platform = jest.replaceProperty(Platform, "OS", "ios");
    press("Submit");
    platform.restore();
    screen.getByTestId("activityIndicator");
    expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  });

  test("whose form has been closed moves nobody", async () => {
    const late = lateAnswer({ status: "success" });
    const { close, moves } = await openForm({ activityId: "SLEEP" }, { answers: { [SEND]: () => late } });
    pickToday();
    type("Hours of sleep", "8");
    press("Submit");
    close();
    late.arrive();
    // Gives the late answer a full turn of the event loop to be handled. Without the wait, the
    // check would pass before a wrong move could happen.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(moves).toEqual([]);
  });

  test("of an unknown activity has no form", async () => {
    openEngagementScreen(<SelfReportedActivities />, { params: { activityId: "UNKNOWN" } });
    await screen.findByText("This activity can’t be reported here.");
  });
});
