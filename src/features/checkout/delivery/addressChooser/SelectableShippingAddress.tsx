/*
 * Renders one row of the address chooser in one of two shapes. With a street on file the card sits
 * beside a radio button, and pressing the row reports its type; without one the card stands alone
 * and can't be selected. `render` works out the address lines first, and `getCardProps` turns
 * their presence and the row's type into the card's text and action.
 */
import { Pressable, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { type Address, AddressType } from "../../../../types";
import { HorizontalRule, RadioButton } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { type EditableAddressType, propsFromShippingAddress } from "../../../common/addresses";
import { MedicaidCard, type MedicaidCardProps } from "../../../common/orderCards";

export interface AddressOfRow extends Address {
  /**
   * Ruling out home and mailing leaves exactly the types that `onPressAddOrEdit` accepts, which
   * `getCardProps` relies on.
   */
  addressType: AddressType.HOME_ADDRESS | AddressType.MAILING_ADDRESS | EditableAddressType;
}

type SelectableShippingAddressStyle = Record<"card" | "row", ViewStyle>;

const defaultStyle: StyleFunction<SelectableShippingAddressStyle> = () => ({
  card: { flex: 1 },
  row: { alignItems: "center", columnGap: 16, flexDirection: "row" },
});

interface Props {
  isSelected: boolean;
  onPressAddOrEdit: (type: EditableAddressType) => void;
  onSelect: (type: AddressType) => void;
  shippingAddress: AddressOfRow;
}

/** A row of the address chooser. Home and mailing address come from the plan and can't be changed here. */
export class SelectableShippingAddress extends StyledComponent<Props, SelectableShippingAddressStyle> {
  name = "SelectableShippingAddress";
  defaultStyle = defaultStyle;

  /**
   * Passes just the type; the parent finds the record for it among its own rows.
   */
  private onSelect = () => this.props.onSelect(this.props.shippingAddress.addressType);

  /**
   * Undefined `lines` means that no address is on file: home and mailing then show a placeholder
   * text, the other types a link for adding one.
   */
  private getCardProps(lines?: string[]): MedicaidCardProps {
    const { onPressAddOrEdit, shippingAddress } = this.props;
    const { addressType } = shippingAddress;
    const { footerLinkAccessibility, footerLinkText, noAddressContent } = this.labels.pharmacy.shippingAddressLanding;
    if (addressType === AddressType.HOME_ADDRESS) return { content: lines ?? [noAddressContent.home] };
    if (addressType === AddressType.MAILING_ADDRESS) return { content: lines ?? [noAddressContent.mailing] };
    // Has to come after the two returns above, which narrow `addressType` to an editable type.
    const onActionPress = () => onPressAddOrEdit(addressType);
    if (lines) return { content: lines, onActionPress, rightIconName: IconNames.TAG_EDIT_ICON };
    const { accessibilityHint } = footerLinkAccessibility[addressType];
    return { footerAccessibilityHint: accessibilityHint, footerText: footerLinkText[addressType], onActionPress };
  }

  render() {
    const { isSelected, shippingAddress } = this.props;
    const title = this.labels.pharmacy.shippingAddressLanding.cardTitle[shippingAddress.addressType];
    // The street decides the shape of the row. An alternate address record that holds nothing but
    // its type gives undefined here, so it gets no radio button.
    const lines = shippingAddress.streetAddress1 ? propsFromShippingAddress(shippingAddress) : undefined;
    const card = <MedicaidCard title={title} {...this.getCardProps(lines)} />;
    return (
      <>
        {lines ? (
          // The whole row takes the press, the radio button speaks for it.
          <Pressable accessible={false} onPress={this.onSelect} style={this.style.row} tabIndex={-1}>
            <RadioButton
              accessibilityLabel={[title, ...lines].join(", ")}
              onPress={this.onSelect}
              selected={isSelected}
            />
            <View style={this.style.card}>{card}</View>
          </Pressable>
        ) : (
          card
        )}
        <HorizontalRule />
      </>
    );
  }
}
