/*
 * Runs the dashboard's cards, the scheduling screen and the confirmation screen against faked
 * server answers. Each test opens a screen with `openEngagementScreen`, presses what a member
 * would press, and then checks the recorded requests and navigation moves. The scheduling tests
 * centre on never booking twice, even after repeated presses or a lost answer. Dates there are
 * counted from today, so the expectations don't age.
 */
import { act, screen, waitFor } from "@testing-library/react-native";
import { dayjs } from "../../../../platform/dates";
import * as zones from "../../../../platform/dates/zones";
import { Language } from "../../../content";
import {
  inTurn,
  lateAnswer,
  lostConnection,
  type Options,
  openEngagementScreen,
  withStatus,
} from "../../../testing/openEngagementScreen";
import { press } from "../../../testing/press";
import { CpccAppointmentConfirmationScreen } from "./CpccAppointmentConfirmationScreen";
import { CpccDashboard } from "./CpccDashboard";
import { CpccScheduleAppointmentScreen } from "./CpccScheduleAppointmentScreen";

const DEFERRED = "SCHEDULED_QUESTIONNAIRE_DEFERRED";
const CONFIRMATION = "/pharmacy/cpcc-appointment-confirmation";

// Replaces `console.warn` with a silent mock, so the failures that tests provoke on purpose don't
// fill the output.
beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

/**
 * Gives the date a number of days from now. The default pattern matches the request lines, and
 * other patterns match what the screen shows.
 */
const inDays = (days: number, pattern = "YYYY-MM-DD") => dayjs().add(days, "day").format(pattern);
/**
 * Fakes a questionnaire list with a single entry, keyed by path so that it can be spread into a
 * test's `answers`.
 */
const due = (appointmentType: string, status: string) => ({
  "/questionnaires": { questionnaires: [{ appointmentType, id: "Questionnaire_22", isRx: true, status }] },
});
/**
 * The id "old" returns in the expected `oldSlotId` and in the cancelled path, which shows that the
 * requests name the booked slot.
 */
const slot = { id: "old", startTime: "8:00", startTimeDayPeriod: "AM", endTime: "8:30", endTimeDayPeriod: "AM" };
/**
 * The weekday is fixed as "Friday" whatever the date is, so only tests with a matching date may
 * check it.
 */
const bookedOn = (date: string) => ({ dateTimes: [{ date, day: "Friday", slots: [slot] }] });

/**
 * Where a CMR call leads when its questionnaire comes next. The move's type is left out, as the
 * dashboard pushes this route and a new booking navigates to it.
 */
const review = {
  params: { appointment: { appointmentType: "CPCC_CMR" }, index: 0, isRx: true, questionnaireId: "Questionnaire_22" },
  routeName: "engagement/digitalQuestionnaire",
};
const confirmation = (appointmentType: string) => ({ params: { appointmentType }, routeName: CONFIRMATION });

describe("the dashboard's card", () => {
  // The two deferred rows differ only in type: a CMR call goes on to the questionnaire, a GIT call
  // to its confirmation.
  test.each([
    ["CPCC_CMR", "UNSCHEDULED", /^Schedule a call now/, { params: { id: "CPCC_CMR" }, routeName: "/pharmacy/cpcc" }],
    ["CPCC_CMR", "SCHEDULED", "View appointment", confirmation("CPCC_CMR")],
    ["CPCC_CMR", DEFERRED, "Complete now", review],
    ["CPCC_GIT", DEFERRED, "Complete now", confirmation("CPCC_GIT")],
  ])("%s, %s: %s leads on", async (type, status, button, move) => {
    const { moves } = openEngagementScreen(<CpccDashboard />, { answers: due(type, status) });
    await press(button);
    expect(moves).toEqual([{ ...move, type: "push" }]);
  });

  test("reloads after a failure, and gives up the heading when no status is known", async () => {
    // The first request fails and the second brings a status for which no card is drawn, so the
    // list ends up empty without an error.
    const answers = { "/questionnaires": inTurn(withStatus(500), due("CPCC_GIT", "PAUSED")["/questionnaires"]) };
    const { sdk } = openEngagementScreen(<CpccDashboard />, { answers });
    // Reads the state at each call, because the heading is expected to change between the two
    // checks.
    const hasHeading = () => sdk.getViewModel("manageMyHealthHeader").state.showHeader.CMR;
    await screen.findByText(/something is not working/);
    expect(hasHeading()).toBe(true);
    await press(/Reload/, "link");
    await waitFor(() => expect(hasHeading()).toBe(false));
    expect(screen.queryByRole("button")).toBeNull();
  });
});

describe("scheduling", () => {
  const open = (id: string, options?: Options) =>
    openEngagementScreen(<CpccScheduleAppointmentScreen />, { ...options, params: { id } });
  const button = (name: string) => screen.getByRole("button", { name });

  test.each([
    ["CPCC_CMR", review],
    ["CPCC_GIT", confirmation("CPCC_GIT")],
  ])("books %s once, however often the button is pressed", async (type, move) => {
    // Holds the answer back until `arrive` is called, so the second press falls while the first
    // booking is still under way.
    const booking = lateAnswer({});
    const { moves, sentTo } = open(type, { answers: { POST: () => booking } });
    await press("1:00 - 1:30 PM");
    await press("Set Appointment");
    await press("Set Appointment");
    await act(async () => booking.arrive());
    await waitFor(() => expect(moves).toEqual([{ ...move, type: "navigate" }]));
    // Comparing the whole list proves that one POST went out. Its last path part joins type, date
    // and hour, so 1:00 PM tomorrow ends in ".13".
    expect(sentTo("POST").map(({ line }) => line.split("/").at(-1))).toEqual([`${type}.${inDays(1)}.13`]);
  });

  test("forgets the slot on another day, which may have none", async () => {
    open("CPCC_GIT");
    await press("9:00 - 9:30 AM");
    // The calendar's days are found by their full date. The day a week ahead has no slots in the
    // default answers.
    await press(new RegExp(inDays(7, "MMMM D, YYYY")));
    expect(screen.getByText("No slots available")).toBeTruthy();
    expect(button("Set Appointment")).toBeDisabled();
  });

  test.each(["SCHEDULED", DEFERRED])("moves today's call when %s, and books no second one", async (status) => {
    // The call is today, the edge case here: it has to be found although no free slot is offered
    // before tomorrow.
    const answers = { ...due("CPCC_CMR", status), "/appointments": bookedOn(inDays(0)), PUT: {} };
    const { moves, sentTo } = open("CPCC_CMR", { answers });
    await screen.findByText(`8:00 AM - 8:30 AM on ${inDays(0, "MMM DD, YYYY")}`);
    // The two searches start on different days. If booked calls were also searched from tomorrow,
    // today's would be missed and a second one booked.
    expect(sentTo("/appointments")[0].line).toContain(`startDate=${inDays(0)}`);
    expect(sentTo("/slots")[0].line).toContain(`startDate=${inDays(1)}`);
    await press("9:00 - 9:30 AM");
    await press("Reschedule");
    await waitFor(() => expect(moves).toMatchObject([confirmation("CPCC_CMR")]));
    // The path with a closing slash matches changes but not the "/appointments" search. An array
    // pattern also fixes the length, so a stray POST would fail the test.
    expect(sentTo("/appointment/")).toMatchObject([{ method: "PUT", record: { oldSlotId: "old" } }]);
  });

  test("shows the booked slot among the free ones, and doesn't move a call onto itself", async () => {
    open("CPCC_GIT", { answers: { ...due("CPCC_GIT", "SCHEDULED"), "/appointments": bookedOn(inDays(1)) } });
    // The booked slot isn't among the server's free ones, so the screen must add it, and it starts
    // out selected.
    expect(await screen.findByRole("button", { name: "8:00 - 8:30 AM" })).toBeSelected();
    await press("9:00 - 9:30 AM");
    expect(button("Reschedule")).toBeEnabled();
    await press("8:00 - 8:30 AM");
    expect(button("Reschedule")).toBeDisabled();
  });

  test("shows a failed load and a failed booking as errors", async () => {
    // Only the first slot request fails. After the reload the usual slots are there, as the press
    // on 9:00 needs them.
    const answers = { "/slots": inTurn(withStatus(500), undefined), POST: withStatus(409) };
    const { moves } = open("CPCC_GIT", { answers });
    await press(/Reload/, "link");
    expect(screen.queryByText("No slots available")).toBeNull();
    await press("9:00 - 9:30 AM");
    await press("Set Appointment");
    await screen.findByText(/couldn't save your appointment/);
    // A refused booking keeps the choice, so the member can try again without picking the slot
    // anew.
    expect(button("9:00 - 9:30 AM")).toBeSelected();
    expect(moves).toEqual([]);
  });

  test("moves the call that a booking without an answer has booked, and books no second one", async () => {
    // A 504 leaves open whether the server booked the call. The object stays in a variable because
    // the test changes its answers midway.
    const answers: Options["answers"] = { POST: withStatus(504), PUT: {} };
    const { moves, sentTo } = open("CPCC_CMR", { answers });
    await press("9:00 - 9:30 AM");
    await press("Set Appointment");
    await screen.findByText(/couldn't save your appointment/);
    // Set only after the error is on screen, so the booking can be found only by a search made
    // after the failed save.
    answers["/appointments"] = bookedOn(inDays(1));
    await press("1:00 - 1:30 PM");
    await press("Set Appointment");
    // Although the second save is a PUT, it leads to the questionnaire as a first booking does,
    // not to the confirmation as a reschedule does.
    await waitFor(() => expect(moves).toMatchObject([review]));
    expect(sentTo("/appointment/")).toMatchObject([
      { method: "POST" },
      { method: "PUT", record: { oldSlotId: "old" } },
    ]);
  });

  test("moves nobody who has left before the booking is answered", async () => {
    const booking = lateAnswer({});
    const { close, moves, sdk } = open("CPCC_GIT", { answers: { POST: () => booking } });
    await press("9:00 - 9:30 AM");
    // Fetched before closing, so the test can call `save` itself and await its promise after the
    // screen is gone.
    const saved = sdk.getViewModel("cpccScheduleAppointment");
    let saving: Promise<void> | undefined;
    // `void` keeps the promise from being returned to `act`, which would otherwise wait for a
    // booking that is answered only later.
    act(() => void (saving = saved.save()));
    close();
    booking.arrive();
    await saving;
    expect(moves).toEqual([]);
  });

  // CDT has a long name for the server and a Spanish one for the screen. HST has neither, so the
  // short name is used in both places.
  test.each([
    ["CDT", "Central Daylight Time", "hora de verano del Centro"],
    ["HST", "HST", "HST"],
  ])("in the zone %s sends %s, also in Spanish", async (zone, sent, shown) => {
    jest.spyOn(zones, "getZoneName").mockReturnValue(zone);
    const { sentTo } = open("CPCC_GIT", { language: Language.ES });
    await screen.findByText(new RegExp(`se muestran en ${shown}$`));
    // The request carries the English name even on a Spanish screen. The closing "&" makes sure
    // that the value ends there.
    expect(sentTo("/slots")[0].line).toContain(`timezone=${encodeURIComponent(sent)}&`);
  });
});

describe("the confirmation", () => {
  // A test's own answers are spread last and so replace the default booking. 2031-01-03 really is
  // a Friday, which fits the fixed weekday.
  const open = (answers: Options["answers"], showEmailLink = false) =>
    openEngagementScreen(<CpccAppointmentConfirmationScreen />, {
      answers: { "/appointments": bookedOn("2031-01-03"), ...answers },
      params: { appointmentType: "CPCC_GIT", showEmailLink },
    });

  test("cancels only after a yes, and says when that fails", async () => {
    // The first cancellation fails and the second succeeds, so one test covers a refusal, a
    // failure and a success in that order.
    const { moves, sentTo } = open({ DELETE: inTurn(withStatus(500), {}) });
    const answer = async (word: string) => {
      await press("Cancel Appointment");
      await press(word);
    };
    await answer("No");
    expect(sentTo("DELETE")).toEqual([]);
    await answer("Yes");
    await screen.findByText(/couldn't cancel/);
    // After the failure the card must still show the appointment as booked.
    expect(screen.getByText("Friday 01/03/31")).toBeTruthy();
    await answer("Yes");
    await screen.findByText("Your appointment is cancelled");
    expect(sentTo("DELETE")[1].line).toMatch(/appointment\/old$/);
    await press("Reschedule now.", "link");
    expect(moves).toEqual([{ params: { id: "CPCC_GIT" }, routeName: "/pharmacy/cpcc", type: "push" }]);
  });

  test("says that the call is cancelled when it is, though no answer came", async () => {
    // The first search finds the booking and the next finds none. With the DELETE's answer lost,
    // only a new search can tell that the call is cancelled.
    await open({ "/appointments": inTurn(bookedOn("2031-01-03"), { dateTimes: [] }), DELETE: lostConnection });
    await press("Cancel Appointment");
    await press("Yes");
    await screen.findByText("Your appointment is cancelled");
  });

  // Both an error and an empty result must leave a way out, so each row looks for the reload link
  // and then leaves with "Done".
  test.each([
    ["fails", withStatus(500)],
    ["finds nothing", { dateTimes: [] }],
  ])("can be reloaded and left when the request %s", async (_, answer) => {
    const { moves } = open({ "/appointments": answer });
    await screen.findByRole("link", { name: /Reload/ });
    await press("Done");
    expect(moves).toEqual([{ routeName: "engagement/dashboardScreen", type: "navigate" }]);
  });

  test("offers to update an e-mail address that isn't on file", async () => {
    const { opened, tracked } = open({}, true);
    await press(/^Click here/, "link");
    expect(tracked).toEqual([[CONFIRMATION, expect.stringMatching(/Update Email Link$/)]]);
    // The address comes from the content's `payload`, which the banner hands to the host.
    expect(opened).toMatchObject([{ ssoType: "app-link", url: "/menu/profile" }]);
  });
});
