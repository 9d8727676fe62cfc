import { act, fireEvent, screen } from "@testing-library/react-native";
import { Component } from "react";
import { Text } from "react-native";
import { renderInApp } from "../../testing/renderInApp";
import { Drawer } from ".";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = () => act(() => jest.advanceTimersByTime(3000));
const activate = () =>
  fireEvent(screen.getByRole("button", { name: "Close bottom drawer" }), "accessibilityAction", {
    nativeEvent: { actionName: "activate" },
  });
const open = (options: object = {}) => act(() => Drawer.show({ content: <Text>Form</Text>, ...options }));
const isOpen = () => screen.queryByText("Form") !== null;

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
  act(() => {
    Drawer.setCanClose(() => false);
    Drawer.setOnCloseFailure(onCloseFailure);
  });
  activate();
  wait();
  expect([isOpen(), onCloseFailure.mock.calls.length, onCloseSuccess.mock.calls.length]).toEqual([true, 1, 0]);

  act(Drawer.hide);
  wait();
  expect([isOpen(), onCloseSuccess.mock.calls.length]).toEqual([false, 1]);

  open();
  activate();
  wait();
  expect(isOpen()).toBe(false);
});

test("a sheet shown while the last one closes stays", () => {
  const onCloseSuccess = jest.fn();
  renderInApp(<Drawer />);
  open({ onCloseSuccess });
  act(Drawer.hide);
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
