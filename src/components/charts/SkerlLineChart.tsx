/*
 * Draws a line through the points of a data set, with a marker on each measured one. Items are
 * first turned into categories and values, and those without a usable number drop out. The
 * remaining points shape the line and the value range, while only the measured ones get markers
 * and are spoken. ChartFrame supplies the measured plot, and one category scale places the line,
 * the markers and the labels.
 */
import { linearScale } from "../../platform/charts/scales";
import { Circle, Path } from "../../platform/svg";
import { useColorScheme, useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { ChartFrame } from "./ChartFrame";
import { CustomGrid, dashed } from "./CustomGrid";
import type { defaultSkerlLineChartStyle } from "./charts.style";
import type { AxisProps, ChartProps, PlotProps } from "./types";

/**
 * Room for the outer markers and labels: in a width of 320 the categories run from 10 to 310.
 */
const SIDE_INSET = 10;

type Accessor<Item> = (item: Item, index: number) => number | null | undefined;

export interface SkerlLineChartProps<Item = number | null | undefined>
  extends ChartProps,
    Themed<typeof defaultSkerlLineChartStyle> {
  /** The fill of the markers: the colour behind the chart makes them look hollow. */
  backgroundColor?: string;
  /** Points of the line that weren't measured, known by their first element. They get no marker. */
  interpolatedPoints?: readonly (readonly unknown[])[];
  /** Without accessors an item is a value and stands at its index. A missing value leaves a gap in the line. */
  lineChartProps: PlotProps & { data: readonly Item[]; xAccessor?: Accessor<Item>; yAccessor?: Accessor<Item> };
  /** Without `ticks` every point has a label. */
  xAxisProps?: AxisProps;
}

/**
 * Unlike the global isFinite, this doesn't convert: null, false and numeric strings are refused,
 * as are NaN and the infinities.
 */
const isNumber = (value: unknown): value is number => Number.isFinite(value);

/**
 * Without values Math.min would give Infinity, so an empty list falls back to 0. A given bound
 * wins over the data, and 0 isn't forced into the range.
 */
const extent = (values: number[], min?: number, max?: number): [number, number] =>
  values.length ? [min ?? Math.min(...values), max ?? Math.max(...values)] : [min ?? 0, max ?? 0];

export function SkerlLineChart<Item>({
  backgroundColor = "transparent",
  interpolatedPoints = [],
  lineChartProps,
  styleOverrides,
  xAxisProps,
  ...props
}: SkerlLineChartProps<Item>) {
  const styles = useStyles(({ lineChart }) => lineChart, styleOverrides);
  const { axisLabel, line } = useColorScheme().lineChart[props.onDarkBackground ? "onDark" : "onLight"];
  const { data, numberOfTicks, xAccessor, xMax, xMin, yAccessor, yMax, yMin } = lineChartProps;

  // Keeps one entry per item so that indexes still match the data. A missing item gives null's
  // place a false or undefined, which the number check drops.
  const categories = Array.from(data, (item, index) => (xAccessor ? item != null && xAccessor(item, index) : index));
  // An item needs both numbers to become a point. It keeps its index in the data, from which gaps
  // are found later. Interpolated points are matched by strict equality of first elements, so only
  // items that are arrays can match.
  const points = data.flatMap((item, index) => {
    const category = categories[index];
    const value = yAccessor && item != null ? yAccessor(item, index) : item;
    const isMeasured = !(Array.isArray(item) && interpolatedPoints.some(([first]) => first === item[0]));
    return isNumber(category) && isNumber(value) ? [{ category, index, isMeasured, value }] : [];
  });
  const measured = points.filter(({ isMeasured }) => isMeasured);
  // Taken from all items, not from the points: an item without a value keeps its label and its
  // share of the width.
  const knownCategories = categories.filter(isNumber);
  const xRange = extent(knownCategories, xMin, xMax);
  const x = (category: number, width: number) => linearScale(xRange, [SIDE_INSET, width - SIDE_INSET])(category);

  return (
    <ChartFrame
      {...props}
      labelColor={axisLabel}
      numberOfTicks={numberOfTicks}
      points={measured.map(({ category, index, value }) => [category, value, index])}
      styles={{ column: styles.lineChartContainer, container: styles.container, plot: styles.lineChart }}
      x={x}
      xAxisProps={{ ...xAxisProps, ticks: xAxisProps?.ticks ?? knownCategories }}
      yRange={extent(
        points.map(({ value }) => value),
        yMin,
        yMax,
      )}
    >
      {(plot) => {
        const steps = points.map(({ category, index, value }, position) => {
          // A point joins the line only if the item just before it in the data is a point too.
          // Indexes 0, 1 and 3 give M, L, M, which leaves a gap at 2. A point with gaps on both
          // sides shows as its marker alone.
          const command = points[position - 1]?.index === index - 1 ? "L" : "M";
          return `${command}${x(category, plot.width)} ${plot.y(value)}`;
        });
        // Later shapes cover earlier ones: the grid lies over the line, and the markers lie over
        // both.
        return (
          <>
            {steps.length > 0 && (
              <Path d={steps.join("")} fill="none" stroke={line} strokeLinejoin="round" strokeWidth={3} />
            )}
            <CustomGrid
              {...plot}
              oddSvg={{ ...dashed, strokeLinecap: "round" }}
              onDarkBackground={props.onDarkBackground}
            />
            {measured.map(({ category, index, value }) => (
              <Circle
                cx={x(category, plot.width)}
                cy={plot.y(value)}
                fill={backgroundColor}
                key={index}
                r={5}
                stroke={line}
                strokeWidth={1.5}
              />
            ))}
          </>
        );
      }}
    </ChartFrame>
  );
}
