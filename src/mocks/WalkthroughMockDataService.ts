import type { MockData } from "./answers/MockData";
import { MockDataServiceUI } from "./MockDataServiceUI";

/** Answers every request that a screen of the app sends. */
export class WalkthroughMockDataService extends MockDataServiceUI {
  protected override async createMockData(): Promise<MockData> {
    const { getWalkthroughMockData } = await import("./answers");
    return getWalkthroughMockData();
  }
}
