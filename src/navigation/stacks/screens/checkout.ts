import { placeholder } from "../placeholder";

/** The screens of checkout. Each is loaded on its first visit. */
export const checkout = {
  MedicaidConfirmation: placeholder(),
  MedicaidReviewOrder: placeholder(),
  ReviewOrderPaymentMethod: placeholder(),
};
