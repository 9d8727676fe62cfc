/*
 * Renders each alert component inside the app's context and checks what a member sees, hears and
 * can press. Icons are recognised by their glyph, and speech and focus by spies on the
 * accessibility module. Many tests rerender the same instance, because much of the behaviour
 * depends on what changed since the last render: repeated announcements, the single move of the
 * focus, and visibility that is read once. The iPhone cases have their own block, since the
 * components announce through code on that platform alone.
 */
import { act, fireEvent, screen, within } from "@testing-library/react-native";
import { iconConfig } from "../../brand/theme/iconConfig";
import { accessibility } from "../../platform/accessibility";
import { onIPhone } from "../../testing/onIPhone";
import { renderInApp } from "../../testing/renderInApp";
import { IconNames } from "../theme/IconNames";
import { AlertCard } from "./AlertCard";
import { ErrorBanner } from "./ErrorBanner";
import { InlineAlert } from "./InlineAlert";
import { ScreenLevelAlert } from "./ScreenLevelAlert";
import { ScreenLevelSuccess } from "./ScreenLevelSuccess";

/**
 * Icons are characters of a font, so a test finds one by the character that the configuration
 * assigns to its name.
 */
const glyph = (name: string) => String.fromCodePoint(iconConfig[name]);

// The row with undefined shows the default: it has to look like a warning.
test.each([
  [undefined, "waving-flag", "#A35C00"],
  ["info", "info", "#007d8a"],
  ["confirm", "checkmark", "#4e7c31"],
  ["error", "alert", "#bc2739"],
] as const)("an inline alert of the type %s", (alertType, icon, color) => {
  renderInApp(<InlineAlert alertType={alertType}>Message</InlineAlert>);
  expect(screen.getByRole("alert")).toHaveTextContent("Message");
  // Without this option the query would skip an icon that is hidden from screen readers.
  expect(screen.getByText(glyph(icon), { includeHiddenElements: true })).toHaveStyle({ color });
});

test("an alert has its own icon for errors, and a link when it has a text for one", () => {
  const onLinkPress = jest.fn();
  renderInApp(
    <InlineAlert alertType="error" errorIcon={IconNames.INPUT_SECURE_ICON} linkCopy="Unlock" onLinkPress={onLinkPress}>
      Locked
    </InlineAlert>,
  );
  expect(screen.getByText(glyph("lock"), { includeHiddenElements: true })).toBeOnTheScreen();
  // The link must lie outside the alert element, where a screen reader can reach it separately.
  expect(within(screen.getByRole("alert")).queryByRole("button")).toBeNull();
  fireEvent.press(screen.getByRole("button", { name: "Unlock" }));
  expect(onLinkPress).toHaveBeenCalledTimes(1);
  // Without `linkCopy` the default empty text applies, and the link goes away.
  screen.rerender(<InlineAlert alertType="error">Locked</InlineAlert>);
  expect(screen.queryByRole("button")).toBeNull();
});

test("an alert that changes takes the screen reader to itself once, and never the keyboard", () => {
  // The empty implementation keeps the test from moving any real focus while still counting the
  // calls.
  const focus = jest.spyOn(accessibility, "focus").mockImplementation(() => {});
  const { appContext } = renderInApp(<InlineAlert>Required</InlineAlert>);
  screen.rerender(<InlineAlert>Too short</InlineAlert>);
  // The message has changed once by now, but no screen reader is enabled, so the one move is still
  // unused.
  expect(focus).not.toHaveBeenCalled();

  // `void` makes the callback return undefined, so `act` stays synchronous whatever `update`
  // returns.
  act(() => void appContext.store.update(() => ({ isScreenReaderEnabled: true })));
  screen.rerender(<InlineAlert>Too long</InlineAlert>);
  // The second change with the screen reader on must not take the focus again, hence one call for
  // two updates.
  screen.rerender(<InlineAlert>Required</InlineAlert>);
  expect(focus).toHaveBeenCalledTimes(1);
  focus.mockRestore();
});

describe("on an iPhone", () => {
  onIPhone();

  test("an alert is spoken when it appears and when its message changes", () => {
    const announce = jest.spyOn(accessibility, "announce").mockImplementation(() => {});
    renderInApp(<ScreenLevelSuccess message="Saved" />);
    // Only the dismiss button changes here, so the text stays equal and nothing is spoken. Three
    // renders therefore give two announcements.
    screen.rerender(<ScreenLevelSuccess isDismissAlertDisabled message="Saved" />);
    screen.rerender(<ScreenLevelSuccess message="Removed" title="" />);
    // The first text joins heading and message with the line break; the second has no heading
    // because its title is empty.
    expect(announce.mock.calls).toEqual([["Success!\nSaved"], ["Removed"]]);
    announce.mockRestore();
  });
});

test("a screen-level alert stays until its owner takes it away", () => {
  const onDismissAlert = jest.fn();
  renderInApp(<ScreenLevelAlert onDismissAlert={onDismissAlert}>Expires soon</ScreenLevelAlert>);
  expect(screen.getByLabelText("info")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("button", { name: "Dismiss alert message" }));
  expect(onDismissAlert).toHaveBeenCalledTimes(1);
  // Pressing dismiss informs the owner but removes nothing by itself.
  expect(screen.getByText("Expires soon")).toBeOnTheScreen();

  screen.rerender(<ScreenLevelAlert isDismissAlertDisabled>Expires soon</ScreenLevelAlert>);
  expect(screen.queryByRole("button")).toBeNull();
});

test("a success tells its title and message in one text", () => {
  renderInApp(<ScreenLevelSuccess message="Saved" />);
  // The identity normalizer keeps the line break; by default the matcher collapses white space and
  // would miss its loss.
  expect(screen.getByRole("alert")).toHaveTextContent("Success!\nSaved", { normalizer: (text) => text });
  screen.rerender(<ScreenLevelSuccess message="Saved" title="" />);
  expect(screen.getByRole("alert")).toHaveTextContent("Saved");
  // The owner's type has to win over the built-in "confirm", which shows in the label of the icon.
  screen.rerender(<ScreenLevelSuccess alertType="error" message="Not saved" title="Sorry" />);
  expect(screen.getByLabelText("error")).toBeOnTheScreen();
  // An invisible success draws nothing at all, not an empty band.
  screen.rerender(<ScreenLevelSuccess isVisible={false} message="Saved" />);
  expect(screen.toJSON()).toBeNull();
});

test("an alert card calls the handler that its owner gave last", () => {
  const first = jest.fn();
  const last = jest.fn();
  renderInApp(<AlertCard onCardPressLabel="Renew" onPressCard={first} title="Renewal" />);
  // A card that held on to its first handler would call `first` here.
  screen.rerender(<AlertCard onCardPressLabel="Renew" onPressCard={last} title="Renewal" />);
  fireEvent.press(screen.getByRole("button", { name: "Renew" }));
  expect([first.mock.calls.length, last.mock.calls.length]).toEqual([0, 1]);
  // Taking the handler away turns the same card back into a plain view.
  screen.rerender(<AlertCard title="Renewal" />);
  expect(screen.queryByRole("button")).toBeNull();
});

test.each([
  ["Try Again", "primaryAction"],
  ["Dismiss", "secondaryAction"],
])("the error banner's button %s", (name, action) => {
  const run = jest.fn();
  // The computed key hands the mock to whichever action the row names; the other keeps its
  // default.
  renderInApp(<ErrorBanner isBannerVisible {...{ [action]: run }} />);
  fireEvent.press(screen.getByRole("button", { name }));
  expect(run).toHaveBeenCalledTimes(1);
  // One press both runs the action and hides the banner, and its buttons leave the tree with it.
  expect(screen.queryByRole("button")).toBeNull();

  // Turning the prop off and on again does not bring the banner back, because the state took its
  // value at creation. An owner who wants it shown again needs a new instance, for example through
  // another `key`.
  screen.rerender(<ErrorBanner isBannerVisible={false} />);
  screen.rerender(<ErrorBanner isBannerVisible />);
  expect(screen.queryByRole("button")).toBeNull();
});
