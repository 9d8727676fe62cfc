/*
 * Feeds the address view from two sources: the plan's addresses come from the profile in the app
 * state, the delivery addresses from the state shared with the base class. The two load and fail
 * apart, so one part can show its failure while the other shows addresses. The base class also
 * brings the address form, the closing of the success banner and the failure message for the
 * delivery addresses.
 */
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { ProfileActions } from "../../../../navigation/actions";
import { GET_MEMBER_PROFILE } from "../../../../network/endpoints";
import { AddressType } from "../../../../types";
import { DeliveryAddressesScreen, type EditableAddressType } from "../../../common/addresses";
import { ContactInfoField } from "../ContactInfoField";
import { ContactInfoPhysicalAddressesView } from "./ContactInfoPhysicalAddressesView";
import { formatAddress } from "./formatAddress";

/** The home and mailing addresses, which only the plan can change, and the member's own delivery addresses. */
export class MedicaidContactInfoPhysicalAddresses extends DeliveryAddressesScreen {
  name = "MedicaidContactInfoPhysicalAddresses";
  /**
   * Starts without storedAddresses, and render shows no delivery field until they are there.
   * Otherwise an address that hasn't been loaded would look like one that can be added.
   */
  state: DeliveryAddressesScreen["state"] = {};

  /**
   * The event goes out under the view's name and not under this screen's own `name`.
   */
  private onPortalLinkPressed = () => {
    this.trackEvent({ name: "ContactInfoPhysicalAddressesView" }, "External link pressed");
    this.navigate(ProfileActions.CONTACT_INFO_PORTAL_PRESSED);
  };

  /** The home page has asked for the profile, and tells nobody when that fails. */
  private onPressRetry = () =>
    this.executeService(GET_MEMBER_PROFILE, this.appStateActions.memberProfile.setMemberProfile);

  /**
   * Adding and editing share one handler, since the form is opened by address type alone. With
   * nothing stored for the type, formatAddress gives the field an empty string.
   */
  private renderAddress(type: EditableAddressType, heading: string, addText: string) {
    const openForm = () => this.openAddressForm(type);
    return (
      <ContactInfoField
        addText={addText}
        field={formatAddress(this.getStoredAddress(type))}
        heading={heading}
        onPressAdd={openForm}
        onPressEdit={openForm}
      />
    );
  }

  render() {
    const texts = this.labels.profile.physicalAddresses;
    // Home delivery needs PHARMACY_PBM besides the stored addresses; the alternate address needs
    // only the stored ones. A member without PHARMACY sees neither, as no addresses are requested
    // then and storedAddresses stays undefined.
    const { hasLoadFailed, storedAddresses, successMessage } = this.state;
    return (
      <ContactInfoPhysicalAddressesView
        addresses={this.appState.memberProfile.addresses}
        hasPharmacy={this.features.isRendered(FeatureNames.PHARMACY)}
        onDismissSuccess={this.onCloseSuccessAlert}
        onPortalLinkPressed={this.onPortalLinkPressed}
        onPressRetry={this.onPressRetry}
        successMessage={successMessage}
      >
        {hasLoadFailed && this.renderLoadFailure()}
        {storedAddresses &&
          this.features.isRendered(FeatureNames.PHARMACY_PBM) &&
          this.renderAddress(AddressType.PHARMACY_HOME_DELIVERY, texts.pharmacyHomeDelivery, texts.addPharmacyAddress)}
        {storedAddresses &&
          this.renderAddress(AddressType.ALTERNATE_ADDRESS, texts.alternateAddress, texts.addAlternateAddress)}
      </ContactInfoPhysicalAddressesView>
    );
  }
}
