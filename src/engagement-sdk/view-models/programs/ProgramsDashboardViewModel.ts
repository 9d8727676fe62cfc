/*
 * Shows the program list uncut, as it sets no `limit`, and can open a partner's site directly.
 */
import type { VendorProgram } from "../../model/programs/Program";
import type { ProgramsContent } from "../../model/programs/ProgramsContent";
import { ProgramListViewModel } from "./ProgramListViewModel";
import { getVendorSsoPayload } from "./ssoPayloads";

export class ProgramsDashboardViewModel extends ProgramListViewModel {
  /** Goes to a partner that needs no drawer. */
  onPressContinue(vendor: VendorProgram, content?: ProgramsContent) {
    // For a sign-on, a missing link falls back to the content's address.
    const payload = getVendorSsoPayload(vendor, content, vendor.link);
    this.engagement.ssoNavigate(payload ?? {});
  }
}
