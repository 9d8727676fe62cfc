/*
 * Gets at Google Fit data through the aggregator's bridge, by asking for access to data types and
 * then subscribing to them. The permission check needs the phone's activity permission first, and
 * a session user before it looks at subscriptions. Metrics and the bridge's data types are
 * translated through one table, which the checks and the requests share. Permission requests and
 * their results are tracked, while incoming records and errors go to the debug record.
 */
import { type AggregatorSdk, activityRecognition, type FitBridge } from "../../../../platform/healthStores";
import type { EngagementSDK } from "../../../core/EngagementSDK";
import { Screen } from "../../../core/Screen";
import { MetricType } from "../../../model/devices/MetricType";
import { GOOGLE_FIT_DEVICE_TYPE } from "../../../model/devices/SummaryData";
import { wait } from "../../../utils/wait";
import type { DeviceLabels } from "../DeviceLabels";
import { PermissionsResult } from "./PermissionsResult";
import { SpecialDeviceAnalyticsEvent } from "./SpecialDeviceAnalyticsEvent";
import { getSessionUser, SpecialDeviceHelper } from "./SpecialDeviceHelper";

/** The bridge doesn't say when a subscription has taken effect. */
const SUBSCRIBING_MS = 1000;

export class GoogleFitHelper extends SpecialDeviceHelper {
  readonly appInstallationUri =
    process.env.EXPO_PUBLIC_GOOGLE_FIT_STORE_URL ?? "market://details?id=com.google.android.apps.fitness";
  readonly deviceType = GOOGLE_FIT_DEVICE_TYPE;
  readonly key = "googleFit";
  readonly supportedMetrics = [MetricType.Calories, MetricType.Steps, MetricType.Weight];
  private readonly permissionsMap: [dataType: string, metric: MetricType][];

  constructor(
    private readonly engagement: EngagementSDK,
    private readonly sdk: AggregatorSdk,
    private readonly bridge: FitBridge,
  ) {
    super();
    // Has to cover supportedMetrics: a metric without a pair here is dropped by dataTypesOf, and
    // so never asked for.
    this.permissionsMap = [
      [bridge.DataTypeNutrition, MetricType.Calories],
      [bridge.DataTypeStepCount, MetricType.Steps],
      [bridge.DataTypeWeight, MetricType.Weight],
    ];
    sdk.addListener("validic:fit:onrecords", (records) => engagement.debugSetValue("validic:fit:onrecords", records));
    sdk.addListener("validic:fit:onerror", ({ error }) => engagement.debugSetValue("validic:fit:onerror", error));
  }

  getTooltipBody(labels: DeviceLabels) {
    return labels.googleFitTooltipBody;
  }

  async fetchHistoricData() {
    return true;
  }

  async requestOSPermissions() {
    return (await activityRecognition.isGranted()) || activityRecognition.request();
  }

  async isGoogleFitConnected(): Promise<boolean> {
    if (!(await activityRecognition.isGranted())) return false;
    // Access to one data type is enough to count as connected, unlike in hasAccessTo, which wants
    // them all.
    return Object.values(await this.bridge.hasDataAccess(this.dataTypesOf(this.supportedMetrics))).some(Boolean);
  }

  async connect() {
    const result = await this.requestGoogleFitPermissions();
    // One approved metric is enough to subscribe; with none there would be nothing to read.
    if (!result.gotNoPermissions) this.bridge.subscribe(this.dataTypesOf(this.supportedMetrics));
    return result;
  }

  async hasPermissionsFor(metrics: MetricType[]) {
    if (!(await this.isAppInstalled()) || !(await activityRecognition.isGranted())) return false;
    const dataTypes = this.dataTypesOf(metrics);
    // connect asks for all supported metrics, so a declined weight gives false here even if only
    // steps were wanted.
    if (!(await this.hasAccessTo(dataTypes)) && !(await this.connect()).gotAllPermissions) return false;
    if (!(await getSessionUser(this.sdk))) return false;
    if (await this.isSubscribedTo(dataTypes)) return true;
    // The state is read again after a fixed pause, as a look straight after subscribing could miss
    // the new subscription.
    this.bridge.subscribe(dataTypes);
    await wait(SUBSCRIBING_MS);
    return this.isSubscribedTo(dataTypes);
  }

  private async requestGoogleFitPermissions() {
    const { supportedMetrics } = this;
    const dataTypes = this.dataTypesOf(supportedMetrics);
    // With access to everything already there, the member is not asked and nothing is tracked.
    if (await this.hasAccessTo(dataTypes)) return new PermissionsResult(supportedMetrics, supportedMetrics);

    this.trackAction(SpecialDeviceAnalyticsEvent.permissionsRequested, { metrics: supportedMetrics.join(",") });
    const access = await this.bridge.requestPermissions(dataTypes);
    // If calories and steps are granted, approved holds those two, and the result works out weight
    // as declined.
    const approved = this.permissionsMap.filter(([dataType]) => access[dataType]).map(([, metric]) => metric);
    const result = new PermissionsResult(supportedMetrics, approved);
    this.trackAction(SpecialDeviceAnalyticsEvent.permissionsResult, {
      grantedMetrics: approved.join(","),
      deniedMetrics: result.declined.join(","),
    });
    return result;
  }

  /**
   * Keeps the order of the table, not that of metrics. Sleep, which isn't in the table, gives no
   * data type.
   */
  private dataTypesOf(metrics: MetricType[]) {
    return this.permissionsMap.filter(([, metric]) => metrics.includes(metric)).map(([dataType]) => dataType);
  }

  private async hasAccessTo(dataTypes: string[]) {
    const access = await this.bridge.hasDataAccess(dataTypes);
    // An empty list counts as accessible.
    return dataTypes.every((dataType) => access[dataType]);
  }

  private async isSubscribedTo(dataTypes: string[]) {
    const subscriptions = await this.bridge.currentSubscriptions();
    return dataTypes.every((dataType) => subscriptions.includes(dataType));
  }

  private trackAction(action: SpecialDeviceAnalyticsEvent, detail: object) {
    this.engagement.track(Screen.googleFit, action, { ...detail, deviceType: this.deviceType });
  }
}
