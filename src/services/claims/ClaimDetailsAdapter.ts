import type { Address, ClaimDetails, ClaimServiceLine, GetClaimsDetailsResponse } from "../../types";
import { pick } from "../pick";

/** A claim of the gateway. Any field may be null. */
export interface ClaimDto extends Omit<ClaimDetails["claim"], "eisName" | "isInNetwork"> {
  /** "Y" or "N". */
  inNetwork?: string;
}

interface ServiceLineDto extends Omit<ClaimServiceLine, "pharmacyAddress"> {
  pharmacyAddress?: Address | null;
}

interface ClaimDetailsDto {
  claims?: { claim: ClaimDto; serviceLines?: ServiceLineDto[] | null }[] | null;
}

const noAddress = { city: "", state: "", streetAddress1: "", zipCode: "" };

export const ClaimDetailsAdapter = {
  fromDTO({ claims }: ClaimDetailsDto): GetClaimsDetailsResponse {
    return {
      claimDetails: (claims ?? []).map(({ claim, serviceLines }) => ({
        claim: readClaim(claim),
        serviceLines: (serviceLines ?? []).map((line) => readServiceLine(line)),
      })),
    };
  },
};

function readClaim(dto: ClaimDto): ClaimDetails["claim"] {
  return {
    ...pick(dto, "allowedAmount", "approvedDate", "billedAmount", "claimNumber", "clientPayAmount"),
    ...pick(dto, "coinsuredAmount", "copayAmount", "deductibleAmount", "dob", "doctorName", "endDate", "fillDate"),
    ...pick(dto, "memberName", "memberPaysAmount", "notAllowedAmount", "payAmount", "pharmacyName"),
    ...pick(dto, "planPaysAmount", "prescribedFrom", "receiveDate", "startDate", "status", "statusDescription"),
    eisName: "",
    isInNetwork: dto.inNetwork === "Y",
    type: dto.type,
  };
}

function readServiceLine(dto: ServiceLineDto): ClaimServiceLine {
  return {
    ...pick(dto, "drugSupplyDays", "drugSupplyPills", "numberofRefills", "pharmacyName", "pharmacyPhoneNumber"),
    ...pick(dto, "prescribedBy", "prescribedDrug", "rxNumber"),
    pharmacyAddress: {
      address: pick(dto.pharmacyAddress ?? noAddress, "city", "state", "streetAddress1", "zipCode"),
      id: "",
      name: "",
    },
  };
}
