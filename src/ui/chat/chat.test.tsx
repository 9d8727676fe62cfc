/*
 * Scrolls a page by fired events and reads the chat button's `bottom` after each one.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "../../testing/renderInApp";
import { ChatIcon } from "./ChatIcon";
import { PeloraScrollView } from "./PeloraScrollView";

/**
 * Without a velocity the event carries only the offset, which is then used in its place.
 */
const scroll = (velocity: number | undefined, y = 0) =>
  act(() =>
    fireEvent.scroll(screen.getByTestId("page"), {
      nativeEvent: { contentOffset: { x: 0, y }, velocity: velocity === undefined ? undefined : { x: 0, y: velocity } },
    }),
  );

test("the chat button sinks and rises with the page, a little at a time", () => {
  const onScroll = jest.fn();
  renderInApp(
    <>
      <PeloraScrollView onScroll={onScroll} testID="page" />
      <ChatIcon isVisible />
    </>,
  );
  // Each row is velocity, offset and expected bottom, and builds on the row before, starting from
  // 70. A velocity of 0.5 times 6 moves 3, from 60 to 57. A velocity of 9 gives 54, cut to 10, and
  // 47 less 10 is held at 40.
  const steps: [number | undefined, number, number][] = [
    [2.5, 0, 60],
    [0.5, 0, 57],
    [undefined, 400, 47],
    [9, 0, 40],
    [9, 0, 40],
    [-1, 0, 46],
    [-50, 0, 56],
    [-50, 0, 66],
    [-50, 0, 70],
  ];
  for (const [velocity, y, bottom] of steps) {
    scroll(velocity, y);
    expect(screen.getByRole("button", { name: "Open chat" })).toHaveStyle({ bottom });
  }
  expect(onScroll).toHaveBeenCalledTimes(steps.length);
});

test("without a chat button a page scrolls all the same", () => {
  renderInApp(<PeloraScrollView testID="page" />);
  // Passes if nothing throws.
  scroll(3);
});
