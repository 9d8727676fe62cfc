/*
 * Checks the theme from its tables up to drawn components: that no key is lost, that sizes follow
 * the window's width, that overrides leave shared styles alone, and that colours from a provider
 * or an inverted card reach the components inside. A last case covers the throttle. The expected
 * values are mostly written out as numbers, so a deliberate change to the palette, the slices or
 * the scale has to be made here as well.
 */
import { render, renderHook, screen } from "@testing-library/react-native";
import type { Dimensions } from "react-native";
import { merge } from "../../platform/merge";
import {
  Button,
  Card,
  Circle,
  ComponentsContext,
  defaultComponentsColors,
  makeStyles,
  Text,
  useSetStyles,
  useStyles,
} from "..";
import { colors, SCALE_FACTOR } from ".";
import { throttle } from "./throttle";

afterEach(() => jest.restoreAllMocks());

test("no entry of the palette, no colour table and no slice is missing or lost to a shared key", () => {
  const sizes = [colors, defaultComponentsColors, makeStyles(defaultComponentsColors)].map(
    (all) => Object.keys(all).length,
  );
  // Two slices with the same key would merge into one and lower the count. Adding a slice raises
  // it, and the number has to follow.
  expect(sizes).toEqual([32, 38, 65]);
});

// The factor is the square root of the width over 375, and at least 1: 768 / 375 is 2.048, whose
// root is 1.4311, while 320 stays at 1.
test.each([
  [320, 1, 231],
  [375, 1, 231],
  [411, 1.0469, 241],
  [768, 1.4311, 330],
])("a window %d wide scales by %d", (width, factor, wheelHeight) => {
  // The scale is read once, on loading, so each width needs fresh modules. `react-native` is
  // required in here too, so that the spy sits on the same `Dimensions` that the theme will read.
  jest.isolateModules(() => {
    const native: { Dimensions: typeof Dimensions } = require("react-native");
    jest.spyOn(native.Dimensions, "get").mockReturnValue({ fontScale: 1, height: 900, scale: 2, width });
    const theme: typeof import(".") = require(".");
    expect(theme.SCALE_FACTOR).toBeCloseTo(factor, 4);
    expect(theme.makeStyles(defaultComponentsColors).wheelPicker.container.height).toBe(wheelHeight);
  });
});

test("overrides append to lists and leave the shared slice as it was", () => {
  const { result } = renderHook(() => [
    useStyles("progressBar", { barGradient: ["red", "blue"], container: { height: 3 } }),
    useStyles("progressBar"),
  ]);
  const [changed, shared] = result.current;
  expect(changed.barGradient).toEqual(["#114181", "#459DFF", "red", "blue"]);
  expect(changed.container).toEqual({ ...shared.container, height: 3 });
  // Compared with a newly made tree, since a changed shared slice would still equal itself.
  expect(shared).toEqual(makeStyles(defaultComponentsColors).progressBar);
});

test("a host's colours reach a component, also through a card, which offers no setter", () => {
  const styles = makeStyles(merge(defaultComponentsColors, { button: { base: { background: "teal" } } }));
  const host = { setStyles() {}, styles };
  render(
    <ComponentsContext value={host}>
      <Card>
        <Button title="Book" />
      </Card>
    </ComponentsContext>,
  );
  expect(screen.getByRole("button", { name: "Book" })).toHaveStyle({ backgroundColor: "teal" });
  // With `Card` as the wrapper, the nearest context value is the card's, which has no `setStyles`.
  expect(() => renderHook(useSetStyles, { wrapper: Card })).toThrow(
    "useSetStyles called without a ComponentsContext.Provider",
  );
});

test("an inverted card recolours the texts and circles inside it, and only those", () => {
  render(
    <>
      <Card inverted>
        <Text h2>Inside</Text>
        <Circle size={40} testID="circle" />
      </Card>
      <Text h2>Outside</Text>
    </>,
  );
  expect(screen.getByRole("header", { name: "Inside" })).toHaveStyle({ color: colors.WHITE });
  expect(screen.getByText("Outside")).toHaveStyle({ color: colors.GRAY_333333 });
  expect(screen.getByTestId("circle")).toHaveStyle({ backgroundColor: colors.BLUE_003389, width: 40 * SCALE_FACTOR });
});

test("a burst of calls runs a throttled action at its start and once at the end of the period", () => {
  jest.useFakeTimers();
  const action = jest.fn();
  const call = throttle(action, 100);
  // No time passes on the fake clock, so all 50 calls fall into one period: the first runs at once
  // and the other 49 become a single run at its end. The 1000 ms that follow cover ten periods and
  // bring no third run.
  for (let count = 0; count < 50; count++) call();
  expect(action).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1000);
  expect(action).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
