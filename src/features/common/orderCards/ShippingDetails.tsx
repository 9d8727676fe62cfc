/*
 * Lays out a shipment from its props: two headings, the address, the shipping date and a tracking
 * link. The date and the link are left out when their prop is missing. A missing address is logged
 * on mount, and render goes on regardless.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { Address } from "../../../types";
import { BodyCopy, H5, TextLink } from "../../../ui";
import { propsFromShippingAddress } from "../addresses/addressLines";
import { formatDate } from "../prescriptions/dateTexts";
import { LabelledValue } from "./LabelledValue";

interface Props {
  onPressTracking?: () => void;
  shippedOn?: Date | string;
  shippingAddress?: Address;
}

const line = { bodyCopy: { marginTop: 0 } };

/** Where a shipment goes, when it left and how to follow it. */
export class ShippingDetails extends BaseComponent<Props> {
  componentDidMount() {
    // Checked on mount only, so an address that disappears in a later update isn't logged.
    if (!this.props.shippingAddress) this.logger.warn("no shipping address given to shipping address card");
  }

  render() {
    // The address lines are joined by line breaks into one paragraph; `?.` covers a helper that
    // returns no lines.
    const { onPressTracking, shippedOn, shippingAddress } = this.props;
    const texts = this.labels.pharmacy.shippingAddressCard;
    return (
      <View style={{ rowGap: 8 }}>
        <H5>{texts.shippingDetails}</H5>
        <H5>{texts.title}</H5>
        <BodyCopy style={line}>{propsFromShippingAddress(shippingAddress)?.join("\n")}</BodyCopy>
        {shippedOn ? <LabelledValue label={texts.shippedOn} value={formatDate(shippedOn)} /> : null}
        {onPressTracking && (
          <BodyCopy style={line}>
            {texts.tracking}
            <TextLink onPress={onPressTracking}>{texts.trackingShipment}</TextLink>
          </BodyCopy>
        )}
      </View>
    );
  }
}
