/*
 * Supplies a partner's drawer with the programs content and turns its three actions, going on to
 * the site, calling and writing, into requests to `ssoNavigate`.
 */
import { LoadingViewModel, type LoadState } from "../../core/LoadingViewModel";
import type { VendorProgram } from "../../model/programs/Program";
import type { ProgramsContent } from "../../model/programs/ProgramsContent";
import { SsoType } from "../../model/SsoPayload";
import { getCallablePhoneNumber } from "../../utils/phoneNumbers";
import { getVendorSsoPayload } from "./ssoPayloads";

interface State extends LoadState {
  cmsContent?: ProgramsContent;
}

export class ProgramBottomDrawerViewModel extends LoadingViewModel<State> {
  getInitialState(): State {
    return { loading: true };
  }

  load() {
    return this.request(async () => ({ cmsContent: await this.services.programsContentService.getContent() }));
  }

  onPressContinue(program: VendorProgram, content?: ProgramsContent) {
    // An empty link becomes undefined here, because `getVendorSsoPayload` falls back to the
    // content's address with `??`, which would keep an empty text.
    const payload = getVendorSsoPayload(program, content, program.link || undefined);
    this.engagement.ssoNavigate(payload ?? {});
  }

  onPressCall({ contact }: VendorProgram) {
    // The first contact alone counts; a partner without contacts passes undefined on.
    const phone = getCallablePhoneNumber(contact?.[0]?.phone_num);
    this.engagement.ssoNavigate({ additionalParams: { phone }, ssoType: SsoType.CallLink });
  }

  onPressEmail({ email }: VendorProgram) {
    this.engagement.ssoNavigate({ additionalParams: { email }, ssoType: SsoType.EmailLink });
  }
}
