/**
 * Holds the shape of an address and of the check made on one. The enum's values are what the data
 * carries and often differ from the member names, such as "PBM" for `PHARMACY_ADDRESS`, so compare
 * with the member, not its name.
 */
export enum AddressType {
  ALTERNATE_ADDRESS = "ALTERNATE_ADDRESS",
  HOME_ADDRESS = "HOME",
  MAILING_ADDRESS = "MAILING_ADDRESS",
  PCP = "PCP",
  PHARMACY_ADDRESS = "PBM",
  PHARMACY_HOME_DELIVERY = "DEFAULT_ADDRESS",
}

export interface Address {
  addressType?: AddressType | null;
  city?: string;
  county?: string;
  /** Absent for an address that the gateway doesn't hold yet. */
  id?: string;
  isDefaultAddress?: boolean | null;
  latitude?: number;
  longitude?: number;
  state?: string;
  storeName?: string;
  streetAddress1?: string;
  streetAddress2?: string;
  streetAddress3?: string;
  zipCode?: string;
  zipCodeSuffix?: string;
}

/**
 * The address goes out as it is, with no wrapper around it.
 */
export type ValidateAddressRequest = Address;

export interface ValidateAddressResponse {
  isPOBox?: boolean;
  validated?: boolean;
  validationDescription?: string;
}
