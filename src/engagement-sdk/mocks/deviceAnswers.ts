import { dayjs } from "../../platform/dates";
import { type MockDeviceTypes, mockDeviceTypesResponseFourDevices } from "./payloads/devices/deviceTypes";
import { ISO_DATE, type MockSummary, mockSummaryResponseFourDevices } from "./payloads/devices/summaries";

type Stored<T> = T | (() => T | Promise<T>);

let mockDeviceTypesResponse: Stored<MockDeviceTypes> = mockDeviceTypesResponseFourDevices;
let mockSummaryResponse: Stored<MockSummary> = mockSummaryResponseFourDevices;

/** The stored record itself, not a copy: edits show in later answers. */
export const getMockDeviceTypesResponse = async (): Promise<MockDeviceTypes> =>
  typeof mockDeviceTypesResponse === "function" ? mockDeviceTypesResponse() : mockDeviceTypesResponse;

export function setMockDeviceTypesResponse(response: Stored<MockDeviceTypes>) {
  mockDeviceTypesResponse = response;
}

/** The stored record itself, not a copy: edits show in later answers. */
export const getMockSummaryResponse = async (): Promise<MockSummary> =>
  typeof mockSummaryResponse === "function" ? mockSummaryResponse() : mockSummaryResponse;

export function setMockSummaryResponse(response: Stored<MockSummary>) {
  mockSummaryResponse = response;
}

/** Unlinks a tracker in both stored answers. Strava always fails, so that the error can be seen. */
export async function unlinkMockTracker(type: string) {
  if (type === "strava") throw new Error("Testing removal error");
  for (const tracker of (await getMockDeviceTypesResponse()).deviceTypes) {
    if (tracker.type === type) tracker.isConnected = false;
  }
  for (const metric of (await getMockSummaryResponse()).metrics) {
    if (metric.selectedDeviceType === type) metric.selectedDeviceType = undefined;
    metric.connectedDeviceTypes = metric.connectedDeviceTypes?.filter((each) => each !== type);
  }
}

/** Chooses the tracker of each metric that the body names, and adds the metrics that the summary lacks. */
export async function updateMetricMapping(body = "") {
  const { metrics } = await getMockSummaryResponse();
  const choices: { name?: string; selectedDeviceType?: string }[] = JSON.parse(body).metrics;
  for (const { name, selectedDeviceType } of choices) {
    const known = metrics.find((metric) => metric.name === name);
    if (known) known.selectedDeviceType = selectedDeviceType;
    else metrics.push({ selectedDeviceType, name: name ?? "", value: 0, date: dayjs().format(ISO_DATE) });
  }
  return {};
}
