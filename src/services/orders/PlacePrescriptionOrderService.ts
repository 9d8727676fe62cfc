import { PLACE_ORDER } from "../../network/endpoints";
import type { MiddlewareService, ServiceAnswer } from "../../network/MiddlewareService";
import { AbstractService } from "../AbstractService";
import { type EventBus, ServiceActions } from "../ServiceActions";
import { MedicaidPrescriptionOrderAdapter, type PrescriptionOrderRequest } from "./MedicaidPrescriptionOrderAdapter";

/** Orders what the prescription cart holds. */
export class PlacePrescriptionOrderService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly eventBus: EventBus,
  ) {
    super(middlewareService);
  }

  /** The answer's body text tells which prescriptions were ordered and which failed. */
  async placePrescriptionOrder(order: PrescriptionOrderRequest): Promise<ServiceAnswer> {
    const answer = await this.send(PLACE_ORDER, MedicaidPrescriptionOrderAdapter.toDTO(order));
    this.eventBus.next({ action: ServiceActions.PLACE_ORDER_COMPLETE });
    return answer;
  }
}
