/*
 * Converts tracker answers into the models for summary, connections and charts. Missing texts,
 * devices and dates are mostly tolerated and turn into null or are left out, but a measured value
 * without a readable date makes the conversion throw. The functions keep no state and request
 * nothing.
 */
import { expectList, MalformedAnswerError } from "../../api/errors";
import type {
  DeviceTypesAnswer,
  MetricAnswer,
  MetricsAnswer,
  SummaryAnswer,
} from "../../api/tables/deviceIntegrationApi";
import { ChartData } from "../../model/devices/ChartData";
import { Connection } from "../../model/devices/Connection";
import { DeviceConnectionsData } from "../../model/devices/DeviceConnectionsData";
import type { LocalDateRange } from "../../model/devices/LocalDateRange";
import { forEachMetric, isMetricType, MetricType } from "../../model/devices/MetricType";
import { GOOGLE_FIT_DEVICE_TYPE, type HealthMetric, Measurements, SummaryData } from "../../model/devices/SummaryData";
import { pick, recordsOf, textOf, textsOf } from "../../utils/answers";
import { readCalendarDate, toEpochDay } from "../../utils/dates";

const SECONDS_PER_HOUR = 3600;

/** Metrics that the app doesn't know are left out. */
export function toSummaryData({ metrics, devices }: SummaryAnswer): SummaryData {
  const records = recordsOf(expectList(metrics, "metrics"));
  // One entry for each known metric, undefined where the answer has none; the first wins if a name
  // occurs twice.
  const entries = forEachMetric((metric) => records.find(({ name }) => name === metric));
  // An empty text becomes null as well, so "nothing selected" has a single form.
  const selectedDeviceTypes = forEachMetric((metric) => textOf(entries[metric]?.selectedDeviceType) || null);
  // New devices count only while the server flags a conflict; without the flag the list is
  // ignored.
  const newDevices = recordsOf(devices?.conflictInd ? devices.newlyConnectedDeviceTypes : []);
  return new SummaryData({
    measurements: new Measurements({
      caloriesIn: toHealthMetric(entries.calories),
      carbs: toHealthMetric(entries.carbs),
      protein: toHealthMetric(entries.protein),
      fat: toHealthMetric(entries.fat),
      bodyWeightPounds: toHealthMetric(entries.weight),
      steps: toHealthMetric(entries.steps),
      sleep: toHealthMetric(entries.sleep),
    }),
    allSelectedDevices: [...new Set(Object.values(selectedDeviceTypes).filter((type) => type !== null))].sort(),
    availableDeviceTypes: forEachMetric((metric) =>
      textsOf(entries[metric]?.connectedDeviceTypes).filter(
        (type) => type && !(metric === MetricType.Calories && type === GOOGLE_FIT_DEVICE_TYPE),
      ),
    ),
    selectedDeviceTypes,
    conflictedDeviceTypes: newDevices.map(({ deviceType, deviceTypeName, supportedMetrics }) => ({
      deviceType,
      deviceDisplayName: deviceTypeName,
      metricTypes: textsOf(supportedMetrics).filter(isMetricType),
    })),
  });
}

/** A tracker that has measured nothing yet gives an entry without a value. */
function toHealthMetric(entry: MetricAnswer | undefined): HealthMetric | null {
  // Zero is a number and so a real measurement, which needs a date like any other.
  if (typeof entry?.value !== "number") return null;
  const lastUpdated = readCalendarDate(entry.date);
  // One such entry fails the whole summary, and `loadSummary` then resolves with an error.
  if (!lastUpdated) throw new MalformedAnswerError("A measurement has no date.");
  return { value: entry.value, lastUpdated };
}

export function toDeviceConnectionsData(answer: DeviceTypesAnswer): DeviceConnectionsData {
  const connections = recordsOf(answer.deviceTypes).map(
    (device) =>
      new Connection({
        type: device.type,
        displayName: textOf(device.displayName),
        tagline: textOf(device.tagline),
        isConnected: Boolean(device.isConnected),
        connectUrl: toUrl(device.connectUrl),
        disconnectUrl: toUrl(device.disconnectUrl),
        logoUrl: toUrl(device.logoUrl),
        isSpecial: false,
      }),
  );
  // Takes what follows "token=" up to the end of the address. The first connection that has one
  // supplies the token; null if none does.
  const tokens = connections.map(({ disconnectUrl }) => disconnectUrl?.match(/token=(.*)/)?.[1]);
  return new DeviceConnectionsData({
    ...pick(answer, "validicUserId", "validicProxyId", "validicMobileToken", "validicOrgId"),
    validicMarketplaceToken: tokens.find((token) => token !== undefined) ?? null,
    connections,
  });
}

/** Some addresses come without a scheme. */
function toUrl(address: unknown): string | null {
  const text = textOf(address);
  if (!text) return null;
  return /^(https?:|data:image\/png)/.test(text) ? text : `https:${text}`;
}

export function toChartData({ metricLists }: MetricsAnswer, metric: MetricType, range: LocalDateRange): ChartData {
  const series = recordsOf(expectList(metricLists, "metricLists")).find((each) => each.intervalType === range.interval);
  const data = new Map<number, number>();
  for (const { date, value } of recordsOf(series?.logs)) {
    // Monthly logs carry just year and month, so "2024-03" is read as "2024-03-01". Full dates
    // don't match the pattern and pass unchanged.
    const day = readCalendarDate(textOf(date).replace(/^\d{4}-\d\d$/, "$&-01"));
    if (day && Number.isFinite(value)) {
      // Keyed by day, so a later log for the same day replaces the earlier one. Sleep arrives in
      // seconds: 27000 becomes 7.5 hours.
      data.set(toEpochDay(day), metric === MetricType.Sleep ? value / SECONDS_PER_HOUR : value);
    }
  }
  return new ChartData(data, range);
}
