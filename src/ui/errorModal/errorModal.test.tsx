/*
 * Tests the error dialog from the outside: errors go in through the static show and hide, and the
 * checks look at what is on the screen and which callbacks of the config ran. Fake timers stand in
 * for the opening delay and the time of the shield. The helpers open a dialog, press a button by
 * its name and tell whether the dialog is open.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import type { DisplayRecord, ErrorConfig } from "../../network/ServiceExecutor";
import { DOUBLE_TAP_TIME } from "../../platform/interaction/ignoreSecondTap";
import { renderInApp } from "../../testing/renderInApp";
import { ErrorModal } from ".";

// The fake clock has to be in place before a test renders, or the component would start real
// timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Running all timers takes the dialog past its opening delay, so it is open when this returns. The
 * given fields are spread last and replace the default code and message.
 */
const show = (error: Partial<DisplayRecord>, config: ErrorConfig = {}) =>
  act(() => {
    ErrorModal.show({ errorCode: "500", errorMessage: "Try later", ...error }, config);
    jest.runAllTimers();
  });
const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Looks for the default message, so it says nothing about a dialog that was opened with another
 * errorMessage.
 */
const isOpen = () => screen.queryByText("Try later") !== null;

test("a record without captions has one button, and the caller hears of it", () => {
  // The expectation inside the callback proves the order: the caller hears of the press while the
  // dialog is still there.
  const primaryButtonAction = jest.fn(() => expect(isOpen()).toBe(true));
  renderInApp(<ErrorModal />);
  show({}, { primaryButtonAction });
  expect(screen.getAllByRole("button")).toHaveLength(1);
  press("OK");
  expect(primaryButtonAction).toHaveBeenCalledWith("500");
  expect(isOpen()).toBe(false);
});

test("once closed, it still takes the second half of a double tap", () => {
  renderInApp(<ErrorModal />);
  const isShielded = () => screen.queryByTestId("shield") !== null;
  // The second round shows that the shield returns after another error, and lasts its full time
  // again.
  for (let time = 0; time < 2; time++) {
    show({});
    press("OK");
    // Stops one millisecond before the shield ends; the single millisecond after the loop then
    // takes it away.
    act(() => jest.advanceTimersByTime(DOUBLE_TAP_TIME - 1));
    expect(isShielded()).toBe(true);
  }
  act(() => jest.advanceTimersByTime(1));
  expect(isShielded()).toBe(false);
});

test("a screen reader that enters the dialog finds the message once, and nothing announces it besides", () => {
  renderInApp(<ErrorModal />);
  show({});
  // The dialog's name must not repeat the message, or a screen reader would say it twice.
  expect(screen.queryByLabelText("Try later")).toBeNull();
  expect(screen.getByText("Try later").props.accessibilityLiveRegion).toBeUndefined();
});

test("two buttons, and a footer that leaves the modal open", () => {
  const config = { footerText: () => "Contact us", onPressFooter: jest.fn(), secondaryButtonAction: jest.fn() };
  renderInApp(<ErrorModal />);
  // Without hasFooter the footerText function of the config would not be asked, and there would be
  // no footer to press.
  show({ hasFooter: true, primaryButtonTitle: "Register", secondaryButtonTitle: "Not Now" }, config);
  press("Contact us");
  expect(config.onPressFooter).toHaveBeenCalledWith("500");
  expect(isOpen()).toBe(true);
  press("Not Now");
  expect(config.secondaryButtonAction).toHaveBeenCalledWith("500");
  expect(isOpen()).toBe(false);
});

test("a link closes the modal and opens its address; markers without a link vanish", () => {
  const onPressBackground = jest.fn();
  const { navigation } = renderInApp(<ErrorModal />);
  show(
    { errorMessage: "See %1 or %2.", links: [{ action: "https://example.com", text: "Medicare" }] },
    { onPressBackground },
  );
  // One link for two markers: "%1" becomes the link and "%2" leaves nothing behind.
  screen.getByText("See Medicare or .");
  press("Medicare");
  expect(navigation.navigate).toHaveBeenCalledWith({
    navigationAction: "ExternalUrlPressed",
    navigationParams: { externalUrl: "https://example.com" },
  });
  // A link closes the dialog too, but must not count as a press on the background.
  expect(onPressBackground).not.toHaveBeenCalled();
  // Uses the message of this test, because isOpen looks for the default one.
  expect(screen.queryByText("See Medicare or .")).toBeNull();
});

test("a caller may take the press on a link", () => {
  const onPressLinkAction = jest.fn();
  const { navigation } = renderInApp(<ErrorModal />);
  show({ errorMessage: "Please %1.", links: [{ action: "contact", text: "call us" }] }, { onPressLinkAction });
  press("call us");
  expect(onPressLinkAction).toHaveBeenCalledTimes(1);
  // The caller's action replaces the navigation and doesn't run in addition to it.
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test("a press beside the modal tells the caller and closes it", () => {
  const onPressBackground = jest.fn();
  renderInApp(<ErrorModal />);
  show({}, { onPressBackground });
  // The backdrop may be hidden from screen readers, and the query would skip hidden elements
  // without this option.
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  expect(onPressBackground).toHaveBeenCalledWith("500");
  expect(isOpen()).toBe(false);
});

test("an error that is taken back before it opens stays away", () => {
  renderInApp(<ErrorModal />);
  act(() => {
    // Both calls come before any timer runs, so hide meets an opening that is still waiting and
    // has to cancel it.
    ErrorModal.show({ errorCode: "500", errorMessage: "Try later" }, {});
    ErrorModal.hide();
    jest.runAllTimers();
  });
  expect(isOpen()).toBe(false);
});
