import { type PharmacyInfo, PharmacyLevelIndicator, type ServerRecord } from "../../types";
import { AddressAdapter } from "../addresses/AddressAdapter";
import { readAddress } from "../addresses/readAddress";
import { asFlag, asOneOf, asRecord, asText, ifList, ifRecord, pickFlags, pickNumbers, pickTexts } from "../readers";

export const PharmacyAdapter = {
  fromFindPharmaciesDTO(dto: ServerRecord): PharmacyInfo {
    return {
      ...readCommon(dto),
      address: {
        ...AddressAdapter.fromDTO(asRecord(dto.addressDetails)),
        ...pickNumbers(dto, "latitude", "longitude"),
        streetAddress1: asText(dto.address),
      },
      id: asText(dto.storeId) ?? "",
      name: asText(dto.pharmacyName),
      npi: asText(dto.npiNumber) ?? "",
      stateLicenseNumber: asText(dto.stateLicense),
    };
  },

  /** The general form of a pharmacy that a search has found. */
  fromDTO(dto: ServerRecord): PharmacyInfo {
    const address = ifRecord(dto.addressDetails, AddressAdapter.fromDTO);
    return {
      ...PharmacyAdapter.fromFindPharmaciesDTO(dto),
      address: { ...address, ...pickNumbers(dto, "latitude", "longitude") },
      id: address?.id,
      preferred: asFlag(dto.preferredPharmacy),
      storeNumber: asText(dto.pharmacyNumber),
      type: asText(dto.dispenseType),
    };
  },

  /** A pharmacy that comes with the app's own field names, such as the member's favourite. */
  fromOwnForm(dto: ServerRecord): PharmacyInfo {
    return {
      ...readCommon(dto),
      ...pickTexts(dto, "dispenseTypeDescription", "dispenseTypeName", "id", "name", "ncpdp", "npi"),
      ...pickTexts(dto, "stateLicenseNumber", "storeNumber", "type", "websiteUrl"),
      address: ifRecord(dto.address, readAddress),
      levelIndicator: asOneOf(PharmacyLevelIndicator, dto.levelIndicator),
      preferred: asFlag(dto.preferred),
    };
  },
};

/** What has the same name in every form of a pharmacy. */
const readCommon = (dto: ServerRecord): PharmacyInfo => ({
  ...pickTexts(dto, "distance", "phoneNumber"),
  features: ifList(dto.features, asText),
  hoursOfOperation: ifRecord(dto.hoursOfOperation, (hours) => ({
    ...pickTexts(hours, "monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday"),
    ...pickFlags(hours, "open24Hours", "open24hours", "open7Days"),
  })),
  spokenLanguages: ifList(dto.spokenLanguages, asText),
});
