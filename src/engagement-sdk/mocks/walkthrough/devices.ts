/*
 * Plays the part of linked health trackers, with made-up measurements. storeSampleTrackers fills
 * the stored device list and summary, and has to run before the rest is of use; linkTracker then
 * edits those answers in place. The summary and the charts take their numbers from valueOn, so
 * they agree for the same date. member.competingTracker remembers a newly linked tracker that
 * measures something another one already supplies, until the member chooses.
 */
import { type Dayjs, dayjs } from "../../../platform/dates";
import { allMetricTypes, MetricType } from "../../model/devices/MetricType";
import { chartAnswer, readChartQuery } from "../chartQuery";
import {
  getMockDeviceTypesResponse,
  getMockSummaryResponse,
  setMockDeviceTypesResponse,
  setMockSummaryResponse,
  updateMetricMapping,
} from "../deviceAnswers";
import { deviceTexts } from "../payloads/devices/deviceTexts";
import { mockDeviceTypesResponseZeroDevices } from "../payloads/devices/deviceTypes";
import { metric } from "../payloads/devices/summaries";
import { contentDocument, onGet, onPut } from "./Answer";
import { type DrawingName, drawings } from "./pictures/drawings";
import type { SampleMember } from "./SampleMember";

const { Steps, Weight, Calories, Sleep, Carbs, Protein, Fat } = MetricType;

const wristband = { metrics: [Steps, Sleep], logo: "trackerWatch" } as const;
const foodLog = { metrics: [Steps, Sleep, Calories, Carbs, Protein, Fat], logo: "trackerBand" } as const;
const scale = { metrics: [Weight, Steps], logo: "trackerScale" } as const;

const kinds: Record<string, { metrics: readonly MetricType[]; logo: DrawingName }> = {
  fitbit: foodLog,
  underarmour: foodLog,
  nokia: scale,
  ihealth: scale,
  omron: scale,
};
/**
 * A type that is not listed counts as a wristband, with steps and sleep only.
 */
const kindOf = (type: string) => kinds[type] ?? wristband;

const LINKED_AT_FIRST = ["fitbit", "nokia"];

/** A usual day, and how far a day can be from it. */
const habits: Record<MetricType, { unit: string; usual: number; spread: number }> = {
  steps: { unit: "steps", usual: 6400, spread: 2900 },
  weight: { unit: "lbs", usual: 164, spread: 2 },
  calories: { unit: "kCal", usual: 1850, spread: 320 },
  sleep: { unit: "seconds", usual: 7 * 3600, spread: 4500 },
  carbs: { unit: "grams", usual: 215, spread: 45 },
  protein: { unit: "grams", usual: 78, spread: 18 },
  fat: { unit: "grams", usual: 62, spread: 16 },
};

/** Uneven, but the same for a date at every request. */
function valueOn(name: MetricType, date: Dayjs): number {
  const { usual, spread } = habits[name];
  // Gives each date its own number, since 372 is 12 times 31. Months count from zero, so January
  // 31 adds 31 and February 1 adds 32. Shorter months only leave gaps.
  const day = date.year() * 372 + date.month() * 31 + date.date();
  // The weights add up to 1, so the swing stays between -1 and 1 and steps stay between 3500 and
  // 9300. The first wave jumps from day to day, and adding usual shifts it for each metric so that
  // they do not all move together; the second drifts over months.
  const swing = 0.65 * Math.sin(day * 2.3 + usual) + 0.35 * Math.sin(day / 23);
  return Math.round(usual + spread * swing);
}

/** Trackers live in the stored answers, since the device screen edits those to unlink one. */
export function storeSampleTrackers() {
  const { deviceTypes, ...ids } = mockDeviceTypesResponseZeroDevices;
  // Builds new device entries, so later linking does not alter the entries of the payload they
  // come from.
  setMockDeviceTypesResponse({
    ...ids,
    deviceTypes: deviceTypes.map(({ type, displayName }) => ({
      type,
      displayName: displayName.replace(/ \(.*/, ""),
      tagline: "",
      isConnected: LINKED_AT_FIRST.includes(type),
      connectUrl: `https://marketplace.example.org/connect/${type}?token=made-up`,
      disconnectUrl: `https://marketplace.example.org/disconnect/${type}?token=made-up`,
      logoUrl: drawings[kindOf(type).logo],
    })),
  });
  setMockSummaryResponse({
    metrics: allMetricTypes.map((name) => {
      // Steps get both fitbit and nokia, weight only nokia, and the rest only fitbit. The first in
      // the list becomes the selected source, so fitbit supplies the steps.
      const trackers = LINKED_AT_FIRST.filter((type) => kindOf(type).metrics.includes(name));
      return metric(name, habits[name].unit, valueOn(name, dayjs()), trackers[0], trackers);
    }),
  });
}

/**
 * Does nothing for an unknown tracker or one that is already linked, so a type is not added twice.
 * The changes are made on the objects that the getters return, with no setter afterwards, so those
 * must be the stored objects and not copies.
 */
export async function linkTracker(member: SampleMember, type: string) {
  const tracker = (await getMockDeviceTypesResponse()).deviceTypes.find((each) => each.type === type);
  if (!tracker || tracker.isConnected) return;
  tracker.isConnected = true;
  // Cleared before the loop, so that only the tracker being linked now can be reported as
  // competing.
  member.competingTracker = undefined;
  for (const entry of (await getMockSummaryResponse()).metrics) {
    if (!kindOf(type).metrics.some((name) => name === entry.name)) continue;
    entry.connectedDeviceTypes = [...(entry.connectedDeviceTypes ?? []), type];
    // An existing source keeps its place until the member decides. Linking another scale, for
    // example, leaves steps with fitbit and weight with nokia and marks the new scale as
    // competing.
    if (entry.selectedDeviceType) member.competingTracker = type;
    else entry.selectedDeviceType = type;
  }
}

/**
 * Metrics whose last tracker was unlinked drop out, whether their list is empty or missing.
 */
const measured = async () =>
  (await getMockSummaryResponse()).metrics.filter((each) => each.connectedDeviceTypes?.length);

/** Two trackers are linked at first; the charts end in the values of the summary. */
export const deviceAnswers = [
  onGet("deviceIntegration/deviceTypes", getMockDeviceTypesResponse),
  onGet("deviceIntegration/summary", async ({ member }) => {
    const { deviceTypes } = await getMockDeviceTypesResponse();
    // Checks the link again because the tracker may have been unlinked since; then devices is
    // undefined and no conflict is reported.
    const competing = deviceTypes.find(({ type, isConnected }) => isConnected && type === member.competingTracker);
    return {
      metrics: await measured(),
      devices: competing && {
        conflictInd: true,
        newlyConnectedDeviceTypes: [
          {
            deviceType: competing.type,
            deviceTypeName: competing.displayName,
            supportedMetrics: kindOf(competing.type).metrics,
          },
        ],
      },
    };
  }),
  onPut("metricDeviceTypeMapping", ({ member, body }) => {
    // The member's choice settles the conflict, so the next summary no longer reports it.
    member.competingTracker = undefined;
    return updateMetricMapping(JSON.stringify(body));
  }),
  onGet("deviceIntegration/metrics", async ({ url }) => {
    const query = readChartQuery(url);
    const isMeasured = (await measured()).some(({ name }) => name === query.metric);
    // Days after the present moment have no value, and neither has any day of a metric that no
    // linked tracker measures.
    return chartAnswer(query, (date) =>
      isMeasured && !date.isAfter(dayjs()) ? valueOn(query.metric, date) : undefined,
    );
  }),
  contentDocument("DEVICE_INTEGRATION_RN_V1", deviceTexts),
];
