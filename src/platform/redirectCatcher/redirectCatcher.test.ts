/*
 * Runs the native catcher against a real local server, with the browser and the app's
 * configuration mocked. The helpers start a visit, read the port from the address handed to the
 * browser, and connect to it as the browser would. The tests then compare the answer with how the
 * visit's promise settles; a refused connection shows that the server has closed.
 */
import { connect } from "node:net";
import { dismissBrowser, openBrowserAsync } from "expo-web-browser";
import { AppState, type AppStateStatus } from "react-native";
import { onIPhone } from "../../testing/onIPhone";
import { redirectCatcher } from "./index.native";

// The library follows Node's interface, so a real server can stand in for it.
jest.mock("react-native-tcp-socket", () => ({ createServer: require("node:net").createServer }));
// `dismissBrowser` has to return a promise, because the catcher chains `catch` onto it.
jest.mock("expo-web-browser", () => ({ dismissBrowser: jest.fn(async () => {}), openBrowserAsync: jest.fn() }));
jest.mock("expo-constants", () => ({ expoConfig: { scheme: "app" } }));

/** Begins a visit, and waits until the browser is open. */
async function visit(browserAnswer: Promise<object> = Promise.resolve({ type: "opened" })) {
  const opened = new Promise<string>((resolve) =>
    jest.mocked(openBrowserAsync).mockImplementationOnce((url) => {
      // The catcher gets here only once its server listens and, on Android, it has subscribed to
      // the app's state, so both are ready when `opened` resolves.
      resolve(url);
      return browserAnswer as never;
    }),
  );
  const isBack = redirectCatcher.visit((redirectUri) => `https://tracker.example/?to=${redirectUri}`);
  // Inside an object `isBack` stays pending; returned alone, it would make `await visit()` wait
  // for the visit's end.
  return { isBack, port: Number(/to=http:\/\/localhost:(\d+)$/.exec(await opened)?.[1]) };
}

/** What the browser gets when it follows the redirect, or the code of the error. */
const follow = (port: number) =>
  new Promise<string>((resolve) => {
    let answer = "";
    // On Android the server answers only after the first data, so connecting without writing would
    // wait forever.
    const socket = connect(port, "127.0.0.1", () => socket.write("GET / HTTP/1.1\r\n\r\n"));
    socket.on("data", (data) => (answer += data));
    socket.on("error", (error: NodeJS.ErrnoException) => resolve(error.code ?? ""));
    // After an error this comes too, but the promise has already settled with the code.
    socket.on("close", () => resolve(answer));
  });

beforeEach(() => jest.clearAllMocks());

test("on Android the redirect is sent on to the app, once", async () => {
  const { isBack, port } = await visit();
  expect(await follow(port)).toMatch(/^HTTP\/1.1 302 Found\r\nLocation: app:\/\/return\r\n/);
  expect(await isBack).toBe(true);
  expect(await follow(port)).toBe("ECONNREFUSED");
});

test("the port closes when the member closes the browser, and with the next visit", async () => {
  const first = await visit();
  const second = await visit();
  expect(await first.isBack).toBe(false);
  expect(await follow(first.port)).toBe("ECONNREFUSED");

  const onChange = jest.mocked(AppState.addEventListener).mock.lastCall?.[1] as (state: AppStateStatus) => void;
  onChange("background");
  // `isBack` stands first, so it would win the race had "background" ended the visit.
  expect(await Promise.race([second.isBack, "still there"])).toBe("still there");
  onChange("active");
  expect(await second.isBack).toBe(true);
  expect(await follow(second.port)).toBe("ECONNREFUSED");
});

test("without a browser the visit fails, and the error doesn't quote the address", async () => {
  jest.mocked(openBrowserAsync).mockImplementationOnce((url) => Promise.reject(new Error(url)));
  await expect(redirectCatcher.visit(() => "https://tracker.example/?token=1")).rejects.toThrow(/^[^?]*$/);
});

describe("on an iPhone", () => {
  onIPhone();

  test("the redirect closes the browser", async () => {
    // This browser never answers, so only the redirect can end the visit.
    const { isBack, port } = await visit(new Promise(() => {}));
    await follow(port);
    expect(await isBack).toBe(true);
    expect(dismissBrowser).toHaveBeenCalledTimes(1);
  });

  test("the member closes it", async () => {
    const { isBack, port } = await visit(Promise.resolve({ type: "cancel" }));
    expect(await isBack).toBe(true);
    expect(await follow(port)).toBe("ECONNREFUSED");
  });
});
