import type { MockDataService, MockDataServiceConfig } from "../../network/mock-contract";
import type { Provider } from "../../types";

interface SampleAnswers {
  service: MockDataService;
  config: MockDataServiceConfig;
}

/** The requests that the device answers itself. A release build has neither the answers nor the switch. */
export function createSampleAnswers(mockMode: Provider<boolean>): SampleAnswers | undefined {
  // Written out in full, so that the bundler sees at once what a release can leave out.
  if (process.env.EXPO_PUBLIC_SAMPLE_DATA === "1" || process.env.EXPO_PUBLIC_ADMIN_PANEL === "1") {
    const { MedicaidMockDataService, MedicaidMockDataServiceConfig } = require("../../mocks");
    return { service: new MedicaidMockDataService(), config: new MedicaidMockDataServiceConfig(mockMode) };
  }
}
