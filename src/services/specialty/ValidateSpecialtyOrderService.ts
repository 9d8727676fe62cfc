import { _omit } from "../../app/shared/values";
import { VALIDATE_SPECIALTY_ORDER } from "../../network/endpoints";
import type { ValidateSpecialtyOrderRequest, ValidateSpecialtyOrderResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { pick } from "../pick";

/** Tells whether the specialty pharmacy can send an order to an address. */
export class ValidateSpecialtyOrderService extends AbstractService {
  async validateSpecialtyOrder({
    address,
    isDeliveryAddress,
    rxNumbers,
  }: ValidateSpecialtyOrderRequest): Promise<ValidateSpecialtyOrderResponse> {
    const answer = await this.ask<ValidateSpecialtyOrderResponse>(VALIDATE_SPECIALTY_ORDER, {
      defaultAddressState: address.state,
      [isDeliveryAddress ? "shippingAddressState" : "pickUpStoreState"]: address.state,
      rxNumbers,
      validateAddress: _omit(address, "addressType", "id", "isDefaultAddress", "latitude", "longitude", "storeName"),
    });
    return pick(answer, "isPOBox", "isValidated", "validationDescription");
  }
}
