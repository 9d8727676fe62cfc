import { VALIDATE_SPECIALTY_ORDER } from "../../network/endpoints";
import type { ValidateSpecialtyOrderRequest, ValidateSpecialtyOrderResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ValidateSpecialtyOrderAdapter } from "./ValidateSpecialtyOrderAdapter";

/** Tells whether the specialty pharmacy can send an order to an address. */
export class ValidateSpecialtyOrderService extends AbstractService {
  async validateSpecialtyOrder(request: ValidateSpecialtyOrderRequest): Promise<ValidateSpecialtyOrderResponse> {
    return ValidateSpecialtyOrderAdapter.fromDTO(
      await this.ask(VALIDATE_SPECIALTY_ORDER, ValidateSpecialtyOrderAdapter.toDTO(request)),
    );
  }
}
