import type { PrescriptionCartCheckout } from "../../../types";

/** Only home delivery charges for shipping, and only while it has something to ship. */
export const getShippingOptionCost = ({ cart, selectedPharmacyPrescriptions }: PrescriptionCartCheckout) =>
  selectedPharmacyPrescriptions.length ? Number(cart.pharmacy.selectedShippingOption?.cost) || 0 : 0;

/** What the cart's payment method is charged. The specialty pharmacy bills apart. */
export const calculatePharmacyTotal = (checkout: PrescriptionCartCheckout) =>
  checkout.totalPharmacyCost + getShippingOptionCost(checkout);
