import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { ZelbronaAppContext } from "../brand/ZelbronaAppContext";
import { type HttpAnswer, type HttpRequest, http } from "../platform/http";
import * as locale from "../platform/locale";
import { storage } from "../platform/storage";
import { AppRoot } from "./AppRoot";
import { EnvironmentConfig } from "./config/EnvironmentConfig";
import * as changeLog from "./state/changeLog";

jest.useFakeTimers();

const GATEWAY = "https://gateway.example.com/";
const LOGIN = "public/auth/v2/login";
const home = { NOT_NOW_PRESSED: "OPT_OUT", SHOW_ONBOARD: "false", SHOW_PHARMACY_ONBOARDING: "false" };
const PROFILE = "secure/profile/details";

/** What the gateway answers by path, and an empty record otherwise. An answer may take its time. */
let answers: Record<string, unknown>;
let sent: (HttpRequest & { path: string })[];
/** Page and action of each analytics event. */
let events: string[];

async function send(url: string, request: HttpRequest = {}): Promise<HttpAnswer> {
  const answer = { bodyString: "{}", headers: { "smsession-cookie": "SMSESSION=1" }, status: 200 };
  if (!url.startsWith(GATEWAY)) {
    const [, page, , action = ""] = /pageName=medicaidapp\|(.*?)&(.*pev1=(.*?)&)?/.exec(url) ?? [];
    if (page) events.push(`${page}: ${action}`);
    return answer;
  }
  const path = url.slice(GATEWAY.length);
  sent.push({ ...request, path });
  return { ...answer, bodyString: JSON.stringify((await answers[path]) ?? {}) };
}

/** Lets time pass in steps, for React draws at the end of each. */
async function wait(time: number) {
  for (let step = 0; step < 10; step++) await act(() => jest.advanceTimersByTimeAsync(time / 10));
}

const paths = () => sent.map(({ path }) => path);

/** Opens the app on a device with these stored values. */
async function start(stored: Record<string, string> = {}) {
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  const appContext = new ZelbronaAppContext();
  appContext.getAppInitializer().start();
  render(appContext.wrapApp(<AppRoot appContext={appContext} />));
  await wait(1000);
}

async function signIn(firstName: string) {
  answers[LOGIN] = { memberName: { firstName }, stateLob: "IAMCD" };
  fireEvent.changeText(screen.getByLabelText("Username"), firstName);
  fireEvent.changeText(screen.getByLabelText("Password"), "secret");
  fireEvent.press(screen.getByRole("button", { name: "Log In" }));
  await wait(2000);
}

beforeEach(() => {
  answers = {};
  sent = [];
  events = [];
  EnvironmentConfig.analytics.host = "metrics.example.com";
  jest.spyOn(http, "request").mockImplementation(send);
  jest.spyOn(locale, "getDeviceLocale").mockReturnValue("en_US");
  jest.spyOn(http, "resetCookies").mockResolvedValue();
  jest.spyOn(changeLog, "logChange").mockReturnValue();
  for (const channel of ["info", "warn"] as const) jest.spyOn(console, channel).mockReturnValue();
});

test("the app fetches its content in both languages and lands on the login page", async () => {
  answers["public/content/RODIVA_EN_pre_v1"] = { labels: { login: { submitButton: "Come In" } } };
  await start();
  expect(paths()).toEqual(["public/content/RODIVA_EN_pre_v1", "public/content/RODIVA_ES_pre_v1"]);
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
  expect(screen.getByRole("button", { name: "Come In" })).toBeTruthy();
  expect(events).toEqual(["InitialAppLoad: User's Language en_US", "LoadingScreen: Login"]);
});

test("the login page shows also when the device can't read its store and nothing can be reached", async () => {
  const read = jest.spyOn(storage, "get").mockRejectedValue(new Error("disk"));
  jest.mocked(http.request).mockRejectedValue(new Error("offline"));
  await start();
  fireEvent.press(screen.getByRole("button", { name: "OK" }));
  expect(screen.getByRole("button", { name: "Log In" })).toBeTruthy();
  read.mockRestore();
});

test("a member who leaves the app lying open is signed out after ten minutes", async () => {
  await start(home);
  await signIn("Maria");
  await wait(9 * 60_000);
  fireEvent(screen.getByText(/Maria/), "startShouldSetResponderCapture");
  await wait(9 * 60_000);
  expect(screen.getByText(/Maria/)).toBeTruthy();

  await wait(60_000);
  expect(screen.getByText("We logged you out.")).toBeTruthy();
  expect(paths().slice(-2)).toEqual(["secure/logout", "public/content/RODIVA_EN_pre_v1"]);
  expect(sent.slice(-2).map(({ headers }) => headers?.Cookie)).toEqual(["SMSESSION=1", undefined]);
  expect(events.slice(-2)).toEqual(["Home: Login", "Login: "]);
});

test("the next member meets nothing of the last one, not even an answer that comes late", async () => {
  await start(home);
  let answerLate = (_profile: unknown) => {};
  answers[PROFILE] = new Promise((resolve) => {
    answerLate = resolve;
  });
  await signIn("Maria");
  fireEvent.press(screen.getByRole("tab", { name: /^More/ }));
  await wait(1000);
  fireEvent.press(screen.getByText("Log Out"));
  await wait(1000);

  answers[PROFILE] = {};
  await signIn("Ben");
  answerLate({ hcid: "M123" });
  await wait(1000);
  expect(screen.getByText(/Ben/)).toBeTruthy();
  expect(screen.queryByText(/M123/)).toBeNull();
});
