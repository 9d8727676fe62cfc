/*
 * Renders the package's components and checks them as a user or a screen reader meets them: by
 * role, name, state, style and the calls that reach the owner's handlers. Warnings go to a spy
 * that is set anew before each test, so that a test can assert exactly which ones were given.
 * Several cases press a control and then compare the recorded calls in order.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Button, Circle, Drawer, Popup, ProgressBar, Swiper, type SwiperHandle, Text, Tooltip } from ".";
import { colors, SCALE_FACTOR, typography } from "./theme";

/**
 * Goes by the accessibility label, so a control without one makes the test fail.
 */
const press = (name: string) => fireEvent.press(screen.getByLabelText(name));

let warn: jest.SpyInstance;
beforeEach(() => {
  warn = jest.spyOn(console, "warn").mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test("a preset counts by its presence, a caller's role wins, and two presets give plain text", () => {
  render(
    <>
      <Text h5={false}>Present</Text>
      <Text accessibilityRole="text" h1>
        No heading
      </Text>
      <Text h1 h2>
        Both
      </Text>
    </>,
  );
  // The prop is `false` here, but `Text` looks at the keys of its props, so `h5` still selects the
  // preset.
  expect(screen.getByText("Present")).toHaveStyle(typography.h5);
  expect(screen.getByText("Present")).toHaveProp("maxFontSizeMultiplier", 1.6);
  // Two names cancel each other and `Text` falls back to `text`, which is built on
  // `typography.body`.
  expect(screen.getByText("Both")).toHaveStyle(typography.body);
  // `h5` has no heading role of its own, the single `h1` gave its role up to the caller's, and
  // plain text has none.
  expect(screen.queryByRole("header")).toBeNull();
  expect(warn.mock.calls).toEqual([["only one preset should be used, got h1, h2"]]);
});

test.each([
  [{}, colors.PRIMARY, 1],
  [{ inverted: true, transparent: true }, colors.WHITE, 1],
  [{ disabled: true, small: true }, colors.BLUE_BED2F6, 0],
  [{ loading: true, transparent: true }, "#FFFFFFa0", 0],
])("a button with %j is filled in %s and takes %d presses", (props, backgroundColor, presses) => {
  const onPress = jest.fn();
  render(<Button {...props} onPress={onPress} title="Book" />);
  // An expected count of 0 also means that the button must be announced as disabled; `loading`
  // adds the busy state.
  const button = screen.getByRole("button", { busy: "loading" in props, disabled: !presses, name: "Book" });
  fireEvent.press(button);
  expect(button).toHaveStyle({ backgroundColor });
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test.each([
  [40, 40 * SCALE_FACTOR],
  [40.5, 40.5],
])("only a whole size is scaled: %d", (size, width) => {
  render(<Circle size={size} testID="circle" />);
  expect(screen.getByTestId("circle")).toHaveStyle({ borderRadius: width / 2, width });
});

// 0.125 gives 12.5 percent, which rounds up to 13. The other three are outside 0 to 1, so each is
// corrected and warned about; `NaN` counts as 0.
test.each([
  [0.125, 13, 0],
  [1.3, 100, 1],
  [-0.2, 0, 1],
  [Number.NaN, 0, 1],
])("a progress of %d fills %d percent", (progress, now, warnings) => {
  render(<ProgressBar progress={progress} />);
  expect(screen.getByRole("progressbar")).toHaveAccessibilityValue({ now });
  expect(warn).toHaveBeenCalledTimes(warnings);
});

test("a swiper waits for its width, then moves by its buttons and its handle within its cards", () => {
  const [onIndexChanged, ref] = [jest.fn(), createRef<SwiperHandle>()];
  render(
    <Swiper cardSpacing={10} onIndexChanged={onIndexChanged} ref={ref} showButtons>
      <Text>One</Text>
      <Text>Two</Text>
    </Swiper>,
  );
  // There is no handle until the layout event has given the swiper a width.
  expect(ref.current).toBeNull();
  fireEvent(screen.getByTestId("skerlSwiperContainer"), "layout", { nativeEvent: { layout: { width: 400 } } });
  expect(screen.getByLabelText("Previous slide")).toBeDisabled();

  press("Next slide");
  expect(screen.getByText("Two")).toBeOnTheScreen();
  expect(screen.queryByText("One")).toBeNull();
  // The second card is the last, so this step reports nothing; the next one goes back to index 0.
  act(() => ref.current?.snapToNext());
  act(() => ref.current?.snapToPrev());
  expect(onIndexChanged.mock.calls).toEqual([[1], [0]]);
});

test("a popup and a drawer only tell their owner of the wish to close", () => {
  const [onRequestClose, onPress] = [jest.fn(), jest.fn()];
  render(<Popup buttons={[{ onPress, text: "Yes" }]} message="Cancel it?" onRequestClose={onRequestClose} />);
  press("Yes");
  press("dismiss popup");
  expect(screen.getByRole("alert", { name: "Cancel it?" })).toBeOnTheScreen();
  expect(onPress).toHaveBeenCalledTimes(1);

  render(<Drawer onRequestClose={onRequestClose} title="Members" />);
  press("close drawer");
  expect(screen.getByRole("header", { name: "Members" })).toBeOnTheScreen();
  // One call comes from the popup's dismissal and one from the drawer's. Pressing "Yes" added
  // none.
  expect(onRequestClose).toHaveBeenCalledTimes(2);
});

test("a tooltip reports its closing once, when its bubble has faded", () => {
  // Has to come before the render, so that the fade runs on the fake clock.
  jest.useFakeTimers();
  const onToggle = jest.fn();
  render(
    <Tooltip body="What you pay" onToggle={onToggle} title="Copay">
      <Text>?</Text>
    </Tooltip>,
  );
  press("information about Copay");
  fireEvent.press(screen.getByText("What you pay"));
  expect(onToggle.mock.calls).toEqual([[true]]);
  act(() => jest.advanceTimersByTime(300));
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
  expect(screen.queryByText("What you pay")).toBeNull();
  jest.useRealTimers();
});
