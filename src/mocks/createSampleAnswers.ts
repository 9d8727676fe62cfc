import type { SampleAnswers } from "../network/mock-contract";
import type { Provider } from "../types/Provider";
import { sampleAddress } from "./answers/sampleAddress";
import { MedicaidMockDataServiceConfig } from "./MedicaidMockDataServiceConfig";
import { sampleSignIn } from "./sampleSignIn";
import { WalkthroughMockDataService } from "./WalkthroughMockDataService";
import { walkthroughRequests } from "./walkthroughRequests";

/** What the app answers itself, so that all of it can be walked through without a gateway. */
export function createSampleAnswers(mockMode: Provider<boolean>): SampleAnswers {
  return {
    config: new MedicaidMockDataServiceConfig(
      mockMode,
      walkthroughRequests.map((request) => [request, true]),
    ),
    service: new WalkthroughMockDataService(),
    signIn: sampleSignIn,
    toAddress: sampleAddress,
  };
}
