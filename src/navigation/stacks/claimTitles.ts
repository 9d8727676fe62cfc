import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { Scene } from "../tree/createNavigators";

interface ClaimParams {
  claim?: { claimNumber?: string };
  headerTitle?: string;
}

/** The titles of the pages that medical and pharmacy claims share. */
export function claimTitles({ labels }: AppContextInterface, { params }: Scene["route"]) {
  const { claim, headerTitle } = (params ?? {}) as ClaimParams;
  const texts = labels.claims.navigator;
  return {
    ClaimDetails: claim?.claimNumber ? texts.claim + claim.claimNumber : texts.claimDetails,
    ClaimFilters: headerTitle,
    ClaimSorters: headerTitle,
  };
}
