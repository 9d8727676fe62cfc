/*
 * Shows one prescription of an order: drug name, labelled lines for status, number, prescriber,
 * fulfilment and cost, then two notices. The lines for number, prescriber and fulfilment are left
 * out when their data is empty; status and cost are drawn in every case. The two notices get the
 * prescription as it is and decide for themselves whether to show anything.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { formatCurrency, toAmount, toTitleCaseWithSlashes } from "../../../app/shared/texts";
import type { PrescriptionInfo } from "../../../types";
import { H4 } from "../../../ui";
import { getDrugName } from "../prescriptions/eligibility";
import { FutureFillContent } from "./FutureFillContent";
import { getStatusDescription } from "./getStatusDescription";
import { LabelledValue } from "./LabelledValue";
import { PrescriptionCanceledDisclaimer } from "./PrescriptionCanceledDisclaimer";

interface OrderItemStyle {
  drugName: TextStyle;
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<OrderItemStyle> = ({ colorSchema }) => ({
  drugName: { marginBottom: 4 },
  rootContainer: { marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginVertical: 20 },
});

interface Props {
  /**
   * Handed on to `FutureFillContent`, so the link appears only for a prescription that passes the
   * status check there.
   */
  onRemovePrescriptionPressed?: () => void;
  prescription: PrescriptionInfo;
}

/** One prescription of an order. */
export class MedicaidOrderItems extends StyledComponent<Props, OrderItemStyle> {
  name = "OrderItem";
  defaultStyle = defaultStyle;

  render() {
    const { onRemovePrescriptionPressed, prescription } = this.props;
    const { estimatedCopay, fulfilledBy, payAmount, prescriber, rxNumber } = prescription;
    const { orderItem } = this.labels.pharmacy;
    const { content, medicaidFulfillmentStatus, paymentText } = orderItem;
    // Formatted even when both names are missing. The line below that uses it is drawn only if at
    // least one of them is there.
    const doctor = formatText(content.medicaidPrescriberTitle, prescriber.firstName, prescriber.lastName);
    // The gateway writes "not charged yet" also as zero, and the order's total counts the copay all the same.
    const cost = toAmount(payAmount) || estimatedCopay;
    // `PrescriptionCanceledDisclaimer` has to stay mounted whatever the status is, because it
    // compares the previous props with the new ones. Rendered only once the prescription is
    // canceled, it would mount with that status, see no change and show nothing.
    return (
      <View style={this.style.rootContainer}>
        <H4 isBold style={{ h4: this.style.drugName }}>
          {toTitleCaseWithSlashes(getDrugName(prescription))}
        </H4>
        <LabelledValue label={content.medicaidOrderStatus} value={getStatusDescription(orderItem, prescription)} />
        {rxNumber ? <LabelledValue label={content.medicaidRXNumber} value={rxNumber} /> : null}
        {prescriber.firstName || prescriber.lastName ? (
          <LabelledValue label={content.medicaidPrescriberName} value={doctor} />
        ) : null}
        {fulfilledBy ? <LabelledValue label={medicaidFulfillmentStatus} value={fulfilledBy} /> : null}
        <LabelledValue label={paymentText.estimatedCost} value={formatCurrency(cost)} />
        <FutureFillContent onRemovePrescriptionPressed={onRemovePrescriptionPressed} prescription={prescription} />
        <PrescriptionCanceledDisclaimer prescription={prescription} />
      </View>
    );
  }
}
