/*
 * Swaps in the Medicaid sample answers, importing them only when the base class first needs data.
 */
import type { MockData } from "./answers/MockData";
import { MockDataServiceUI } from "./MockDataServiceUI";

export class MedicaidMockDataService extends MockDataServiceUI {
  protected override async createMockData(): Promise<MockData> {
    const { getMedicaidMockData } = await import("./answers");
    return getMedicaidMockData();
  }
}
