import type { Address, HoursOfOperation, PharmacyInfo } from "../../types";
import { AddressAdapter, type AddressDto } from "../addresses/AddressAdapter";
import { pick } from "../pick";

/** A pharmacy of a search, as far as the app reads it. */
export interface PharmacyDto {
  /** The street line. */
  address?: string;
  addressDetails?: AddressDto | null;
  distance?: number;
  features?: string[];
  hoursOfOperation?: HoursOfOperation;
  latitude?: number;
  longitude?: number;
  npiNumber?: number;
  pharmacyName?: string;
  phoneNumber?: string;
  spokenLanguages?: string[];
  stateLicense?: string;
  storeId?: number;
}

export const PharmacyAdapter = {
  fromFindPharmaciesDTO(dto: PharmacyDto): PharmacyInfo {
    const address: Address = {
      ...AddressAdapter.fromDTO(dto.addressDetails ?? {}),
      ...pick(dto, "latitude", "longitude"),
      streetAddress1: dto.address,
    };
    return {
      ...pick(dto, "features", "hoursOfOperation", "phoneNumber", "spokenLanguages"),
      address,
      distance: dto.distance?.toString(),
      id: dto.storeId?.toString() ?? "",
      name: dto.pharmacyName,
      npi: dto.npiNumber?.toString() ?? "",
      stateLicenseNumber: dto.stateLicense,
    };
  },
};
