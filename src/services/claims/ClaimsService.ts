/*
 * Asks for claims in three ways, each with a cache of its own. The adapter runs inside the read,
 * so the kept answer is already in the app's form, and a request or an adapter that fails leaves
 * nothing behind.
 */
import { GET_CLAIM_DETAILS, GET_CLAIMS, GET_CLAIMS_SUMMARY } from "../../network/endpoints";
import type {
  GetClaimsDetailsResponse,
  GetClaimsRequest,
  GetClaimsResponse,
  GetClaimsSummaryRequest,
} from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { ClaimDetailsAdapter } from "./ClaimDetailsAdapter";
import { ClaimsAdapter } from "./ClaimsAdapter";
import { ClaimsSummaryAdapter } from "./ClaimsSummaryAdapter";

/** The member's claims. Each answer serves until the member signs out. */
export class ClaimsService extends AbstractService {
  private readonly summary = new ReadCache<GetClaimsResponse>();
  /**
   * Holds one answer for each claim id, whereas the summary is a single answer.
   */
  private readonly details = new ReadCache<GetClaimsDetailsResponse>();
  private readonly claims = new ReadCache<GetClaimsResponse>();

  /** The range of the first answer serves for all later ones. */
  getClaimsSummary({ endDate, startDate }: GetClaimsSummaryRequest): Promise<GetClaimsResponse> {
    return this.summary.read(async () => {
      const answer = await this.ask(GET_CLAIMS_SUMMARY.applyParams(Object.entries({ endDate, startDate })));
      return ClaimsSummaryAdapter.fromDTO(answer);
    });
  }

  getClaimDetails(claimId: string): Promise<GetClaimsDetailsResponse> {
    // Reading "C1", "C2" and "C1" in turn sends two requests. Calls that overlap before the first
    // answer has come each send their own.
    return this.details.read(async () => {
      const answer = await this.ask(GET_CLAIM_DETAILS.applyParams([["claimId", claimId]]));
      return ClaimDetailsAdapter.fromDTO(answer);
    }, claimId);
  }

  getClaims(request?: GetClaimsRequest): Promise<GetClaimsResponse> {
    return this.claims.read(async () => ClaimsAdapter.fromDTO(await this.ask(GET_CLAIMS, request)));
  }
}
