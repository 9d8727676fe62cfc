import { type Address, AddressType, type MemberProfile } from "../../types";
import { MiddlewareTypes } from "../../types/middleware";
import { pick } from "../pick";

const { ContactInfoSubType } = MiddlewareTypes;

export const MemberProfileAdapter = {
  fromDTO(answer: MiddlewareTypes.GetProfileDetailsResponse): MemberProfile {
    const { accountRecoveryNumber } = answer;
    const { alternate, home, mailing, pharmacy } = answer.addresses ?? {};
    const provider = answer.primaryCareProvider ?? {};
    return {
      ...pick(answer, "firstName", "lastName", "renewalDate", "tobaccoStatus", "under18"),
      accountRecoveryNumber: {
        phoneNumber: accountRecoveryNumber?.phoneNumber,
        phoneType: readPhoneType(accountRecoveryNumber?.type),
      },
      addresses: {
        alternate: alternate ? readAddress(AddressType.ALTERNATE_ADDRESS, alternate) : undefined,
        home: readAddress(AddressType.HOME_ADDRESS, home),
        mailing: readAddress(AddressType.MAILING_ADDRESS, mailing),
        pharmacy: pharmacy ? readAddress(AddressType.PHARMACY_ADDRESS, pharmacy) : undefined,
      },
      email: answer.emailAddresses?.primary,
      hcId: answer.hcid,
      phoneNumber: answer.phoneNumbers?.primary,
      primaryProviderInfo: {
        ...pick(provider, "lockedIn", "name", "phoneExtension", "phoneNumber"),
        address: readAddress(AddressType.PCP, provider.address),
      },
    };
  },
};

/** The profile's addresses already have the app's field names, unlike those that the pharmacy delivers to. */
function readAddress(addressType: AddressType, address?: Address | null): Address {
  return { ...address, addressType, county: address?.county ?? "", zipCodeSuffix: address?.zipCodeSuffix ?? "" };
}

function readPhoneType(type?: string) {
  if (!type || Object.hasOwn(ContactInfoSubType, type)) return type;
  console.warn(`no mappings found for OTP Sub Type ${type}`);
  return undefined;
}
