import type { ReactNode } from "react";
import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { contextSpecificLabels } from "../../../../app/shared/memberContext";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { Address } from "../../../../types";
import { BodyCopy, HorizontalRule, MenuItem, PhoneLink } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages";
import { IconNames } from "../../../../ui/theme/IconNames";
import type { BannerProps } from "../../editing/PageWithBanner";
import { ContactInfoPage } from "../ContactInfoPage";
import { formatProfileAddress } from "./formatAddress";

interface PhysicalAddressesStyle {
  address: TextStyle;
  portalLink: ViewStyle;
}

const defaultStyle: StyleFunction<PhysicalAddressesStyle> = ({ colorSchema }) => ({
  address: { marginBottom: 16, marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginTop: 16 },
  portalLink: { minHeight: 56, paddingVertical: 12 },
});

interface Props extends BannerProps {
  /** The addresses that the member can edit. */
  children?: ReactNode;
  hasPharmacy: boolean;
  home?: Address;
  mailing?: Address;
  onPortalLinkPressed: () => void;
}

export class ContactInfoPhysicalAddressesView extends StyledComponent<Props, PhysicalAddressesStyle> {
  name = "ContactInfoPhysicalAddresses";
  defaultStyle = defaultStyle;

  private renderPharmacySubheading() {
    const { contactInformation, memberServicesNumber } = this.labels;
    const { memberContext } = this.appState;
    return this.formatLabel(
      contextSpecificLabels(contactInformation.physicalAddresses.header.pharmacySubheading, memberContext),
      <PhoneLink isUnderlined key="number">
        {formatPhoneNumber(contextSpecificLabels(memberServicesNumber, memberContext))}
      </PhoneLink>,
    );
  }

  private renderAddress(address: Address | undefined, { label, notOnFile }: Record<"label" | "notOnFile", string>) {
    return (
      <>
        <MenuSectionHeader text={label} />
        <BodyCopy style={{ bodyCopy: this.style.address }}>{formatProfileAddress(address) || notOnFile}</BodyCopy>
      </>
    );
  }

  render() {
    const { children, hasPharmacy, home, mailing, onDismissSuccess, onPortalLinkPressed, successMessage } = this.props;
    const { addresses, header, linkToPortal } = this.labels.contactInformation.physicalAddresses;
    return (
      <ContactInfoPage
        onDismissSuccess={onDismissSuccess}
        subHeading={hasPharmacy ? this.renderPharmacySubheading() : header.subHeading}
        successMessage={successMessage}
        title={header.heading}
      >
        {this.renderAddress(home, addresses.home)}
        {this.renderAddress(mailing, addresses.mailing)}
        {children}
        <HorizontalRule />
        <MenuItem
          iconRight={IconNames.EXTERNAL_LINK}
          isExternal
          onPress={onPortalLinkPressed}
          style={{ rootContainer: this.style.portalLink }}
          title={linkToPortal}
        />
      </ContactInfoPage>
    );
  }
}
