/*
 * Checks the graph's paging and fetching against canned answers, and the chart props and number
 * formats on their own. The first group runs on a fixed clock and reads back both the displayed
 * range and the requests sent. The later tests call the functions directly, mostly with a week in
 * June 2021, so that their expected numbers can be worked out by hand.
 */
import { dayjs } from "../../../../platform/dates";
import { ChartData } from "../../../model/devices/ChartData";
import { LocalDateRange } from "../../../model/devices/LocalDateRange";
import { MetricType } from "../../../model/devices/MetricType";
import { inTurn, lateAnswer, startSdk, withStatus } from "../../../testing/openEngagementScreen";
import { toEpochDay } from "../../../utils/dates";
import { chartDurationMonth, chartDurationWeek, chartDurationYear, rangeAround } from "./chartDurations";
import { getBarChartProps, getLineChartProps } from "./chartProps";
import { formatMetricMeasurement } from "./formatMetricMeasurement";

/**
 * Date counts months from 0, so 5 is June.
 */
const june = (day: number) => dayjs(new Date(2021, 5, day));

describe("on Wednesday, 16 June 2021", () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true, now: new Date(2021, 5, 16, 9) }));
  afterEach(() => jest.useRealTimers());

  const logOf = (value: number) => ({ metricLists: [{ intervalType: "D", logs: [{ date: "2021-06-15", value }] }] });

  function start(answer: object = logOf(1)) {
    const { sdk, sentTo } = startSdk({ answers: { "/metrics": answer } });
    // Cuts a request down to its interval and two dates, such as "D 2021-03-17 2021-06-16".
    const asked = () => sentTo("/metrics").map(({ line }) => line.split("intervals=")[1].replace(/&\w+=/g, " "));
    return { asked, graph: sdk.getViewModel("progressGraphSteps") };
  }

  test("each tab fetches far back, and the month goes on where the week ended", async () => {
    const { asked, graph } = start();
    await graph.initialize(MetricType.Steps);
    expect(String(graph.selectedChartState.displayedRange)).toBe("2021-06-13..2021-06-19");
    await graph.fetchIfNeeded(chartDurationMonth);
    await graph.fetchIfNeeded(chartDurationYear);
    await graph.onBackClicked();
    expect(String(graph.selectedChartState.displayedRange)).toBe("2020-01-01..2020-12-01");
    await graph.onForwardClicked();
    expect(String(graph.selectedChartState.displayedRange)).toBe("2021-01-01..2021-12-01");
    // 13 weeks back from 16 June is 17 March, and the month goes 6 months further back from there,
    // as both use daily values. The year has monthly values of its own, so it starts from today
    // again.
    expect(asked()).toEqual(["D 2021-03-17 2021-06-16", "D 2020-09-17 2021-03-17", "M 1985-06-16 2021-06-16"]);
  });

  test("paging asks only at the edge of what is held, once, and again after a failure", async () => {
    const { asked, graph } = start(inTurn(logOf(1), withStatus(500), logOf(1)));
    await graph.initialize(MetricType.Steps);
    // Twelve pages back is the week of 21 March, still within what was loaded from 17 March on.
    // The next page starts on 14 March and needs a request.
    for (let page = 0; page < 12; page++) await graph.onBackClicked();
    expect(asked()).toHaveLength(1);
    await Promise.all([graph.onBackClicked(), graph.onBackClicked()]);
    expect([graph.selectedChartState.isLoading, graph.$error.value]).toEqual([false, expect.any(Error)]);
    await graph.onBackClicked();
    // One request for the two simultaneous clicks, which failed, and one for the retry with the
    // same dates.
    expect(asked().slice(1)).toEqual(["D 2020-12-16 2021-03-17", "D 2020-12-16 2021-03-17"]);
    await graph.resetDateRange();
    expect(String(graph.selectedChartState.displayedRange)).toBe("2021-06-13..2021-06-19");
  });

  test("a cancelled fetch changes nothing, and takes the waiting one with it", async () => {
    const late = lateAnswer(logOf(1));
    const { asked, graph } = start(inTurn(late, logOf(2)));
    // The year's fetch waits behind the first and is never sent, which is why only two requests
    // are counted below.
    const cancelled = [graph.initialize(MetricType.Steps), graph.fetchIfNeeded(chartDurationYear)];
    graph.cancelFetchInProgressAndInvalidateCache();
    await graph.fetchIfNeeded(chartDurationWeek);
    late.arrive();
    await Promise.all(cancelled);
    expect([...graph.selectedChartData.data.values()]).toEqual([2]);
    expect(asked()).toHaveLength(2);
  });
});

/**
 * The keys of values are days of June. The page runs from Sunday 13 to Saturday 19, and values may
 * lie outside it.
 */
const weekOf = (metric: MetricType, values: Record<number, number>) => ({
  chartData: new ChartData(
    new Map(Object.entries(values).map(([day, value]) => [toEpochDay(june(Number(day))), value])),
    new LocalDateRange(june(1), june(30)),
  ),
  displayedRange: rangeAround(june(16), chartDurationWeek),
  duration: chartDurationWeek,
  language: "ES" as const,
  metric,
});

test("a line enters the chart where it would cross the edge, and keeps the scale of all its values", () => {
  const { interpolatedPoints, lineChartProps } = getLineChartProps(
    weekOf(MetricType.Weight, { 2: 190, 12: 160, 16: 164 }),
  );
  // The line rises by 1 a day from 160 on the 12th, so it enters at 161. No value follows the
  // 19th, so the right edge gets no point.
  expect(interpolatedPoints).toEqual([[toEpochDay(june(13)), 161]]);
  expect([lineChartProps.data.map(([, value]) => value), lineChartProps.yMax]).toEqual([[161, 164], 190]);
});

test("bars are scaled to their page, or by the metric's default where it is empty", () => {
  const { barChartProps, xAxisProps } = getBarChartProps(weekOf(MetricType.Steps, { 2: 9000, 14: 500 }));
  expect(barChartProps).toMatchObject({ data: [0, 500, 0, 0, 0, 0, 0], yMax: 500 });
  expect(xAxisProps.ticks.map(xAxisProps.formatLabel).join("")).toBe("DLMMJVS");
  expect(getBarChartProps(weekOf(MetricType.Sleep, {})).barChartProps.yMax).toBe(8);
});

// 3599 seconds are rounded to 60 minutes before the hours are split off, hence "1h 0m" and not "0h
// 60m".
test.each([
  [MetricType.Steps, 18537.4, "18,537"],
  [MetricType.Weight, 164.26, "164.3"],
  [MetricType.Sleep, 27000, "7h 30m"],
  [MetricType.Sleep, 3599, "1h 0m"],
])("%s of %d read %s", (metric, value, text) => expect(formatMetricMeasurement(metric, value, "EN")).toBe(text));
