/*
 * Lets the member switch single metrics on or off for a new tracker and saves those left on.
 * `initialize` must run before `save`, as it supplies the tracker and ends the busy state. `save`
 * returns to the list whether it succeeds or fails; only the alert differs.
 */
import type { PageAlertProps } from "../../../components";
import { sprintf } from "../../content";
import type { MetricType } from "../../model/devices/MetricType";
import { LinkingStepViewModel } from "./LinkingStepViewModel";
import { makePageAlert } from "./makePageAlert";

interface State {
  busy: boolean;
  metrics: { isOn: boolean; metric: MetricType }[];
}

/** Which metrics a newly linked tracker takes over from the others. */
export class PrimaryTrackerViewModel extends LinkingStepViewModel<State> {
  private deviceName = "";
  private deviceType = "";

  getInitialState(): State {
    return { busy: true, metrics: [] };
  }

  initialize(deviceType: string, deviceName: string, metricTypes: MetricType[]) {
    this.isInFront = true;
    this.deviceType = deviceType;
    this.deviceName = deviceName;
    // All metrics start switched on, so saving at once hands over the lot.
    this.setState({ busy: false, metrics: metricTypes.map((metric) => ({ isOn: true, metric })) });
  }

  toggleMetric(metric: MetricType) {
    const metrics = this.state.metrics.map((each) => (each.metric === metric ? { metric, isOn: !each.isOn } : each));
    this.setState({ metrics });
  }

  /** Returns to the list of trackers, which shows `successAlert` or an error. */
  async save(successAlert?: PageAlertProps) {
    // A second tap while the first save runs is dropped.
    if (this.state.busy) return;
    this.setState({ busy: true });
    let pageAlert = successAlert;
    try {
      const chosen = this.state.metrics.filter(({ isOn }) => isOn);
      // Metrics switched off are left out of the request, not sent as cleared.
      await this.devicesRepository.setMetricDevices(chosen.map(({ metric }) => [metric, this.deviceType]));
    } catch {
      const { primaryTrackerError, primaryTrackerErrorTitle } = this.labels;
      pageAlert = makePageAlert("error", primaryTrackerErrorTitle, sprintf(primaryTrackerError, this.deviceName));
    }
    // Cleared after a failure too, or `save` would stay blocked until the next `initialize`.
    this.setState({ busy: false });
    this.goBack(pageAlert);
  }
}
