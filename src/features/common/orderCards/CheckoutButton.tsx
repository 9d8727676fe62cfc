import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { formatCurrency } from "../../../app/shared/texts";
import { CheckoutBar } from "./CheckoutBar";

interface Props {
  /** The number then counts what could be refilled, not what is selected. */
  isCartEmpty?: boolean;
  numberOfItems: number;
  onPress: () => void;
  title?: string;
  valueSumOfItems?: number;
}

/** The bar that refills all prescriptions, or the selected ones. */
export class CheckoutButton extends BaseComponent<Props> {
  render() {
    const { estimatedSubtotal, readyToRefill, refillAll, selected } = this.labels.pharmacy.checkout;
    const { isCartEmpty, numberOfItems, onPress, title = refillAll, valueSumOfItems } = this.props;
    const lines = isCartEmpty
      ? [formatText(readyToRefill, numberOfItems)]
      : [formatText(selected, numberOfItems), formatText(estimatedSubtotal, formatCurrency(valueSumOfItems))];
    return <CheckoutBar isDisabled={!numberOfItems} lines={lines} onPress={onPress} title={title} />;
  }
}
