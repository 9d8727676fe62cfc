/*
 * Turns the gateway's claim details into the form the app shows, one claim with its service lines
 * at a time. Only the named fields are taken over, so a new field of the gateway stays out until
 * it is listed here.
 */
import type { ClaimDetails, ClaimServiceLine, GetClaimsDetailsResponse, ServerRecord } from "../../types";
import { asRecord, asRecords, asText, ifRecord, pickTexts, requireRecord } from "../readers";

/**
 * Stands in only when a service line has no address at all. One that has just a city keeps just
 * the city.
 */
const noAddress = { city: "", state: "", streetAddress1: "", zipCode: "" };

export const ClaimDetailsAdapter = {
  fromDTO({ claims }: ServerRecord): GetClaimsDetailsResponse {
    return {
      claimDetails: asRecords(claims).map(({ claim, serviceLines }) => ({
        claim: readClaim(requireRecord(claim)),
        serviceLines: asRecords(serviceLines).map(readServiceLine),
      })),
    };
  },
};

/**
 * Only a capital "Y" counts as in network; "y" or a missing value gives false.
 */
function readClaim(dto: ServerRecord): ClaimDetails["claim"] {
  return {
    ...pickTexts(dto, "allowedAmount", "approvedDate", "billedAmount", "claimNumber", "clientPayAmount"),
    ...pickTexts(dto, "coinsuredAmount", "copayAmount", "deductibleAmount", "dob", "doctorName", "endDate", "fillDate"),
    ...pickTexts(dto, "memberName", "memberPaysAmount", "notAllowedAmount", "payAmount", "pharmacyName"),
    ...pickTexts(dto, "planPaysAmount", "prescribedFrom", "receiveDate", "startDate", "status", "statusDescription"),
    eisName: "",
    isInNetwork: dto.inNetwork === "Y",
    type: asText(dto.type),
  };
}

/**
 * The address sits one level deeper than in the gateway's answer, beside an empty id and name.
 */
function readServiceLine(dto: ServerRecord): ClaimServiceLine {
  return {
    ...pickTexts(dto, "drugSupplyDays", "drugSupplyPills", "numberofRefills", "pharmacyName", "pharmacyPhoneNumber"),
    ...pickTexts(dto, "prescribedBy", "prescribedDrug", "rxNumber"),
    pharmacyAddress: {
      address: pickTexts(
        ifRecord(dto.pharmacyAddress, asRecord) ?? noAddress,
        "city",
        "state",
        "streetAddress1",
        "zipCode",
      ),
      id: "",
      name: "",
    },
  };
}
