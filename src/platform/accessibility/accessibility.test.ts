/*
 * Checks when the phone variant sends the screen reader to a page's heading, by looking at the
 * focus events that are left after its delay.
 */
import { AccessibilityInfo, type HostInstance } from "react-native";
import { accessibility } from "./index.native";

test("on phones a screen reader stays on the control that opened a page, unless a tab or a lost control led back", () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockReturnValue(undefined);
  const heading = {};
  const { comeBack, handlers } = accessibility.followPresses(() => heading);
  const control = { isConnected: true } as HostInstance;
  // Runs out the delay and empties the list of calls, so each expectation sees only what came
  // since the one before.
  const settle = () => {
    jest.runAllTimers();
    return focus.mock.calls.splice(0);
  };
  (handlers as { onClick: (event: object) => void }).onClick({ target: control });
  comeBack(false);
  expect(settle()).toEqual([]);
  comeBack(true);
  expect(settle()).toEqual([[heading, "focus"]]);
  Object.assign(control, { isConnected: false });
  comeBack(false);
  expect(settle()).toEqual([[heading, "focus"]]);
});
