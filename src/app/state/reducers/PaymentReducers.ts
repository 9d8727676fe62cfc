/*
 * Stores the chosen payment methods, each under its own top-level key.
 */
import { replace } from "./Reducer";

export const PaymentReducers = {
  selectedPaymentMethod: replace("selectedPaymentMethod"),
  setSelectedSpecialtyPaymentMethod: replace("selectedSpecialtyPaymentMethod"),
};
