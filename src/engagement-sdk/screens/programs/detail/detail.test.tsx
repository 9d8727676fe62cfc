/*
 * Exercises the program detail screen from outside: what it shows, which links it opens and which
 * events it tracks. The tests mount it with sample content, press what a member would press, and
 * compare the recorded links and events. Several delay or fail an answer to check what shows in
 * the meantime.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Platform } from "react-native";
import * as device from "../../../../platform/device/screen";
import { EngagementFeatures as F } from "../../../model/EngagementFeatures";
import { offering } from "../../../testing/offering";
import { inTurn, type Options, openEngagementScreen, withStatus } from "../../../testing/openEngagementScreen";
import { ProgramDetailScreen } from "./ProgramDetailScreen";

const ROUTE = "engagement/programDetail";
/**
 * findByRole waits for the element, so a press also waits for the program to load. Phone numbers
 * have the role "link".
 */
const press = async (name: string | RegExp, role = "button") =>
  fireEvent.press(await screen.findByRole(role, { name }));
const open = (programId: string, options?: Options) =>
  openEngagementScreen(<ProgramDetailScreen />, { ...options, params: { programId } });
/**
 * The text equals the address, so a test can find a button by what it opens.
 */
const link = (url: string) => ({ lnkText: url, ssoType: "app-link", url }) as const;
const chatHours = [{ closeTime: "5 p.m.", openTime: "9 a.m.", scheduleDay: "Sunday" }];

// This also puts back a replaced Platform.OS, so the iPad of one test doesn't reach the next.
afterEach(() => jest.restoreAllMocks());

test("a member calls the coach, chats and gets the app, each with the program's sign-on and event", async () => {
  const { opened, tracked } = open("WBCLARK", { config: { getChatHours: async () => chatHours } });
  await press("Call 800-555-0112", "link");
  await press("Start Chat");
  await press("Get the Coaching App");

  expect(screen.getByText("9:00am-5:00pm ET")).toBeTruthy();
  const apiParams = { topic: "Well Being Coach" };
  expect(opened).toMatchObject([
    { additionalParams: { apiParams, phone: "800-555-0112" }, ssoType: "call-link" },
    { additionalParams: { apiParams }, ssoSubType: "WC", ssoType: "chat-link" },
    { additionalParams: { apiParams }, ssoType: "sso" },
  ]);
  // toEqual fixes the order too: the coach's total comes before the view, then one event for each
  // press.
  expect(tracked).toEqual([
    [ROUTE, "pelora | programs | well-being coach | total"],
    [ROUTE, "view", { programId: "WBCLARK" }],
    ...["Phone", "Chat", "Open Lark"].map((name) => [ROUTE, `Programs - Well-Being Coach Total - ${name} Button`]),
  ]);
});

test("an iPad doesn't offer the coach's app, and no chat shows without hours", async () => {
  // Both lines are needed, since the button is withheld only on a tablet that runs iOS.
  jest.replaceProperty(Platform, "OS", "ios");
  jest.spyOn(device, "isTablet").mockReturnValue(true);
  open("WBCLARK");
  // Waiting for this text shows that the page has loaded; otherwise the check below would pass on
  // the spinner.
  await screen.findByText("Coaching on your phone");
  expect(screen.queryByText(/Get the Coaching App|Start Chat/)).toBeNull();
});

// "(TTY 711)" has 9 characters and stays on the line, while "(TTY 800-555-0111)" has 18, above the
// limit of 10, and moves to the next. The third row passes a number instead of a string.
test.each([
  ["(800) 555-0110", "800-555-0110"],
  ["8005550110 (TTY 711)", "800-555-0110 (TTY 711)"],
  [8005550110 as never, "800-555-0110"],
  ["(800) 555-0110 (TTY 800-555-0111)", "800-555-0110\n(TTY 800-555-0111)"],
])("a section's number %s shows as %j", async (phoneNumber, shown) => {
  const { opened } = open("A", {
    answers: offering({ programs: { A: { details: [{ phoneNumber, phoneText: "Desk" }] } } }),
  });
  // The default normalizer collapses white space, which would hide the line break before a long
  // note.
  fireEvent.press(await screen.findByText(shown, { normalizer: (text) => text }));
  expect(opened[0].additionalParams?.phone).toBe("800-555-0110");
  expect(screen.getByText("Desk")).toBeTruthy();
  // The program has no phone hours, so the section goes without its title.
  expect(screen.queryByText("Hours of Operation")).toBeNull();
});

test.each([
  [[F.MYREWARDS], "engagement/myRewards"],
  [[], "engagement/earnRewardsDollars"],
])("with %j the only rewards link is %s", async (features, url) => {
  const ssoLinks = [link("engagement/myRewards"), link("engagement/earnRewardsDollars")];
  open("A", { answers: offering({ programs: { A: { ssoLinks } } }), features });
  await screen.findByText(url);
  expect(screen.getAllByRole("button")).toHaveLength(1);
});

test("a picture link has a name, and goes out without the program's sign-on", async () => {
  // The link has no label, text or title, so the picture takes its name from the program's title,
  // "A".
  const additionalParams = { customButton: true };
  const { opened } = open("A", {
    answers: offering({ programs: { A: { ssoLinks: [{ additionalParams, url: "u" }] } } }),
  });
  await press("A");
  // toEqual is strict on purpose: an added apiParams would fail the test.
  expect(opened).toEqual([{ additionalParams, url: "u" }]);
});

test("a student gets the notice first, and Continue opens the link that was pressed", async () => {
  // The id is in lower case, which also checks that the notice applies regardless of case.
  const { opened, tracked } = open("mvk_lc", {
    answers: offering({ programs: { mvk_lc: { ssoLinks: [link("first"), link("second")] } } }),
    features: [F.STUDENTMVK],
  });
  await press("first");
  await press("Cancel");
  expect(screen.queryByText("Have you tried your campus clinic?")).toBeNull();
  // Another link than the cancelled one, to show that the first isn't kept.
  await press("second");
  await press("Continue");

  expect(opened.map(({ url }) => url)).toEqual(["second"]);
  // The first event is the page's view. Each answer then adds two: the notice's own action, then
  // the page's "press-sso".
  expect(tracked.slice(1)).toEqual(
    ["Cancel", "Continue"].flatMap((button) => [
      ["Programs", `Medvoke Online - Campus Clinic Reminder Modal - ${button} Button`],
      [ROUTE, "press-sso", { programId: "mvk_lc" }],
    ]),
  );
});

test("a notice that failed to load is asked for again by the button", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation(() => {});
  const answers = offering({ programs: { MVK: { ssoLinks: [link("visit")] } } });
  open("MVK", {
    answers: { ...answers, STUDENT_MVK_MODAL: inTurn(withStatus(500), undefined) },
    features: [F.STUDENTMVK],
  });
  // The press must come after the failure, because the button loads the notice again only if it
  // finds an error.
  await waitFor(() => expect(warn).toHaveBeenCalled());
  await press("visit");
  await screen.findByText("Have you tried your campus clinic?");
});

test("a slow program never shows in place of the next one", async () => {
  // Each request for hours puts its resolver here, so the test decides when the slow program gets
  // its answer.
  let answer = (_hours: typeof chatHours) => {};
  const getChatHours = jest.fn(() => new Promise<typeof chatHours>((resolve) => (answer = resolve)));
  const slow = { answer: { channelInquiryProgramCd: "C", isChatAvailable: true } };
  const { show } = open("A", {
    answers: offering({ programs: { A: {}, Next: {}, Slow: slow } }),
    config: { getChatHours },
  });
  await screen.findByText("A");
  show(<ProgramDetailScreen />, { programId: "Slow" });
  // Checked without waiting: the old program must be gone as soon as the id changes.
  expect(screen.queryByText("A")).toBeNull();
  show(<ProgramDetailScreen />, { programId: "Next" });
  await screen.findByText("Next");
  // Makes sure that the slow load got as far as asking for hours; otherwise no late answer would
  // be tested.
  expect(getChatHours).toHaveBeenCalled();
  // The slow program's hours arrive while the next one is on screen, and must not replace it.
  await act(async () => answer(chatHours));
  expect(screen.getByText("Next")).toBeTruthy();
});

test("a failure can be reloaded, and a program that the member lacks says so", async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // The first answer fails and the second lacks this program, so one test passes through both the
  // error and the message.
  open("NONE", { answers: { ENGAGE_PROGRAMS_V1: inTurn(withStatus(500), undefined) } });
  await press("Reload", "link");
  await screen.findByText("Not Available");
});
