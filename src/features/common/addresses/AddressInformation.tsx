import { NavigableComponent } from "../../../app/base/NavigableComponent";
import type { NavigationActionName } from "../../../navigation/actions";
import { ADD_ADDRESS, UPDATE_ADDRESS } from "../../../network/endpoints";
import { type Address, AddressType } from "../../../types";
import { AddressInformationView } from "./AddressInformationView";
import { isAddressComplete } from "./addressChecks";

interface Props {
  /** Raised after a successful save. */
  action?: NavigationActionName;
  /** Shown read-only: only its default flag can change. */
  addressToEdit?: Address | null;
  screenTitle?: string;
}

interface State {
  isDefaultAddress: boolean;
  newAddress: Address;
  showAllErrors: boolean;
}

const normalize = (text = "") => text.trim().toUpperCase();

/** The page that adds a shipping address, or makes one on file the default. */
export class AddressInformation extends NavigableComponent<Props, State> {
  state: State = {
    isDefaultAddress: Boolean(this.props.addressToEdit?.isDefaultAddress),
    newAddress: {},
    showAllErrors: false,
  };

  private get isSaveDisabled() {
    const { addressToEdit } = this.props;
    if (addressToEdit) return this.state.isDefaultAddress === Boolean(addressToEdit.isDefaultAddress);
    const { city, state, streetAddress1, zipCode } = this.state.newAddress;
    return !(city && state && streetAddress1 && zipCode);
  }

  private getNewAddress(): Address {
    const { isDefaultAddress, newAddress } = this.state;
    return {
      ...newAddress,
      // The gateway files an address by its type, and refuses one without.
      addressType: isDefaultAddress ? AddressType.PHARMACY_HOME_DELIVERY : AddressType.ALTERNATE_ADDRESS,
      city: normalize(newAddress.city),
      id: "",
      isDefaultAddress,
      streetAddress1: normalize(newAddress.streetAddress1),
      streetAddress2: normalize(newAddress.streetAddress2),
    };
  }

  private onChangeAddress = (newAddress: Address) => this.setState({ newAddress });

  private onToggleDefault = () => {
    this.trackEvent({ name: "AddressInformation" }, "Default Shipping toggle");
    this.setState(({ isDefaultAddress }) => ({ isDefaultAddress: !isDefaultAddress }));
  };

  private onPressSubmit = this.guarded(async () => {
    const { action, addressToEdit } = this.props;
    if (addressToEdit) {
      const payload = { ...addressToEdit, isDefaultAddress: this.state.isDefaultAddress };
      await this.execute(UPDATE_ADDRESS, { payload });
      await this.appStateActions.address.setSelectedAddress(payload);
    } else {
      if (!isAddressComplete(this.state.newAddress)) return this.setState({ showAllErrors: true });
      await this.execute(ADD_ADDRESS, { payload: this.getNewAddress() });
    }
    if (action) this.navigate(action);
  });

  render() {
    const { addressToEdit, screenTitle } = this.props;
    const { defaultAddress } = this.appState;
    return (
      <AddressInformationView
        {...this.state}
        addressToEdit={addressToEdit}
        isSaveDisabled={this.isSaveDisabled}
        isToggleDisabled={Boolean(addressToEdit && defaultAddress && defaultAddress.id === addressToEdit.id)}
        onChangeAddress={this.onChangeAddress}
        onPressSubmit={this.onPressSubmit}
        onToggleDefault={this.onToggleDefault}
        screenTitle={screenTitle}
      />
    );
  }
}
