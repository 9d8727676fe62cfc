/*
 * Translates addresses between the app's form and the gateway's. Both directions use the pairs of
 * `typesByDto`, so a pair added there works for reading and for writing. A type without a pair
 * comes out as undefined either way, and it is up to the caller to deal with that.
 */
import { type Address, AddressType, type ServerRecord } from "../../types";
import { asFlag, asText, pickTexts } from "../readers";

/** An address as the gateway holds it. Fields that the app doesn't keep are sent as null. */
export interface AddressDto {
  addressType?: string;
  city?: string;
  country?: string | null;
  county?: string | null;
  defaultAddress?: boolean;
  defaultAddressType?: string | null;
  id?: string | null;
  state?: string;
  storeName?: string;
  streetAddress1?: string;
  streetAddress2?: string;
  zipCode?: string;
  zipCodeSuffix?: string | null;
}

/** The gateway has its own texts for some types; the address of a care provider has none. */
const typesByDto: ReadonlyMap<string | undefined, AddressType> = new Map([
  ["ALTERNATE_ADDRESS", AddressType.ALTERNATE_ADDRESS],
  ["HOME_ADDRESS", AddressType.HOME_ADDRESS],
  ["MAILING_ADDRESS", AddressType.MAILING_ADDRESS],
  ["PHARMACY_ADDRESS", AddressType.PHARMACY_ADDRESS],
  ["DEFAULT_ADDRESS", AddressType.PHARMACY_HOME_DELIVERY],
]);
/**
 * Can be reversed without loss because no two texts share a type. `AddressType.PCP` has no entry
 * and gives undefined.
 */
const dtosByType = new Map<unknown, string | undefined>([...typesByDto].map(([dto, type]) => [type, dto]));

export const AddressAdapter = {
  // Cuts the zip code to five digits, so "312011234" goes out as "31201" with a null suffix. A
  // missing default flag is sent as false.
  toDTO(address: Address): AddressDto {
    return {
      addressType: dtosByType.get(address.addressType),
      city: address.city,
      country: null,
      county: null,
      defaultAddress: address.isDefaultAddress ?? false,
      defaultAddressType: null,
      id: address.id ?? null,
      state: address.state,
      storeName: address.storeName ?? "",
      streetAddress1: address.streetAddress1,
      streetAddress2: address.streetAddress2,
      zipCode: address.zipCode?.slice(0, 5),
      zipCodeSuffix: null,
    };
  },

  // Leaves the zip code at full length, unlike `toDTO`, and trims the second street line: "PO Box
  // 103  " becomes "PO Box 103".
  fromDTO(dto: ServerRecord): Address {
    return {
      ...pickTexts(dto, "city", "id", "state", "streetAddress1", "zipCode"),
      addressType: typesByDto.get(asText(dto.addressType)),
      isDefaultAddress: asFlag(dto.defaultAddress),
      storeName: asText(dto.storeName) ?? "",
      streetAddress2: asText(dto.streetAddress2)?.trim() ?? "",
    };
  },
};
