/*
 * Turns the cart's item count and subtotal into the two lines of a `CheckoutBar`, the count first
 * and so in bold. An empty cart does not disable the button here: a count of 0 is shown like any
 * other, and the caller decides through `isDisabled`.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { formatCurrency } from "../../../app/shared/texts";
import { CheckoutBar } from "./CheckoutBar";

interface Props {
  cartItemCount: number;
  isDisabled?: boolean;
  onPressCheckout: () => void;
  subtotal: number;
}

/** What the cart holds, beside the button that leads to checkout. */
export class CheckoutSection extends BaseComponent<Props> {
  render() {
    const { cartItemCount, isDisabled, onPressCheckout, subtotal } = this.props;
    const { checkout, estimatedSubtotal, itemsSelected } = this.labels.pharmacy.checkout;
    return (
      <CheckoutBar
        isDisabled={isDisabled}
        lines={[formatText(itemsSelected, cartItemCount), formatText(estimatedSubtotal, formatCurrency(subtotal))]}
        onPress={onPressCheckout}
        title={checkout}
      />
    );
  }
}
