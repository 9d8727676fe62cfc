import { DRUG_OPT_OUT, FIND_PHYSICIAN } from "../../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../../network/MiddlewareService";
import type { DrugOptOutRequest, FindPhysicianRequest, PrescriberInfo } from "../../types";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { FindPhysicianAdapter } from "./FindPhysicianAdapter";

/** Moves a prescription to home delivery, or keeps it where it is. */
export class HomeDeliveryService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  async drugOptOut(request: DrugOptOutRequest): Promise<ServiceAnswer> {
    const answer = await this.send(DRUG_OPT_OUT.applyParams([["uniqueRxId", request.uniqueRxId]]), request);
    this.eventBus.next({ action: ServiceActions.DRUG_OPT_OUT_COMPLETE });
    return answer;
  }

  async findPhysician(request: FindPhysicianRequest): Promise<PrescriberInfo[]> {
    const physicians = await this.askList(FIND_PHYSICIAN, request);
    return physicians.map((physician) => FindPhysicianAdapter.fromDTO(physician));
  }
}
