/*
 * Decides for each request whether it is answered on the device, by combining a mode that can
 * change with a map of flags built once.
 */
import type { ServiceEndpoint } from "../network/endpoints";
import type { MockDataServiceConfig } from "../network/mock-contract";
import type { Provider } from "../types/Provider";
import { mockedRequests } from "./mockedRequests";

/** Requests are answered on the device while mock mode is on and their own flag is. */
export class MockDataServiceConfigUI implements MockDataServiceConfig {
  readonly mockConfig: Map<ServiceEndpoint, boolean>;

  constructor(
    private readonly mockModeProvider: Provider<boolean>,
    extraEntries: [ServiceEndpoint, boolean][] = [],
  ) {
    // Runs a subclass's override before that subclass's own fields are set, so an override must
    // not read them.
    this.mockConfig = this.createMockConfig(extraEntries);
  }

  protected createMockConfig(extraEntries: [ServiceEndpoint, boolean][]): Map<ServiceEndpoint, boolean> {
    // Later pairs win, so an extra entry can switch a default off.
    return new Map([...mockedRequests.map((request): [ServiceEndpoint, boolean] => [request, true]), ...extraEntries]);
  }

  isMocked(endpoint: ServiceEndpoint): boolean {
    // A request absent from the map gives undefined, which counts as not mocked.
    return this.mockModeProvider.get() && this.mockConfig.get(endpoint) === true;
  }
}
