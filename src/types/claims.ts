/*
 * Describes claims at two depths: a list in which each `ClientClaim` groups the rows of one
 * patient, and a details answer in which each `ClaimDetails` pairs one claim with its service
 * lines. Amounts, quantities and refill counts are texts, so code that adds or compares them has
 * to convert them first. The interfaces vanish at compile time and check nothing that the server
 * sends.
 */
import type { PersonInfo } from "./member";
import type { PharmacyInfo } from "./pharmacies";
import type { PrescriberInfo } from "./prescriptions";
import type { ServerRecord } from "./ServerRecord";

/**
 * "Pending" and "Pended" are two separate values. The `status` fields below are plain strings, so
 * the compiler does not hold them to this list.
 */
export enum ClaimStatusType {
  APPROVED = "Approved",
  DENIED = "Denied",
  PENDING = "Pending",
  PENDED = "Pended",
  UNKNOWN = "Unknown",
}

/**
 * A comparison with `MEDICAL` alone misses "Medical Claim", and the short text "Pharmacy" equals
 * no member.
 */
export enum ClaimType {
  MEDICAL = "Medical",
  MEDICAL_ALTERNATE = "Medical Claim",
  PHARMACY = "Pharmacy Claim",
}

/** What a household's pharmacy claim tells of its prescription. */
export interface ClaimedPrescription {
  dispensedQuantity?: string;
  drugInfo?: { dosage?: string; form?: string; name?: string };
  remainingRefills?: string;
  rxNumber?: string;
  supply?: { quantity?: string };
}

export interface ClientMemberClaim {
  allowedAmount?: string;
  billedAmount?: string;
  claimNumber?: string;
  claimSequenceNumber?: string;
  clientPayAmount?: string;
  coinsuredAmount?: string;
  copayAmount?: string;
  doctorName?: string;
  fillDate?: string;
  /**
   * The flags here have three states: a missing one is falsy like `false`, but means that nothing
   * was said.
   */
  isCompound?: boolean;
  isFSAEligible?: boolean;
  isGenericCoinsurance?: boolean;
  isOtherPayer?: boolean;
  isPaidByMedicare?: boolean;
  isZezerMail?: boolean;
  memberPaysAmount?: string;
  notAllowedAmount?: string;
  payAmount?: string;
  /** `network` has a value only outside the plan's own. */
  pharmacy?: PharmacyInfo & { network?: string };
  planPaysAmount?: string;
  planSavingsAmount?: string;
  prescriber?: PrescriberInfo;
  prescription?: ClaimedPrescription;
  status?: string;
  type?: string;
  useGeneric?: boolean;
  useMail?: boolean;
  usePrefer?: boolean;
}

export interface ClientClaim {
  /**
   * Required, but may be empty, so the first row still needs a check.
   */
  memberClaims: ClientMemberClaim[];
  memberUid?: string;
  patient: PersonInfo;
  relationshipCode?: string;
  statusDescription?: string;
  type?: string;
}

export type GetClaimsRequest = ServerRecord;

/** Both are "YYYY-MM-DD". */
export interface GetClaimsSummaryRequest {
  /**
   * Texts of this form sort as dates do, because the parts run from year to day with leading
   * zeros: "2024-02-01" is less than "2024-11-30".
   */
  endDate: string;
  startDate: string;
}

export interface GetClaimsResponse {
  claims: ClientClaim[];
}

export interface GetClaimDetailsRequest {
  claimId: string;
}

export interface ClaimServiceLine {
  drugSupplyDays?: string;
  drugSupplyPills?: string;
  numberofRefills?: string;
  pharmacyAddress?: PharmacyInfo;
  pharmacyName?: string;
  pharmacyPhoneNumber?: string;
  prescribedBy?: string;
  prescribedDrug?: string;
  rxNumber?: string;
}

export interface ClaimDetails {
  /**
   * The object itself is required while its fields are not: `claim.status` can be read without a
   * check on `claim`, but may give undefined.
   */
  claim: {
    allowedAmount?: string;
    approvedDate?: string;
    billedAmount?: string;
    claimNumber?: string;
    clientPayAmount?: string;
    coinsuredAmount?: string;
    copayAmount?: string;
    deductibleAmount?: string;
    dob?: string;
    doctorName?: string;
    eisName?: string;
    endDate?: string;
    fillDate?: string;
    /**
     * `!isInNetwork` also holds when the field is missing; compare with `false` to find claims
     * known to be outside.
     */
    isInNetwork?: boolean;
    memberName?: string;
    memberPaysAmount?: string;
    notAllowedAmount?: string;
    payAmount?: string;
    pharmacyName?: string;
    planPaysAmount?: string;
    prescribedFrom?: string;
    receiveDate?: string;
    startDate?: string;
    status?: string;
    statusDescription?: string;
    type?: string;
  };
  serviceLines: ClaimServiceLine[];
}

export interface GetClaimsDetailsResponse {
  claimDetails: ClaimDetails[];
}
