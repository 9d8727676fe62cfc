import { AbstractViewModel } from "../../core/AbstractViewModel";
import type { DeviceConnectionsData } from "../../model/devices/DeviceConnectionsData";
import type { SummaryData } from "../../model/devices/SummaryData";
import { getAllSpecialDevices } from "./health-stores/specialDevices";

export abstract class BaseDeviceIntegrationViewModel<State extends object> extends AbstractViewModel<State> {
  private loads = 0;

  get devicesRepository() {
    return this.services.deviceIntegrationService;
  }

  get labels() {
    return this.engagement.content.value.deviceIntegration;
  }

  loadSummary(refresh: boolean) {
    return this.devicesRepository.loadSummaryAndAutoFixEdgeCase(refresh);
  }

  /** The connections include this phone's health store, unless the summary has failed. */
  async loadSummaryAndConnectionsData(refresh: boolean): Promise<[SummaryData | Error, DeviceConnectionsData | Error]> {
    // The summary goes first: a refresh drops the kept connections too.
    const [summary, connections] = await Promise.all([
      this.loadSummary(refresh),
      this.devicesRepository.loadConnectionData(),
    ]);
    if (summary instanceof Error || connections instanceof Error) return [summary, connections];
    const stores = getAllSpecialDevices(this.engagement).map((store) => store.makeConnection(this.labels));
    return [summary, connections.withExtraConnections(summary, stores)];
  }

  /** Replaces the state whole, where `setState` would keep fields of another status. */
  protected publish(state: State) {
    this.uiState.next(state);
  }

  /** Publishes what a load gives, unless a later one has begun meanwhile. */
  protected async publishLatest(load: () => Promise<State>) {
    const turn = ++this.loads;
    const state = await load();
    if (turn === this.loads) this.publish(state);
  }
}
