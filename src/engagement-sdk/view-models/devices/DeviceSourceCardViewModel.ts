/*
 * Picks one tracker card from the summary and, for an action plan, from the connections too.
 * `refresh` and `reloadData` both publish the loading state first and then the result of the
 * newest load, so a slow older answer can't replace it. Only `reloadData` asks for a refresh. The
 * loads give failures back as `Error` values, which are turned into a state here and not thrown.
 */
import type { DeviceConnectionsData } from "../../model/devices/DeviceConnectionsData";
import type { SummaryData } from "../../model/devices/SummaryData";
import { EngagementFeatures } from "../../model/EngagementFeatures";
import { BaseDeviceIntegrationViewModel } from "./BaseDeviceIntegrationViewModel";

export enum DeviceSourceCardLocation {
  actionPlan = "actionPlan",
  dashboard = "dashboard",
}

export type DeviceSourceCardState =
  | { status: "loading" }
  | { status: "showAddDevice"; hasConnectedDevices: boolean }
  | { status: "showHealthTracking"; summaryData: SummaryData }
  | { status: "showAllDevices"; connectionsData: DeviceConnectionsData }
  | { status: "networkError"; errorResponse: Error };

/**
 * `as const` keeps the status a literal, which the union of states needs.
 */
const nothingLinked = { status: "showAddDevice", hasConnectedDevices: false } as const;

/** Decides which tracker card the dashboard and an action plan show. */
export class DeviceSourceCardViewModel extends BaseDeviceIntegrationViewModel<DeviceSourceCardState> {
  getInitialState(): DeviceSourceCardState {
    return { status: "loading" };
  }

  /** With `showTracking` the dashboard shows the values even to a member without a tracker. */
  refresh(location: DeviceSourceCardLocation, showTracking: boolean) {
    this.publish({ status: "loading" });
    return this.publishLatest(() =>
      location === DeviceSourceCardLocation.actionPlan
        ? this.loadForActionPlan()
        : this.loadForDashboard(false, showTracking),
    );
  }

  /** Has the server ask the trackers anew. */
  reloadData(showTracking: boolean) {
    this.publish({ status: "loading" });
    return this.publishLatest(() => this.loadForDashboard(true, showTracking));
  }

  private async loadForDashboard(refresh: boolean, showTracking: boolean): Promise<DeviceSourceCardState> {
    const summaryData = await this.loadSummary(refresh);
    if (summaryData instanceof Error) return { status: "networkError", errorResponse: summaryData };
    const hasSmartRewards = this.engagement.features.value.has(EngagementFeatures.SMART_REWARDS);
    // One of the three is enough for the values. With none, `hasConnectedDevices` still tells a
    // member whose linked tracker is selected for nothing from one who has linked none.
    return showTracking || hasSmartRewards || summaryData.allSelectedDevices.length > 0
      ? { status: "showHealthTracking", summaryData }
      : { status: "showAddDevice", hasConnectedDevices: summaryData.hasConnectedDevices };
  }

  private async loadForActionPlan(): Promise<DeviceSourceCardState> {
    const [summary, connectionsData] = await this.loadSummaryAndConnectionsData(false);
    if (summary instanceof Error) return { status: "networkError", errorResponse: summary };
    if (connectionsData instanceof Error) {
      // The status is looked for in the message: with 404 in it the member gets the card for
      // adding a tracker, with 500 the network error.
      const isUnknownMember = connectionsData.message.includes("404");
      return isUnknownMember ? nothingLinked : { status: "networkError", errorResponse: connectionsData };
    }
    return connectionsData.hasConnectedDevices() ? { status: "showAllDevices", connectionsData } : nothingLinked;
  }
}
