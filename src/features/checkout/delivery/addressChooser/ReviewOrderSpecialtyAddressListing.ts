/*
 * Points the reading and the writing of the cart's address at the specialty half, and leaves the
 * rest of the chooser to the base class.
 */
import type { Address } from "../../../../types";
import { ReviewOrderPhysicalAddresses } from "./ReviewOrderPhysicalAddresses";

/** Chooses where the specialty half of the order goes. */
export class ReviewOrderSpecialtyAddressListing extends ReviewOrderPhysicalAddresses {
  name = "ReviewOrderSpecialtyAddressListing";

  protected get cartAddress() {
    return this.appState.prescriptionCart.specialty.deliveryAddress;
  }

  protected setCartAddress(address: Address) {
    this.appStateActions.cart.setDeliveryAddressSpecialty(address);
  }
}
