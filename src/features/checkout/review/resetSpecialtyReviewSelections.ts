import type { AppStateActions } from "../../../app/state/AppStateActions";

/** Forgets where and when the specialty order was to arrive. The prescriptions and their answers stay in the cart. */
export function resetSpecialtyReviewSelections({ cart }: AppStateActions) {
  cart.setDeliveryAddressSpecialty(null);
  cart.setShippingDate(null);
  cart.setPickupAddress(null);
}
