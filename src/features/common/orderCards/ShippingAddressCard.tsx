/*
 * Fills a `Card` with the lines of a shipping address. Whether an address object was passed
 * decides the defaults: with one the footer offers a change and there is no alert, without one it
 * offers to add an address below an info alert. The caller's own values take precedence.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { Address } from "../../../types";
import { Card, type CardProps } from "../../../ui/cards/Card";
import { IconNames } from "../../../ui/theme";
import { propsFromShippingAddress } from "../addresses/addressLines";

interface Props extends Omit<CardProps, "footerText"> {
  /** Null for no text. */
  footerText?: string | null;
  /** False takes away the footer's icon; its text goes with `footerText={null}`. */
  isFooterTextVisible?: boolean;
  shippingAddress?: Address | null;
}

/** A framed card with the shipping address, or a note that there is none. */
export class ShippingAddressCard extends BaseComponent<Props> {
  render() {
    const { shippingCardFooter, shippingCardNoAddress } = this.labels.shippingCard;
    const { footer, title } = this.labels.pharmacy.shippingAddressCard;
    // `shippingAddress` has to be taken out before `alertType` and `footerText`, whose defaults
    // read it. Defaults replace undefined only, so a `footerText` of null survives and later
    // becomes undefined for `Card`.
    const {
      alertMessage,
      shippingAddress,
      alertType = shippingAddress ? undefined : "info",
      footerIconName = IconNames.LIST_ITEM_NAVIGATE_ICON,
      footerText = shippingAddress ? shippingCardFooter.change : shippingCardFooter.add,
      isFooterTextVisible = true,
      ...props
    } = this.props;
    return (
      <Card
        alertMessage={alertMessage || (shippingAddress ? undefined : shippingCardNoAddress)}
        alertType={alertType}
        content={propsFromShippingAddress(shippingAddress)}
        footerAccessibilityHint={footer.accessibilityHint}
        footerAccessibilityLabel={footer.accessibilityLabel}
        footerIconName={isFooterTextVisible ? footerIconName : undefined}
        footerText={footerText ?? undefined}
        leftIconName={IconNames.SHIPPING_DETAILS_ICON}
        title={title}
        {...props}
      />
    );
  }
}
