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

const withLists = (
  { manageAutoCart }: AppState,
  prescriptionRefills: PrescriptionInfo[],
  prescriptionRenewals: PrescriptionInfo[],
) => ({
  manageAutoCart: {
    ...manageAutoCart,
    pharmacy: { ...manageAutoCart.pharmacy, prescriptionRefills, prescriptionRenewals },
  },
});

/** The cart of the automatic flows, which use its pharmacy half whatever the prescription. */
export const ManageAutoCartReducers = {
  clearPrescriptions: (state: AppState) => withLists(state, [], []),
  /** The cart then holds no other prescription: all that it holds is ordered. */
  selectPrescription: (state: AppState, prescription: PrescriptionInfo, type: ManageToggleType) =>
    type === ManageToggleType.RENEW ? withLists(state, [], [prescription]) : withLists(state, [prescription], []),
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
