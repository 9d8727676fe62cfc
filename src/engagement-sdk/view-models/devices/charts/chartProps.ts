/*
 * Turns the metric values held for a chart into plain props for a bar chart and a line chart. Days
 * are epoch day numbers throughout, and become dates again only to be labelled. Both kinds share
 * the code for axes and bounds but treat gaps and scale differently: bars show a missing day as
 * zero and scale to the page, while a line skips it and scales to everything held.
 */
import type { Language } from "../../../content";
import type { ChartData } from "../../../model/devices/ChartData";
import type { LocalDateRange } from "../../../model/devices/LocalDateRange";
import { type MetricType, metricyTypeYAxisMaxDefault } from "../../../model/devices/MetricType";
import { ofEpochDay, toEpochDay } from "../../../utils/dates";
import type { ChartDuration } from "./chartDurations";
import { formatNumber } from "./formatMetricMeasurement";

type Point = [epochDay: number, value: number];

export interface ChartInput {
  chartData: ChartData;
  displayedRange: LocalDateRange;
  duration: ChartDuration;
  language: `${Language}`;
  metric: MetricType;
}

export function getBarChartProps(input: ChartInput) {
  const days = input.displayedRange.toArray().map(toEpochDay);
  // One value for each day of the range, in its order: the bars carry no day, so data and days
  // match by position.
  const data = days.map((day) => input.chartData.data.get(day) ?? 0);
  const { xAxisProps, yAxisProps } = getAxes(input);
  return {
    barChartProps: { data, ...getBounds(input, data) },
    xAxisProps: { ...xAxisProps, data: days, xAccessor: (day: number) => day },
    yAxisProps,
  };
}

/** The line runs to the chart's edges where it goes on beyond them, and keeps its scale from page to page. */
export function getLineChartProps(input: ChartInput) {
  // pointBetween takes neighbours in this array for neighbours in time.
  const measured = [...input.chartData.data].sort(byDay);
  const bounds = getBounds(input, [...input.chartData.data.values()]);
  const interpolatedPoints = [bounds.xMin, bounds.xMax].flatMap((day) => pointBetween(measured, day));
  const shown = measured.filter(([day]) => day >= bounds.xMin && day <= bounds.xMax);
  return {
    ...getAxes(input),
    interpolatedPoints,
    lineChartProps: {
      ...bounds,
      data: [...shown, ...interpolatedPoints].sort(byDay),
      xAccessor: ([day]: Point) => day,
      yAccessor: ([, value]: Point) => value,
    },
  };
}

const byDay = (a: Point, b: Point) => a[0] - b[0];

const interpolate = ([x1, y1]: Point, [x2, y2]: Point, x: number) => y1 + ((x - x1) * (y2 - y1)) / (x2 - x1);

/** None for a day that has a value of its own, or has none on one side. */
function pointBetween(measured: Point[], day: number): Point[] {
  const next = measured.findIndex(([each]) => each >= day);
  // An index of -1 means that no later value exists, 0 that no earlier one does. With 160 on the
  // 12th and 164 on the 16th, the 13th gets 160 + 1 * 4 / 4 = 161.
  if (next < 1 || measured[next][0] === day) return [];
  return [[day, interpolate(measured[next - 1], measured[next], day)]];
}

/**
 * Without a value above zero, the metric's default keeps the top of the scale off 0.
 */
const getBounds = ({ displayedRange, metric }: ChartInput, values: number[]) => ({
  xMax: toEpochDay(displayedRange.endInclusive),
  xMin: toEpochDay(displayedRange.start),
  yMax: Math.max(0, ...values) || metricyTypeYAxisMaxDefault(metric),
  yMin: 0,
});

const getAxes = ({ displayedRange, duration, language }: ChartInput) => ({
  xAxisProps: {
    formatLabel: (day: number) => duration.formatDate(ofEpochDay(day), language),
    ticks: duration.ticks(displayedRange).map(toEpochDay),
  },
  yAxisProps: {
    formatLabel: (value: number) =>
      formatNumber(value, language, { maximumFractionDigits: 2, minimumIntegerDigits: 2 }),
  },
});
