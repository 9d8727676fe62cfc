/*
 * Opts a drug out of home delivery and searches for physicians. The opt-out is announced on the
 * event bus, and PrescriptionService listens for that action to mark its prescriptions stale. The
 * search changes nothing, so it publishes no event and only maps each record through the adapter.
 */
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

  /**
   * The prescription's id goes into the endpoint's parameters as well as into the body, which is
   * the whole request. The gateway's answer is returned to the caller.
   */
  drugOptOut(request: DrugOptOutRequest): Promise<ServiceAnswer> {
    const optingOut = this.send(DRUG_OPT_OUT.applyParams([["uniqueRxId", request.uniqueRxId]]), request);
    return this.write(optingOut, () => this.eventBus.next({ action: ServiceActions.DRUG_OPT_OUT_COMPLETE }));
  }

  async findPhysician(request: FindPhysicianRequest): Promise<PrescriberInfo[]> {
    const physicians = await this.askList(FIND_PHYSICIAN, request);
    return physicians.map((physician) => FindPhysicianAdapter.fromDTO(physician));
  }
}
