import { act, fireEvent, screen } from "@testing-library/react-native";
import { Dimensions, Text } from "react-native";
import { renderInApp } from "../../../ui/testing/renderInApp";
import { CardCarousel } from "./CardCarousel";

test("a swipe brings the links of the slide it stops at", () => {
  jest.useFakeTimers();
  const onEnd = jest.fn();
  const { width } = Dimensions.get("window");
  renderInApp(
    <CardCarousel
      footerTextRight={["To two", "To three", "Done"]}
      items={["One", "Two", "Three"].map((text) => <Text key={text}>{text}</Text>)}
      lastIndexAction={onEnd}
      margin={0}
    />,
  );
  const swipe = (x: number) => {
    fireEvent.scroll(screen.getByText("One"), { nativeEvent: { contentOffset: { x } } });
    act(() => jest.advanceTimersByTime(200));
  };
  swipe(width + 10);
  screen.getByRole("button", { name: "To three" });
  swipe(2 * width);
  fireEvent.press(screen.getByRole("button", { name: "Done" }));
  expect(onEnd).toHaveBeenCalledTimes(1);
  screen.getByRole("button", { name: "Done" });
  jest.useRealTimers();
});
