/*
 * Draws one order as a pressable row with its date, number and prescription count, and adds a
 * footer only when there is something to tell. The footer can hold a tracking link, a notice about
 * consent or both, decided from the order alone. The row's press hands over the order, the link's
 * press the URL.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { withPlainSpaces } from "../../../../app/shared/texts";
import type { OrderInfo } from "../../../../types";
import { InlineAlert, TextLink } from "../../../../ui";
import { DateLine } from "../../../common/DateLine";
import { Line } from "../../../common/Line";
import { PressableRow } from "../../../common/lists";
import { countPrescriptions } from "../../countPrescriptions";
import { isShipConsentRequired } from "../../orderStatus";

interface Props {
  onPress: (order: OrderInfo) => void;
  onPressTrackingUrl: (url: string) => void;
  order: OrderInfo;
}

/**
 * `as const` keeps "stretch" a literal type, where a plain `string` would not fit a style's
 * `alignSelf`.
 */
const alertStyle = { container: { alignSelf: "stretch" } } as const;

/** An order in a household's list. It tells when the order waits for the member's consent. */
export class OrderRow extends BaseComponent<Props> {
  private renderFooter() {
    const { onPressTrackingUrl, order } = this.props;
    const { checkOrderStatus, orderStatusItem } = this.labels.pharmacy;
    // One shipped prescription is enough, and the status must match exactly, case included. An
    // order that is "On Hold" gets no link even if it has a URL.
    const isShipped = order.prescriptions.some(({ statusDetails }) => statusDetails.statusDescription === "Shipped");
    const url = isShipped && order.trackingInfo?.trackingUrl;
    const needsConsent = isShipConsentRequired(order);
    if (!url && !needsConsent) return null;
    // `url` can be an empty string here. The ternary turns that into null, since React Native does
    // not accept a bare string outside a `Text`.
    return (
      <>
        {url ? (
          <TextLink isUnderlined onPress={() => onPressTrackingUrl(url)}>
            {orderStatusItem.contentContainer.trackShipment}
          </TextLink>
        ) : null}
        {needsConsent && (
          <InlineAlert alertType="info" style={alertStyle}>
            {withPlainSpaces(checkOrderStatus.shipConsentRequiredAlert.inlineAlert.text)}
          </InlineAlert>
        )}
      </>
    );
  }

  render() {
    const { onPress, order } = this.props;
    const { contentContainer: texts, iconContainer } = this.labels.pharmacy.orderStatusItem;
    // An empty or missing number gets a text of its own instead of a label with a gap.
    const number = order.orderNumber ? formatText(texts.orderNumber, order.orderNumber) : texts.orderNumberNotAvailable;
    return (
      <PressableRow
        accessibilityHint={iconContainer.accessibilityLabel}
        footer={this.renderFooter()}
        onPress={() => onPress(order)}
      >
        <DateLine date={order.orderDate} isBold />
        {/* Only the English texts have the sign. */}
        <Line accessibilityLabel={number.replace("#", "number")}>{number}</Line>
        <Line>{countPrescriptions(this.labels, order)}</Line>
      </PressableRow>
    );
  }
}
