/*
 * Walks the displayed range date by date, looks each one up by its epoch day, and joins the
 * results into one string. Dates without a value still get an entry, so gaps in the chart are
 * heard too.
 */
import { formatDate } from "../../../../platform/dates";
import { MetricInterval } from "../../../model/devices/LocalDateRange";
import { toEpochDay } from "../../../utils/dates";
import type { ChartInput } from "../../../view-models/devices/charts/chartProps";
import { words } from "../words";

const unitOf = {
  calories: "calories",
  carbs: "grams",
  fat: "grams",
  protein: "grams",
  sleep: "hours",
  steps: "steps",
  weight: "pounds",
} as const;

/** What a screen reader says for a chart: each day or month, with what was measured. */
export function describeChart({ chartData, displayedRange, language, metric }: ChartInput, noData: string): string {
  const { spokenDayPattern, units } = words[language];
  const [one, many] = units[unitOf[metric]];
  const pattern = displayedRange.interval === MetricInterval.monthly ? "MMMM" : spokenDayPattern;
  const entries = displayedRange.toArray().map((date) => {
    const value = chartData.data.get(toEpochDay(date));
    // Rounded before choosing singular or plural: 1.2 hours becomes "1 hour" and 7.5 becomes "8
    // hours".
    const whole = Math.round(value ?? 0);
    // Zero counts as no data, just like a missing entry. A value such as 0.4 does not, and is read
    // as 0 with the plural unit.
    const valueText = value ? `${whole} ${whole === 1 ? one : many}` : noData;
    return `${formatDate(date, pattern, language).toUpperCase()} ${valueText}\r`;
  });
  return entries.join("");
}
