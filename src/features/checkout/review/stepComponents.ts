/*
 * Decides which component draws each screen of the order review. The whole table is one lookup: a
 * screen's value goes in and a component comes out that can be rendered with `StepProps`,
 * whichever screen it is.
 */
import type { ComponentType } from "react";
import { MedicaidMedicalProfiles } from "../steps/medicalProfile/MedicaidMedicalProfiles";
import { MedicaidPbmReview } from "../steps/pbmReview/MedicaidPbmReview";
import type { StepProps } from "../steps/StepProps";
import { MedicaidSpecialtyQuestions } from "../steps/specialtyQuestions/MedicaidSpecialtyQuestions";
import { MedicaidSpecialtyReview } from "../steps/specialtyReview/MedicaidSpecialtyReview";
import { MedicaidSubmitOrder } from "../steps/submitOrder/MedicaidSubmitOrder";
import { ReviewOrderScreen } from "./ReviewOrderScreen";

/**
 * `Record` over the enum makes the table complete at compile time: a new screen without an entry
 * is a type error.
 */
export const stepComponents: Record<ReviewOrderScreen, ComponentType<StepProps>> = {
  [ReviewOrderScreen.REVIEW_PHARMACY]: MedicaidPbmReview,
  [ReviewOrderScreen.REVIEW_SPECIALTY]: MedicaidSpecialtyReview,
  [ReviewOrderScreen.SPECIALTY_QUESTIONS]: MedicaidSpecialtyQuestions,
  [ReviewOrderScreen.MEDICAL_PROFILE]: MedicaidMedicalProfiles,
  [ReviewOrderScreen.SUBMIT_ORDER]: MedicaidSubmitOrder,
};
