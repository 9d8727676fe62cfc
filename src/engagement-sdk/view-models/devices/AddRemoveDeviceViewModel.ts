import type { PageAlertProps } from "../../../components";
import { http } from "../../../platform/http";
import { redirectCatcher } from "../../../platform/redirectCatcher";
import { sprintf } from "../../content";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import type { Connection } from "../../model/devices/Connection";
import type { DeviceConnectionsData, DeviceTagLines } from "../../model/devices/DeviceConnectionsData";
import { describeFailure } from "../../utils/describeFailure";
import { urlWithRedirect } from "../../utils/urls";
import { BaseDeviceIntegrationViewModel } from "./BaseDeviceIntegrationViewModel";
import { makePageAlert } from "./makePageAlert";

export type AddRemoveDeviceState =
  | { status: "loading" }
  | { status: "success"; connectionsData: DeviceConnectionsData; updating: boolean }
  | { status: "connectionsError"; error: Error };

/** Links and unlinks trackers. Their addresses carry the member's token: never log or track one. */
export class AddRemoveDeviceViewModel extends BaseDeviceIntegrationViewModel<AddRemoveDeviceState> {
  /** Set by the screen while it is in front. */
  showPopup?: (alert: PageAlertProps) => void;
  private tagLines: DeviceTagLines = {};

  getInitialState(): AddRemoveDeviceState {
    return { status: "loading" };
  }

  load(refresh: boolean) {
    this.publish({ status: "loading" });
    return this.reload(refresh);
  }

  getConnectionsToDisplay(): Connection[] {
    if (this.state.status !== "success") return [];
    return [...this.state.connectionsData.connections].sort((a, b) => a.displayName.localeCompare(b.displayName));
  }

  /** Sends the member to the tracker's own site, and sees what came of it when they are back. */
  async addConnection(connection: Connection) {
    const { connectUrl, displayName, type } = connection;
    if (!connectUrl) return;
    try {
      if (this.samples) await this.samples.linkTracker(type);
      else if (!(await redirectCatcher.visit((uri) => (uri ? urlWithRedirect(connectUrl, uri) : connectUrl)))) return;
    } catch (failure) {
      this.engagement.logger.warn("Could not open the tracker's site", describeFailure(failure));
      const { deviceAddError, deviceAddErrorTitle } = this.labels;
      this.showPopup?.(makePageAlert("error", deviceAddErrorTitle, sprintf(deviceAddError, displayName)));
      return;
    }
    await this.deviceWasAdded(connection);
  }

  async removeConnection({ disconnectUrl, displayName, type }: Connection) {
    const { labels, samples } = this;
    if (this.state.status === "success") this.setState({ updating: true });
    let isRemoved = true;
    try {
      if (samples) await samples.unlinkTracker(type);
      // Not the dashboard's fetch: the tracker's site must get nothing of the member's session.
      else if (disconnectUrl) await http.request(disconnectUrl, { method: "GET" });
      else throw new Error("The tracker has no address that unlinks it");
    } catch (failure) {
      this.engagement.logger.warn("Could not unlink a tracker", describeFailure(failure));
      isRemoved = false;
    }
    const reloading = this.reload(true);
    if (!isRemoved) {
      // The answer may only be lost, or hidden by a browser from pages of another site: then the new list tells.
      await reloading;
      isRemoved = this.getConnectionsToDisplay().some((each) => each.type === type && !each.isConnected);
    }
    this.showPopup?.(
      isRemoved
        ? makePageAlert(
            "success",
            labels.manageDevicesSuccessTitle,
            sprintf(labels.manageDevicesRemovedSuccess, displayName),
          )
        : makePageAlert(
            "error",
            labels.manageDevicesErrorTitle,
            sprintf(labels.manageDevicesRemovedFailure, displayName),
          ),
    );
    await reloading;
  }

  private get samples() {
    return this.params.mockData ? this.engagement.config.samples : undefined;
  }

  /** The member may have declined on the site, so only the new list can tell. */
  private async deviceWasAdded({ displayName, type }: Connection) {
    this.publish({ status: "loading" });
    const [summary, list] = await this.loadSummaryAndConnectionsData(true);
    if (list instanceof Error || !list.connections.some((each) => each.type === type && each.isConnected)) {
      return this.reload(false);
    }

    const hasSummary = !(summary instanceof Error);
    if (hasSummary) this.track(Screen.addDevice, `Activity Tracking - ${displayName} - Connection Success`);
    const { deviceAddedMessage, deviceAddedTitle, deviceAddWarning } = this.labels;
    const body = sprintf(hasSummary ? deviceAddedMessage : deviceAddWarning, displayName);
    const pageAlert = makePageAlert("success", deviceAddedTitle, body);
    const [conflict] = hasSummary ? summary.conflictedDeviceTypes : [];
    // A member who has left the list meanwhile is not pulled away from where they are.
    if (conflict?.metricTypes.length && this.showPopup) {
      const params = { deviceName: displayName, deviceType: type, pageAlert, supportedMetrics: conflict.metricTypes };
      return this.navigate(EngagementRoutes.MANAGE_DEVICE_CONFLICT, { params });
    }
    this.showPopup?.(pageAlert);
    await this.reload(false);
  }

  private reload(refresh: boolean) {
    void this.loadTagLines();
    return this.publishLatest(async () => {
      const [summary, connections] = await this.loadSummaryAndConnectionsData(refresh);
      if (summary instanceof Error) return { status: "connectionsError", error: summary };
      if (connections instanceof Error) return { status: "connectionsError", error: connections };
      return { status: "success", connectionsData: connections.withTagLines(this.tagLines), updating: false };
    });
  }

  /** The list doesn't wait for them. */
  private async loadTagLines() {
    const tagLines = await this.devicesRepository.loadDeviceTagLines();
    if (tagLines instanceof Error) return;
    this.tagLines = tagLines;
    if (this.state.status === "success") {
      this.setState({ connectionsData: this.state.connectionsData.withTagLines(tagLines) });
    }
  }
}
