/*
 * Lays out an order from top to bottom: summary, specialty notice, address section, prescriptions,
 * costs and the button back. The order and the patient's name arrive as props, and presses go out
 * through the three callbacks, so the view holds no state. Dates, amounts and conditions come from
 * the helpers in `orderFacts`, and the render methods turn their results into labelled lines.
 * Lines without a value disappear through `lineIfKnown`, while counts and amounts are shown even
 * when they are zero.
 */
import { Fragment } from "react";
import { ScrollView, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { formatCurrency, toTitleCaseWithSlashes } from "../../../app/shared/texts";
import type { OrderInfo } from "../../../types";
import { H1, HorizontalRule, PrimaryButton, StripesFlatList, TextLink } from "../../../ui";
import { MenuSectionHeader } from "../../../ui/menuPages/MenuSectionHeader";
import { IconNames } from "../../../ui/theme";
import { HelperText } from "../../../ui/typography/HelperText";
import { Line } from "../../common/Line";
import {
  getStatusDescription,
  LabelledValue,
  MedicaidOrderItems,
  MedicaidShippingAddressInfo,
} from "../../common/orderCards";
import { formatDate } from "../../common/prescriptions";
import { MedicaidOrderDetailsStyle, type MedicaidOrderDetailsStyleSchema } from "./MedicaidOrderDetails.style";
import {
  getPickupDate,
  getShippedDate,
  getShippingCost,
  getTotalPayAmount,
  hasCompleteAddress,
  isSpecialty,
} from "./orderFacts";

interface Props {
  onPressReturnToPharmacy: () => void;
  onPressStoreAddressDetails: () => void;
  onPressTrackShipment: () => void;
  order: OrderInfo;
  patientName: string;
}

/**
 * An empty string counts as unknown, just like undefined. The date helpers rely on this: a
 * specialty order that was picked up has the pickup date "", so its line is left out with no label
 * standing alone.
 */
const lineIfKnown = (label: string, value?: string) => (value ? <LabelledValue label={label} value={value} /> : null);

export class MedicaidOrderDetailsView extends StyledComponent<Props, MedicaidOrderDetailsStyleSchema> {
  name = "MedicaidOrderDetails";
  defaultStyle = MedicaidOrderDetailsStyle;

  private get texts() {
    return this.labels.pharmacy.orderDetails;
  }

  /**
   * The total in this block leaves out shipping; `renderCosts` adds it. `accessible` groups the
   * lines into a single element for screen readers.
   */
  private renderOrderContent() {
    const { order, patientName } = this.props;
    const texts = this.texts.orderContent;
    return (
      <View accessible style={this.style.block}>
        {lineIfKnown(texts.medicaidLastUpdated, formatDate(order.orderDate))}
        {lineIfKnown(texts.medicaidOrderNumber, order.orderNumber)}
        <LabelledValue label={texts.medicaidNumberOfPrescriptions} value={String(order.prescriptions.length)} />
        <LabelledValue label={texts.medicaidOrderTotal} value={formatCurrency(getTotalPayAmount(order))} />
        {lineIfKnown(texts.for, toTitleCaseWithSlashes(patientName))}
      </View>
    );
  }

  /**
   * For orders without a store number. `hasColdPack` is fixed to false, so the cart's cold pack
   * setting has no influence on an order already placed. The tracking row needs a URL, and its
   * label is trimmed because the row's `columnGap` makes the space before the link.
   */
  private renderShipping() {
    const { onPressTrackShipment, order } = this.props;
    const { style, texts } = this;
    return (
      <>
        <MenuSectionHeader text={texts.shippingDetails.title} />
        <View style={style.shipping}>
          <MedicaidShippingAddressInfo hasColdPack={false} shippingAddress={order.shippingAddress} />
          {order.trackingInfo?.trackingUrl ? (
            <View style={style.tracking}>
              <Line>{texts.tracking.trim()}</Line>
              <TextLink accessibilityHint={texts.trackingFooterAccessibilityHint} onPress={onPressTrackShipment}>
                {texts.trackShipment}
              </TextLink>
            </View>
          ) : null}
          {lineIfKnown(texts.shippedOn, getShippedDate(order))}
        </View>
      </>
    );
  }

  /**
   * For orders that go to a store; it has no tracking link, even if the order carries a URL. The
   * status shown is that of the first prescription and stands for the whole order. With an empty
   * list, `at(0)` hands on undefined.
   */
  private renderPickup() {
    const { onPressStoreAddressDetails, order } = this.props;
    const { texts } = this;
    return (
      <>
        <MenuSectionHeader text={texts.pickupDetails} />
        <View style={this.style.shipping}>
          <MedicaidShippingAddressInfo
            footerAccessibilityHint={texts.viewStoreDetailsFooterAccessibilityHint}
            footerText={texts.viewStoreDetails}
            hasColdPack={false}
            leftIconName={IconNames.PCP_MAP_MARKER_ICON}
            onActionPress={onPressStoreAddressDetails}
            rightIconName={null}
            shippingAddress={order.shippingAddress}
            shippingStoreNumber={order.shippedToStoreNumber}
            title={texts.storeLocation}
          />
          {lineIfKnown(texts.status, getStatusDescription(this.labels.pharmacy.orderItem, order.prescriptions.at(0)))}
          {lineIfKnown(texts.pickupDate, getPickupDate(order))}
        </View>
      </>
    );
  }

  private renderCosts() {
    const texts = this.texts.medicaidCostSummary;
    // Both amounts must be numbers, or `+` below would join them as text. Pay amounts of 6.25 and
    // 15 with shipping of 17 give the rows $21.25, $17.00 and $38.25. The bold style is tied to
    // row index 2, the total, so it has to move if a row is added or removed above it.
    const [subtotal, shipping] = [getTotalPayAmount(this.props.order), getShippingCost(this.props.order)];
    return (
      <>
        <MenuSectionHeader text={texts.title} />
        <View style={this.style.costs}>
          <StripesFlatList
            additionalRowStyles={{ 2: this.style.total }}
            alternateStripes
            data={[
              { title: texts.subtotal, value: formatCurrency(subtotal) },
              { title: texts.shipping, value: formatCurrency(shipping) },
              { title: texts.total, value: formatCurrency(subtotal + shipping) },
            ]}
          />
        </View>
      </>
    );
  }

  render() {
    const { onPressReturnToPharmacy, order } = this.props;
    // The address section depends on two conditions. Without a complete address neither variant is
    // shown, and the tracking link goes with it; with one, a store number selects pickup and its
    // absence selects shipping. The prescriptions are keyed by index, which works only as long as
    // the list is not reordered while it is shown.
    const { style, texts } = this;
    return (
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={style.titleContainer}>
          <H1>{texts.medicaidScreenTitle}</H1>
        </View>
        {this.renderOrderContent()}
        {isSpecialty(order) && (
          <View accessible style={style.block}>
            <HelperText style={{ helperText: style.specialtyDrug }}>{texts.specialtyDrug}</HelperText>
            <HelperText>{texts.specialtyDrugDescription}</HelperText>
          </View>
        )}
        {hasCompleteAddress(order) && (order.shippedToStoreNumber ? this.renderPickup() : this.renderShipping())}
        <MenuSectionHeader text={texts.prescriptions.title} />
        {order.prescriptions.map((prescription, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order never changes, and its numbers may repeat.
          <Fragment key={index}>
            {index > 0 && <HorizontalRule style={{ horizontalRule: style.separator }} />}
            <MedicaidOrderItems prescription={prescription} />
          </Fragment>
        ))}
        {this.renderCosts()}
        <View style={style.block}>
          <PrimaryButton onPress={onPressReturnToPharmacy} title={texts.medicaidGoBackToPharmacy} />
        </View>
      </ScrollView>
    );
  }
}
