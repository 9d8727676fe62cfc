/** The screens of the introductions after a first sign-in. Each is loaded on its first visit. */
export const onboarding = {
  MedicaidAndPharmacyOnBoarding: () =>
    (
      require("../../../features/onboarding/MedicaidAndPharmacyOnBoarding") as typeof import("../../../features/onboarding/MedicaidAndPharmacyOnBoarding")
    ).MedicaidAndPharmacyOnBoarding,
  MedicaidOnboarding: () =>
    (
      require("../../../features/onboarding/MedicaidOnboarding") as typeof import("../../../features/onboarding/MedicaidOnboarding")
    ).MedicaidOnboarding,
  PharmacyOnBoarding: () =>
    (
      require("../../../features/onboarding/PharmacyOnBoarding") as typeof import("../../../features/onboarding/PharmacyOnBoarding")
    ).PharmacyOnBoarding,
};
