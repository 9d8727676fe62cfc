import type { Language } from "../../../content";
import { MetricType } from "../../../model/devices/MetricType";

/** As it is written in the United States, in either language. */
export const formatNumber = (value: number, language: `${Language}`, options: Intl.NumberFormatOptions) =>
  value.toLocaleString(`${language.toLowerCase()}-US`, options);

/** A value of the summary, where sleep is in seconds. */
export function formatMetricMeasurement(metric: MetricType, value: number, language: `${Language}`): string {
  if (metric === MetricType.Sleep) {
    const minutes = Math.round(value / 60);
    return `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
  }
  return formatNumber(value, language, { maximumFractionDigits: metric === MetricType.Steps ? 0 : 1 });
}
