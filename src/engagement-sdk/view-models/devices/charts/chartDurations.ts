import { type Dayjs, formatDate } from "../../../../platform/dates";
import { LocalDateRange, MetricInterval } from "../../../model/devices/LocalDateRange";

/** One tab of a chart. */
export interface ChartDuration {
  /** Also the key of its label. */
  duration: "month" | "week" | "year";
  /** The label of a date on the axis. */
  formatDate(date: Dayjs, language: string): string;
  interval: MetricInterval;
  /** How many weeks, months or years one request reaches back. */
  loadCount: number;
  /** The dates that get a label. */
  ticks(range: LocalDateRange): Dayjs[];
}

const initialOf = (pattern: string) => (date: Dayjs, language: string) =>
  formatDate(date, pattern, language)[0].toUpperCase();

export const chartDurationWeek: ChartDuration = {
  duration: "week",
  formatDate: initialOf("dddd"),
  interval: MetricInterval.daily,
  loadCount: 13,
  ticks: (range) => range.toArray(),
};

export const chartDurationMonth: ChartDuration = {
  duration: "month",
  formatDate: (date) => String(date.date()),
  interval: MetricInterval.daily,
  loadCount: 6,
  ticks: ({ endInclusive, start }) => [...[1, 5, 10, 15, 20, 25].map((day) => start.date(day)), endInclusive],
};

export const chartDurationYear: ChartDuration = {
  duration: "year",
  formatDate: initialOf("MMMM"),
  interval: MetricInterval.monthly,
  loadCount: 36,
  ticks: (range) => range.toArray(),
};

export const chartDurations = [chartDurationWeek, chartDurationMonth, chartDurationYear];

/** The week (from Sunday), month or year that a date lies in. */
export const rangeAround = (date: Dayjs, { duration, interval }: ChartDuration) =>
  new LocalDateRange(date.startOf(duration), date.endOf(duration), interval);
