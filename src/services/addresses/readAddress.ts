import { type Address, AddressType, type ServerRecord } from "../../types";
import { asFlag, asOneOf, pickNumbers, pickTexts } from "../readers";

/** An address that comes with the app's own field names. `AddressAdapter` reads those of the pharmacy. */
export const readAddress = (dto: ServerRecord): Address => ({
  ...pickTexts(dto, "city", "county", "id", "state", "storeName", "zipCode", "zipCodeSuffix"),
  ...pickTexts(dto, "streetAddress1", "streetAddress2", "streetAddress3"),
  ...pickNumbers(dto, "latitude", "longitude"),
  addressType: asOneOf(AddressType, dto.addressType),
  isDefaultAddress: asFlag(dto.isDefaultAddress),
});
