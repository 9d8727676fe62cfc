import type { SampleAnswers } from "../../network/mock-contract";
import type { Provider } from "../../types";

/** The requests that the device answers itself. A release build has neither the answers nor the switch. */
export function createSampleAnswers(mockMode: Provider<boolean>): SampleAnswers | undefined {
  // Written out in full, so that the bundler sees at once what a release can leave out.
  if (process.env.EXPO_PUBLIC_SAMPLE_DATA === "1" || process.env.EXPO_PUBLIC_ADMIN_PANEL === "1") {
    return require("../../mocks").createSampleAnswers(mockMode);
  }
}
