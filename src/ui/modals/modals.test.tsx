/*
 * Covers the modal and the dialogs built on it: moving the screen reader's focus, drawing buttons,
 * closing by a press on the backdrop and making room for the keyboard. The focus function is
 * mocked and time is faked, so the tests count focus moves and decide when the modal's delay has
 * passed. Rerendering keeps the same modal mounted, which is what lets the tests tell a new
 * showing from a mere update.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Keyboard, KeyboardAvoidingView, Text } from "react-native";
import { setAccessibilityFocus } from "../../app/shared/setAccessibilityFocus";
import { renderInApp } from "../../testing/renderInApp";
import { DialogBox } from "./DialogBox";
import { DialogModal } from "./DialogModal";
import { InfoModal } from "./InfoModal";
import { Modal } from "./Modal";

jest.mock("../../app/shared/setAccessibilityFocus");
const focus = jest.mocked(setAccessibilityFocus);

// `Modal` waits 100 ms before it moves the focus, hence the fake clock. The mock is shared by the
// tests, so its count starts from zero for each.
beforeEach(() => {
  jest.useFakeTimers();
  focus.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * The backdrop is hidden from screen readers, and the queries skip hidden elements unless told
 * otherwise.
 */
const pressBackdrop = () => fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));

test("a modal that opens moves the screen reader into itself, once per showing", () => {
  const settle = () => act(() => jest.advanceTimersByTime(100));
  // The first showing moves the focus in spite of the false: mounting doesn't look at that prop,
  // only a later change to visible does.
  renderInApp(<Modal setAccessibilityFocus={false} title="Title" />);
  settle();
  expect(focus).toHaveBeenCalledTimes(1);
  screen.rerender(<Modal isVisible={false} title="Title" />);
  screen.rerender(<Modal title="Title" />);
  // A new title on a modal that is already visible schedules nothing, so the count goes from 1 to
  // 2 and not to 3.
  screen.rerender(<Modal title="Other title" />);
  settle();
  expect(focus).toHaveBeenCalledTimes(2);
  screen.rerender(<Modal isVisible={false} />);
  screen.rerender(<Modal setAccessibilityFocus={false} />);
  settle();
  expect(focus).toHaveBeenCalledTimes(2);
});

test("a modal that is gone again at once moves no focus", () => {
  renderInApp(<Modal />).unmount();
  // Well past the 100 ms, so a timer that survived unmounting would have fired.
  jest.advanceTimersByTime(200);
  expect(focus).not.toHaveBeenCalled();
});

test("a dialog box has the buttons that it has texts for", () => {
  const remove = jest.fn();
  // There is no secondary text, so that button is missing and the other two keep their order.
  // "Keep" is drawn though it has no method.
  renderInApp(<DialogBox primaryMethod={remove} primaryText="Remove" tertiaryText="Keep" title="Remove it?" />);
  expect(screen.getByRole("header", { name: "Remove it?" })).toBeOnTheScreen();
  expect(screen.getAllByRole("button").map((button) => button.props.accessibilityLabel)).toEqual(["Remove", "Keep"]);
  fireEvent.press(screen.getByRole("button", { name: "Remove" }));
  expect(remove).toHaveBeenCalledTimes(1);
});

test("a press beside a dialog closes it, or counts as its second button", () => {
  const onClose = jest.fn();
  const onPressSecondaryButton = jest.fn();
  renderInApp(<DialogModal onPressSecondaryButton={onPressSecondaryButton} primaryButtonTitle="OK" />);
  expect(screen.getAllByRole("button")).toHaveLength(2);
  pressBackdrop();
  screen.rerender(<DialogModal isSingleButton onClose={onClose} onPressSecondaryButton={onPressSecondaryButton} />);
  expect(screen.getAllByRole("button")).toHaveLength(1);
  pressBackdrop();
  // The first press went to the secondary callback for want of an `onClose`; the second went to
  // `onClose` alone.
  expect([onPressSecondaryButton.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
});

test("a dialog makes room for the keyboard", async () => {
  // The spy has to be in place before rendering, because the listener is added while the dialog
  // mounts.
  const listen = jest.spyOn(Keyboard, "addListener");
  renderInApp(<Modal title="Password" />);
  const [window] = screen
    .UNSAFE_getByType(KeyboardAvoidingView)
    .findAll(({ type }: { type: unknown }) => type === "View");
  // The window reaches from 0 to 800 and the keyboard's upper edge lies at 500, so it covers 800 -
  // 500 = 300, the padding expected below.
  fireEvent(window, "layout", { nativeEvent: { layout: { height: 800, y: 0 } }, persist() {} });
  const show = listen.mock.calls.find(([event]) => event === "keyboardDidShow")?.[1];
  await act(async () => show?.({ endCoordinates: { screenY: 500 } } as never));
  expect(window).toHaveStyle({ paddingBottom: 300 });
});

test("an explanation opens and closes", () => {
  renderInApp(
    <InfoModal title="routing numbers">
      <Text>Nine digits</Text>
    </InfoModal>,
  );
  const open = () => fireEvent.press(screen.getByRole("button", { name: "More information on routing numbers" }));
  open();
  expect(screen.getByText("Nine digits")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole("button", { name: "OK" }));
  expect(screen.queryByText("Nine digits")).toBeNull();
  // Opened a second time to try the other way of closing.
  open();
  pressBackdrop();
  expect(screen.queryByText("Nine digits")).toBeNull();
});
