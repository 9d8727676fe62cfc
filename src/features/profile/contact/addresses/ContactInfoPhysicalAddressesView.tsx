/*
 * Lays out the page of addresses from its props, the labels and the member context: the plan's
 * home and mailing addresses, then what the owner passes as children, then the link to the portal.
 * It sends no request itself; retrying, closing the banner and following the link are callbacks to
 * the owner. A missing `addresses` object counts as a failed load and offers a retry, while an
 * address missing from a present object is shown as not on file.
 */
import type { ReactNode } from "react";
import type { TextStyle, ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { contextSpecificLabels } from "../../../../app/shared/memberContext";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { Address, MemberProfile } from "../../../../types";
import { BodyCopy, HorizontalRule, MenuItem, PhoneLink } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages";
import { IconNames } from "../../../../ui/theme/IconNames";
import { LoadFailure } from "../../../common/LoadFailure";
import type { BannerProps } from "../../editing/PageWithBanner";
import { ContactInfoPage } from "../ContactInfoPage";
import { formatProfileAddress } from "./formatAddress";

interface PhysicalAddressesStyle {
  address: TextStyle;
  portalLink: ViewStyle;
}

/**
 * The side margin is taken from the page padding of the color schema, so the addresses move with
 * it when a schema changes that padding.
 */
const defaultStyle: StyleFunction<PhysicalAddressesStyle> = ({ colorSchema }) => ({
  address: { marginBottom: 16, marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginTop: 16 },
  portalLink: { minHeight: 56, paddingVertical: 12 },
});

interface Props extends BannerProps {
  /** Those that the plan has; undefined when they couldn't be loaded. */
  addresses: MemberProfile["addresses"];
  /** The addresses that the member can edit. */
  children?: ReactNode;
  /**
   * Decides only the subheading: with a pharmacy it holds the member services number, without one
   * it is the plain text.
   */
  hasPharmacy: boolean;
  onPortalLinkPressed: () => void;
  onPressRetry: () => void;
}

export class ContactInfoPhysicalAddressesView extends StyledComponent<Props, PhysicalAddressesStyle> {
  name = "ContactInfoPhysicalAddresses";
  defaultStyle = defaultStyle;

  /**
   * Text and number are chosen for the same member context, so a member reads the number that goes
   * with the wording. The link is handed to formatLabel as an element, to stay pressable inside
   * the sentence.
   */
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

  /**
   * formatProfileAddress returns an empty string both for no address and for one without a first
   * street line. The `||` turns either into the notOnFile text; `??` would let the empty string
   * through.
   */
  private renderAddress(address: Address | undefined, { label, notOnFile }: Record<"label" | "notOnFile", string>) {
    return (
      <>
        <MenuSectionHeader text={label} />
        <BodyCopy style={{ bodyCopy: this.style.address }}>{formatProfileAddress(address) || notOnFile}</BodyCopy>
      </>
    );
  }

  render() {
    const { addresses, children, hasPharmacy, onDismissSuccess, onPortalLinkPressed, onPressRetry, successMessage } =
      this.props;
    // The labels are renamed to `texts` because `addresses` already holds the member's data from
    // the props.
    const { addresses: texts, header, linkToPortal } = this.labels.contactInformation.physicalAddresses;
    return (
      <ContactInfoPage
        onDismissSuccess={onDismissSuccess}
        subHeading={hasPharmacy ? this.renderPharmacySubheading() : header.subHeading}
        successMessage={successMessage}
        title={header.heading}
      >
        {addresses ? (
          <>
            {this.renderAddress(addresses.home, texts.home)}
            {this.renderAddress(addresses.mailing, texts.mailing)}
          </>
        ) : (
          <LoadFailure message={this.labels.loadFailure.profile} onPressRetry={onPressRetry} />
        )}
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
