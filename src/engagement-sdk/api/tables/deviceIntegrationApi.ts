/*
 * Describes the requests for connected health devices: the device types, the metrics over time, a
 * summary, and the choice of device for a metric. The answer types state which parts may be
 * absent, and the readers built from them turn numbers and flags into their proper types. A second
 * table fetches the texts shown with the devices, from a path outside the member's.
 */
import type { DeviceTagLines } from "../../model/devices/DeviceConnectionsData";
import { asFlag, asNumber, asTexts, listOf, recordOf } from "../../utils/readers";
import type { Operations } from "../createClient";
import { json, raw } from "../send";
import { MEMBER } from "./paths";

/**
 * Only `name` is certain. A metric without a `value` has no reading, which is not the same as a
 * reading of 0.
 */
export interface MetricAnswer {
  connectedDeviceTypes?: string[];
  /** "YYYY-MM-DD" */
  date?: string;
  name: string;
  selectedDeviceType?: string | null;
  value?: number;
}

/**
 * Both halves are optional, and so are the lists inside `devices`, so an empty summary is a valid
 * answer.
 */
export interface SummaryAnswer {
  devices?: {
    conflictInd?: boolean;
    newlyConnectedDeviceTypes?: { deviceType: string; deviceTypeName: string; supportedMetrics?: string[] }[];
  };
  metrics?: MetricAnswer[];
}

/**
 * The two addresses and the logo may be null as well as absent, so test them with `== null` or for
 * truth, not against `undefined` alone.
 */
export interface DeviceTypesAnswer {
  deviceTypes?: {
    connectUrl?: string | null;
    disconnectUrl?: string | null;
    displayName?: string;
    isConnected?: boolean;
    logoUrl?: string | null;
    tagline?: string;
    type: string;
  }[];
  validicMobileToken: string;
  validicOrgId: string;
  validicProxyId: string;
  validicUserId: string;
}

export interface MetricsAnswer {
  /** A log's date is "YYYY-MM-DD", or "YYYY-MM" for a month. */
  metricLists?: { intervalType: string; logs?: { date: string; value: number }[] }[];
}

const asDeviceTypes = recordOf<DeviceTypesAnswer>({ deviceTypes: listOf(recordOf({ isConnected: asFlag })) });

/**
 * Converts only the values of the logs. Their dates stay text, as a month's "YYYY-MM" names no
 * single day.
 */
const asMetrics = recordOf<MetricsAnswer>({
  metricLists: listOf(recordOf({ logs: listOf(recordOf({ value: asNumber })) })),
});

const asSummary = recordOf<SummaryAnswer>({
  devices: recordOf({
    conflictInd: asFlag,
    newlyConnectedDeviceTypes: listOf(recordOf({ supportedMetrics: asTexts })),
  }),
  metrics: listOf(recordOf({ connectedDeviceTypes: asTexts, value: asNumber })),
});

const DEVICES = `${MEMBER}/deviceIntegration` as const;

/**
 * The required names repeat some of the query's, because `required` only checks and `query` sends.
 * Only null and undefined count as missing, so a `tzOffset` of 0 is accepted and sent as
 * "tzOffset=0". The mapping's update returns the response itself, not a record.
 */
export const DeviceIntegrationApi = {
  deviceIntegrationControllerDeviceTypes: {
    method: "GET",
    path: `${DEVICES}/deviceTypes`,
    read: json(asDeviceTypes),
  },
  deviceIntegrationControllerMetrics: {
    method: "GET",
    path: `${DEVICES}/metrics`,
    query: ["tzOffset", "metrics", "intervals", "startDt", "endDt"],
    required: ["tzOffset", "metrics", "intervals"],
    read: json(asMetrics),
  },
  deviceIntegrationControllerSummary: {
    method: "GET",
    path: `${DEVICES}/summary`,
    query: ["tzOffset", "refresh", "nutrition"],
    required: ["tzOffset"],
    read: json(asSummary),
  },
  deviceIntegrationControllerUpdateMetricDeviceTypeMapping: {
    method: "PUT",
    path: `${DEVICES}/metricDeviceTypeMapping`,
    body: "json",
    read: raw,
  },
} as const satisfies Operations;

/**
 * The path has no member prefix, so this client's base path must be the one under which the
 * content documents lie. `language` travels as a header, not in the query: "ES" gives
 * "Accept-Language: ES", and without it the header is not set.
 */
export const DeviceIntegrationContentApi = {
  getDeviceIntegrationDynamicContent: {
    method: "GET",
    path: "/DEVICE_INTEGRATION_RN_V1",
    headers: { language: "Accept-Language" },
    read: json(recordOf<{ deviceTagLines?: DeviceTagLines }>({ deviceTagLines: recordOf({}) })),
  },
} as const satisfies Operations;
