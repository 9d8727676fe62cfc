import { GET_TOU_ACCEPTANCE, UPDATE_TOU_ACCEPTANCE } from "../../network/endpoints";
import type { TermsOfUseAcceptance } from "../../types";
import { AbstractService } from "../AbstractService";

export class TermsOfUseService extends AbstractService {
  async getTermsOfUseAcceptance(): Promise<TermsOfUseAcceptance> {
    const { consentStatus } = await this.ask<TermsOfUseAcceptance>(GET_TOU_ACCEPTANCE);
    return { consentStatus };
  }

  updateTermsOfUseAcceptance(memberUid: string) {
    return this.send(UPDATE_TOU_ACCEPTANCE, { memberUid });
  }
}
