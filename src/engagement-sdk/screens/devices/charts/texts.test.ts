/*
 * Checks the two texts that go with a chart, the visible date range and the spoken description, in
 * English and Spanish. Both are plain functions, so the tests call them with dates and data and
 * render nothing.
 */
import { readDate } from "../../../../platform/dates";
import { createContent, Language } from "../../../content";
import { ChartData } from "../../../model/devices/ChartData";
import { MetricType } from "../../../model/devices/MetricType";
import { ofEpochDay } from "../../../utils/dates";
import { chartDurationWeek, rangeAround } from "../../../view-models/devices/charts/chartDurations";
import { describeChart } from "./describeChart";
import { formatDateRange } from "./formatDateRange";

const { EN, ES } = Language;

// The rows cover the different branches of formatDateRange: a single day, a whole year, months
// across years, days across years, days across months, a whole month and days within one month.
test.each([
  [EN, "2021-06-16", "", "June 16, 2021"],
  [EN, "2021-01-01", "2021-12-01", "2021"],
  [EN, "2020-07-01", "2021-06-01", "Jul 2020 - Jun 2021"],
  [EN, "2020-12-27", "2021-01-02", "Dec 27, 2020 - Jan 2, 2021"],
  [EN, "2021-05-30", "2021-06-05", "May 30 - Jun 5, 2021"],
  [EN, "2021-06-01", "2021-06-30", "June 2021"],
  [EN, "2021-06-20", "2021-06-26", "June 20-26, 2021"],
  [ES, "2021-06-13", "2021-06-19", "13-19 de junio de 2021"],
])("%s: %s to %s reads %s", (language, start, end, text) => {
  const labels = createContent(language).deviceIntegration;
  expect(formatDateRange(language, labels, readDate(start), readDate(end))).toBe(text);
});

// The Spanish entries contain "none" too, because the text for missing data is passed in by the
// test and isn't translated.
test.each([
  [EN, ["SUNDAY, JUNE, 13 8 hours", "MONDAY, JUNE, 14 none", "TUESDAY, JUNE, 15 1 hour"]],
  [ES, ["DOMINGO, 13 DE JUNIO 8 horas", "LUNES, 14 DE JUNIO none", "MARTES, 15 DE JUNIO 1 hora"]],
])("a screen reader hears each day in %s", (language, entries) => {
  // The epoch day of June 13, 2021, counted from January 1, 1970.
  const sunday = 18791;
  const displayedRange = rangeAround(ofEpochDay(sunday), chartDurationWeek);
  // The three values fall on Sunday to Tuesday: 7.5 rounds up to a plural, 0 reads as no data, and
  // 1.2 rounds to a singular.
  const chartData = new ChartData(new Map([7.5, 0, 1.2].map((value, day) => [sunday + day, value])), displayedRange);
  const input = { chartData, displayedRange, duration: chartDurationWeek, language, metric: MetricType.Sleep };
  // Each entry ends in a carriage return, so splitting there gives one item per day; only the
  // three days with values set above are compared.
  expect(describeChart(input, "none").split("\r").slice(0, 3)).toEqual(entries);
});
