/*
 * Pins the default iOS delay of 500 ms from both sides, and checks that a throwing platform call
 * stays inside the timer callback.
 */
import { accessibility } from "../../platform/accessibility";
import { onIPhone } from "../../testing/onIPhone";
import { setAccessibilityFocus } from "./setAccessibilityFocus";

onIPhone();
jest.useFakeTimers();

test("VoiceOver is moved half a second later, and an element that has gone by then is no error", () => {
  // Silences the line that the caught failure logs.
  jest.spyOn(console, "info").mockReturnValue();
  const focus = jest.spyOn(accessibility, "focus").mockImplementation(() => {
    throw new Error("gone");
  });
  setAccessibilityFocus({});
  jest.advanceTimersByTime(499);
  expect(focus).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(focus).toHaveBeenCalledTimes(1);
});
