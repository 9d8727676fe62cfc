import { placeholder } from "../placeholder";

/** The screens of the claims. Each is loaded on its first visit. */
export const claims = {
  ClaimsLandingPage: placeholder("ClaimsLandingPage"),
  MedicaidClaimDetails: placeholder("MedicaidClaimDetails"),
  MedicaidMyMedicalClaims: placeholder("MedicaidMyMedicalClaims"),
  MedicaidMyPharmacyClaims: placeholder("MedicaidMyPharmacyClaims"),
  TotalClaimsCovered: placeholder("TotalClaimsCovered"),
};
