/*
 * Checks the round ticks and the shapes that both charts draw. No real layout happens here, so
 * draw sends the layout event itself; until then the charts contain no shapes. The tests then read
 * positions from the props of the drawn elements.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentType, ReactElement } from "react";
import { roundTicks } from "../../platform/charts/scales";
import { Circle, Line, Path, Rect } from "../../platform/svg";
import { SkerlBarChart, SkerlLineChart } from "..";

/** A plot whose values span 200 points, from y = 205 up to y = 5. */
function draw(chart: ReactElement) {
  render(chart);
  // The plot sits in a part hidden from screen readers, which the query would skip by default.
  const plot = screen.getByTestId("plot", { includeHiddenElements: true });
  fireEvent(plot, "layout", { nativeEvent: { layout: { height: 205, width: 320 } } });
}

const shapes = <Props,>(type: ComponentType<Props>) => screen.UNSAFE_queryAllByType(type).map(({ props }) => props);

test.each([
  [5000, [0, 1000, 2000, 3000, 4000, 5000]],
  [8250, [0, 2000, 4000, 6000, 8000]],
  [0.3, [0, 0.1, 0.2, 0.3]],
  [0, [0]],
])("values up to %d get round ticks", (max, ticks) => {
  // The highest tick may stay below the maximum, as 8000 does for 8250.
  expect(roundTicks(0, max, 4)).toEqual(ticks);
});

test("every value has a background bar, but only one taller than its round top has a bar", () => {
  const xAxisProps = {
    data: [7, 8, 9, 10],
    formatLabel: (day: number) => `Day ${day}`,
    xAccessor: (day: number) => day,
  };
  draw(<SkerlBarChart barChartProps={{ data: [100, undefined, 1, 50] }} xAxisProps={xAxisProps} />);
  expect(shapes(Rect).map(({ height }) => height)).toEqual([200, 200, 200, 200]);
  // Only 100 and 50 get a path. The missing value ends on the zero line and 1 just 2 points above
  // it, less than the round top needs.
  expect(shapes(Path)).toHaveLength(2);
  expect(shapes(Line).map(({ strokeDasharray }) => Boolean(strokeDasharray))).toEqual([
    false,
    true,
    false,
    true,
    false,
    true,
  ]);
  expect(screen.getByRole("image")).toHaveAccessibleName("Chart. Day 7: 100. Day 8: 0. Day 9: 1. Day 10: 50");
});

test("a chart of nothing but zeros draws the zero line", () => {
  draw(<SkerlBarChart barChartProps={{ data: [0, 0], yMax: 0, yMin: 0 }} />);
  // A range without span puts the zero line at the bottom of the plot.
  expect(shapes(Line).map(({ y1 }) => y1)).toEqual([205]);
});

test("the line runs through interpolated points, which get no marker, and breaks at a missing value", () => {
  const data = [[10, 50], [11, 100], [12], [13, 0]];
  draw(
    <SkerlLineChart
      interpolatedPoints={[[10, 50]]}
      lineChartProps={{ data, xAccessor: ([day]) => day, yAccessor: ([, value]) => value }}
    />,
  );
  // Day 12 has no value but still takes its place at 210, so day 13 stands at 310 and starts a new
  // piece of the line.
  expect(shapes(Path)[0].d).toBe("M10 105L110 5M310 205");
  expect(shapes(Circle).map(({ cx }) => cx)).toEqual([110, 310]);
});
