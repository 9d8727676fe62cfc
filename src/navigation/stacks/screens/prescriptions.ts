import { placeholder } from "../placeholder";

/** The screens of the pharmacy's landing page and the prescriptions. Each is loaded on its first visit. */
export const prescriptions = {
  MedicaidActionablePrescriptions: placeholder(),
  MedicaidNonActionablePrescriptions: placeholder(),
  MedicalProfile: () =>
    (
      require("../../../features/common/medicalProfile/MedicalProfile") as typeof import("../../../features/common/medicalProfile/MedicalProfile")
    ).MedicalProfile,
  NavFilters: () =>
    (require("../../../features/common/lists/NavFilters") as typeof import("../../../features/common/lists/NavFilters"))
      .NavFilters,
  NavSorters: () =>
    (require("../../../features/common/lists/NavSorters") as typeof import("../../../features/common/lists/NavSorters"))
      .NavSorters,
  PrescriptionsCartLandingPage: placeholder(),
  ZelbronaPharmacyLandingPage: placeholder(({ pharmacy }) => pharmacy.landingPage.heading),
};
