/*
 * Fits the flat claims of the gateway's summary into the nested form of a household's claims.
 * Fields the summary doesn't bring are filled with empty texts or false.
 */
import type { ClientClaim, ClientMemberClaim, GetClaimsResponse, ServerRecord } from "../../types";
import { asRecords, asText, pickTexts } from "../readers";

/**
 * A null or empty amount counts as 0, so a bill without a member's share is saved in full.
 */
const amountOf = (amount: unknown) => Number.parseFloat(asText(amount) || "0");

/** Gives the gateway's claims the form that the claim screens share with other plans. */
export const ClaimsSummaryAdapter = {
  fromDTO({ claims }: ServerRecord): GetClaimsResponse {
    return { claims: asRecords(claims).map(readClaim) };
  },
};

/**
 * Makes an entry for each claim, not for each member: the claim number serves as `memberUid`, and
 * the whole name goes into `firstName`.
 */
function readClaim(dto: ServerRecord): ClientClaim {
  return {
    ...pickTexts(dto, "statusDescription", "type"),
    memberClaims: [readMemberClaim(dto)],
    memberUid: asText(dto.claimNumber),
    patient: { dob: asText(dto.dob), firstName: asText(dto.memberName), lastName: "" },
    relationshipCode: "",
  };
}

/**
 * Several fields change their name on the way: the billed amount becomes `payAmount`, the allowed
 * one `clientPayAmount`.
 */
function readMemberClaim(dto: ServerRecord): ClientMemberClaim {
  return {
    ...pickTexts(dto, "allowedAmount", "billedAmount", "claimNumber", "coinsuredAmount", "copayAmount", "doctorName"),
    ...pickTexts(dto, "notAllowedAmount", "planPaysAmount", "type"),
    claimSequenceNumber: "",
    clientPayAmount: asText(dto.allowedAmount),
    fillDate: asText(dto.startDate),
    isCompound: false,
    isFSAEligible: false,
    isGenericCoinsurance: false,
    isOtherPayer: false,
    isPaidByMedicare: false,
    isZezerMail: false,
    memberPaysAmount: asText(dto.memberPaysAmount) || "0",
    payAmount: asText(dto.billedAmount),
    pharmacy: {
      address: { city: "", state: "", streetAddress1: "", zipCode: "" },
      id: "",
      name: asText(dto.pharmacyName),
    },
    planSavingsAmount: calculatePlanSavingsAmount(dto),
    prescriber: { firstName: "", fullName: asText(dto.prescribedFrom), lastName: "" },
    status: asText(dto.statusDescription),
    useGeneric: false,
    useMail: false,
    usePrefer: false,
  };
}

/** What the member does not pay of the bill. */
function calculatePlanSavingsAmount({ billedAmount, memberPaysAmount }: ServerRecord): string {
  const savings = amountOf(billedAmount) - amountOf(memberPaysAmount);
  // Rounds away the error of binary fractions: 100.10 less 0.20 gives 99.89999999999999, which
  // becomes "99.90" and then "99.9". Going through `Number` drops trailing zeros, so 244.50 ends
  // as "244.5".
  return String(Number(savings.toFixed(2)));
}
