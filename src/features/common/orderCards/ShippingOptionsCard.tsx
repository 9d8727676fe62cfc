/*
 * Turns a shipping option into the content of a generic `Card`. The component hands itself to
 * `getShippingOptionContent`, which reads the language and the labels from it. Without an option
 * the content is undefined and the card keeps its title and icon.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { ShippingOption } from "../../../types";
import { Card, type CardProps } from "../../../ui/cards/Card";
import { IconNames } from "../../../ui/theme";
import { getShippingOptionContent } from "./getShippingOptionContent";

interface Props extends CardProps {
  /** Shows the footer that leads to the other options. */
  isFooterTextVisible?: boolean;
  selectedShippingOption?: ShippingOption | null;
}

/** A framed card with the delivery window and the cost of shipping. */
export class ShippingOptionsCard extends BaseComponent<Props> {
  render() {
    // The component's own two props are taken out, so the rest fits `Card`. The rest is spread
    // last: a caller's `title` or `content` replaces the one set here.
    const { isFooterTextVisible, selectedShippingOption, ...props } = this.props;
    const { footer, title } = this.labels.pharmacy.shippingOptionsCard;
    return (
      <Card
        content={getShippingOptionContent(this, selectedShippingOption)}
        footerAccessibilityHint={footer.accessibilityHint}
        footerAccessibilityLabel={footer.accessibilityLabel}
        {...(isFooterTextVisible && { footerIconName: IconNames.LIST_ITEM_NAVIGATE_ICON, footerText: footer.text })}
        leftIconName={IconNames.SHIPPING_OPTIONS_ICON}
        title={title}
        {...props}
      />
    );
  }
}
