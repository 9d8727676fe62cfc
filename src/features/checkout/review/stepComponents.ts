import type { ComponentType } from "react";
import { MedicaidMedicalProfiles } from "../steps/medicalProfile/MedicaidMedicalProfiles";
import { MedicaidPbmReview } from "../steps/pbmReview/MedicaidPbmReview";
import type { StepProps } from "../steps/StepProps";
import { MedicaidSubmitOrder } from "../steps/submitOrder/MedicaidSubmitOrder";
import { ReviewOrderScreen } from "./ReviewOrderScreen";

export const stepComponents: Partial<Record<ReviewOrderScreen, ComponentType<StepProps>>> = {
  [ReviewOrderScreen.REVIEW_PHARMACY]: MedicaidPbmReview,
  [ReviewOrderScreen.MEDICAL_PROFILE]: MedicaidMedicalProfiles,
  [ReviewOrderScreen.SUBMIT_ORDER]: MedicaidSubmitOrder,
};
