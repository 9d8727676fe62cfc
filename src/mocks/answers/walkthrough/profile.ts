/*
 * Answers the requests that read and edit the member's profile and addresses, from sample data
 * held in module state. A saved recovery number changes the object that `getMemberProfile` hands
 * out, and a saved address changes the shared address list, so later reads see both edits.
 */
import { sampleSignIn } from "../../sampleSignIn";
import { type AddressRecord, MOCK_GET_ADDRESSES } from "../fixtures/addresses";
import { MOCK_GET_MEMBER_PROFILE } from "../fixtures/member";
import type { JsonRecord } from "../MockData";
import { addMockAddress } from "../mutators/addresses";
import { writtenOn } from "../writtenOn";

const { accountRecoveryNumber, email, hcId, primaryProviderInfo, ...profile } = MOCK_GET_MEMBER_PROFILE;
const { phoneNumber, phoneType } = accountRecoveryNumber;

/** The sample profile under the gateway's own field names. */
const memberProfile: JsonRecord = {
  ...profile,
  accountRecoveryNumber: { phoneNumber, type: phoneType },
  emailAddresses: { primary: email },
  hcid: hcId,
  phoneNumbers: { primary: phoneNumber },
  primaryCareProvider: { ...primaryProviderInfo, phoneNumber: "5155550120" },
};

export function saveRecoveryNumber(body: string): void {
  const { subType, value } = JSON.parse(body);
  // `phoneNumbers.primary` was filled from the same number at load and isn't touched here.
  memberProfile.accountRecoveryNumber = { phoneNumber: value, type: subType };
}

/** A renewal that is due is two weeks away. */
export const getMemberProfile = () =>
  sampleSignIn.isRenewalDue ? { ...memberProfile, renewalDate: writtenOn("2020-03-01", "2020-03-15") } : memberProfile;

/** A member has one address of each type, and one default address. */
export function saveAddress(body: string): void {
  const address: AddressRecord = JSON.parse(body);
  // Must come before the assignment below: a known address that becomes the default loses its flag
  // here and gets it back from `address`.
  if (address.defaultAddress) for (const other of MOCK_GET_ADDRESSES) other.defaultAddress = false;
  const known = MOCK_GET_ADDRESSES.find(({ addressType }) => addressType === address.addressType);
  // The id comes last so that the known one wins over an id in the request.
  if (known) Object.assign(known, address, { id: known.id });
  else addMockAddress(body, MOCK_GET_ADDRESSES);
}
