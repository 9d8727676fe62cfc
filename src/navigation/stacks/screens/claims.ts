import { placeholder } from "../placeholder";

/** The screens of the claims. Each is loaded on its first visit. */
export const claims = {
  ClaimsLandingPage: placeholder(({ claims }) => claims.landingPage.heading),
  MedicaidClaimDetails: placeholder(),
  MedicaidMyMedicalClaims: placeholder(),
  MedicaidMyPharmacyClaims: placeholder(),
  TotalClaimsCovered: placeholder(),
};
