/*
 * Shows a pharmacy's address and phone number as links, each left out when there is nothing to
 * print. Pressing the address hands it whole to the caller, which opens the map; the phone number
 * goes through `PhoneLink`.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import type { Address } from "../../../types";
import { IconTextLink, PhoneLink } from "../../../ui";
import { IconNames } from "../../../ui/theme";

interface PharmacyContactStyle {
  icon: TextStyle;
  phone: ViewStyle;
}

const defaultStyle: StyleFunction<PharmacyContactStyle> = ({ colorSchema: { iconSizes, pages } }) => ({
  icon: { color: pages.formColors.links, fontSize: iconSizes.medium },
  phone: { alignItems: "center", columnGap: 10, flexDirection: "row" },
});

interface Props {
  address?: Address;
  onPressAddress: (address: Address) => void;
  phoneNumber?: string;
}

/**
 * Drops undefined and empty parts first, so that no separator stands at an end or doubles.
 */
const join = (separator: string, ...parts: (string | undefined)[]) => parts.filter(Boolean).join(separator);

/**
 * Joins from the inside out: "Macon" and "GA" give "Macon GA", the zip code makes it "Macon GA,
 * 31201", and the street goes on a line above. An address without these four fields gives an empty
 * string.
 */
const getAddressLabel = ({ city, state, streetAddress1, zipCode }: Address) =>
  join(" \n", streetAddress1, join(", ", join(" ", city, state), zipCode));

/** Links to a pharmacy's place on the map and to its phone, as far as they are known. */
export class PharmacyContact extends StyledComponent<Props, PharmacyContactStyle> {
  name = "PharmacyContact";
  defaultStyle = defaultStyle;

  render() {
    const { address = {}, onPressAddress, phoneNumber } = this.props;
    // The label decides whether there is a link, so an address object with nothing printable in it
    // shows none.
    const addressLabel = getAddressLabel(address);
    return (
      <>
        {addressLabel ? (
          <IconTextLink iconName={IconNames.CLAIM_DETAILS_PROVIDER_ADDRESS} onPress={() => onPressAddress(address)}>
            {addressLabel}
          </IconTextLink>
        ) : null}
        {phoneNumber ? (
          <View style={this.style.phone}>
            {this.getIcon(IconNames.CLAIM_DETAILS_PROVIDER_PHONE, { style: this.style.icon })}
            <PhoneLink>{formatPhoneNumber(phoneNumber)}</PhoneLink>
          </View>
        ) : null}
      </>
    );
  }
}
