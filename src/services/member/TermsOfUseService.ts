import { GET_TOU_ACCEPTANCE, UPDATE_TOU_ACCEPTANCE } from "../../network/endpoints";
import type { TermsOfUseAcceptance } from "../../types";
import { AbstractService } from "../AbstractService";

export const TermsOfUseAcceptanceAdapter = {
  fromDTO({ consentStatus }: TermsOfUseAcceptance): TermsOfUseAcceptance {
    return { consentStatus };
  },
};

export class TermsOfUseService extends AbstractService {
  async getTermsOfUseAcceptance(): Promise<TermsOfUseAcceptance> {
    return TermsOfUseAcceptanceAdapter.fromDTO(await this.ask(GET_TOU_ACCEPTANCE));
  }

  updateTermsOfUseAcceptance(memberUid: string) {
    return this.send(UPDATE_TOU_ACCEPTANCE, { memberUid });
  }
}
