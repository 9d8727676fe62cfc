/*
 * Lays out the stored addresses in one of two modes, depending on whether `onPressSave` is given.
 * With it, the member picks a card by radio button and confirms with Save; without it, the cards
 * can just be edited, and the account's address stands above them with a link to its help. The
 * link for adding an address appears in both modes. The component keeps no state of its own and
 * reports each press through its props.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { Address } from "../../../../types";
import { BodyCopy, H1, H2, HorizontalRule, IconTextLink, PrimaryButton, TextLink } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress } from "../../../common/addresses";
import { FormPage } from "../../../common/forms";
import type { HelpTopic } from "./AddressHelp";
import { AddressRadioSelector } from "./AddressRadioSelector";

type AddressesStyle = Record<"accountAddress" | "link" | "list" | "saveButton", ViewStyle>;

const defaultStyle: StyleFunction<AddressesStyle> = () => ({
  accountAddress: { marginTop: 24, rowGap: 16 },
  link: { alignSelf: "flex-start", marginVertical: 12, maxWidth: "100%" },
  list: { rowGap: 12 },
  saveButton: { marginTop: 12 },
});

interface Props {
  /**
   * Type and id together form the React key of a card, because an id alone may occur under two
   * types. No two entries may share both.
   */
  addressList: Address[];
  onPressAddNewAddress: () => void;
  onPressEditAddress: (address: Address) => void;
  onPressHelp: (topic: HelpTopic) => void;
  onPressRadioSelection: (address: Address) => void;
  /**
   * Besides adding Save and the radio buttons, its presence lets a card show as selected: without
   * it `isSelected` is false even if `selectedAddress` is set.
   */
  onPressSave?: (address: Address) => void;
  /**
   * Used just in the mode without Save. If it or its street is missing, a label says so in place
   * of the lines.
   */
  primaryAddress?: Address;
  /**
   * Compared by identity, so it must be the very object from `addressList`. An equal copy would
   * leave every card unselected while Save stays enabled.
   */
  selectedAddress?: Address;
  subtitle?: string;
}

export class AddressesView extends StyledComponent<Props, AddressesStyle> {
  name = "Addresses";
  defaultStyle = defaultStyle;

  /**
   * Ends with the heading for the shipping addresses, so that heading appears only when the
   * account's address stands above the list.
   */
  private renderAccountAddress() {
    const { onPressHelp, primaryAddress } = this.props;
    const { changeInfoLink, sectionLabels } = this.labels.addresses;
    return (
      <View style={this.style.accountAddress}>
        <H2>{sectionLabels.accountAddressTitle}</H2>
        <BodyCopy style={{ bodyCopy: { marginTop: 0 } }}>
          {primaryAddress?.streetAddress1
            ? propsFromShippingAddress(primaryAddress)?.join("\n")
            : sectionLabels.primaryAddressMissing}
        </BodyCopy>
        <TextLink isUnderlined onPress={() => onPressHelp("accountAddress")}>
          {changeInfoLink}
        </TextLink>
        <HorizontalRule />
        <H2>{sectionLabels.shippingAddressTitle}</H2>
      </View>
    );
  }

  render() {
    const { addressList, onPressHelp, onPressSave, selectedAddress, subtitle } = this.props;
    const texts = this.labels.addresses;
    const { style } = this;
    // An empty list hides both the help link and Save, which leaves the link for adding as the way
    // forward.
    const hasAddresses = addressList.length > 0;
    return (
      <FormPage>
        <H1>{texts.title}</H1>
        {subtitle ? <BodyCopy>{subtitle}</BodyCopy> : null}
        {!onPressSave && this.renderAccountAddress()}
        <IconTextLink
          iconName={IconNames.LIST_ITEM_ACTIONABLE_ICON}
          onPress={this.props.onPressAddNewAddress}
          style={{ rootContainer: style.link }}
        >
          {texts.addAddressTextLink}
        </IconTextLink>
        <View style={style.list}>
          {addressList.map((address) => (
            <AddressRadioSelector
              hasRadioButtons={Boolean(onPressSave)}
              isSelected={Boolean(onPressSave) && address === selectedAddress}
              item={address}
              key={`${address.addressType} ${address.id}`}
              onActionPress={this.props.onPressEditAddress}
              onRadioPress={this.props.onPressRadioSelection}
            />
          ))}
        </View>
        {hasAddresses && (
          <IconTextLink
            iconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
            isIconRight
            onPress={() => onPressHelp("shippingAddresses")}
            style={{ rootContainer: style.link }}
          >
            {texts.needChanges.label}
          </IconTextLink>
        )}
        {hasAddresses && onPressSave && (
          <PrimaryButton
            isDisabled={!selectedAddress}
            onPress={() => selectedAddress && onPressSave(selectedAddress)}
            style={{ buttonContainer: style.saveButton }}
            title={texts.saveButtonText}
          />
        )}
      </FormPage>
    );
  }
}
