/*
 * Turns the gateway's nested profile answer into the flat profile that the app uses. Missing
 * groups such as `addresses` are read as empty records, so a sparse answer gives undefined fields
 * instead of an error.
 */
import { type Address, AddressType, type MemberProfile, type ServerRecord } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";
import { readAddress } from "../addresses/readAddress";
import { asFlag, asRecord, asText, ifRecord, pickFlags, pickTexts } from "../readers";

const { ContactInfoSubType } = MiddlewareTypes;

export const MemberProfileAdapter = {
  fromDTO(answer: ServerRecord): MemberProfile {
    const recovery = pickTexts(answer.accountRecoveryNumber, "phoneNumber", "type");
    // Home and mailing always become an address, if need be one with hardly any content. Alternate
    // and pharmacy go through `ifRecord`, so a caller must expect them to be absent.
    const { alternate, home, mailing, pharmacy } = asRecord(answer.addresses);
    const provider = asRecord(answer.primaryCareProvider);
    return {
      ...pickTexts(answer, "firstName", "lastName", "renewalDate"),
      ...pickFlags(answer, "tobaccoStatus", "under18"),
      accountRecoveryNumber: { phoneNumber: recovery.phoneNumber, phoneType: readPhoneType(recovery.type) },
      addresses: {
        alternate: ifRecord(alternate, (dto) => readProfileAddress(AddressType.ALTERNATE_ADDRESS, dto)),
        home: readProfileAddress(AddressType.HOME_ADDRESS, home),
        mailing: readProfileAddress(AddressType.MAILING_ADDRESS, mailing),
        pharmacy: ifRecord(pharmacy, (dto) => readProfileAddress(AddressType.PHARMACY_ADDRESS, dto)),
      },
      email: asText(asRecord(answer.emailAddresses).primary),
      hcId: asText(answer.hcid),
      phoneNumber: asText(asRecord(answer.phoneNumbers).primary),
      primaryProviderInfo: {
        ...pickTexts(provider, "name", "phoneExtension", "phoneNumber"),
        address: readProfileAddress(AddressType.PCP, provider.address),
        lockedIn: asFlag(provider.lockedIn),
      },
    };
  },
};

function readProfileAddress(addressType: AddressType, dto: unknown): Address {
  const address = readAddress(asRecord(dto));
  // The type comes from the place in the profile, and the two optional parts become empty strings
  // instead of undefined.
  return { ...address, addressType, county: address.county ?? "", zipCodeSuffix: address.zipCodeSuffix ?? "" };
}

function readPhoneType(type?: string) {
  // A missing type passes without a warning. A known one is a key of the enumeration and is
  // returned as that key, not as its value.
  if (!type || Object.hasOwn(ContactInfoSubType, type)) return type;
  console.warn(`no mappings found for OTP Sub Type ${type}`);
  return undefined;
}
