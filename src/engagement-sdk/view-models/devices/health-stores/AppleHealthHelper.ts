/*
 * Connects the app to HealthKit through the aggregator's bridge, by subscribing to the sample
 * types behind the supported metrics. Connecting and checking permissions both end in the same
 * subscription step, and neither can report a refusal. The records that arrive and the current
 * subscriptions are written to the debug record.
 */
import { isTablet } from "../../../../platform/device/screen";
import type { AggregatorSdk, HealthKitBridge, SampleType } from "../../../../platform/healthStores";
import { sprintf } from "../../../content";
import type { EngagementSDK } from "../../../core/EngagementSDK";
import { MetricType } from "../../../model/devices/MetricType";
import { APPLE_HEALTH_DEVICE_TYPE } from "../../../model/devices/SummaryData";
import type { DeviceLabels } from "../DeviceLabels";
import { PermissionsResult } from "./PermissionsResult";
import { SpecialDeviceHelper } from "./SpecialDeviceHelper";

const sampleTypes: SampleType[] = [
  "HKCategoryTypeIdentifierSleepAnalysis",
  "HKQuantityTypeIdentifierBodyMass",
  "HKQuantityTypeIdentifierDietaryEnergyConsumed",
  "HKQuantityTypeIdentifierStepCount",
];

/** The bridge's code for the kind of history that the charts show. */
const HISTORY_TYPE = 0;

/** iOS doesn't tell an app what it may read, so everything counts as allowed. */
export class AppleHealthHelper extends SpecialDeviceHelper {
  readonly deviceType = APPLE_HEALTH_DEVICE_TYPE;
  readonly key = "appleHealth";
  readonly supportedMetrics = [MetricType.Calories, MetricType.Steps, MetricType.Sleep, MetricType.Weight];

  constructor(
    private readonly engagement: EngagementSDK,
    sdk: AggregatorSdk,
    private readonly bridge: HealthKitBridge,
  ) {
    super();
    // The listener only keeps the latest records for debugging; it passes nothing on.
    sdk.addListener("validic:healthkit:onrecords", (records) =>
      engagement.debugSetValue("apple.data", JSON.stringify(records, null, 2)),
    );
    bridge.observeCurrentSubscriptions();
  }

  getTooltipBody(labels: DeviceLabels) {
    return sprintf(labels.appleHealthTooltipBody, isTablet() ? "iPad" : "iPhone");
  }

  async fetchHistoricData() {
    return this.bridge.fetchHistory([HISTORY_TYPE], () => true);
  }

  async requestOSPermissions() {
    return true;
  }

  async connect() {
    await this.subscribeToAppleHealth();
    // The same list as asked and as approved leaves nothing declined.
    return new PermissionsResult(this.supportedMetrics, this.supportedMetrics);
  }

  /**
   * Takes no notice of which metrics are asked about: the whole set of sample types is subscribed
   * to on each call.
   */
  async hasPermissionsFor() {
    this.bridge.observeCurrentSubscriptions();
    await this.subscribeToAppleHealth();
    return true;
  }

  private async subscribeToAppleHealth() {
    // The bridge takes its own constants, looked up here by name.
    this.bridge.setSubscriptions(sampleTypes.map((name) => this.bridge.SampleTypes[name]));
    // Awaiting the list also holds connect and hasPermissionsFor back until the bridge has
    // answered.
    this.engagement.debugSetValue("apple.subscriptions", String(await this.bridge.getCurrentSubscriptionsPromise()));
  }
}
