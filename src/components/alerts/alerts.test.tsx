/*
 * Tests the alerts through the public index: which error text is chosen, what is spoken, and when
 * a page alert or a banner appears and goes away. The banner tests run on fake timers, which also
 * control the clock that `BannerAlertMessage` reads.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Modal, Platform } from "react-native";
import { accessibility } from "../../platform/accessibility";
import {
  ApiError,
  BannerAlert,
  BannerAlertMessage,
  getBusinessErrorContent,
  ModalLoadingIndicator,
  PageAlert,
} from "..";

const SORRY = "We’re sorry, but we encountered an error. Please try again or contact support.";
/**
 * Two entries are empty on purpose. `err500` must be passed over in favour of the bare "500",
 * while `blank` is a default that must be returned as it is.
 */
const content = {
  "404": "bare 404",
  "500": "bare 500",
  blank: "",
  err404: "err 404",
  err500: "",
  errX1: "code",
  fallback: "fallback",
};

// Also puts back the platform that the iPhone test replaces.
afterEach(() => jest.restoreAllMocks());

// The "constructor" row guards against inherited properties: that key finds a function on a plain
// object, which is rejected as not being a string, so the status 404 decides. Status 418 has no
// text and leads to the default key; a default key that is absent leads to the apology.
test.each([
  [{ status: 404 }, "fallback", "err 404"],
  [{ status: 500 }, "fallback", "bare 500"],
  [{ data: { errorCode: "X1" }, status: 404 }, "fallback", "code"],
  [{ data: { errorCode: "constructor" }, status: 404 }, "fallback", "err 404"],
  [{ status: 418 }, "fallback", "fallback"],
  [{ status: 418 }, "blank", ""],
  [{ status: 418 }, "missing", SORRY],
  [undefined, undefined, SORRY],
])("%j with the default %s reads %j", (response, defaultKey, text) => {
  expect(getBusinessErrorContent(response, content, defaultKey)).toBe(text);
});

test("a failure is announced, with its reference and a way to try again", () => {
  const announce = jest.spyOn(accessibility, "announce");
  const reload = jest.fn();
  render(<ApiError apiErrorResponse={{ data: { serial: "77" } }} onReloadClick={reload} reloadButtonText="Reload" />);
  // Exactly one call is expected, so the reference number is drawn but not spoken.
  expect(announce.mock.calls).toEqual([[SORRY]]);
  expect(screen.getByText("Reference Id: 77")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("link"));
  expect(reload).toHaveBeenCalled();
});

test("a page alert that was closed comes back only with another id", () => {
  const alert = (id?: number) => <PageAlert headline="Linked" id={id} showing type="success" />;
  render(alert());
  fireEvent.press(screen.getByRole("button", { name: "ok" }));
  // The same props again, including the missing id, must not bring the alert back.
  screen.rerender(alert());
  expect(screen.queryByText("Linked")).toBeNull();
  screen.rerender(alert(1));
  expect(screen.getByText("Linked")).toBeOnTheScreen();
});

test("on an iPhone, which refuses a modal while another closes, neither a spinner nor the banner after it is one", () => {
  jest.replaceProperty(Platform, "OS", "ios");
  render(<ModalLoadingIndicator />);
  expect(screen.getByTestId("activityIndicator")).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();

  // From here `screen` refers to this second render, so the check for a modal looks at the banner
  // alone.
  render(<BannerAlert message={new BannerAlertMessage({ title: "Saved" })} />);
  expect(screen.getByText("Saved")).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
});

describe("a banner", () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  // The async `act` lets settled promises and state updates through before the next step, which
  // the screen reader query needs.
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  const isShown = () => screen.queryByText("Saved") !== null;

  test("shows until three seconds after its message was made, then slides out", async () => {
    const message = new BannerAlertMessage({ title: "Saved" });
    await wait(1000);
    render(<BannerAlert message={message} />);
    // The message was made at 0, so it expires here, at 3000. This must be a wait of its own: the
    // 500 ms removal timer starts only after the expiry has been rendered. The banner is then
    // still there at 3499 and gone at 3500.
    await wait(2000);
    await wait(499);
    expect(isShown()).toBe(true);
    await wait(1);
    expect(isShown()).toBe(false);
  });

  test("stays away once touched, until a new message comes; each is spoken", async () => {
    jest.spyOn(accessibility, "isScreenReaderEnabled").mockResolvedValue(true);
    const announce = jest.spyOn(accessibility, "announce");
    const fields = { accessibilityLabel: "Article saved", showUntilTime: Infinity, title: "Saved" };
    render(<BannerAlert message={new BannerAlertMessage(fields)} />);
    // A full minute shows that an infinite message never expires by itself.
    await wait(60_000);
    fireEvent.press(screen.getByTestId("bannerAlert"));
    await wait(500);
    expect(isShown()).toBe(false);

    // Equal fields but a new object, which is enough to count as a new message.
    screen.rerender(<BannerAlert message={new BannerAlertMessage(fields)} />);
    await wait(600);
    expect(isShown()).toBe(true);
    expect(announce.mock.calls).toEqual([["Article saved"], ["Article saved"]]);
  });

  test("never shows a message that has run out", () => {
    // A duration of 0 is kept, not replaced by the default, so the end time equals the current
    // time and no longer lies ahead.
    render(<BannerAlert message={new BannerAlertMessage({ durationMS: 0, title: "Saved" })} />);
    expect(isShown()).toBe(false);
  });
});
