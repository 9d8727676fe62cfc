import type { PrescriptionCartCheckout } from "../../../types";

/** The steps of checkout. A value is also the key of the step's label. */
export enum ReviewOrderScreen {
  REVIEW_PHARMACY = "pbmReview",
  REVIEW_SPECIALTY = "specialtyReview",
  SPECIALTY_QUESTIONS = "specialtyQuestions",
  MEDICAL_PROFILE = "medicalProfile",
  SUBMIT_ORDER = "submitOrder",
}

/** The steps that a cart needs, in their order. Only home delivery asks for the medical profile. */
export function getReviewOrderScreens(checkout: PrescriptionCartCheckout, isMedicalProfileIncomplete: boolean) {
  const hasPharmacy = checkout.selectedPharmacyPrescriptions.length > 0;
  const hasSpecialty = checkout.selectedSpecialtyPrescriptions.length > 0;
  return [
    ...(hasPharmacy ? [ReviewOrderScreen.REVIEW_PHARMACY] : []),
    ...(hasSpecialty ? [ReviewOrderScreen.REVIEW_SPECIALTY, ReviewOrderScreen.SPECIALTY_QUESTIONS] : []),
    ...(hasPharmacy && isMedicalProfileIncomplete ? [ReviewOrderScreen.MEDICAL_PROFILE] : []),
    ReviewOrderScreen.SUBMIT_ORDER,
  ];
}
