/*
 * Lays out an order as one scrolling page: alerts, order facts, an address card, a block for each
 * prescription, the cost summary and the way home. It keeps no state; what it shows comes from its
 * props and the labels, and presses go back through callbacks. The presence of `pharmacy` decides
 * which address card appears, and `unenrolledRxId` marks the block whose automatic refills were
 * stopped. Amounts are worked out from the order by the shared order facts, so the total at the
 * top and the subtotal below agree.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import type { OrderInfo, PharmacyInfo, PrescriptionInfo } from "../../../../types";
import { DisclaimerCopy, H1, H2, HorizontalRule, PrimaryButton } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress, truncateAddress } from "../../../common/addresses";
import { Line } from "../../../common/Line";
import { OrderTotal, ShippingAddressCard } from "../../../common/orderCards";
import { formatDate } from "../../../common/prescriptions";
import { countPrescriptions } from "../../countPrescriptions";
import { getShippingCost, getTotalPayAmount } from "../orderFacts";
import { OrderItems } from "./OrderItems";

interface OrderDetailsStyle {
  rootContainer: ViewStyle;
  summaryTitle: TextStyle;
  total: TextStyle;
}

/**
 * `rowGap` separates just the children that are rendered, so a left-out disclaimer leaves no
 * double gap before the button.
 */
const defaultStyle: StyleFunction<OrderDetailsStyle> = ({ colorSchema }) => ({
  rootContainer: { rowGap: 20 },
  summaryTitle: { marginBottom: 10, marginTop: 20 },
  total: { fontFamily: colorSchema.typeFaceBold, fontSize: 18 },
});

interface Props {
  /** Stand above the order, from edge to edge. */
  alerts: ReactNode;
  onPressGoHome: () => void;
  onPressStoreDetails: () => void;
  /**
   * Reports the wish to remove. The owner of the callback asks for confirmation and sends the
   * requests.
   */
  onRemovePrescriptionPressed: (prescription: PrescriptionInfo) => void;
  order: OrderInfo;
  /**
   * Undefined until a store has been found, and for good when the order isn't picked up at one.
   */
  pharmacy?: PharmacyInfo;
  unenrolledRxId?: string;
}

/** A block must outlast the reload of its order to see its prescription turn canceled, so its number is its key. */
const keyOf = ({ rxNumber }: PrescriptionInfo, index: number, all: PrescriptionInfo[]) =>
  `${rxNumber} ${all.slice(0, index).filter((other) => other.rxNumber === rxNumber).length}`;

export class OrderDetailsView extends StyledComponent<Props, OrderDetailsStyle> {
  name = "OrderDetails";
  defaultStyle = defaultStyle;

  private renderOrderContent() {
    const { order } = this.props;
    const texts = this.labels.pharmacy.orderDetails.orderContent;
    // An unknown date is an empty text, which drops both the label and the heading below.
    const date = formatDate(order.orderDate);
    // The amount is an element of its own so that it alone is bold and larger inside the label's
    // sentence.
    const total = (
      <Text key="total" style={this.style.total}>
        {formatCurrency(getTotalPayAmount(order))}
      </Text>
    );
    // `accessible` joins the lines into one element, so a screen reader reads them in one go.
    return (
      <View accessible>
        {date ? (
          <>
            <Line>{texts.dateOrdered}</Line>
            <H1>{date}</H1>
          </>
        ) : null}
        {order.orderNumber ? <Line>{formatText(texts.orderNumber, order.orderNumber)}</Line> : null}
        <Line>{countPrescriptions(this.labels, order)}</Line>
        <Line>{this.formatLabel(texts.orderTotal, total)}</Line>
      </View>
    );
  }

  private renderAddress() {
    const { onPressStoreDetails, order, pharmacy } = this.props;
    const { pickupDetailsCardContainer: pickup, shippingAddressUnavailable } = this.labels.pharmacy.orderDetails;
    // A found store takes precedence over the shipping address. While the search is running, the
    // card further down is shown, and it gives way once the store arrives.
    if (pharmacy) {
      return (
        <ShippingAddressCard
          footerAccessibilityHint={pickup.footer.accessibilityHint}
          footerAccessibilityLabel={pickup.footer.accessibilityLabel}
          footerText={pickup.footer.text}
          leftIconName={IconNames.PHARMACY_SEARCH_TOGGLE_MAPVIEW_ICON}
          onActionPress={onPressStoreDetails}
          shippingAddress={truncateAddress(pharmacy.address)}
          title={pickup.title}
        />
      );
    }
    // An address that yields no lines counts as none. The card then gets the alert message in
    // place of the address, never both.
    const hasAddress = Boolean(propsFromShippingAddress(order.shippingAddress)?.length);
    return (
      <ShippingAddressCard
        alertMessage={hasAddress ? undefined : shippingAddressUnavailable}
        footerText={null}
        isFooterTextVisible={false}
        shippingAddress={hasAddress ? truncateAddress(order.shippingAddress) : undefined}
      />
    );
  }

  render() {
    const { alerts, onPressGoHome, onRemovePrescriptionPressed, order, unenrolledRxId } = this.props;
    const { disclaimerOrderDetails, goBackToHome, orderSummary } = this.labels.pharmacy.orderDetails;
    // Each block gets the order's line of business, because that decides which date a shipped
    // prescription shows.
    const { lineOfBusiness, prescriptions } = order;
    // One prescription with exactly this description is enough to show the disclaimer for the
    // whole order.
    const isEstimated = prescriptions.some(({ statusDetails }) => statusDetails.statusDescription === "In Process");
    // `alerts` stands outside the container, so the container's row gap doesn't apply to it. In
    // the summary, the subtotal is the sum over the prescriptions, while shipping is passed
    // separately: amounts of 3.50 and 10.00 give a subtotal of 13.50 whatever the shipping costs.
    return (
      <ScrollView>
        {alerts}
        <View style={this.style.rootContainer}>
          {this.renderOrderContent()}
          {this.renderAddress()}
          <View>
            {prescriptions.map((prescription, index) => (
              <OrderItems
                isUnenrolled={prescription.uniqueRxId === unenrolledRxId}
                key={keyOf(prescription, index, prescriptions)}
                onRemovePrescriptionPressed={onRemovePrescriptionPressed}
                orderLineOfBusiness={lineOfBusiness}
                prescription={prescription}
              />
            ))}
            <HorizontalRule />
            <H2 style={{ h2: this.style.summaryTitle }}>{orderSummary}</H2>
            <OrderTotal
              isChargedAtCheckoutVisible
              shippingCost={getShippingCost(order)}
              subTotal={getTotalPayAmount(order)}
            />
          </View>
          {isEstimated && <DisclaimerCopy>{disclaimerOrderDetails}</DisclaimerCopy>}
          <PrimaryButton onPress={onPressGoHome} title={goBackToHome} />
        </View>
      </ScrollView>
    );
  }
}
