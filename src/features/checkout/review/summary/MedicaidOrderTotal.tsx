/*
 * Adds shipping to the subtotal and lists the three amounts as striped rows with the sum in bold.
 * It keeps nothing and computes the sum at each render.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import { StripesFlatList } from "../../../../ui";

interface Props {
  shippingCost: number;
  subTotal: number;
}

/** Subtotal, shipping and their sum, as a table of the page's full width. */
export class MedicaidOrderTotal extends BaseComponent<Props> {
  render() {
    const { shippingCost, subTotal } = this.props;
    const texts = this.labels.pharmacy.orderTotal;
    const { pages, typeFaceParagraphBold } = this.appContext.colorSchema;
    // The key 2 in `additionalRowStyles` is the zero-based place of the total in `data`, so the
    // two must change together when a row is added or moved. A subtotal of 15.5 with shipping of
    // 17 gives "$32.50".
    return (
      <StripesFlatList
        additionalRowStyles={{ 2: { fontFamily: typeFaceParagraphBold } }}
        alternateStripes
        data={[
          { title: texts.subTotal, value: formatCurrency(subTotal) },
          { title: texts.shippingCost, value: formatCurrency(shippingCost) },
          { title: texts.orderTotal, value: formatCurrency(subTotal + shippingCost) },
        ]}
        style={{ row: { paddingHorizontal: pages.layout.paddingHorizontal } }}
      />
    );
  }
}
