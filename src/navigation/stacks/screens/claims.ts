/** The screens of the claims. Each is loaded on its first visit. */
export const claims = {
  ClaimsLandingPage: () =>
    (
      require("../../../features/claims/landing/ClaimsLandingPage") as typeof import("../../../features/claims/landing/ClaimsLandingPage")
    ).ClaimsLandingPage,
  MedicaidClaimDetails: () =>
    (
      require("../../../features/claims/details/MedicaidClaimDetails") as typeof import("../../../features/claims/details/MedicaidClaimDetails")
    ).MedicaidClaimDetails,
  // The medical and the pharmacy list are two exports of one module, `MedicaidMyClaims`. Whichever
  // is opened first loads the code of both; the other call then only picks its export.
  MedicaidMyMedicalClaims: () =>
    (
      require("../../../features/claims/list/MedicaidMyClaims") as typeof import("../../../features/claims/list/MedicaidMyClaims")
    ).MedicaidMyMedicalClaims,
  // Nothing ties the key to the export: with the medical name left in a copied line, this route
  // would show the wrong list.
  MedicaidMyPharmacyClaims: () =>
    (
      require("../../../features/claims/list/MedicaidMyClaims") as typeof import("../../../features/claims/list/MedicaidMyClaims")
    ).MedicaidMyPharmacyClaims,
  TotalClaimsCovered: () =>
    (
      require("../../../features/claims/totals/TotalClaimsCovered") as typeof import("../../../features/claims/totals/TotalClaimsCovered")
    ).TotalClaimsCovered,
};
