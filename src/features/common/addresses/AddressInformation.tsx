/*
 * Runs the page on which a member enters a new shipping address or changes the default flag of an
 * existing one. `addressToEdit` decides between the two: with it only the flag is compared and
 * sent, without it the typed fields are checked, normalized and possibly confirmed as a
 * replacement. Both ways send the request first, then update the carts, and navigate last. The
 * state lives here, while `AddressInformationView` draws it and reports back.
 */
import { formatText } from "../../../app/base/formatLabel";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import type { NavigationActionName } from "../../../navigation/actions";
import { ADD_ADDRESS, UPDATE_ADDRESS } from "../../../network/endpoints";
import { type Address, AddressType } from "../../../types";
import { AddressInformationView } from "./AddressInformationView";
import { isAddressComplete } from "./addressChecks";
import { getOneLineAddress } from "./addressLines";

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

/**
 * Turns " 12 Main st " into "12 MAIN ST", and a missing text into an empty one.
 */
const normalize = (text = "") => text.trim().toUpperCase();

/** The page that adds a shipping address, or makes one on file the default. */
export class AddressInformation extends NavigableComponent<Props, State> {
  state: State = {
    isDefaultAddress: Boolean(this.props.addressToEdit?.isDefaultAddress),
    newAddress: {},
    showAllErrors: false,
  };

  /**
   * An existing address can be saved only once its flag differs from the one on file, where a
   * missing flag counts as false. A new address needs just its four required fields filled:
   * whether they are valid is judged on the press, which can then reveal the errors.
   */
  private get isSaveDisabled() {
    const { addressToEdit } = this.props;
    if (addressToEdit) return this.state.isDefaultAddress === Boolean(addressToEdit.isDefaultAddress);
    const { city, state, streetAddress1, zipCode } = this.state.newAddress;
    return !(city && state && streetAddress1 && zipCode);
  }

  /**
   * The switch alone picks the address type, and the type decides which address on file gets
   * replaced. State and zip code pass through as entered.
   */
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

  /**
   * An existing address goes straight to the update. A new one that isn't complete only turns the
   * errors on and sends nothing. A complete one is sent at once if no address of its type is on
   * file, and otherwise after the member confirms.
   */
  private onPressSubmit = () => {
    const { addressToEdit } = this.props;
    if (addressToEdit) return this.update({ ...addressToEdit, isDefaultAddress: this.state.isDefaultAddress });
    if (!isAddressComplete(this.state.newAddress)) return this.setState({ showAllErrors: true });
    const address = this.getNewAddress();
    const replaced = this.appState.memberAddresses.find(({ addressType }) => addressType === address.addressType);
    if (replaced) this.confirmReplacing(replaced, () => this.add(address));
    else this.add(address);
  };

  /** The gateway keeps one address of each type. */
  private confirmReplacing(replaced: Address, replace: () => void) {
    const { body, cancel, confirm, title } = this.labels.addresses.addressInformation.replaceModal;
    GlobalModalHandler.show({
      bodyText: formatText(body, getOneLineAddress(replaced)),
      // Hides before replacing, so that this call can't close a modal opened during the save.
      onPressPrimaryButton: () => {
        GlobalModalHandler.hide();
        replace();
      },
      // Sends nothing and leaves the form as it was filled in.
      onPressSecondaryButton: () => GlobalModalHandler.hide(),
      primaryButtonTitle: confirm,
      secondaryButtonTitle: cancel,
      title,
    });
  }

  /**
   * The carts change only after the request has succeeded: if `execute` rejects, neither they nor
   * the page move on.
   */
  private add = this.guarded(async (payload: Address) => {
    await this.execute(ADD_ADDRESS, { payload });
    this.appStateActions.address.replaceInCarts(payload);
    this.finish();
  });

  /**
   * Differs from `add` in that it also waits for `setSelectedAddress`, so the next page opens
   * after the selection is done.
   */
  private update = this.guarded(async (payload: Address) => {
    await this.execute(UPDATE_ADDRESS, { payload });
    this.appStateActions.address.replaceInCarts(payload);
    await this.appStateActions.address.setSelectedAddress(payload);
    this.finish();
  });

  private finish() {
    if (this.props.action) this.navigate(this.props.action);
  }

  render() {
    const { addressToEdit, screenTitle } = this.props;
    // The address that is already the default gets a disabled switch, so the member can't turn the
    // flag off here and be left without a default.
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
