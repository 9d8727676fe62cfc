import type { PrescriptionInfo } from "../../../types";
import type { AppState } from "../AppState";
import { CartType, createCartReducers, toggle } from "./CartReducers";

/** Which switch of a prescription opened an automatic flow. */
export enum ManageToggleType {
  NONE = "None",
  REFILL = "Refill",
  RENEW = "Renew",
}

const { setDeliveryAddress, setPaymentMethod, togglePrescription, updateSelectedShippingOption } = createCartReducers(
  CartType.MANAGE_AUTO_CART,
);

/** The cart of the automatic flows, which use its pharmacy half whatever the prescription. */
export const ManageAutoCartReducers = {
  setDeliveryAddress,
  setPaymentMethod,
  togglePrescription,
  toggleRefill: ({ manageAutoCart }: AppState, prescription: PrescriptionInfo) => ({
    manageAutoCart: toggle(manageAutoCart, prescription, "pharmacy", "prescriptionRefills"),
  }),
  toggleRenew: ({ manageAutoCart }: AppState, prescription: PrescriptionInfo) => ({
    manageAutoCart: toggle(manageAutoCart, prescription, "pharmacy", "prescriptionRenewals"),
  }),
  updateSelectedShippingOption,
};
