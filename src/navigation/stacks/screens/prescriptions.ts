import { placeholder } from "../placeholder";

/** The screens of the pharmacy's landing page and the prescriptions. Each is loaded on its first visit. */
export const prescriptions = {
  MedicaidActionablePrescriptions: placeholder(),
  MedicaidNonActionablePrescriptions: placeholder(),
  MedicalProfile: placeholder(),
  NavFilters: placeholder(),
  NavSorters: placeholder(),
  PrescriptionsCartLandingPage: placeholder(),
  ZelbronaPharmacyLandingPage: placeholder(({ pharmacy }) => pharmacy.landingPage.heading),
};
