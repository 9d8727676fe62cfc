import { BaseComponent } from "../../../app/base/BaseComponent";
import { DrawerHandler } from "../../../app/shared/handlers/DrawerHandler";
import type { Address } from "../../../types";
import { ChangesNotSavedModal } from "../../../ui/globalModal/ChangesNotSavedModal";
import { haveSameLines } from "./addressLists";
import { PharmacyDeliveryAddressView } from "./PharmacyDeliveryAddressView";

interface Props {
  /** The address on file. With it the form edits, without it the form adds. */
  address?: Address;
  /** Gets the typed fields; from an edit also the `state`. The owner saves them and closes the sheet. */
  editAddressCallback: (address: Address) => void;
  /** Picks the texts of the alternate address in place of those of home delivery. */
  isAlternate?: boolean;
  /** The member leaves without saving, and has confirmed that where needed. The owner closes the sheet. */
  onPressCancel: () => void;
}

interface State {
  fields: Address;
  isChangesNotSavedModalVisible: boolean;
}

const page = { name: "PharmacyDeliveryAddressView" };

const isZipCode = (text: string) => /^(?!0{5})\d{5}$/.test(text);

function getInitialFields(address?: Address): Address {
  if (!address) return {};
  const { city, streetAddress1, streetAddress2, zipCode } = address;
  return { city, streetAddress1, streetAddress2, zipCode };
}

/** The form in the bottom sheet that adds or edits a delivery address. It sends nothing itself. */
export class PharmacyDeliveryAddress extends BaseComponent<Props, State> {
  state: State = { fields: getInitialFields(this.props.address), isChangesNotSavedModalVisible: false };

  componentDidMount() {
    DrawerHandler.setCanClose(() => haveSameLines(this.state.fields, getInitialFields(this.props.address)));
    DrawerHandler.setOnCloseFailure(this.askBeforeLeaving);
  }

  private get stateCode() {
    return this.props.address?.state || (this.appState.memberContext.stateLob ?? "").slice(0, 2);
  }

  private get screenLabels() {
    const texts = this.labels.pharmacy.deliveryAddress;
    const { address, isAlternate } = this.props;
    if (address) return isAlternate ? texts.editAlternateDeliveryAddress : texts.editPharmacyDeliveryAddress;
    return isAlternate ? texts.addAlternateAddress : texts.addPharmacyAddress;
  }

  private onChange = (change: Address) => this.setState(({ fields }) => ({ fields: { ...fields, ...change } }));

  private onPressSubmit = () => {
    const { address, editAddressCallback } = this.props;
    this.trackEvent(page, "Edit Address Primary Button Pressed");
    editAddressCallback(address ? { ...this.state.fields, state: this.stateCode } : this.state.fields);
  };

  private askBeforeLeaving = () => this.setState({ isChangesNotSavedModalVisible: true });

  private onPressCancel = () => {
    const { city, streetAddress1, zipCode } = this.state.fields;
    this.trackEvent(page, "Cancel Button Pressed");
    if (city || streetAddress1 || zipCode) this.askBeforeLeaving();
    else this.props.onPressCancel();
  };

  private onPressStay = () => {
    this.trackEvent(page, "Cancel Unsaved Changes Modal Pressed");
    this.setState({ isChangesNotSavedModalVisible: false });
  };

  private onPressLeave = () => {
    this.trackEvent(page, "Continue Unsaved Changes Modal Pressed");
    this.setState({ isChangesNotSavedModalVisible: false }, () => this.props.onPressCancel());
  };

  render() {
    const { fields, isChangesNotSavedModalVisible } = this.state;
    const { city = "", streetAddress1 = "", zipCode = "" } = fields;
    // The code on file may have nine digits.
    const isZipOnFile = Boolean(zipCode) && zipCode === this.props.address?.zipCode;
    return (
      <>
        <PharmacyDeliveryAddressView
          address={{ ...fields, state: this.stateCode }}
          isCityValid={Boolean(city.trim())}
          isStreetValid={Boolean(streetAddress1.trim())}
          isZipValid={isZipOnFile || isZipCode(zipCode)}
          onChange={this.onChange}
          onPressCancel={this.onPressCancel}
          onPressSubmit={this.onPressSubmit}
          subHeading={this.screenLabels.addressScreenSubtitle}
          title={this.screenLabels.addressScreenTitle}
        />
        <ChangesNotSavedModal
          isEditScreen
          isVisible={isChangesNotSavedModalVisible}
          onPressCancel={this.onPressStay}
          onPressContinue={this.onPressLeave}
        />
      </>
    );
  }
}
