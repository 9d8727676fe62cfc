/*
 * Draws the whole app against a pretended gateway and checks what a member sees from the first
 * start to the end of a session. `send` stands in for the network: it answers gateway requests
 * from `answers`, notes them in `sent`, and turns analytics calls into `events`. A test sets its
 * answers, calls `start`, mostly signs in, and then moves the fake clock with `wait`, without
 * which no timer of the app fires. The three records are renewed before each test, so answers must
 * be set anew in each.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AppState, Modal, Text } from "react-native";
import { ZelbronaAppContext } from "../brand/ZelbronaAppContext";
import { LoginActions } from "../navigation/actions";
import { alert } from "../platform/alert";
import { cardScanner } from "../platform/cardScanner";
import { type HttpAnswer, type HttpRequest, http } from "../platform/http";
import * as locale from "../platform/locale";
import { location } from "../platform/location";
import { secureStorage } from "../platform/secureStorage";
import { storage } from "../platform/storage";
import { onIPhone } from "../testing/onIPhone";
import { Languages } from "../types";
import { AppRoot } from "./AppRoot";
import { EnvironmentConfig } from "./config/EnvironmentConfig";
import { DrawerHandler } from "./shared/handlers/DrawerHandler";
import { ErrorModalHandler } from "./shared/handlers/ErrorModalHandler";
import { GlobalModalHandler } from "./shared/handlers/GlobalModalHandler";
import { LoadingIndicatorHandler } from "./shared/handlers/LoadingIndicatorHandler";
import * as changeLog from "./state/changeLog";

// Minutes without a touch pass at once this way. The tests also need the fake clock for
// `setSystemTime`, which moves the date without firing any timer, as a sleeping device does.
jest.useFakeTimers();

/**
 * `send` takes what starts with this for a gateway request. The slash belongs to it, so the keys
 * of `answers` start without one.
 */
const GATEWAY = "https://gateway.example.com/";
const LOGIN = "public/auth/v2/login";
const PROFILE = "secure/profile/details";
/**
 * For "EN" this is public/content/RODIVA_EN_pre_v1, the content that is loaded before anybody
 * signs in.
 */
const content = (language: string) => `public/content/RODIVA_${language}_pre_v1`;

/** What the gateway answers by path, and an empty record otherwise. */
let answers: Record<string, unknown>;
/**
 * In the order of sending, which the tests on logging out read from the end.
 */
let sent: (HttpRequest & { path: string })[];
/** Page and action of each analytics event. */
let events: string[];

async function send(url: string, request: HttpRequest = {}): Promise<HttpAnswer> {
  // Each answer sets the session's cookie, so that a test can see which later requests carry it.
  const answer = { bodyString: "{}", headers: { "smsession-cookie": "SMSESSION=1" }, status: 200 };
  if (!url.startsWith(GATEWAY)) {
    // Reads the page up to the next "&" and, where there is one, the action in pev1. A page that
    // is only shown has no action and gives "Login: ", while a press gives "Home: Login". An
    // address without a page gives no event.
    const [, page, , action = ""] = /pageName=medicaidapp\|(.*?)&(.*pev1=(.*?)&)?/.exec(url) ?? [];
    if (page) events.push(`${page}: ${action}`);
    return answer;
  }
  const path = url.slice(GATEWAY.length);
  // Noted before the answer is awaited, so a request that is held back counts as sent.
  sent.push({ ...request, path });
  // The entry is looked up when the request is made. A later change of `answers` leaves requests
  // that already wait with their old promise.
  return { ...answer, bodyString: JSON.stringify((await answers[path]) ?? {}) };
}

/** Lets time pass in steps, for React draws at the end of each. */
async function wait(time: number) {
  // One long step would draw only once, and timers set by that drawing would start too late. So
  // `wait(1000)` is ten steps of 100 ms, each in an `act` of its own.
  for (let step = 0; step < 10; step++) await act(() => jest.advanceTimersByTimeAsync(time / 10));
}

/** Makes the gateway take its time for an answer, until the returned function gives it. */
function holdBack(path: string) {
  // Only a placeholder for the type checker: a promise runs its function at once, so `give` is the
  // real one before `holdBack` returns.
  let give = (_answer: unknown) => {};
  answers[path] = new Promise((resolve) => {
    give = resolve;
  });
  // Waits a little after giving, so that the caller finds the answer already drawn.
  return (answer: unknown) => {
    give(answer);
    return wait(100);
  };
}

const paths = () => sent.map(({ path }) => path);
/**
 * Looks at hidden elements, too, since the indicator may be out of a screen reader's reach.
 */
const busy = () => screen.queryByTestId("activityIndicator", { includeHiddenElements: true });
const field = (label: string) => screen.queryByLabelText(label);

/** Opens the app on a device with these stored values. Gives the requests sent before the first draw. */
async function start(stored: Record<string, string> = {}) {
  // A new process has no overlays yet.
  for (const handler of [ErrorModalHandler, LoadingIndicatorHandler]) Object.assign(handler, { overlay: undefined });
  // Comes first, or values stored by an earlier test would decide how this start goes.
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  const appContext = new ZelbronaAppContext();
  appContext.getAppInitializer().start();
  // Nothing is drawn yet, so the requests of these 10 ms come from the initializer alone.
  await wait(10);
  const early = paths();
  render(appContext.wrapApp(<AppRoot appContext={appContext} />));
  await wait(100);
  return early;
}

/**
 * The first name serves as the username, too. `member` is spread last, so it can replace the
 * state, which is Iowa's otherwise. The labels are English, so the login page must be as well.
 */
async function signIn(firstName: string, member: object = {}) {
  answers[LOGIN] = { memberName: { firstName }, stateLob: "IAMCD", ...member };
  fireEvent.changeText(screen.getByLabelText("Username"), firstName);
  fireEvent.changeText(screen.getByLabelText("Password"), "secret");
  fireEvent.press(screen.getByRole("button", { name: "Log In" }));
  await wait(2000);
}

async function logOut() {
  fireEvent.press(screen.getByRole("tab", { name: /^More/ }));
  await wait(1000);
  fireEvent.press(screen.getByText("Log Out"));
  await wait(1000);
}

beforeEach(() => {
  answers = { [content("EN")]: { deeplinks: { visitWebsite: "https://www.example.com" } } };
  sent = [];
  events = [];
  // Any host but the gateway's, so that `send` takes these calls for analytics.
  EnvironmentConfig.analytics.host = "metrics.example.com";
  jest.spyOn(locale, "getDeviceLocale").mockReturnValue("en_US");
  jest.spyOn(http, "request").mockImplementation(send);
  jest.spyOn(http, "resetCookies").mockResolvedValue();
  jest.spyOn(changeLog, "logChange").mockReturnValue();
  for (const channel of ["info", "warn"] as const) jest.spyOn(console, channel).mockReturnValue();
});

describe("the start", () => {
  // Each row gives the stored values, the device's locale, the languages in the order of their
  // requests, and the label of the username at the end. On a Spanish phone English is still asked
  // for first, but the page is Spanish: its content is empty, so the app's own "Nombre de usuario"
  // stands. A stored language that doesn't exist leads to English, whatever the phone speaks.
  test.each([
    ["for the first time", {}, "en_US", ["EN", "ES"], "Name EN"],
    ["for the first time on a Spanish phone", {}, "es_US", ["EN", "ES"], "Nombre de usuario"],
    ["again in Spanish", { FIRST_LOAD_DONE: "true", selectedLanguage: "ES" }, "en_US", ["ES", "EN"], "Name ES"],
    ["with a spoilt memory", { FIRST_LOAD_DONE: "true", selectedLanguage: "??" }, "es_US", ["EN", "ES"], "Name EN"],
  ])("%s: the login page follows the content of the language", async (_how, stored, device, languages, name) => {
    jest.mocked(locale.getDeviceLocale).mockReturnValue(device);
    // Both are held back, so the test decides which answer comes first.
    const [answerFirst, answerSecond] = languages.map((language) => holdBack(content(language)));
    expect(await start(stored as Record<string, string>)).toEqual(languages.map(content));
    // The second language alone must not open the page: the indicator stays until the first has
    // come.
    await answerSecond({});
    expect([busy() !== null, field(name) !== null]).toEqual([true, false]);
    await answerFirst({ labels: { login: { username: `Name ${languages[0]}` } } });
    expect([busy() !== null, field(name) !== null]).toEqual([false, true]);
    expect(await AsyncStorage.getItem("FIRST_LOAD_DONE")).toBe("true");
  });

  test("tells the gateway and the analytics who asks", async () => {
    await start();
    // Compares only the fields named here. The transaction's id differs by request, so just its
    // form is checked: 36 hexadecimal digits and dashes.
    expect(sent[0]).toMatchObject({
      method: "GET",
      headers: {
        "Content-Type": "application/json",
        "meta-senderapp": "zuvmbl",
        transactionid: expect.stringMatching(/^[\da-f-]{36}$/),
        "x-kwex-appid": "RODIVA",
        "x-kwex-appversion": "1.4.1",
        "x-kwex-language": "EN",
        "x-kwex-state": "RODIVA",
        "x-routing-key": "4",
        "zuv-token": "Q",
      },
    });
    expect(events).toEqual(["InitialAppLoad: User's Language en_US", "LoadingScreen: Login"]);
  });

  test.each([
    ["gives it", () => Promise.resolve({ accuracy: 9, latitude: 41, longitude: -93 }), 41],
    ["refuses it", () => Promise.reject(new Error("refused")), undefined],
  ])("of a brand that needs the position goes on when the member %s", async (_how, getPosition, latitude) => {
    // Set on the prototype, since the context is made only inside `start`.
    const isRequired = jest.spyOn(ZelbronaAppContext.prototype, "isCurrentLocationRequired").mockReturnValueOnce(true);
    jest.spyOn(location, "getPosition").mockImplementationOnce(getPosition);
    await start();
    // `contexts` holds the `this` of each call, which is how the test gets at the context that
    // `start` made.
    const { state } = isRequired.mock.contexts.at(-1) as ZelbronaAppContext;
    // A refusal must count as asked, too, and leaves the position empty.
    expect([state.currentPosition?.coords?.latitude, state.isCurrentLocationRequested]).toEqual([latitude, true]);
    expect(field("Username")).not.toBeNull();
  });

  test("ends on the login page also when the store can't be read and nothing can be reached", async () => {
    // `start` fills AsyncStorage directly, so only the app's own reads fail.
    const read = jest.spyOn(storage, "get").mockRejectedValue(new Error("disk"));
    jest.mocked(http.request).mockRejectedValue(new Error("offline"));
    await start();
    expect(screen.getByText("We can't reach our service")).toBeTruthy();
    fireEvent.press(screen.getByRole("button", { name: "OK" }));
    expect(field("Username")).toBeTruthy();
    read.mockRestore();
  });
});

/** A member who signs in lands at home at once. */
const home = { NOT_NOW_PRESSED: "OPT_OUT", SHOW_ONBOARD: "false", SHOW_PHARMACY_ONBOARDING: "false" };

test("start-up content that comes after the sign-in keeps what the member's state has changed", async () => {
  const named = (findCare: string) => ({ labels: { bottomNavRoutes: { findCare } } });
  // The state IAMCD, which `signIn` gives by default, brings this content of Iowa. Its label must
  // outlive the general one that comes later.
  answers = { "public/content/RODIVA_IA_EN_post_v1": named("Care in Iowa") };
  await start(home);
  const answerLate = holdBack(content("EN"));
  await signIn("Maria");
  await answerLate(named("Care anywhere"));
  expect(screen.getByText("Care in Iowa")).toBeTruthy();
});

test("a start deletes the photo that an interrupted card scan has left", async () => {
  const cleanUp = jest.spyOn(cardScanner, "cleanUp");
  await start(home);
  expect(cleanUp).toHaveBeenCalled();
});

describe("the end of a session", () => {
  test("comes after ten minutes without a touch", async () => {
    await start(home);
    await signIn("Maria");
    await wait(9 * 60_000);
    // React Native asks the views above a touched one with this event first, so the app notices a
    // touch anywhere without taking it from the button below. By now 9 minutes have passed, and 9
    // more follow: the member stays only because the touch starts the count anew.
    fireEvent(screen.getByText(/Maria/), "startShouldSetResponderCapture");
    await wait(9 * 60_000);
    expect(screen.getByText(/Maria/)).toBeTruthy();
    // A drawer that refuses to close must not keep the member's data on the screen after the end.
    act(() => DrawerHandler.show({ canClose: () => false, content: <Text>Maria's card number</Text> }));

    // 9 minutes and 72 seconds since the touch are 10:12, just past the limit.
    await wait(72_000);
    expect(screen.getByText("We logged you out.")).toBeTruthy();
    expect(screen.queryByText(/Maria/)).toBeNull();
    expect(paths().slice(-2)).toEqual(["secure/logout", content("EN")]);
    // The gateway needs the cookie to know which session ends. The request after it must no longer
    // carry it.
    expect(sent.slice(-2).map(({ headers }) => headers?.Cookie)).toEqual(["SMSESSION=1", undefined]);
    expect(events.slice(-2)).toEqual(["Home: Login", "Login: "]);
  });

  test("comes with the first touch after a sleep of the device, which stops its timers", async () => {
    await start(home);
    await signIn("Maria");
    // Moves the date by 11 minutes but fires no timer, so only the touch can reveal that the time
    // is over. It must end the session, not prolong it.
    jest.setSystemTime(Date.now() + 11 * 60_000);
    fireEvent(screen.getByText(/Maria/), "startShouldSetResponderCapture");
    await wait(2000);
    expect(screen.getByText("We logged you out.")).toBeTruthy();
  });

  test("counts the time that the device slept, also when nobody touches it on waking", async () => {
    // Forgets the listeners of earlier tests, so that the loop below wakes only this app.
    const listen = jest.mocked(AppState.addEventListener).mockClear();
    await start(home);
    await signIn("Maria");
    jest.setSystemTime(Date.now() + 9.5 * 60_000);
    for (const [, onChange] of listen.mock.calls) onChange("active");
    // 9:30 asleep and 20 seconds awake are still short of ten minutes; the 12 seconds after them
    // go past it.
    await wait(20_000);
    expect(screen.getByText(/Maria/)).toBeTruthy();
    await wait(12_000);
    expect(screen.getByText("We logged you out.")).toBeTruthy();
  });

  test("waits no longer because the device's clock was set back", async () => {
    await start(home);
    await signIn("Maria");
    // If the app only compared times of day, the member would stay an hour longer.
    jest.setSystemTime(Date.now() - 60 * 60_000);
    await wait(11 * 60_000);
    expect(screen.getByText("We logged you out.")).toBeTruthy();
  });

  test("takes the member's page away before the gateway has answered, also when the device wakes without a word", async () => {
    await start(home);
    await signIn("Maria");
    const answerLogout = holdBack("secure/logout");
    jest.setSystemTime(Date.now() + 11 * 60_000);
    // Neither a touch nor a change of the app's state tells of the sleep here, so the app's own
    // timers have to notice it within these 11 seconds.
    await wait(11_000);
    expect([paths().at(-1), busy() !== null]).toEqual(["secure/logout", true]);
    const { appContext } = screen.UNSAFE_getByType(AppRoot).props;
    // Would lead on from the login page, but must do nothing while the session ends.
    appContext.getNavigationHandler().navigate({ navigationAction: LoginActions.LOGIN_PRESSED }); // a late answer
    await wait(100);
    // Includes hidden elements, for a page that is merely covered would still hold the member's
    // data.
    expect(screen.queryByText(/Maria|Home/, { includeHiddenElements: true })).toBeNull();
    await answerLogout({});
    expect(screen.getByText("We logged you out.")).toBeTruthy();
    expect(events.slice(-2)).toEqual(["Home: Login", "Login: "]);
  });

  test("comes also to a member who leaves in the middle of signing in, each time", async () => {
    // Without the values of `home`, an introduction follows the sign-in and the member gets no
    // further.
    await start();
    // The second round runs in the same app, so it fails if the first end leaves something behind
    // that stops the next.
    for (const name of ["Maria", "Ben"]) {
      fireEvent(screen.getByText("Log In"), "startShouldSetResponderCapture");
      await signIn(name);
      expect(screen.getByText(/^Want to use/)).toBeTruthy();
      await wait(11 * 60_000);
      fireEvent.press(screen.getByRole("button", { name: "OK" }));
      expect(screen.queryByText(/^Want to use/)).toBeNull();
      const { state } = screen.UNSAFE_getByType(AppRoot).props.appContext;
      expect([field("Password")?.props.value, state.isLoggedIn]).toEqual(["", false]);
    }
  });

  test("comes when Android draws the running app anew, as after a change of the text size", async () => {
    await start(home);
    await signIn("Maria");
    const { appContext } = screen.UNSAFE_getByType(AppRoot).props;
    screen.unmount();
    // The context lives on with the process and still knows the member; only the components are
    // new.
    render(appContext.wrapApp(<AppRoot appContext={appContext} />));
    await wait(2000);
    expect(field("Username")).toBeTruthy();
    expect(appContext.state.isLoggedIn).toBe(false);
  });

  test.each([
    [Languages.EN, "Unexpected error occurred", "We have reported this to our team !", "Close", "Username"],
    [Languages.ES, "Ocurrió un error inesperado", "Ya avisamos", "Cerrar", "Nombre de usuario"],
  ])("comes after a page that can't be drawn, once the member has read the message in %s", async (...row) => {
    const [language, title, advice, button, username] = row;
    await start(home);
    await signIn("Maria");
    const { appContext } = screen.UNSAFE_getByType(AppRoot).props;
    // `void` drops the promise, which keeps this `act` synchronous.
    act(() => void appContext.appStateActions.languages.updateSelectedLanguage(language));
    const close = jest.fn();
    // The promise stays open until the test calls `close`, as long as the member reads the
    // message.
    const show = jest.spyOn(alert, "show").mockReturnValue(new Promise((closed) => close.mockImplementation(closed)));
    // Spying again on the same function returns the same mock, with the calls of the row before.
    show.mockClear();
    const error = jest.spyOn(console, "error").mockReturnValue(); // React tells too
    const labels = jest.spyOn(appContext, "labels", "get").mockImplementation(() => {
      throw new TypeError("no texts");
    });
    // Makes the components that show texts draw again, and now reading the labels throws.
    act(() => appContext.store.changed("labels"));
    const text = expect.stringContaining(`Error: Fatal: TypeError no texts. ${advice}`);
    expect(show.mock.calls).toEqual([[title, text, button]]);
    expect(screen.queryByText(/Maria/)).toBeNull();

    // The login page needs its texts, so they must be back before the message closes.
    labels.mockRestore();
    close();
    await wait(2000);
    expect(field(username)).toBeTruthy();
    error.mockRestore();
  });

  test("is complete also when the app goes off the screen in the middle of it", async () => {
    await start(home);
    await signIn("Maria");
    const { appContext } = screen.UNSAFE_getByType(AppRoot).props;
    const session = appContext.getSessionHandler();
    // One `act` holds both, so no time passes between clearing the state and the screen's
    // disappearance.
    act(() => {
      appContext.appStateActions.logout.clearAppState();
      screen.unmount();
    });
    await wait(100);
    expect(session.isOver).toBe(true);
  });

  test.each([
    ["the app's own rule", "TNMCD"],
    ["a feature flag of the state's content", "GAMCD"],
  ])("gives the next member the Pharmacy tab that %s took from this one", async (_cause, stateLob) => {
    // Only a member from Georgia, GAMCD, loads this content; the row with TNMCD loses the tab
    // without it. Ben has the default state, so his tab must be back.
    answers["public/content/RODIVA_GA_EN_post_v1"] = { featureFlags: [{ enabled: false, featureName: "PHARMACY" }] };
    const pharmacyTab = () => screen.queryByRole("tab", { name: /^Pharmacy/ });
    await start(home);
    await signIn("Maria", { stateLob });
    expect(pharmacyTab()).toBeNull();
    await logOut();
    await signIn("Ben");
    expect(pharmacyTab()).not.toBeNull();
  });

  test("leaves nothing to the next member, not even an answer that comes late", async () => {
    await start(home);
    const answerLate = holdBack(PROFILE);
    await signIn("Maria");
    await logOut();

    // Ben's request gets an answer of its own, while Maria's still waits for the promise that was
    // held back.
    answers[PROFILE] = {};
    await signIn("Ben");
    await answerLate({ hcid: "M123" });
    expect(screen.getByText(/Ben/)).toBeTruthy();
    expect(screen.queryByText(/M123/)).toBeNull();
  });
});

describe("on an iPhone", () => {
  onIPhone();

  test.each([
    ["a new installation forgets", {}, null],
    ["a later start keeps", { FIRST_LOAD_DONE: "true" }, "maria"],
  ])("%s what the keychain knows of the last member", async (_what, stored, left) => {
    // The keychain of an iPhone outlives the app's removal, but ordinary storage doesn't. So a
    // missing FIRST_LOAD_DONE means a new installation, whose keychain may hold a former member's
    // names.
    const keys = ["REMEMBERED_USERNAME", "BIOMETRIC_USERNAME", "for-biometric-login"];
    for (const key of keys) await secureStorage.set(key, "maria");
    await start(stored);
    expect(await Promise.all(keys.map((key) => secureStorage.get(key)))).toEqual([left, left, left]);
  });

  test("the app-wide dialog is no modal, which would be refused while another one shows or closes", async () => {
    await start({ FIRST_LOAD_DONE: "true" });
    act(() => GlobalModalHandler.show({ bodyText: "Use Face ID?" }));
    expect(screen.getByText("Use Face ID?")).toBeTruthy();
    // A Modal may be in the tree without showing, so only visible ones count. With none, the text
    // above must come from an ordinary view.
    expect(screen.UNSAFE_queryAllByType(Modal).filter(({ props }) => props.visible)).toEqual([]);
  });
});
