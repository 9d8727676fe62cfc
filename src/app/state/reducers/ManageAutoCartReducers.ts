import type { PrescriptionInfo } from "../../../types";
import type { AppState } from "../AppState";
import { CartReducers, CartType, toggle } from "./CartReducers";

/** Which switch of a prescription opened an automatic flow. */
export enum ManageToggleType {
  NONE = "None",
  REFILL = "Refill",
  RENEW = "Renew",
}

/** Reducers of the cart of the automatic flows, which use its pharmacy half whatever the prescription. */
export class ManageAutoCartReducers extends CartReducers {
  constructor() {
    super(CartType.MANAGE_AUTO_CART);
  }

  toggleRefill = ({ manageAutoCart }: AppState, prescription: PrescriptionInfo) =>
    this.changeCart(toggle(manageAutoCart, prescription, "pharmacy", "prescriptionRefills"));

  toggleRenew = ({ manageAutoCart }: AppState, prescription: PrescriptionInfo) =>
    this.changeCart(toggle(manageAutoCart, prescription, "pharmacy", "prescriptionRenewals"));
}
