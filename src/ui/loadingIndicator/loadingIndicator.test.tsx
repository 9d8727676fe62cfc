/*
 * Drives the busy sign through its handler on fake timers, so that the delays can be checked to
 * the millisecond.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { accessibility } from "../../platform/accessibility";
import { renderInApp } from "../../testing/renderInApp";
import { LoadingIndicator, LoadingIndicatorHandler } from ".";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Redraws caused by the timers are finished when this returns.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const isBusy = () => screen.queryByRole("progressbar", { name: "Loading" }) !== null;

test("a start shows no busy sign before it takes long", () => {
  // The show comes before the component is mounted, so the handler has to remember it until the
  // instance registers after 199 + 1 = 200 ms.
  LoadingIndicatorHandler.show();
  renderInApp(<LoadingIndicator />);
  wait(199);
  expect(isBusy()).toBe(false);
  wait(1);
  expect(isBusy()).toBe(true);
});

test("the screen reader hears of a long wait only, once per wait", () => {
  const focus = jest.spyOn(accessibility, "focus").mockImplementation(() => {});
  renderInApp(<LoadingIndicator />);
  act(() => LoadingIndicatorHandler.show());
  // This includes the 200 ms before registering, so the sign is seen for about 1300 ms, short of
  // the 2000 needed.
  wait(1500);
  act(() => LoadingIndicatorHandler.hide());
  wait(3000);
  expect(focus).not.toHaveBeenCalled();

  act(() => LoadingIndicatorHandler.show());
  wait(2000);
  // The sign is already visible, so this must not begin a second announcement.
  act(() => LoadingIndicatorHandler.show());
  wait(5000);
  expect(focus).toHaveBeenCalledTimes(1);
});

test("it stays through presses and through a new wait right after the last", () => {
  renderInApp(<LoadingIndicator />);
  wait(200);
  act(() => LoadingIndicatorHandler.show());
  fireEvent.press(screen.getByTestId("backdrop", { includeHiddenElements: true }));
  act(() => LoadingIndicatorHandler.hide());
  expect(isBusy()).toBe(false);
  act(() => LoadingIndicatorHandler.show());
  // Runs past the check that the hide has started, which must leave the new overlay alone.
  wait(1000);
  expect(isBusy()).toBe(true);
});
