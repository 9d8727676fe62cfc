import { GET_CLAIM_DETAILS, GET_CLAIMS, GET_CLAIMS_SUMMARY } from "../../network/endpoints";
import type { GetClaimsDetailsResponse, GetClaimsRequest, GetClaimsResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { ClaimDetailsAdapter } from "./ClaimDetailsAdapter";
import { ClaimsSummaryAdapter } from "./ClaimsSummaryAdapter";

/** The member's claims. Each answer serves until the member signs out. */
export class ClaimsService extends AbstractService {
  private readonly summary = new ReadCache<GetClaimsResponse>();
  private readonly details = new ReadCache<GetClaimsDetailsResponse>();
  private readonly claims = new ReadCache<unknown>();

  /** The screen fills `startDate` and `endDate` into the request's path before it asks. */
  getClaimsSummary(): Promise<GetClaimsResponse> {
    return this.summary.read(async () => ClaimsSummaryAdapter.fromDTO(await this.ask(GET_CLAIMS_SUMMARY)));
  }

  getClaimDetails(claimId: string): Promise<GetClaimsDetailsResponse> {
    return this.details.read(async () => {
      const answer = await this.ask(GET_CLAIM_DETAILS.applyParams([["claimId", claimId]]));
      return ClaimDetailsAdapter.fromDTO(answer);
    }, claimId);
  }

  getClaims(request?: GetClaimsRequest): Promise<unknown> {
    return this.claims.read(() => this.askValue(GET_CLAIMS, request));
  }
}
