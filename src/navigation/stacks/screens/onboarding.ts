import { placeholder } from "../placeholder";

/** The screens of the introductions after a first sign-in. Each is loaded on its first visit. */
export const onboarding = {
  MedicaidAndPharmacyOnBoarding: placeholder("MedicaidAndPharmacyOnBoarding"),
  MedicaidOnboarding: placeholder("MedicaidOnboarding"),
  PharmacyOnBoarding: placeholder("PharmacyOnBoarding"),
};
