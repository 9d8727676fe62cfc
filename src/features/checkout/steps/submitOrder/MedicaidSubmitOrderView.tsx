/*
 * Renders the summary of an order: how many prescriptions of each kind are selected, then what
 * they cost. Counts and amounts are derived from the cart prop through PrescriptionCartCheckout at
 * each render. The counts are built as styled text and then fitted into the sentence that the
 * labels supply.
 */
import { Text, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { type PrescriptionCart, PrescriptionCartCheckout } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages/MenuSectionHeader";
import { MedicaidOrderTotal, PriceDisclaimer } from "../../review/summary";
import { StepTitle } from "../StepTitle";

type SubmitOrderStyle = Record<"costSummary" | "orderInfoBold", TextStyle>;

const defaultStyle: StyleFunction<SubmitOrderStyle> = ({ colorSchema }) => ({
  costSummary: { marginTop: 30 },
  orderInfoBold: { fontFamily: colorSchema.typeFaceParagraphBold },
});

export class MedicaidSubmitOrderView extends StyledComponent<{ cart: PrescriptionCart }, SubmitOrderStyle> {
  name = "SubmitOrder";
  defaultStyle = defaultStyle;

  /** Such as "2 Specialty and 1 Pharmacy prescriptions". */
  private renderCounts(specialty: number, pharmacy: number) {
    const texts = this.labels.pharmacy.submitOrder.orderInfo;
    // With both counts at 0, the text below would consist of the closing noun alone, so a label of
    // its own is used.
    if (!specialty && !pharmacy) return texts.noPrescriptions;
    const bold = this.style.orderInfoBold;
    // Comparing with 0 matters, since a bare count of 0 would be printed as "0". Counts of 2 and 1
    // show both parts joined by the "and" label, with the plural because the sum is 3. Counts of 0
    // and 1 show only the second part, with the singular.
    return (
      <Text key="counts">
        {specialty > 0 && <Text style={bold}>{`${specialty} ${texts.specialty}`}</Text>}
        {specialty > 0 && pharmacy > 0 && ` ${texts.and} `}
        {pharmacy > 0 && <Text style={bold}>{`${pharmacy} ${texts.pharmacy}`}</Text>}
        {` ${specialty + pharmacy > 1 ? texts.prescriptions : texts.prescription}`}
      </Text>
    );
  }

  render() {
    const { orderInfo, orderTotal, title } = this.labels.pharmacy.submitOrder;
    const checkout = new PrescriptionCartCheckout(this.props.cart);
    const specialty = checkout.selectedSpecialtyPrescriptions.length;
    const pharmacy = checkout.selectedPharmacyPrescriptions.length;
    // The additional sentence about specialty prescriptions appears only for a mixed order, when
    // both counts are above 0.
    return (
      <>
        <StepTitle title={title}>
          <BodyCopy>{this.formatLabel(orderInfo.yourOrderInfo, this.renderCounts(specialty, pharmacy))}</BodyCopy>
          {specialty > 0 && pharmacy > 0 && <BodyCopy>{orderInfo.yourSpecialtyPrescriptions}</BodyCopy>}
        </StepTitle>
        <MenuSectionHeader style={{ rootContainer: this.style.costSummary }} text={orderTotal.costSummary} />
        <MedicaidOrderTotal shippingCost={checkout.shippingCost} subTotal={checkout.totalCost} />
        <PriceDisclaimer />
      </>
    );
  }
}
