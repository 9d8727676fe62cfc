import type { ClientClaim, ClientMemberClaim, GetClaimsResponse } from "../../types";
import { pick } from "../pick";
import type { ClaimDto } from "./ClaimDetailsAdapter";

const amountOf = (text?: string | null) => (text ? Number.parseFloat(text) : 0);

/** Gives the gateway's claims the form that the claim screens share with other plans. */
export const ClaimsSummaryAdapter = {
  fromDTO({ claims }: { claims?: ClaimDto[] | null }): GetClaimsResponse {
    return { claims: (claims ?? []).map((dto) => readClaim(dto)) };
  },
};

function readClaim(dto: ClaimDto): ClientClaim {
  return {
    ...pick(dto, "statusDescription", "type"),
    memberClaims: [readMemberClaim(dto)],
    memberUid: dto.claimNumber,
    patient: { dob: dto.dob, firstName: dto.memberName, lastName: "" },
    relationshipCode: "",
  };
}

function readMemberClaim(dto: ClaimDto): ClientMemberClaim {
  return {
    ...pick(dto, "allowedAmount", "billedAmount", "claimNumber", "coinsuredAmount", "copayAmount", "doctorName"),
    ...pick(dto, "notAllowedAmount", "planPaysAmount", "type"),
    claimSequenceNumber: "",
    clientPayAmount: dto.allowedAmount,
    fillDate: dto.startDate,
    isCompound: false,
    isFSAEligible: false,
    isGenericCoinsurance: false,
    isOtherPayer: false,
    isPaidByMedicare: false,
    isZezerMail: false,
    memberPaysAmount: dto.memberPaysAmount || "0",
    payAmount: dto.billedAmount,
    pharmacy: {
      address: { city: "", state: "", streetAddress1: "", zipCode: "" },
      id: "",
      name: dto.pharmacyName,
    },
    planSavingsAmount: calculatePlanSavingsAmount(dto),
    prescriber: { firstName: "", fullName: dto.prescribedFrom, lastName: "" },
    status: dto.statusDescription,
    useGeneric: false,
    useMail: false,
    usePrefer: false,
  };
}

/** What the member does not pay of the bill. */
function calculatePlanSavingsAmount({ billedAmount, memberPaysAmount }: ClaimDto): string {
  const savings = amountOf(billedAmount) - amountOf(memberPaysAmount);
  return String(Number(savings.toFixed(2)));
}
