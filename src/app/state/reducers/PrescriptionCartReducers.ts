/*
 * Adds to the shared cart reducers what only the order cart needs: emptying it, filling the
 * prescription lists and recording specialty answers.
 */
import { initialCart, type PrescriptionInfo, type SpecialtyQuestion } from "../../../types";
import { deepClone } from "../../shared/merge";
import type { AppState } from "../AppState";
import { CartType, createCartReducers } from "./CartReducers";

/** The order cart. */
export const PrescriptionCartReducers = {
  ...createCartReducers(CartType.PRESCRIPTION_CART),

  // A deep copy keeps the cart in the state apart from the shared `initialCart`.
  clearCart: () => ({ prescriptionCart: deepClone(initialCart) }),

  /** Keeps both lists, but they no longer say what can be ordered. */
  expirePrescriptions: () => ({ arePrescriptionsLoaded: false }),

  // Both lists and the flag change in one step, so the flag is not true while only one list is
  // new.
  loadPrescriptions: (
    _state: AppState,
    actionablePrescriptions: PrescriptionInfo[],
    nonActionablePrescriptions: PrescriptionInfo[],
  ) => ({ actionablePrescriptions, arePrescriptionsLoaded: true, nonActionablePrescriptions }),

  setSignatureRequiredForDelivery: ({ prescriptionCart }: AppState, isSignatureRequiredForDelivery: boolean) => ({
    prescriptionCart: {
      ...prescriptionCart,
      specialty: { ...prescriptionCart.specialty, isSignatureRequiredForDelivery },
    },
  }),

  // Cart and specialty half are both copied, which keeps the signature choice when the questions
  // change.
  setSpecialtyQuestions: ({ prescriptionCart }: AppState, specialtyQuestions: SpecialtyQuestion[]) => ({
    prescriptionCart: { ...prescriptionCart, specialty: { ...prescriptionCart.specialty, specialtyQuestions } },
  }),
};
