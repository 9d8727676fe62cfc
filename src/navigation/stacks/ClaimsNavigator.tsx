/*
 * Builds the stack for claims, whose first page depends on the kinds of claims that the member's
 * features show. The header asks the same function as the start, so the two agree on which page
 * comes first.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { BrandedHeader } from "../../ui/brandedHeader";
import { createStack } from "../tree/createNavigators";
import { claimTitles } from "./claimTitles";
import { titleHeader } from "./headers";
import { PharmacyClaimsNav } from "./PharmacyClaimsNav";
import { claims } from "./screens/claims";
import { prescriptions } from "./screens/prescriptions";

/** Where the member starts: at the only kind of claims that there is, or at the choice between the two. */
function getFirstRoute({ features }: AppContextInterface) {
  // Medical claims are asked first: without them the answer is the pharmacy's stack, whatever the
  // second feature says.
  if (!features.isRendered("MEDICAL_CLAIMS")) return "PharmacyClaimsNav";
  return features.isRendered("PHARMACY") ? "ClaimsLandingPage" : "MyMedicalClaims";
}

export const ClaimsNavigator = (context: AppContextInterface) =>
  createStack({
    // A function, so the features are read at the time of opening and not when the tree is built.
    first: () => getFirstRoute(context),
    routes: {
      ClaimDetails: claims.MedicaidClaimDetails,
      ClaimFilters: prescriptions.NavFilters,
      ClaimSorters: prescriptions.NavSorters,
      ClaimsLandingPage: claims.ClaimsLandingPage,
      MyMedicalClaims: claims.MedicaidMyMedicalClaims,
      PharmacyClaimsNav: PharmacyClaimsNav(context),
      TotalClaimsCovered: claims.TotalClaimsCovered,
    },
    // MyMedicalClaims has the branded header when it is the start, but a title when it follows
    // ClaimsLandingPage.
    header: (header, { route }) => (route.name === getFirstRoute(context) ? <BrandedHeader /> : titleHeader(header)),
    // The two titles after the spread win over equal names from `claimTitles`.
    titles: (route) => {
      const { claimsCovered, medicalClaims } = context.labels.claims.navigator;
      return { ...claimTitles(context, route), MyMedicalClaims: medicalClaims, TotalClaimsCovered: claimsCovered };
    },
  });
