/*
 * Turns on device answers for three more requests on top of the base set.
 */
import { GET_ATTACHMENT, SAVE_ATTACHMENT, type ServiceEndpoint, UPDATE_MESSAGE } from "../network/endpoints";
import { MockDataServiceConfigUI } from "./MockDataServiceConfigUI";

export class MedicaidMockDataServiceConfig extends MockDataServiceConfigUI {
  protected override createMockConfig(extraEntries: [ServiceEndpoint, boolean][]): Map<ServiceEndpoint, boolean> {
    // These flags are set after the extra entries, so they win: [GET_ATTACHMENT, false] passed in
    // still ends as true.
    return super
      .createMockConfig(extraEntries)
      .set(GET_ATTACHMENT, true)
      .set(UPDATE_MESSAGE, true)
      .set(SAVE_ATTACHMENT, true);
  }
}
