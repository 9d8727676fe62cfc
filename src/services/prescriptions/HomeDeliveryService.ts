import { DRUG_OPT_OUT, FIND_PHYSICIAN } from "../../network/endpoints";
import type { ServiceAnswer } from "../../network/MiddlewareService";
import type { DrugOptOutRequest, FindPhysicianRequest, PrescriberInfo } from "../../types";
import { AbstractService } from "../AbstractService";
import { FindPhysicianAdapter, type PhysicianDto } from "./FindPhysicianAdapter";

/** Moves a prescription to home delivery, or keeps it where it is. */
export class HomeDeliveryService extends AbstractService {
  drugOptOut(request: DrugOptOutRequest): Promise<ServiceAnswer> {
    return this.send(DRUG_OPT_OUT.applyParams([["uniqueRxId", request.uniqueRxId]]), request);
  }

  async findPhysician(request: FindPhysicianRequest): Promise<PrescriberInfo[]> {
    const physicians = await this.ask<PhysicianDto[]>(FIND_PHYSICIAN, request);
    return physicians.map((physician) => FindPhysicianAdapter.fromDTO(physician));
  }
}
