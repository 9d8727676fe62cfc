import { VALIDATE_SPECIALTY_ORDER } from "../../network/endpoints";
import type { MiddlewareService } from "../../network/MiddlewareService";
import type { ValidateSpecialtyOrderRequest, ValidateSpecialtyOrderResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import type { ValidateSpecialtyOrderAdapter } from "./ValidateSpecialtyOrderAdapter";

/** Tells whether the specialty pharmacy can send an order to an address. */
export class ValidateSpecialtyOrderService extends AbstractService {
  constructor(
    middlewareService: MiddlewareService,
    private readonly adapter: ValidateSpecialtyOrderAdapter,
  ) {
    super(middlewareService);
  }

  async validateSpecialtyOrder(request: ValidateSpecialtyOrderRequest): Promise<ValidateSpecialtyOrderResponse> {
    return this.adapter.fromDTO(await this.ask(VALIDATE_SPECIALTY_ORDER, this.adapter.toDTO(request)));
  }
}
