import type { MockData } from "./answers/MockData";
import { MedicaidMockDataService } from "./MedicaidMockDataService";

/** Answers every request that a screen of the app sends. */
export class WalkthroughMockDataService extends MedicaidMockDataService {
  protected override async createMockData(): Promise<MockData> {
    const { addWalkthroughAnswers } = await import("./answers");
    return addWalkthroughAnswers(await super.createMockData());
  }
}
