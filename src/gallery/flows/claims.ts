/*
 * Shows the list of claims, with pages for one claim, the totals and the billing terms behind it.
 * When a claim is opened, its route keeps the action's parameters and adds amounts that
 * sampleAmounts works out from the claim in them. The billing terms are reached through the one
 * action mapped at the end.
 */
import { toAmount } from "../../app/shared/texts";
import type { BilledAmounts } from "../../features/claims/details/general/BilledDetailsExpanded";
import { BillingTerms } from "../../features/claims/details/general/BillingTerms";
import { ClaimDetails } from "../../features/claims/details/general/ClaimDetails";
import { MyClaims } from "../../features/claims/list/general/MyClaims";
import { TotalClaimsCovered } from "../../features/claims/totals/TotalClaimsCovered";
import { MyClaimsActions } from "../../navigation/actions";
import { given } from "../../navigation/stacks/given";
import { titleHeader } from "../../navigation/stacks/headers";
import { createStack } from "../../navigation/tree/createNavigators";
import type { ClientMemberClaim } from "../../types";
import type { Flow } from "./Flow";

/** No request gives these, so the gallery makes them up from what the claim says was paid. */
function sampleAmounts({ clientPayAmount, payAmount }: ClientMemberClaim = {}): BilledAmounts {
  // The allowed amount is what the plan and the member paid together. If the two read as 20.5 and
  // 10.25, allowed is 30.75, and the billed amount is 30.75 * 1.5 = 46.125, rounded up to 47. The
  // sums are turned back into text, while the two paid amounts are passed on as the claim has
  // them.
  const allowed = toAmount(clientPayAmount) + toAmount(payAmount);
  return {
    amountAllowedByPlan: String(allowed),
    amountPaidByMember: payAmount,
    amountPaidByPlan: clientPayAmount,
    billedAmount: String(Math.ceil(allowed * 1.5)),
  };
}

/** A household's pharmacy claims with their search, this year's totals and the billing terms. */
export const claims = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "MyClaims",
      routes: {
        BillingTerms: () => BillingTerms,
        ClaimDetails: given<MyClaimsActions.CLAIM_DETAILS>(
          () => ClaimDetails,
          (params) => ({ ...params, claimDetails: sampleAmounts(params.claim) }),
        ),
        MyClaims: () => MyClaims,
        TotalClaimsCovered: () => TotalClaimsCovered,
      },
      header: (header, { route }) => titleHeader(header, { isBackButtonVisible: route.name !== "MyClaims" }),
      // The computed key comes first, so the two fixed keys win when the current page is MyClaims
      // or TotalClaimsCovered. ClaimDetails and BillingTerms both fall back to the title for claim
      // details. With the computed key last, each page would get that title.
      titles: ({ name }) => {
        const { claimDetails, claimsCovered, pharmacyClaims } = context.labels.claims.navigator;
        return { [name]: claimDetails, MyClaims: pharmacyClaims, TotalClaimsCovered: claimsCovered };
      },
    }),
  routesByAction: { [MyClaimsActions.BILLING_TERMS]: "BillingTerms" },
});
