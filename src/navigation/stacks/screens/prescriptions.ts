import { placeholder } from "../placeholder";

/** The screens of the pharmacy's landing page and the prescriptions. Each is loaded on its first visit. */
export const prescriptions = {
  MedicaidActionablePrescriptions: placeholder("MedicaidActionablePrescriptions"),
  MedicaidNonActionablePrescriptions: placeholder("MedicaidNonActionablePrescriptions"),
  MedicalProfile: placeholder("MedicalProfile"),
  NavFilters: placeholder("NavFilters"),
  NavSorters: placeholder("NavSorters"),
  PrescriptionsCartLandingPage: placeholder("PrescriptionsCartLandingPage"),
  ZelbronaPharmacyLandingPage: placeholder("ZelbronaPharmacyLandingPage"),
};
