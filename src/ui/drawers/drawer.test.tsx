/*
 * Drives sheets on a faked clock: a test opens, hides or removes one, moves the time on, and then
 * checks what is still drawn and which callbacks have run. The static calls of Drawer and
 * DrawerHandler act on a Drawer rendered beforehand, so the tests render first and show
 * afterwards. BottomDrawer is also rendered directly, where its owner steers it through props. The
 * small helpers wrap their work in act, so that React has drawn the result before the next
 * expectation reads it.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Component } from "react";
import { Keyboard, Modal, ScrollView, StyleSheet, Text, TextInput } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { onIPhone } from "../../testing/onIPhone";
import { renderInApp } from "../../testing/renderInApp";
import { ChangesNotSavedModal } from "../globalModal";
import { BottomDrawer, Drawer, DrawerHandler, TransitionTypes } from ".";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Three seconds are longer than a sheet's closing movement, so afterwards the sheet has either
 * gone or stayed for good. Expectations placed before this call would see it halfway.
 */
const wait = () => act(() => jest.advanceTimersByTime(3000));
/**
 * Uses the handle's accessibility action, which calls the same onActivate as a keyboard click in a
 * browser, so no drag has to be simulated.
 */
const activate = () =>
  fireEvent(screen.getByRole("button", { name: "Close bottom drawer" }), "accessibilityAction", {
    nativeEvent: { actionName: "activate" },
  });
const open = (options: object = {}) => act(() => Drawer.show({ content: <Text>Form</Text>, ...options }));
/**
 * The query answers null where getByText would throw, which lets a test state that the sheet is
 * closed.
 */
const isOpen = () => screen.queryByText("Form") !== null;

/**
 * Draws nothing and reports its mounting, so a second report would reveal that the Drawer had
 * mounted its children anew.
 */
class Overlay extends Component<{ onMount: () => void }> {
  componentDidMount() {
    this.props.onMount();
  }

  render() {
    return null;
  }
}

test("opening a sheet leaves the overlays as they are", () => {
  const mounted = jest.fn();
  renderInApp(
    <Drawer>
      <Overlay onMount={mounted} />
    </Drawer>,
  );
  open();
  expect(isOpen()).toBe(true);
  // Handed over without its object, so hide must work without `this`.
  act(Drawer.hide);
  wait();
  expect(isOpen()).toBe(false);
  expect(mounted).toHaveBeenCalledTimes(1);
});

test("a form with changes refuses to be dragged or activated away, but can be hidden", () => {
  const onCloseFailure = jest.fn();
  const onCloseSuccess = jest.fn();
  renderInApp(<Drawer />);
  open({ onCloseSuccess });
  // The guard is set after the sheet is shown and belongs to that sheet: the one opened at the end
  // of this test closes without being asked.
  act(() => {
    Drawer.setCanClose(() => false);
    Drawer.setOnCloseFailure(onCloseFailure);
  });
  activate();
  wait();
  // The three values are: still open, refusals, successful closings. One refused activation gives
  // true, 1, 0.
  expect([isOpen(), onCloseFailure.mock.calls.length, onCloseSuccess.mock.calls.length]).toEqual([true, 1, 0]);

  // Hiding does not ask the guard, which still answers false here. The refusals therefore stay at
  // 1 while the closing counts as a success.
  act(Drawer.hide);
  activate(); // on its way out it asks nothing more
  wait();
  expect([isOpen(), onCloseFailure.mock.calls.length, onCloseSuccess.mock.calls.length]).toEqual([false, 1, 1]);

  open();
  activate();
  wait();
  expect(isOpen()).toBe(false);
});

test("a sheet is removed at once, without its movement", () => {
  renderInApp(<Drawer />);
  open();
  // No wait follows, unlike after Drawer.hide: the content has to be gone as soon as act returns.
  act(() => DrawerHandler.remove());
  expect(isOpen()).toBe(false);
});

test("a sheet shown while the last one closes stays", () => {
  const onCloseSuccess = jest.fn();
  renderInApp(<Drawer />);
  open({ onCloseSuccess });
  act(Drawer.hide);
  // After 100 ms the first sheet is still on its way out. If the end of that movement were still
  // carried out, it would take the new sheet away and call the first one's onCloseSuccess.
  act(() => jest.advanceTimersByTime(100));
  open();
  wait();
  expect([isOpen(), onCloseSuccess.mock.calls.length]).toEqual([true, 0]);
});

test("the close icon is there only with something to do", () => {
  const onPressCloseIcon = jest.fn();
  renderInApp(<Drawer />);
  open();
  expect(screen.queryByRole("button", { name: "Close Drawer" })).toBeNull();
  open({ onPressCloseIcon });
  fireEvent.press(screen.getByRole("button", { name: "Close Drawer" }));
  expect(onPressCloseIcon).toHaveBeenCalledTimes(1);
});

test("the sheet begins below the status bar", () => {
  renderInApp(
    <SafeAreaInsetsContext value={{ bottom: 34, left: 0, right: 0, top: 59 }}>
      <Drawer />
    </SafeAreaInsetsContext>,
  );
  open();
  // The offset may sit on any ancestor, so the walk gathers the `top` of all of them up to the
  // root. The inset of 59 plus a gap of 20 gives the expected 79.
  const tops: unknown[] = [];
  for (let node = screen.getByText("Form").parent; node; node = node.parent) {
    tops.push(StyleSheet.flatten(node.props.style)?.top);
  }
  expect(tops).toContain(79);
});

test("the last button keeps clear of the phone's bar and the keyboard, and the field with the focus is in sight", () => {
  // Stands in for a native element: its measureInWindow answers at once with x 0, the given top, a
  // width of 360 and the given height.
  const at = (top: number, height: number) => ({
    measureInWindow: (answer: (...frame: number[]) => void) => answer(0, top, 360, height),
  });
  const keyboard = jest.spyOn(Keyboard, "addListener");
  // Plays the phone's keyboard by calling the listeners registered so far under that event name.
  // It works only after the spy is in place and the sheet has registered them.
  const tell = (name: string, screenY?: number) =>
    act(() => {
      for (const [event, listen] of keyboard.mock.calls)
        if (event === name) listen({ endCoordinates: { screenY } } as never);
    });
  const focused = jest.spyOn(TextInput.State, "currentlyFocusedInput");
  // jest.mocked changes nothing but the type, so these two methods must already be mocks. The
  // scroll view reaches from 100 to 800 in the window.
  jest.mocked(ScrollView.prototype.getNativeScrollRef).mockReturnValue(at(100, 700) as never);
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
  renderInApp(
    <SafeAreaInsetsContext value={{ bottom: 48, left: 0, right: 0, top: 24 }}>
      <Drawer />
    </SafeAreaInsetsContext>,
  );
  open({ content: <TextInput accessibilityLabel="ZIP Code" /> });
  const form = screen.UNSAFE_getByType(ScrollView);
  const room = () => StyleSheet.flatten(form.props.contentContainerStyle).paddingBottom;
  expect(room()).toBe(48);

  // The field reaches from 600 to 650. Before the keyboard shows there is nothing to scroll clear
  // of, so the focus alone moves nothing.
  focused.mockReturnValue(at(600, 50) as never);
  fireEvent(screen.getByLabelText("ZIP Code"), "focus");
  expect(scrollTo).not.toHaveBeenCalled();
  tell("keyboardDidShow", 500);
  // The keyboard begins at 500 and covers the lower 300 of a view that ends at 800. The field's
  // end at 650 has to rise by 150, and 20 more as a gap, hence y 170.
  expect(room()).toBe(300);
  expect(scrollTo).toHaveBeenLastCalledWith({ animated: true, x: 0, y: 170 });

  // With the keyboard already up, the focus itself scrolls: the field ends at 520, which is 20 too
  // low, plus the gap of 20 makes 40.
  focused.mockReturnValue(at(470, 50) as never);
  fireEvent(screen.getByLabelText("ZIP Code"), "focus");
  expect(scrollTo).toHaveBeenLastCalledWith({ animated: true, x: 0, y: 40 });
  tell("keyboardDidHide");
  expect(room()).toBe(48);
});

describe("on an iPhone", () => {
  onIPhone();

  test("a question above the sheet is no second modal, for of two that close together one stays", () => {
    renderInApp(<Drawer />);
    open({ content: <ChangesNotSavedModal isVisible /> });
    screen.getByText("Changes not saved");
    expect(screen.UNSAFE_getAllByType(Modal)).toHaveLength(1);
  });

  test("a sheet that is removed beneath the camera is emptied at once, and goes after the camera", async () => {
    // Replaced at once, since a promise runs its function while it is being constructed. Calling
    // it later stands for the camera closing.
    let closeCamera = () => {};
    const camera = new Promise<void>((done) => {
      closeCamera = done;
    });
    renderInApp(<Drawer />);
    open();
    // `void` drops whatever waitUnder returns, so act doesn't wait for a camera that is still
    // open.
    act(() => void DrawerHandler.waitUnder(camera));
    act(() => DrawerHandler.remove());
    wait();
    // The content is gone, yet the modal itself remains, and no amount of time removes it while
    // the promise is pending.
    expect([isOpen(), screen.UNSAFE_queryAllByType(Modal).length]).toEqual([false, 1]);
    // The async act lets the promise's followers run. The modal then still needs its time to go,
    // which is why it is counted once before and once after the wait.
    await act(async () => closeCamera());
    expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(1);
    wait();
    expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(0);
  });
});

test.each([true, false])("a press beside a screen's own sheet, which may collapse: %s", (mayCollapse) => {
  const onClose = jest.fn();
  renderInApp(
    <BottomDrawer onClose={onClose} shouldCollapse={() => mayCollapse}>
      <Text>Form</Text>
    </BottomDrawer>,
  );
  // The backdrop may be hidden from screen readers, and such elements are found only with this
  // option.
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  wait();
  expect([isOpen(), onClose.mock.calls.length]).toEqual(mayCollapse ? [false, 1] : [true, 0]);
});

// From child 0, EXPAND leads to 1; from child 1, COLLAPSE leads to 0. A new childrenIndex is
// matched against the transitions of the child being left, and that decides which callback runs.
test("a screen's own sheet follows its owner from child to child, and says which move that was", () => {
  const moves: string[] = [];
  const sheet = (childrenIndex: number) => (
    <BottomDrawer
      childrenIndex={childrenIndex}
      childrenTransitions={[
        { transitions: { [TransitionTypes.EXPAND]: 1 } },
        { transitions: { [TransitionTypes.COLLAPSE]: 0 } },
      ]}
      onCollapse={() => moves.push("collapse")}
      onExpand={() => moves.push("expand")}
    >
      <Text>Summary</Text>
      <Text>Form</Text>
    </BottomDrawer>
  );
  renderInApp(sheet(0));
  screen.rerender(sheet(1));
  wait();
  expect([isOpen(), moves]).toEqual([true, ["expand"]]);
  screen.rerender(sheet(0));
  wait();
  expect([isOpen(), moves]).toEqual([false, ["expand", "collapse"]]);
});
