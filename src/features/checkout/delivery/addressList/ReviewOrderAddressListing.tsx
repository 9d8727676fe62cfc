/*
 * Connects the address list to navigation and to the cart. Adding and editing lead to other
 * screens, the latter with the address as a parameter; saving writes one half of the cart and then
 * leaves.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import type { Address } from "../../../../types";
import { Addresses } from "./Addresses";

/** Chooses the order's address among all that are stored. This brand mounts `ReviewOrderPhysicalAddresses` instead. */
export class ReviewOrderAddressListing extends NavigableComponent {
  private onPressAddNewAddress = () => this.navigate(ReviewOrderActions.ADD_NEW_ADDRESS_OPTION_PRESSED);

  private onPressEditAddress = (addressToEdit: Address) =>
    this.navigate(ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED, { addressToEdit });

  private onPressSave = (chosen: Address) => {
    const { address, cart } = this.appStateActions;
    // The parameter is read at the press and picks the half; when it is absent, the pharmacy half
    // is written.
    if (this.getNavigationParams<ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED>().isFromSpecialty) {
      cart.setDeliveryAddressSpecialty(chosen);
    } else {
      // `Addresses` preselects by this value on a later visit, so a specialty choice doesn't
      // change what is preselected.
      address.setSelectedAddress(chosen);
      cart.setDeliveryAddress(chosen);
    }
    this.navigate(ReviewOrderActions.SAVE_BUTTON_PRESSED);
  };

  render() {
    return (
      <Addresses
        onPressAddNewAddress={this.onPressAddNewAddress}
        onPressEditAddress={this.onPressEditAddress}
        onPressSave={this.onPressSave}
        subtitle={this.labels.pharmacy.addresses.headerText}
      />
    );
  }
}
