/*
 * Shapes the request that checks an order's address, and cuts the answer down to three fields.
 */
import { _omit } from "../../app/shared/values";
import type { ValidateSpecialtyOrderRequest, ValidateSpecialtyOrderResponse } from "../../types";
import { pick } from "../pick";

export const ValidateSpecialtyOrderAdapter = {
  // The state goes out twice: as the default, and under a key that depends on delivery or pickup.
  toDTO({ address, isDeliveryAddress, rxNumbers }: ValidateSpecialtyOrderRequest) {
    return {
      defaultAddressState: address.state,
      [isDeliveryAddress ? "shippingAddressState" : "pickUpStoreState"]: address.state,
      rxNumbers,
      validateAddress: _omit(address, "addressType", "id", "isDefaultAddress", "latitude", "longitude", "storeName"),
    };
  },

  fromDTO(answer: ValidateSpecialtyOrderResponse): ValidateSpecialtyOrderResponse {
    return pick(answer, "isPOBox", "isValidated", "validationDescription");
  },
};
