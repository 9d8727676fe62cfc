/** The screens of the pharmacy's landing page and the prescriptions. Each is loaded on its first visit. */
export const prescriptions = {
  // Whether a prescription is actionable is not decided here. The two lists are separate modules
  // under separate keys, and the choice is made by the route that is opened.
  MedicaidActionablePrescriptions: () =>
    (
      require("../../../features/prescriptions/list/MedicaidActionablePrescriptions") as typeof import("../../../features/prescriptions/list/MedicaidActionablePrescriptions")
    ).MedicaidActionablePrescriptions,
  MedicaidNonActionablePrescriptions: () =>
    (
      require("../../../features/prescriptions/list/MedicaidNonActionablePrescriptions") as typeof import("../../../features/prescriptions/list/MedicaidNonActionablePrescriptions")
    ).MedicaidNonActionablePrescriptions,
  MedicalProfile: () =>
    (
      require("../../../features/common/medicalProfile/MedicalProfile") as typeof import("../../../features/common/medicalProfile/MedicalProfile")
    ).MedicalProfile,
  // `NavFilters` and `NavSorters` come from `common/lists`, and nothing binds them to
  // prescriptions here. What they should work on has to reach them through the route's parameters
  // or by wrapping the entry in `given`.
  NavFilters: () =>
    (require("../../../features/common/lists/NavFilters") as typeof import("../../../features/common/lists/NavFilters"))
      .NavFilters,
  NavSorters: () =>
    (require("../../../features/common/lists/NavSorters") as typeof import("../../../features/common/lists/NavSorters"))
      .NavSorters,
  PrescriptionsCartLandingPage: () =>
    (
      require("../../../features/prescriptions/cart/PrescriptionsCartLandingPage") as typeof import("../../../features/prescriptions/cart/PrescriptionsCartLandingPage")
    ).PrescriptionsCartLandingPage,
  // The pharmacy's landing page has its own module, so asking for a list above does not go through
  // it.
  ZelbronaPharmacyLandingPage: () =>
    (
      require("../../../features/prescriptions/landing/ZelbronaPharmacyLandingPage") as typeof import("../../../features/prescriptions/landing/ZelbronaPharmacyLandingPage")
    ).ZelbronaPharmacyLandingPage,
};
