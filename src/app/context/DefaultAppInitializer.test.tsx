/*
 * Starts the whole app against a gateway that answers only on demand, and checks what the screen
 * shows in between. `start` fills the device storage, holds back each content request under its
 * language code, and returns `answer`, which settles one of them with a status. A test thus
 * decides which language is answered first, or that one fails.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, render, screen } from "@testing-library/react-native";
import { ZelbronaAppContext } from "../../brand/ZelbronaAppContext";
import { http } from "../../platform/http";
import * as locale from "../../platform/locale";
import { AppRoot } from "../AppRoot";
import { ErrorModalHandler } from "../shared/handlers/ErrorModalHandler";
import { LoadingIndicatorHandler } from "../shared/handlers/LoadingIndicatorHandler";

// Time moves only when `settle` advances it, so a test can look at the screen between two answers.
jest.useFakeTimers();
jest.spyOn(http, "resetCookies").mockResolvedValue();
for (const channel of ["group", "groupCollapsed", "info", "log", "warn"] as const) {
  jest.spyOn(console, channel).mockReturnValue();
}

/** Starts the app on a device; the gateway answers a start-up request when the test says so. */
async function start(stored: Record<string, string>, deviceLocale = "en_US") {
  // A new process has no overlays yet.
  for (const handler of [ErrorModalHandler, LoadingIndicatorHandler]) Object.assign(handler, { overlay: undefined });
  // The tests share this storage: a `FIRST_LOAD_DONE` left by an earlier one would turn a first
  // launch into a later one.
  await AsyncStorage.clear();
  await AsyncStorage.multiSet(Object.entries(stored));
  jest.spyOn(locale, "getDeviceLocale").mockReturnValue(deviceLocale);
  const requests = new Map<string, (status: number) => void>();
  jest.spyOn(http, "request").mockImplementation(async (url) => {
    // A URL with `RODIVA_ES_pre` in it gives "ES"; a request without such a part fails as it would
    // offline.
    const language = url.match(/RODIVA_(..)_pre/)?.[1];
    if (!language) throw new Error("no network");
    // Stays pending until the test calls the stored function, which is what keeps the app waiting.
    const status = await new Promise<number>((answer) => requests.set(language, answer));
    const labels = { login: { username: `Name ${language}` } };
    const answer = { bodyString: JSON.stringify({ labels }), headers: {}, status };
    if (status !== 200) throw answer;
    return answer;
  });
  const settle = (step?: () => void) =>
    act(async () => {
      step?.();
      await jest.advanceTimersByTimeAsync(50);
    });

  const appContext = new ZelbronaAppContext();
  // Not awaited; `settle` gives the start-up time to get as far as its requests.
  appContext.getAppInitializer().start();
  await settle();
  // Copied before the first render, in the order of sending, to show that the requests don't wait
  // for the page.
  const sentBeforeDraw = [...requests.keys()];
  render(appContext.wrapApp(<AppRoot appContext={appContext} />));
  await settle();
  return { sentBeforeDraw, answer: (language: string, status = 200) => settle(() => requests.get(language)?.(status)) };
}

/**
 * Hidden elements count too, so null means that the indicator isn't mounted at all, not merely
 * covered.
 */
const busy = () => screen.queryByTestId("activityIndicator", { includeHiddenElements: true });
const field = (label: string) => screen.queryByLabelText(label, { includeHiddenElements: true });

// On a Spanish phone's first start English is still requested first and waited for. The app has
// switched to Spanish by then, but no Spanish answer has come, so the field has the built-in
// "Nombre de usuario" and not "Name ES".
test.each([
  ["for the first time", {}, "en_US", ["EN", "ES"], "Name EN"],
  ["for the first time on a Spanish phone", {}, "es_US", ["EN", "ES"], "Nombre de usuario"],
  ["again in Spanish", { selectedLanguage: "ES", FIRST_LOAD_DONE: "true" }, "en_US", ["ES", "EN"], "Name ES"],
  ["with a spoilt memory", { selectedLanguage: "??", FIRST_LOAD_DONE: "true" }, "es_US", ["EN", "ES"], "Name EN"],
])(
  "started %s, the login page follows the first content",
  async (_how, stored, deviceLocale, [first, second], name) => {
    const { answer, sentBeforeDraw } = await start(stored, deviceLocale);
    expect(sentBeforeDraw).toEqual([first, second]);
    expect(busy()).toBeTruthy();
    expect(field(name)).toBeNull();
    await answer(first);
    expect(busy()).toBeNull();
    expect(field(name)).toBeTruthy();
    expect(await AsyncStorage.getItem("FIRST_LOAD_DONE")).toBe("true");
  },
);

test("without the gateway the login page shows all the same, under a message", async () => {
  const { answer } = await start({});
  // The page waits for the selected language, English here, so the Spanish answer alone doesn't
  // open it.
  await answer("ES");
  expect(field("Username")).toBeNull();
  await answer("EN", 503);
  expect(screen.getByText("Sorry, looks like something isn't working")).toBeTruthy();
  expect(field("Username")).toBeTruthy();
});
