/*
 * Holds the member's trackers, the choice of tracker for a metric, and the reward activity that
 * goes with a category. `load` and `setDeviceForMetric` both end in `doLoad`, which builds a whole
 * new ready state from the summary, the connections and the activity. While it runs, a state that
 * was ready stays visible and is marked as updating. Alerts are put into the ready state before or
 * during a reload and carried over into the next one. The getters read the ready state and give an
 * empty or false answer in the others.
 */
import type { PageAlertProps } from "../../../components";
import { sprintf } from "../../content";
import type { DeviceConnectionsData } from "../../model/devices/DeviceConnectionsData";
import { MetricType, metricTypeToName } from "../../model/devices/MetricType";
import { APPLE_HEALTH_DEVICE_TYPE, GOOGLE_FIT_DEVICE_TYPE, type SummaryData } from "../../model/devices/SummaryData";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import { recordsOf } from "../../utils/answers";
import { describeFailure } from "../../utils/describeFailure";
import { BaseDeviceIntegrationViewModel } from "./BaseDeviceIntegrationViewModel";
import { makePageAlert } from "./makePageAlert";

/** The reward activity that belongs to a category of metrics. */
export interface TrackingPreferenceActivity {
  /**
   * Also the key by which the activity's tag and its incentive are found.
   */
  activityId: string;
  activityLink: string;
  /** Its name in analytics events. */
  activityTag: string;
  isSmartRewardsActivity: boolean;
  selfReported: boolean;
}

export interface TrackingPreference {
  deviceType: string;
  displayName: string;
  isSelected: boolean;
}

interface Ready {
  status: "ready";
  connectionsData: DeviceConnectionsData;
  historicDrawerShown: boolean;
  /**
   * Outlives a reload; `load` is what clears it.
   */
  pageAlert?: PageAlertProps;
  summaryData: SummaryData;
  trackingPreferenceActivity?: TrackingPreferenceActivity;
  /**
   * True while a reload runs behind the values still shown.
   */
  updating: boolean;
}

export type DevicesLandingState = { status: "loading" } | Ready | { status: "error"; error: Error };

export class DevicesLandingViewModel extends BaseDeviceIntegrationViewModel<DevicesLandingState> {
  getInitialState(): DevicesLandingState {
    return { status: "loading" };
  }

  /** `activityCode` is the category whose reward activity is looked up. */
  load(refresh: boolean, activityCode: string) {
    // Without this the alert of an earlier visit would be carried into the new state.
    this.change({ pageAlert: undefined });
    return this.doLoad(refresh, activityCode);
  }

  setHistoricDataDrawer(historicDrawerShown: boolean) {
    this.change({ historicDrawerShown });
  }

  /** Resolves once the server has answered; the reload goes on after that. */
  async setDeviceForMetric(metric: MetricType, deviceType: string) {
    const { labels } = this;
    const name = metricTypeToName(labels, metric).toLowerCase();
    this.setUpdating();
    try {
      // Failures arrive here as exceptions, unlike those of the loads, which are returned as
      // `Error` values.
      await this.devicesRepository.setMetricDevices([[metric, deviceType]]);
      const body = sprintf(labels.manageDevicesMappingUpdateSuccess, name);
      this.change({ pageAlert: makePageAlert("success", labels.manageDevicesSuccessTitle, body) });
    } catch {
      const body = sprintf(labels.manageDevicesMappingUpdateFailure, name);
      this.change({ pageAlert: makePageAlert("error", labels.manageDevicesErrorTitle, body) });
    }
    // Runs after a failure too, so the choices shown are again those the server holds. It is not
    // awaited, and the alert set above survives it.
    void this.doLoad(true, "");
  }

  /** Empty where there is nothing to choose. */
  getDevicesForTrackingPreferences(metric: MetricType): TrackingPreference[] {
    const available = this.ready?.summaryData.availableDeviceTypes[metric] ?? [];
    const selected = this.ready?.summaryData.deviceForMetric(metric);
    // One tracker that is already selected leaves nothing to choose. One that is not selected is
    // still offered, as a single entry with `isSelected` false.
    if (available.length === 1 && selected) return [];
    return available.map((deviceType) => ({
      deviceType,
      displayName: this.displayNameForDevice(deviceType),
      isSelected: deviceType === selected,
    }));
  }

  /** Only Apple Health can send its history again. */
  shouldShowMissingStepsMessage(metric: MetricType): boolean {
    if (!this.ready || metric !== MetricType.Steps) return false;
    const { availableDeviceTypes, selectedDeviceTypes } = this.ready.summaryData;
    // `only` is false unless exactly one tracker offers steps. With Apple Health as the sole one
    // the answer is true even if nothing is selected; with two on offer, Apple Health must be the
    // selected one.
    const only = availableDeviceTypes.steps.length === 1 && availableDeviceTypes.steps[0];
    return [selectedDeviceTypes.steps, only].includes(APPLE_HEALTH_DEVICE_TYPE);
  }

  private get ready(): Ready | undefined {
    return this.state.status === "ready" ? this.state : undefined;
  }

  /**
   * Does nothing outside the ready state, where these fields would be mixed into a loading or
   * error state.
   */
  private change(changes: Partial<Ready>) {
    if (this.ready) this.setState(changes);
  }

  /**
   * From an error or the first load there is nothing to keep on screen, so the state becomes
   * loading.
   */
  private setUpdating() {
    this.publish(this.ready ? { ...this.ready, updating: true } : { status: "loading" });
  }

  /** The store of the member's other phone is not among the connections. */
  private displayNameForDevice(deviceType: string): string {
    // The connection's own name comes first, then the labels of the two health stores, and last
    // the bare type, so a name is still shown for an unknown tracker.
    const connection = this.ready?.connectionsData.connections.find(({ type }) => type === deviceType);
    if (connection) return connection.displayName;
    if (deviceType === GOOGLE_FIT_DEVICE_TYPE) return this.labels.googleFit;
    return deviceType === APPLE_HEALTH_DEVICE_TYPE ? this.labels.appleHealth : deviceType;
  }

  private doLoad(refresh: boolean, activityCode: string) {
    this.setUpdating();
    return this.publishLatest(async () => {
      // The two run side by side. `findActivity` catches a failed request and gives undefined, so
      // the rewards can't keep the trackers from showing.
      const [trackingPreferenceActivity, [summaryData, connectionsData]] = await Promise.all([
        this.findActivity(activityCode),
        this.loadSummaryAndConnectionsData(refresh),
      ]);
      if (summaryData instanceof Error) return { status: "error", error: summaryData };
      if (connectionsData instanceof Error) return { status: "error", error: connectionsData };
      // The alert is read when the load ends, not when it begins, so one set meanwhile is kept.
      // The drawer closes with each completed reload.
      return {
        status: "ready",
        connectionsData,
        historicDrawerShown: false,
        pageAlert: this.ready?.pageAlert,
        summaryData,
        trackingPreferenceActivity,
        updating: false,
      };
    });
  }

  private async findActivity(activityCode: string): Promise<TrackingPreferenceActivity | undefined> {
    const features = this.engagement.features.value;
    const hasMyRewards = features.has(EngagementFeatures.MYREWARDS);
    const hasSmartRewards = features.has(EngagementFeatures.SMART_REWARDS);
    if (!hasMyRewards && !hasSmartRewards) return;
    try {
      const content = await this.services.rewardsContentService.getContent();
      const entry = recordsOf(content.myRewards?.activityTracker).find((each) => each.activityCode === activityCode);
      if (!entry) return;
      // Without `MYREWARDS` the incentives are not requested, and `selfReported` is false.
      const programs = hasMyRewards ? (await this.services.bexService.getBexIncentives(content)).programs : [];
      // The tag and the incentive are matched by the entry's `activityId`, although the incentive
      // calls its field `activityCode`. A missing tag becomes an empty text.
      return {
        activityId: entry.activityId,
        activityLink: entry.link,
        activityTag: recordsOf(content.myRewards?.tags).find(({ code }) => code === entry.activityId)?.tag ?? "",
        isSmartRewardsActivity: hasSmartRewards && entry.isSmartRewardsActivity,
        selfReported: Boolean(programs.find((each) => each.activityCode === entry.activityId)?.isSelfReported),
      };
    } catch (failure) {
      this.engagement.logger.warn("Could not load the tracker's reward activity", describeFailure(failure));
    }
  }
}
