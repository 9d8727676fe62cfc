/*
 * Asks the gateway whether an order can go to an address, and reads the verdict field by field
 * from the answer.
 */
import { _omit } from "../../app/shared/values";
import { VALIDATE_SPECIALTY_ORDER } from "../../network/endpoints";
import type { ValidateSpecialtyOrderRequest, ValidateSpecialtyOrderResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { pickFlags, pickTexts } from "../readers";

/** Tells whether the specialty pharmacy can send an order to an address. */
export class ValidateSpecialtyOrderService extends AbstractService {
  /**
   * `address` is required: reading its state throws before anything is sent. For a pickup in "GA"
   * the body has `pickUpStoreState` "GA" and no `shippingAddressState`.
   */
  async validateSpecialtyOrder({
    address,
    isDeliveryAddress,
    rxNumbers,
  }: ValidateSpecialtyOrderRequest): Promise<ValidateSpecialtyOrderResponse> {
    const answer = await this.ask(VALIDATE_SPECIALTY_ORDER, {
      defaultAddressState: address.state,
      [isDeliveryAddress ? "shippingAddressState" : "pickUpStoreState"]: address.state,
      rxNumbers,
      validateAddress: _omit(address, "addressType", "id", "isDefaultAddress", "latitude", "longitude", "storeName"),
    });
    return { ...pickFlags(answer, "isPOBox", "isValidated"), ...pickTexts(answer, "validationDescription") };
  }
}
