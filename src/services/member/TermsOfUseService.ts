/*
 * Reads and records the member's consent to the terms of use. Nothing is kept here between the
 * calls, so a read after an update asks again.
 */
import { GET_TOU_ACCEPTANCE, UPDATE_TOU_ACCEPTANCE } from "../../network/endpoints";
import type { TermsOfUseAcceptance } from "../../types";
import { AbstractService } from "../AbstractService";
import { pickFlags } from "../readers";

export class TermsOfUseService extends AbstractService {
  async getTermsOfUseAcceptance(): Promise<TermsOfUseAcceptance> {
    return pickFlags(await this.ask(GET_TOU_ACCEPTANCE), "consentStatus");
  }

  updateTermsOfUseAcceptance(memberUid: string) {
    return this.send(UPDATE_TOU_ACCEPTANCE, { memberUid });
  }
}
