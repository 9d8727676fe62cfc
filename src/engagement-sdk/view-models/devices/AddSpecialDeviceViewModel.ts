/*
 * Takes the member through linking the phone's health store, one state per step. `begin` must come
 * first, because the later steps use the helper it keeps. The continue button then installs the
 * store's app or asks for the phone's permission, after which the helper connects and the state
 * shows what was declined. `finish` gives the metrics to the store or hands over to the conflict
 * screen. From the button on, a caught failure ends in a logged warning and an error alert for the
 * list of trackers.
 */
import { sprintf } from "../../content";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { type MetricType, metricTypeToName } from "../../model/devices/MetricType";
import { describeFailure } from "../../utils/describeFailure";
import type { SpecialDeviceHelper } from "./health-stores/SpecialDeviceHelper";
import { LinkingStepViewModel } from "./LinkingStepViewModel";
import { makePageAlert } from "./makePageAlert";

export type AddSpecialDeviceState =
  | { status: "loading" }
  | { status: "awaitingConfirmation"; connectButtonText: string; descriptionText: string }
  | { status: "didRequestPermissions"; declinedPermissions: MetricType[]; description: string };

/** Links the phone's health store: the phone's permission, access to the data, then the store's metrics. */
export class AddSpecialDeviceViewModel extends LinkingStepViewModel<AddSpecialDeviceState> {
  /** Set by `begin`, before the screen has a button. */
  private deviceHelper!: SpecialDeviceHelper;
  /**
   * Set only by `begin`; it decides both the button's text and what a tap does, so the two agree.
   */
  private isAppInstalled = false;

  getInitialState(): AddSpecialDeviceState {
    return { status: "loading" };
  }

  async begin(deviceHelper: SpecialDeviceHelper, isReconnect: boolean) {
    this.isInFront = true;
    this.deviceHelper = deviceHelper;
    this.publish({ status: "loading" });
    this.isAppInstalled = await deviceHelper.isAppInstalled();
    const { labels } = this;
    this.publish({
      status: "awaitingConfirmation",
      connectButtonText: this.fill(this.isAppInstalled ? labels.connectToSpecialDevice : labels.installSpecialDevice),
      descriptionText: this.fill(
        isReconnect ? labels.specialDeviceRedoDescription : labels.specialDeviceConnectDescription,
      ),
    });
  }

  async onTapContinueButton() {
    this.publish({ status: "loading" });
    try {
      // Installing ends back on the list. The flag doesn't change here, so `begin` has to run
      // again before a tap can ask for permissions.
      if (!this.isAppInstalled) await this.deviceHelper.installApp();
      else if (await this.deviceHelper.requestOSPermissions()) return this.requestAppAccess();
      this.goBack();
    } catch (failure) {
      this.fail(failure);
    }
  }

  async requestAppAccess() {
    this.publish({ status: "loading" });
    try {
      const { declined, gotAllPermissions, gotNoPermissions } = await this.deviceHelper.connect();
      // With nothing granted there is no result to show, so `didRequestPermissions` is not
      // published.
      if (gotNoPermissions) return this.goBack();
      const { labels } = this;
      const missing = declined.map((metric) => metricTypeToName(labels, metric)).join(", ");
      const text = gotAllPermissions ? labels.specialDeviceCongrats : labels.specialDeviceMissingPerms;
      // Two declined metrics become both names joined by a comma, as the second value of the text.
      const description = this.fill(text, missing);
      this.publish({ status: "didRequestPermissions", declinedPermissions: declined, description });
    } catch (failure) {
      this.fail(failure);
    }
  }

  /** Gives the store its metrics, or lets the member choose where another tracker has one of them. */
  async finish() {
    const { labels } = this;
    const { deviceType, supportedMetrics } = this.deviceHelper;
    this.publish({ status: "loading" });
    // Refreshed, so that the check below sees the trackers as they are after linking.
    const summary = await this.loadSummary(true);
    if (summary instanceof Error) return this.fail(summary);

    const pageAlert = makePageAlert("success", labels.deviceAddedTitle, this.fill(labels.deviceAddedMessage));
    // A metric without a tracker counts as the store's own and raises no conflict. If steps have
    // none but weight belongs to another tracker, weight alone sends the member to choose, and
    // nothing is saved here.
    if (supportedMetrics.some((metric) => (summary.deviceForMetric(metric) ?? deviceType) !== deviceType)) {
      const params = { deviceName: this.deviceHelper.getDisplayName(labels), deviceType, pageAlert, supportedMetrics };
      if (this.isInFront) this.navigate(EngagementRoutes.MANAGE_DEVICE_CONFLICT, { params });
      return;
    }

    try {
      await this.devicesRepository.setMetricDevices(supportedMetrics.map((metric) => [metric, deviceType]));
    } catch (failure) {
      return this.fail(failure);
    }
    // The metrics are saved by now, so a failed refresh only turns the alert into a warning.
    const isUnconfirmed = (await this.loadSummary(true)) instanceof Error;
    const warning = makePageAlert("success", labels.deviceAddWarningTitle, this.fill(labels.deviceAddWarning));
    this.goBack(isUnconfirmed ? warning : pageAlert);
  }

  private fail(failure: unknown) {
    this.engagement.logger.warn(`Could not add ${this.deviceHelper.deviceType}`, describeFailure(failure));
    this.goBack(makePageAlert("error", this.labels.deviceAddErrorTitle, this.fill(this.labels.deviceAddError)));
  }

  /** The store's name is the first value of each text. */
  private fill(text: string, ...more: string[]) {
    return sprintf(text, this.deviceHelper.getDisplayName(this.labels), ...more);
  }
}
