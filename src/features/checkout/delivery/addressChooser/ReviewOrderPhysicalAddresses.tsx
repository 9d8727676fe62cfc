import { FeatureNames } from "../../../../app/features/FeatureNames";
import { type Address, AddressType } from "../../../../types";
import { DeliveryAddressesScreen, getHomeAddress, haveSameLines } from "../../../common/addresses";
import { confirmLeaving } from "../../../common/forms";
import { ReviewOrderPhysicalAddressesView } from "./ReviewOrderPhysicalAddressesView";

const { ALTERNATE_ADDRESS, HOME_ADDRESS, MAILING_ADDRESS, PHARMACY_HOME_DELIVERY } = AddressType;

interface State {
  /** Absent until the member picks or saves an address: the row of the cart's type is selected then. */
  chosenType?: AddressType;
}

/** Chooses where one half of the order goes: home delivery, unless the specialty half is asked for. */
export class ReviewOrderPhysicalAddresses extends DeliveryAddressesScreen<State, { isSpecialty?: boolean }> {
  name = this.props.isSpecialty ? "ReviewOrderSpecialtyAddressListing" : "ReviewOrderPhysicalAddresses";
  state: DeliveryAddressesScreen<State>["state"] = {};

  componentDidMount() {
    super.componentDidMount();
    this.setNavigationParams({ onPressBack: this.onPressCancel });
  }

  private get cartAddress() {
    return this.appState.prescriptionCart[this.props.isSpecialty ? "specialty" : "pharmacy"].deliveryAddress;
  }

  private setCartAddress(address: Address) {
    const { setDeliveryAddress, setDeliveryAddressSpecialty } = this.appStateActions.cart;
    if (this.props.isSpecialty) setDeliveryAddressSpecialty(address);
    else setDeliveryAddress(address);
  }

  protected onAddressSaved(type: AddressType) {
    this.onSelect(type);
  }

  /** One record for each row. A row without an address on file has only its type. */
  private get addresses() {
    if (!this.state.storedAddresses) return [];
    const { home, mailing } = this.appState.memberProfile.addresses ?? {};
    // The profile may lack the address, or not have loaded.
    const homeOnFile = home?.streetAddress1 ? home : getHomeAddress(this.state.storedAddresses);
    const hasHomeDelivery = this.features.isRendered(FeatureNames.PHARMACY_PBM);
    return [
      { ...homeOnFile, addressType: HOME_ADDRESS } as const,
      ...(mailing?.city ? [{ ...mailing, addressType: MAILING_ADDRESS } as const] : []),
      ...(hasHomeDelivery
        ? ([PHARMACY_HOME_DELIVERY, ALTERNATE_ADDRESS] as const)
        : ([ALTERNATE_ADDRESS] as const)
      ).map((addressType) => ({ ...this.getStoredAddress(addressType), addressType })),
    ];
  }

  /** Always the row's own record, since the cart may hold older lines of the same type. */
  private get selectedAddress() {
    const type = this.state.chosenType ?? this.cartAddress?.addressType;
    return this.addresses.find(({ addressType, streetAddress1 }) => addressType === type && streetAddress1);
  }

  private get hasUnsavedChoice() {
    const { cartAddress, selectedAddress } = this;
    if (!this.state.chosenType || !selectedAddress) return false;
    return cartAddress?.addressType !== selectedAddress.addressType || !haveSameLines(cartAddress, selectedAddress);
  }

  private onSelect = (chosenType: AddressType) => this.setState({ chosenType });

  private onPressSave = () => {
    const { selectedAddress } = this;
    if (!selectedAddress) return;
    this.setCartAddress(selectedAddress);
    this.navigateBack();
  };

  private onPressCancel = () => confirmLeaving(this.hasUnsavedChoice, () => this.navigateBack());

  render() {
    if (this.state.hasLoadFailed) return this.renderLoadFailure();
    return (
      <ReviewOrderPhysicalAddressesView
        allAddresses={this.addresses}
        onCloseSuccessAlert={this.onCloseSuccessAlert}
        onPressAddOrEdit={this.openAddressForm}
        onPressCancel={this.onPressCancel}
        onPressSave={this.onPressSave}
        onSelect={this.onSelect}
        selectedType={this.selectedAddress?.addressType}
        successMessage={this.state.successMessage}
      />
    );
  }
}

export const ReviewOrderSpecialtyAddressListing = () => <ReviewOrderPhysicalAddresses isSpecialty />;
