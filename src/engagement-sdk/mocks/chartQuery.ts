import { type Dayjs, readDay } from "../../platform/dates";
import { allMetricTypes, type MetricType } from "../model/devices/MetricType";
import { urlParams } from "../utils/urls";
import { ISO_DATE } from "./payloads/devices/summaries";

export interface ChartQuery {
  metric: MetricType;
  interval: string;
  /** Each day of the range for the interval "D", else the first day of each month. */
  dates: Dayjs[];
}

/** Throws when the metric is unknown, or the interval or a date is missing or malformed. */
export function readChartQuery(url: string): ChartQuery {
  const { metrics, intervals, startDt, endDt } = urlParams(url);
  const metric = allMetricTypes.find((each) => each === metrics);
  const [start, end] = [readDay(String(startDt)), readDay(String(endDt))];
  if (!metric || intervals === undefined || !start || !end) throw new Error(`Not a chart request: ${url}`);

  const unit = intervals === "D" ? "day" : "month";
  const dates = [];
  for (let date = start.startOf(unit); !date.isAfter(end, "day"); date = date.add(1, unit)) dates.push(date);
  return { metric, interval: String(intervals), dates };
}

/** A date for which `valueOn` has no value gets no point. */
export const chartAnswer = ({ metric, interval, dates }: ChartQuery, valueOn: (date: Dayjs) => number | undefined) => ({
  metricLists: [
    {
      intervalType: interval,
      logs: dates
        .map((date) => ({ date: date.format(ISO_DATE), value: valueOn(date) }))
        .filter(({ value }) => value !== undefined),
      metricType: metric,
    },
  ],
});
