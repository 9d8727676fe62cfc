/*
 * Provides daily health summaries for different numbers of connected trackers, along with cases
 * such as no data or nutrition only. `metric` builds the entries and stamps them with the current
 * day when it is called, which for the exported summaries is when the module loads. A session that
 * runs past midnight therefore keeps the earlier date.
 */
import { dayjs } from "../../../../platform/dates";

export interface MockMetric {
  name: string;
  unit?: string;
  /**
   * Read it together with `unit`: sleep is 27000 seconds in one summary and 7.5 hours in others,
   * which is the same length of time.
   */
  value: number;
  date: string;
  selectedDeviceType?: string;
  connectedDeviceTypes?: string[];
}

export interface MockSummary {
  metrics: MockMetric[];
}

export const ISO_DATE = "YYYY-MM-DD";

/** A value of today. */
export const metric = (
  name: string,
  unit: string,
  value: number,
  selectedDeviceType?: string,
  connectedDeviceTypes: string[] = [],
): MockMetric => ({ name, unit, value, date: dayjs().format(ISO_DATE), selectedDeviceType, connectedDeviceTypes });

/**
 * The fixed date must come after the spread, or today's date from `metric` would replace it.
 */
const oldNutrient = (name: string, value: number) => ({ ...metric(name, "grams", value), date: "2021-04-05" });
/**
 * A function, so that each summary gets a weight object and a device list of its own.
 */
const weight = () => metric("weight", "lbs", 144, "fitbit", ["fitbit", "nokia"]);

export const mockSummaryResponseFourDevices: MockSummary = {
  metrics: [
    metric("steps", "steps", 18537, "fitbit", ["fitbit", "garmin", "nokia", "strava"]),
    metric("sleep", "seconds", 27000, "fitbit", ["fitbit", "nokia", "strava"]),
    metric("calories", "kCal", 2181, "nokia", ["fitbit", "nokia"]),
    oldNutrient("carbs", 180),
    oldNutrient("protein", 135),
    oldNutrient("fat", 74),
    weight(),
  ],
};

export const mockSummaryResponseThreeDevices: MockSummary = {
  metrics: [
    metric("steps", "steps", 1537, "fitbit", ["fitbit", "nokia", "strava"]),
    metric("sleep", "hours", 7.5, "fitbit", ["fitbit", "nokia", "strava"]),
    weight(),
  ],
};

const twoDevices = (forCalories: string[], forSleep: string[]): MockSummary => ({
  metrics: [
    metric("calories", "kCal", 0, undefined, forCalories),
    metric("steps", "steps", 18537, "fitbit", ["fitbit", "nokia"]),
    weight(),
    metric("sleep", "hours", 0, undefined, forSleep),
  ],
});

export const mockSummaryResponseTwoDevices = twoDevices([], []);

/** Calories and sleep have a connected tracker, but none is selected. */
export const mockSummaryResponseTwoDevicesWithEdgeCase = twoDevices(["nokia"], ["fitbit"]);

export const mockSummaryResponseZeroDevices: MockSummary = { metrics: [] };

/**
 * The tracker is selected and connected, yet the value is 0, unlike the summary above, which has
 * no metrics.
 */
export const mockSummaryResponseOneDeviceNoData: MockSummary = {
  metrics: [metric("weight", "lbs", 0, "nokia", ["nokia"])],
};

export const mockSummaryResponseOnlyNutritionData: MockSummary = { metrics: [metric("calories", "kcal", 1200)] };
