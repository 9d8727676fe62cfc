/*
 * Draws one order as a pressable row: the date as title, then either the order's number and
 * prescription count or the details of the prescription that a search found. `render` chooses
 * between the two summaries, and both pass their values through `renderLine`, which drops missing
 * ones. The tracking link goes into the row's footer with a callback of its own, apart from the
 * press that opens the order.
 */
import { Text } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent } from "../../../app/base/StyledComponent";
import type { OrderInfo, PrescriptionInfo } from "../../../types";
import { TextLink } from "../../../ui";
import { getRowTextStyle, PressableRow, type RowTextStyle } from "../../common/lists";
import { formatDate, getDrugName, getFullName } from "../../common/prescriptions";

interface Props {
  onPress: (order: OrderInfo) => void;
  onPressTrackShipment: (url: string) => void;
  order: OrderInfo;
  /** The one that the search found: the row then tells of it instead of the order. */
  prescription?: PrescriptionInfo;
}

/** An order in the list. */
export class OrderStatusItem extends StyledComponent<Props, RowTextStyle> {
  name = "OrderStatusItem";
  defaultStyle = getRowTextStyle;

  private onPress = () => this.props.onPress(this.props.order);

  private renderLine(label: string, value?: number | string) {
    // Zero is let through, so an order without prescriptions still shows its count of 0, while
    // undefined or an empty string gives no line.
    if (!value && value !== 0) return null;
    const bold = (
      <Text key="value" style={this.style.value}>
        {value}
      </Text>
    );
    return <Text style={this.style.line}>{this.formatLabel(label, bold)}</Text>;
  }

  private renderOrderSummary({ orderNumber, prescriptions }: OrderInfo) {
    const texts = this.labels.pharmacy.orderStatusItem.contentContainer;
    return (
      <>
        {this.renderLine(texts.orderNumber, orderNumber)}
        {this.renderLine(texts.prescriptionCount, prescriptions.length)}
      </>
    );
  }

  private renderSearchedSummary(prescription: PrescriptionInfo) {
    const { orderItem, orderStatusItem } = this.labels.pharmacy;
    const texts = orderStatusItem.contentContainer;
    const name = getFullName(prescription.prescriber);
    // An empty name stays empty instead of being formatted, so `renderLine` drops the line rather
    // than showing a title with nobody behind it.
    const doctor = name && formatText(orderItem.content.medicaidPrescriberTitle, name).trim();
    return (
      <>
        {this.renderLine(texts.prescriptionNumber, prescription.rxNumber)}
        {this.renderLine(texts.prescriptionName, getDrugName(prescription))}
        {this.renderLine(texts.prescriberName, doctor)}
      </>
    );
  }

  render() {
    const { onPressTrackShipment, order, prescription } = this.props;
    const { contentContainer, iconContainer } = this.labels.pharmacy.orderStatusItem;
    // A prescription without a drug name counts as not found, and the row falls back to the order
    // summary.
    const found = prescription?.drugInfo.name ? prescription : undefined;
    const { trackingNumber, trackingUrl } = order.trackingInfo ?? {};
    // The link needs a URL, and in a row about a found prescription a tracking number as well.
    // With a URL alone, the order summary has the link and the prescription summary does not.
    const tracking = trackingUrl && (!found || trackingNumber) && (
      <TextLink onPress={() => onPressTrackShipment(trackingUrl)} smallText>
        {contentContainer.trackShipment}
      </TextLink>
    );
    return (
      <PressableRow accessibilityHint={iconContainer.accessibilityLabel} footer={tracking} onPress={this.onPress}>
        <Text style={this.style.title}>{formatDate(order.orderDate)}</Text>
        {found ? this.renderSearchedSummary(found) : this.renderOrderSummary(order)}
      </PressableRow>
    );
  }
}
