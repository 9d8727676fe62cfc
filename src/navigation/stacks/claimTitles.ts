/*
 * Works out claim page titles from the route's parameters and the current labels.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { MyClaimsActions, ScreenParams } from "../actions";
import type { Scene } from "../tree/createNavigators";

type ClaimParams = ScreenParams<MyClaimsActions.CLAIM_DETAILS | MyClaimsActions.FILTER_CLAIMS>;

/** The titles of the pages that medical and pharmacy claims share. */
export function claimTitles({ labels }: AppContextInterface, { params }: Scene["route"]) {
  // A route may have no parameters. Then `ClaimDetails` falls back to its general title, and the
  // filter and sorter titles are undefined.
  const { claim, headerTitle } = (params ?? {}) as ClaimParams;
  const texts = labels.claims.navigator;
  // The number is appended with no space: a label "Claim " and number "12" give "Claim 12".
  return {
    ClaimDetails: claim?.claimNumber ? texts.claim + claim.claimNumber : texts.claimDetails,
    ClaimFilters: headerTitle,
    ClaimSorters: headerTitle,
  };
}
