import { MetricType, metricyTypeYAxisMaxDefault } from "../model/devices/MetricType";
import { chartAnswer, readChartQuery } from "./chartQuery";

let emptyMetrics: readonly string[] = [];

export function setRandomChartDataShouldBeEmptyForMetrics(metrics: readonly string[]) {
  emptyMetrics = metrics;
}

/** Starts at half the height and never falls below a tenth of it. One call in five gives no value. */
function randomWalk(height: number) {
  const tenth = height / 10;
  let value = height / 2;
  let direction = 1;
  return () => {
    if (Math.random() <= 0.2) return undefined;
    if (Math.random() > 0.5) direction = -direction;
    const step = Math.random() > 0.85 ? 0 : Math.random() * tenth;
    value = Math.max(tenth, value + direction * step);
    return value;
  };
}

export function getRandomChartDataResponse(_body: string | undefined, url: string) {
  const query = readChartQuery(url);
  if (emptyMetrics.includes(query.metric)) return chartAnswer(query, () => undefined);
  // The chart of sleep is in hours, its answer in seconds.
  const height = metricyTypeYAxisMaxDefault(query.metric) * (query.metric === MetricType.Sleep ? 3600 : 1);
  return chartAnswer(query, randomWalk(height));
}
