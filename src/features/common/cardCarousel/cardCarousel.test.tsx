/*
 * Swipes through a carousel of three slides and checks that the link below follows the slide where
 * the strip stops, for each way to set the slides' width.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Dimensions, Text } from "react-native";
import { renderInApp } from "../../../testing/renderInApp";
import { CardCarousel } from "./CardCarousel";

const { width: windowWidth } = Dimensions.get("window");

test.each([
  [300, { slideWidth: 300 }],
  [windowWidth - 40, { margin: 20 }],
  [0.9 * windowWidth, {}],
])("a swipe brings the links of the slide it stops at, with slides %s wide", (width, size) => {
  // The carousel takes a new slide only after 120 ms without scrolling; fake timers let `swipe`
  // skip that wait by advancing 200.
  jest.useFakeTimers();
  const onEnd = jest.fn();
  renderInApp(
    <CardCarousel
      footerTextRight={["To two", "To three", "Done"]}
      items={["One", "Two", "Three"].map((text) => <Text key={text}>{text}</Text>)}
      lastIndexAction={onEnd}
      {...size}
    />,
  );
  const swipe = (x: number) => {
    fireEvent.scroll(screen.getByText("One"), { nativeEvent: { contentOffset: { x } } });
    act(() => jest.advanceTimersByTime(200));
  };
  // Just short of halfway: 1.49 rounds to index 1, the second slide, whereas 1.51 below rounds to
  // 2, the last.
  swipe(1.49 * width);
  screen.getByRole("button", { name: "To three" });
  swipe(1.51 * width);
  fireEvent.press(screen.getByRole("button", { name: "Done" }));
  expect(onEnd).toHaveBeenCalledTimes(1);
  // The last slide's link runs the action and must not move on to a fourth slide.
  screen.getByRole("button", { name: "Done" });
  jest.useRealTimers();
});
