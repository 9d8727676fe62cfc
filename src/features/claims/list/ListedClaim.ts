import { byProperty } from "../../../app/shared/lists";
import { readDay } from "../../../platform/dates";
import type { ClientClaim, ClientMemberClaim } from "../../../types";
import type { Dated } from "../../common/lists";

/** A claim with its own patient record: claim numbers repeat, so nothing is looked up by them. */
export interface ListedClaim extends Dated {
  claim: ClientMemberClaim;
  patientDetails: ClientClaim;
}

export const toListedClaims = (records: ClientClaim[]): ListedClaim[] =>
  records.flatMap((patientDetails) =>
    patientDetails.memberClaims.map((claim) => ({ claim, day: readDay(claim.fillDate)?.toDate(), patientDetails })),
  );

export const byFillDate = (isNewestFirst = false) => byProperty("claim.fillDate", isNewestFirst);
