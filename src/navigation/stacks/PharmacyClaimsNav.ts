/*
 * Builds the stack for pharmacy claims, with its details, filters and sorting. The first page gets
 * its own back action, because the page beneath it may offer a choice that no longer means
 * anything.
 */
import { StackActions } from "@react-navigation/native";
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack, type Scene } from "../tree/createNavigators";
import { claimTitles } from "./claimTitles";
import { isFirstPage, titleHeader } from "./headers";
import { claims } from "./screens/claims";
import { prescriptions } from "./screens/prescriptions";

export const PharmacyClaimsNav = (context: AppContextInterface) => {
  /** With nothing but pharmacy claims to choose from, the way back leads past the page that offers the choice. */
  const leave = (scene: Scene) => {
    // Features are read at the press, so the flags of that moment decide.
    const { features } = context;
    const isOnlyChoice = features.isRendered("PHARMACY") && !features.isRendered("MEDICAL_CLAIMS");
    // This is the bottom route of the parent stack, not the one just beneath. Without a parent it
    // is undefined, and a plain pop follows.
    const cameFrom = scene.navigation.getParent()?.getState().routes[0].name;
    if (isOnlyChoice && cameFrom === "ClaimsLandingPage") {
      // With PHARMACY on, MEDICAL_CLAIMS off and ClaimsLandingPage at the bottom, a plain pop
      // could land on that page; this goes to MoreMenuHot instead.
      scene.navigation.dispatch(StackActions.popTo("MoreMenuHot"));
    } else scene.navigation.dispatch(StackActions.pop());
  };

  return createStack({
    first: "MyPharmacyClaims",
    routes: {
      ClaimDetails: claims.MedicaidClaimDetails,
      ClaimFilters: prescriptions.NavFilters,
      ClaimSorters: prescriptions.NavSorters,
      MyPharmacyClaims: claims.MedicaidMyPharmacyClaims,
    },
    header: (header, scene) =>
      titleHeader(header, isFirstPage(header) ? { onPressBackButton: () => leave(scene) } : undefined),
    titles: (route) => ({
      ...claimTitles(context, route),
      MyPharmacyClaims: context.labels.claims.navigator.pharmacyClaims,
    }),
  });
};
