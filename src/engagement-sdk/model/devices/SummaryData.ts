import type { Dayjs } from "../../../platform/dates";
import { withFields } from "../withFields";
import { allMetricTypes, type MetricType } from "./MetricType";

/** The device types of the phones' own health stores. */
export const GOOGLE_FIT_DEVICE_TYPE = "google_fit_sdk";
export const APPLE_HEALTH_DEVICE_TYPE = "apple_health";

export interface HealthMetric {
  /** Steps, seconds of sleep, kilocalories, grams or pounds. */
  value: number;
  lastUpdated: Dayjs;
}

const measurementNames = {
  steps: "steps",
  weight: "bodyWeightPounds",
  calories: "caloriesIn",
  sleep: "sleep",
  carbs: "carbs",
  protein: "protein",
  fat: "fat",
} as const;

/** The latest measurement of each metric. */
export class Measurements extends withFields<Record<(typeof measurementNames)[MetricType], HealthMetric | null>>() {
  getMeasurement(metric: MetricType): HealthMetric | null {
    return this[measurementNames[metric]] ?? null;
  }
}

/** A newly connected device that measures what another one already supplies. */
export interface ConflictedDevice {
  deviceType: string;
  deviceDisplayName: string;
  metricTypes: MetricType[];
}

export type SelectedDeviceTypes = Readonly<Record<MetricType, string | null>>;
export type MetricDevice = readonly [metric: MetricType, deviceType: string];

export class SummaryData extends withFields<{
  measurements: Measurements;
  /** Sorted, without repeats. */
  allSelectedDevices: string[];
  /** The connected devices that can supply each metric. */
  availableDeviceTypes: Readonly<Record<MetricType, string[]>>;
  selectedDeviceTypes: SelectedDeviceTypes;
  conflictedDeviceTypes: ConflictedDevice[];
}>() {
  get hasConnectedDevices(): boolean {
    return allMetricTypes.some((metric) => this.availableDeviceTypes[metric].length > 0);
  }

  /** Some metric has a connected device, but none is selected for it. */
  get needsFixingEdgeCase(): boolean {
    return allMetricTypes.some(
      (metric) => this.availableDeviceTypes[metric].length && !this.hasDeviceForMetric(metric),
    );
  }

  /** Each metric with its selected device, else with its first connected one. */
  getFixedMetricMapping(): MetricDevice[] {
    return allMetricTypes.flatMap((metric) => {
      const deviceType = this.deviceForMetric(metric) || this.availableDeviceTypes[metric][0];
      return deviceType ? [[metric, deviceType] as const] : [];
    });
  }

  hasDeviceType(deviceType: string): boolean {
    return allMetricTypes.some(
      (metric) => this.deviceForMetric(metric) === deviceType || this.availableDeviceTypes[metric].includes(deviceType),
    );
  }

  deviceForMetric(metric: MetricType): string | null {
    return this.selectedDeviceTypes[metric] ?? null;
  }

  hasDeviceForMetric(metric: MetricType): boolean {
    return Boolean(this.deviceForMetric(metric));
  }

  healthMetricForType(metric: MetricType): HealthMetric | null {
    return this.measurements.getMeasurement(metric);
  }

  trackedHealthMetrics(): (readonly [MetricType, HealthMetric])[] {
    return allMetricTypes.flatMap((metric) => {
      const measurement = this.healthMetricForType(metric);
      return measurement ? [[metric, measurement] as const] : [];
    });
  }

  selectedMetricsForDevice(deviceType: string): MetricType[] {
    return allMetricTypes.filter((metric) => this.deviceForMetric(metric) === deviceType);
  }
}
