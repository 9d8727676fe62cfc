import { FeatureNames } from "../../../../app/features/FeatureNames";
import { ProfileActions } from "../../../../navigation/actions";
import { AddressType } from "../../../../types";
import { DeliveryAddressesScreen, type EditableAddressType } from "../../../common/addresses";
import { ContactInfoField } from "../ContactInfoField";
import { ContactInfoPhysicalAddressesView } from "./ContactInfoPhysicalAddressesView";
import { formatAddress } from "./formatAddress";

/** The home and mailing addresses, which only the plan can change, and the member's own delivery addresses. */
export class MedicaidContactInfoPhysicalAddresses extends DeliveryAddressesScreen {
  name = "MedicaidContactInfoPhysicalAddresses";
  state: DeliveryAddressesScreen["state"] = {};

  private onPortalLinkPressed = () => {
    this.trackEvent({ name: "ContactInfoPhysicalAddressesView" }, "External link pressed");
    this.navigate(ProfileActions.CONTACT_INFO_PORTAL_PRESSED);
  };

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
    const { addresses } = this.appState.memberProfile;
    const texts = this.labels.profile.physicalAddresses;
    const hasPharmacy = this.features.isRendered(FeatureNames.PHARMACY);
    const hasHomeDelivery = hasPharmacy && this.features.isRendered(FeatureNames.PHARMACY_PBM);
    return (
      <ContactInfoPhysicalAddressesView
        hasPharmacy={hasPharmacy}
        home={addresses?.home}
        mailing={addresses?.mailing}
        onDismissSuccess={this.onCloseSuccessAlert}
        onPortalLinkPressed={this.onPortalLinkPressed}
        successMessage={this.state.successMessage}
      >
        {hasHomeDelivery &&
          this.renderAddress(AddressType.PHARMACY_HOME_DELIVERY, texts.pharmacyHomeDelivery, texts.addPharmacyAddress)}
        {hasPharmacy &&
          this.renderAddress(AddressType.ALTERNATE_ADDRESS, texts.alternateAddress, texts.addAlternateAddress)}
      </ContactInfoPhysicalAddressesView>
    );
  }
}
