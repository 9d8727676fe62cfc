/*
 * Drives the login screen through its fields, buttons and texts, with server answers keyed by
 * method and address. The tests judge it by what shows, by the requests in `sent`, the actions in
 * `moves` and the state of `appContext`. Signing in and the check for outages go on after the
 * press or the mounting that starts them, so the tests wait for a move, a request or a state
 * before they look at the rest.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { saveToStorage } from "../../../app/shared/storage";
import { LoginActions } from "../../../navigation/actions";
import { links } from "../../../platform/links";
import { onIPhone } from "../../../testing/onIPhone";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { Languages, type StateLob } from "../../../types";
import { getRememberedUsername, setPingCookie, setRememberedUsername } from "../shared/signInStorage";
import { MedicaidLogin } from "./MedicaidLogin";

const LOGIN = "POST public/auth/v2/login";
/**
 * The notice tests add a file name to this, one for incidents and one for maintenance.
 */
const STATUS = "GET https://status.example.com/api/v2/incidents/";
/**
 * The state and the content requests are expected to hold `IA`, not the `IAMCD` of the answer.
 */
const member = { memberName: { firstName: "Maria" }, stateLob: "IAMCD" };

const field = (label: string) => screen.getByLabelText(label);
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Includes hidden elements, so that the backdrop is found even when screen readers are kept from
 * it.
 */
const pressBeside = () => fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));

/**
 * The blanks matter: the user name is expected to be sent trimmed, as `maria`, but the password
 * unchanged, as ` p w `. It returns before the answer has come, so callers have to wait.
 */
function signIn() {
  fireEvent.changeText(field("Username"), " maria ");
  fireEvent.changeText(field("Password"), " p w ");
  press("Log In");
}

beforeEach(() => saveToStorage("NOT_NOW_PRESSED", "OPT_OUT"));

test("a member signs in, gets their state's content and is found again next time", async () => {
  await setPingCookie("known device");
  const { appContext, moves, sent } = openScreen(<MedicaidLogin />, { [LOGIN]: member });
  fireEvent.press(screen.getByRole("checkbox", { name: "Remember my username" }));
  signIn();
  await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));

  const requests = sent.map(({ request }) => request);
  // The slice drops the requests made before the login. The order of the rest is checked as well.
  expect(requests.slice(requests.indexOf(LOGIN))).toEqual([
    LOGIN,
    // They never came: the app started without a connection.
    "GET public/content/RODIVA_EN_pre_v1",
    "GET public/content/RODIVA_ES_pre_v1",
    "GET public/content/RODIVA_IA_ES_post_v1",
    "GET public/content/RODIVA_IA_EN_post_v1",
  ]);
  const [{ record }] = sent.filter(({ request }) => request === LOGIN);
  expect(record).toEqual({ password: " p w ", pingCookie: "known device", username: "maria" });
  expect(appContext.state).toMatchObject({ isLoggedIn: true, memberContext: { stateLob: "IA" } });
  expect(field("Password")).toHaveProp("value", "");

  // The second screen gets no login answer, so the user name can't come from a new sign-in.
  screen.unmount();
  await saveToStorage("FIRST_LOAD_DONE", true);
  openScreen(<MedicaidLogin />);
  await waitFor(() => expect(field("Username")).toHaveProp("value", "maria"));
});

test("an empty form says what is missing and sends nothing", async () => {
  const { appContext, sent } = openScreen(<MedicaidLogin />);
  fireEvent.changeText(field("Username"), "maria");
  press("Log In");
  expect(screen.queryByText("Please enter a username")).toBeNull();
  expect(screen.getByText("Please enter a password")).toBeTruthy();
  expect(sent.some(({ request }) => request === LOGIN)).toBe(false);

  // There is no second press: the message already on screen has to follow the change of language.
  await act(() => appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES));
  expect(screen.getByText("Escriba una contraseña")).toBeTruthy();
});

test("a wrong password is told of, and only the password has to be typed again", async () => {
  // Changed halfway through the test, so that the same screen meets first a refusal and then a
  // member.
  const answers: Record<string, unknown> = { [LOGIN]: new Refusal("auth.401.00") };
  const { moves } = openScreen(<MedicaidLogin />, answers);
  signIn();
  await screen.findByText("Unable to log in");
  // The field holds the trimmed name, although it was typed with blanks.
  expect([field("Username").props.value, field("Password").props.value]).toEqual(["maria", ""]);

  answers[LOGIN] = member;
  signIn();
  await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
});

// The login itself succeeds here; it is the content request after it that fails, so the session is
// already open and has to be ended.
test("without the content of the member's state no session stays open, and the member can try again", async () => {
  const post = "GET public/content/RODIVA_IA_EN_post_v1";
  const answers: Record<string, unknown> = { [LOGIN]: member, [post]: new Refusal("500") };
  const { appContext, moves } = openScreen(<MedicaidLogin />, answers);
  // Taken before signing in, so that the check is made on this very handler, even if a later call
  // hands out another.
  const session = appContext.getSessionHandler();
  signIn();
  await waitFor(() => expect(session.isOver).toBe(true));
  expect([appContext.state.userData.password, moves]).toEqual(["", []]);

  // Takes away the refusal, so the second attempt can get the content.
  delete answers[post];
  signIn();
  await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
});

const secondFactor = { ...member, threatAssessment: { suggestedAction: "2ndFactor" } };
const contact = { subtype: "TEXT", type: "PHONE", value: "5155550117" };

// The first two answers are accepted logins that ask for a second factor, the third is a refusal
// whose code leads to another screen. In none of them does the member count as logged in yet.
test.each([
  ["contacts", { ...secondFactor, memberContactDetails: [contact] }, LoginActions.LOGIN_PRESSED_2FA],
  ["no contact", secondFactor, LoginActions.TWO_FACTOR_AUTHENTICATION_SECURITY_QUESTION_PRESSED],
  ["a temporary password", new Refusal("auth.401.06"), LoginActions.LOGIN_WITH_TEMP_PASSWORD_PRESSED],
])("a member with %s goes on elsewhere", async (_name, answer, action) => {
  setRememberedUsername("somebody", false);
  const { appContext, moves, sent } = openScreen(<MedicaidLogin />, { [LOGIN]: answer });
  signIn();
  await waitFor(() => expect(moves).toEqual([action]));
  // By the time of the move no content for signed-in members has been asked for.
  expect(sent.some(({ request }) => request.includes("post_v1"))).toBe(false);
  expect(appContext.state.isLoggedIn).toBe(false);
  expect(screen.queryByText("OK")).toBeNull();
  expect(await getRememberedUsername()).toBeNull();
});

test.each([
  ["the second factor", secondFactor],
  ["a temporary password", { ...member, forceReset: true }],
])("nothing is left for the next person of a sign-in given up at %s", async (_name, answer) => {
  // The first sign-in gets `answer` and stops halfway, the second gets `member` and goes through.
  const { appContext, comeBack, moves, sent } = openScreen(<MedicaidLogin />, { [LOGIN]: inTurn(answer, member) });
  signIn();
  await waitFor(() => expect(moves).toHaveLength(1));
  // Gives the abandoned session a cookie, which must not turn up in the requests of the next
  // sign-in.
  appContext.getSessionHandler().handleSession({ "smsession-cookie": "SMSESSION=first" });
  await act(async () => comeBack());
  // Searching the whole state as text finds the password or the name in whatever field it was
  // left. Case is ignored because the name occurs as both `maria` and `Maria`.
  expect(JSON.stringify(appContext.state)).not.toMatch(/p w|maria/i);

  // Emptied in place, because new requests are added to this same array. Only those of the second
  // sign-in are searched below.
  sent.length = 0;
  signIn();
  // `moves` still holds the action of the first sign-in, hence `toContain`.
  await waitFor(() => expect(moves).toContain(LoginActions.LOGIN_PRESSED));
  expect(JSON.stringify(sent)).not.toContain("SMSESSION=first");
});

test("after a time-out the member reads why, and nothing is left of the session", async () => {
  // Puts the context in the state that a time-out leaves: still logged in, with a member's data
  // for the screen to clear.
  const { appContext } = openScreen(<MedicaidLogin isInactivityTimeout />, {}, ({ state }) => {
    state.isLoggedIn = true;
    state.memberContext = { stateLob: "IA" as StateLob };
  });
  expect(screen.getByText("We logged you out.")).toBeTruthy();
  await waitFor(() => expect(appContext.state).toMatchObject({ isLoggedIn: false, memberContext: { memberInfo: {} } }));
});

test("an app that is too old can only be updated or look for care", async () => {
  const open = jest.spyOn(links, "open").mockRejectedValue(new Error("no store"));
  const { appContext, moves } = openScreen(<MedicaidLogin />, {}, (context) =>
    context.updateAppData({ supportedVersions: ["0.9"] }),
  );
  // The version is already unsupported, but the notice also waits for the start-up to be
  // completed.
  expect(screen.queryByText("We've updated the app")).toBeNull();
  await act(() => appContext.appStateActions.completedAppInit.hasCompletedAppInit(true));
  // Must do nothing: the next line still needs the Update button of the same notice.
  pressBeside();
  press("Update");
  expect(open).toHaveBeenCalledWith("https://www.example.com/android");
  // The store could not be opened, and the notice stays all the same.
  expect(screen.getByText("We've updated the app")).toBeTruthy();
  press("Find Care");
  expect(moves).toEqual(["findCareColdPressed"]);
});

/**
 * The body is HTML while the tests look for plain text, so the conversion is covered too.
 */
const outage = (name: string) => ({
  components: [{ id: process.env.EXPO_PUBLIC_STATUS_PAGE_ID ?? "" }],
  incident_updates: [{ body: `<p>${name} is down</p>` }],
  name,
});

test("a notice that comes late doesn't take the place of a dialog in the middle of signing in", async () => {
  const { appContext, sent } = openScreen(<MedicaidLogin />, {
    [`${STATUS}unresolved.json`]: { incidents: [outage("Refills")] },
  });
  // Logs in while the outage answers are still on their way; `statusIoCheck` looks at this only
  // after they have come, and then drops them.
  await act(() => appContext.appStateActions.login.isLoggedIn(true));
  await waitFor(() => expect(sent).toHaveLength(2));
  // A timer runs after the promise callbacks that are already waiting. Without this pause the
  // check below could pass merely because the notice had not come yet.
  await act(() => new Promise((done) => setTimeout(done)));
  expect(screen.queryByText("Refills is down")).toBeNull();
});

// The time-out notice is queued on mounting, before the outages are asked for, so it comes first.
// Later ones join the queue behind it, and each press takes one off.
test("notices are told one after the other", async () => {
  const { sent } = openScreen(<MedicaidLogin isInactivityTimeout />, {
    [`${STATUS}unresolved.json`]: { incidents: [outage("Refills")] },
    [`${STATUS}active_maintenance.json`]: { incidents: [outage("Chat")] },
  });
  await waitFor(() => expect(sent).toHaveLength(2));
  await act(() => new Promise((done) => setTimeout(done))); // the answers have been read
  expect(screen.getByText("We logged you out.")).toBeTruthy();
  press("OK");
  expect(screen.getByText("Refills is down")).toBeTruthy();
  press("OK");
  expect(screen.getByText("Chat is down")).toBeTruthy();
  // Unlike the notice of a too old app, these can be closed by a press outside.
  pressBeside();
  expect(screen.queryByText("Chat is down")).toBeNull();
});

describe("an associate's link", () => {
  const EMULATE = "POST public/auth/emulation";
  const link = "zelbrona://open?smsession=S%3D&varnelUsername=AG1&username=maria";

  // The listener has to be replaced before the screen opens, because that is when it is
  // registered. `openLink` then holds the screen's own listener, and calling it acts like a link
  // that arrives.
  function follow(answers: Record<string, unknown>) {
    let openLink = (_link: string) => {};
    jest.spyOn(links, "onIncoming").mockImplementation((listener) => {
      openLink = listener;
      return () => {};
    });
    const opened = openScreen(<MedicaidLogin />, answers);
    act(() => openLink(link));
    return opened;
  }

  test("opens the member's account for reading", async () => {
    const { appContext, moves, sent } = follow({ [EMULATE]: member });
    await waitFor(() => expect(moves).toEqual([LoginActions.LOGIN_PRESSED]));
    // The session value is expected in both headers as it stands in the link, with `%3D` still
    // encoded.
    expect(sent.find(({ request }) => request === EMULATE)).toMatchObject({
      headers: { Cookie: "SMSESSION=S%3D", smsession: "S%3D" },
      record: { portalUsername: "maria", returnToken: true, varnelAssociateID: "AG1" },
    });
    expect(appContext.state).toMatchObject({ isEmulation: true, isLoggedIn: true });
  });

  // The account is opened but the content of its state is refused, so the emulation and the
  // member's state have to be cleared again.
  test("leaves nothing behind when the account can't be opened to the end", async () => {
    const { appContext, moves } = follow({
      [EMULATE]: member,
      "GET public/content/RODIVA_IA_EN_post_v1": new Refusal("any"),
    });
    await screen.findByText("Sorry, looks like something isn't working");
    await waitFor(() => expect(field("Password")).toHaveProp("value", ""));
    expect(appContext.state.isEmulation).toBeFalsy();
    expect(appContext.state.memberContext.stateLob).toBeUndefined();
    expect(moves).toEqual([]);
  });
});

// Pressing Find Care hides the notice at once, and only the failed fetch brings it back.
test("the notice of a too old app comes back when a browser can't fetch the page to find care", async () => {
  const { appContext } = openScreen(<MedicaidLogin />, {}, (context) => {
    context.laterCode = undefined;
    jest.spyOn(context, "fetchLaterCode").mockRejectedValue(new Error("offline"));
    context.updateAppData({ supportedVersions: ["0.9"] });
  });
  await act(() => appContext.appStateActions.completedAppInit.hasCompletedAppInit(true));
  // The async `act` lets the rejection reach its handler before the text is looked for.
  await act(async () => press("Find Care"));
  expect(screen.getByText("We've updated the app")).toBeTruthy();
});

describe("on an iPhone", () => {
  onIPhone();

  // A link for Android alone doesn't help an iPhone, so the first row falls back to the configured
  // address. In the second the `appStore` link comes before it.
  test.each([
    [{ playStore: "https://store.example/android" }, "https://www.example.com/ios"],
    [{ appStore: "https://store.example/ios" }, "https://store.example/ios"],
  ])("with the links %j an update is found at %s", async (deeplinks, address) => {
    const open = jest.spyOn(links, "open").mockResolvedValue();
    const { appContext } = openScreen(<MedicaidLogin />, {}, (context) =>
      context.updateAppData({ deeplinks, supportedVersions: ["0.9"] }),
    );
    await act(() => appContext.appStateActions.completedAppInit.hasCompletedAppInit(true));
    press("Update");
    expect(open).toHaveBeenLastCalledWith(address);
  });
});
