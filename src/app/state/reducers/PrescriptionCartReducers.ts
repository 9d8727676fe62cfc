import { initialCart, type PrescriptionInfo, type SpecialtyQuestion } from "../../../types";
import { deepClone } from "../../shared/merge";
import type { AppState } from "../AppState";
import { CartReducers, CartType } from "./CartReducers";

/** Reducers of the order cart. */
export class PrescriptionCartReducers extends CartReducers {
  constructor() {
    super(CartType.PRESCRIPTION_CART);
  }

  clearCart = (_state: AppState) => this.changeCart(deepClone(initialCart));

  loadPrescriptions = (
    _state: AppState,
    actionablePrescriptions: PrescriptionInfo[],
    nonActionablePrescriptions: PrescriptionInfo[],
  ) => ({ actionablePrescriptions, nonActionablePrescriptions });

  setSpecialtyQuestions = (state: AppState, specialtyQuestions: SpecialtyQuestion[]) =>
    this.changeHalf(state, "specialty", { specialtyQuestions });
}
