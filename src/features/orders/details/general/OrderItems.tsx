/*
 * Shows one prescription of an order in two columns, its facts on the left and its status on the
 * right, followed by what can be done about a future fill or a cancellation. Status and payment
 * texts come from `orderItemTexts`, which read them off the prescription's status. The block
 * changes nothing itself: a press on remove is tracked and handed to the parent together with the
 * prescription.
 */
import { View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { LineOfBusinessType, PrescriptionInfo } from "../../../../types";
import { H3, H6 } from "../../../../ui";
import { DateLine } from "../../../common/DateLine";
import { Line } from "../../../common/Line";
import { FutureFillContent, PrescriptionCanceledDisclaimer } from "../../../common/orderCards";
import { formatDate } from "../../../common/prescriptions";
import { isPrescriptionForPickup } from "../../orderStatus";
import { getOrderStatusText, getPaymentText } from "./orderItemTexts";

type OrderItemsStyle = Record<"columns" | "left" | "right" | "rootContainer", ViewStyle>;

/**
 * With large text the columns are stacked. The flexible left side and the fixed width of 95 are
 * then dropped, so that each column can take the full width.
 */
const defaultStyle: StyleFunction<OrderItemsStyle> = ({ colorSchema, isTextLarge }) => ({
  columns: { flexDirection: isTextLarge ? "column" : "row", gap: 10, marginTop: 6 },
  left: isTextLarge ? {} : { flex: 1 },
  right: isTextLarge ? {} : { width: 95 },
  rootContainer: {
    borderTopColor: colorSchema.pages.formColors.horizontalSeparators,
    borderTopWidth: 1,
    paddingVertical: 20,
  },
});

interface Props {
  /** Its automatic refills were stopped on this screen. Only then is its turning canceled confirmed. */
  isUnenrolled: boolean;
  onRemovePrescriptionPressed: (prescription: PrescriptionInfo) => void;
  /**
   * May be unknown. A shipped prescription then shows the date of its last status, as it does for
   * any line other than specialty.
   */
  orderLineOfBusiness?: LineOfBusinessType;
  prescription: PrescriptionInfo;
}

/**
 * Events are tracked under the name of the page, not under this component's own name, "OrderItem".
 */
const page = { name: "OrderDetails" };

/** One prescription of an order that the member can still change. */
export class OrderItems extends StyledComponent<Props, OrderItemsStyle> {
  name = "OrderItem";
  defaultStyle = defaultStyle;

  /**
   * Nothing is removed yet. The parent keeps the prescription and asks the member first.
   */
  private onPressRemove = () => {
    this.trackEvent(page, "Remove Prescription Pressed");
    this.props.onRemovePrescriptionPressed(this.props.prescription);
  };

  private onAutoRefillLinkPressed = () => this.trackEvent(page, "Manage Auto Refill And Renew Pressed");

  render() {
    const { isUnenrolled, orderLineOfBusiness, prescription } = this.props;
    // The drug's name and `fulfilledBy` may be missing. Their lines are then left out instead of
    // showing a label without a value.
    const { drugInfo, fulfilledBy, lastStatusDate, prescribedTo, rxNumber } = prescription;
    const texts = this.labels.pharmacy.orderItem;
    const left = texts.prescriptionLeftContent;
    const { style } = this;
    // The pickup line, with the date of the last status, appears just for a prescription that is
    // picked up at a store. The status column is `accessible` as a whole, so a screen reader reads
    // its label and value together.
    return (
      <View style={style.rootContainer}>
        {drugInfo.name ? <H3>{drugInfo.name}</H3> : null}
        <View style={style.columns}>
          <View style={style.left}>
            <Line>{formatText(left.prescribedTo, prescribedTo.firstName, prescribedTo.lastName)}</Line>
            <DateLine date={prescribedTo.dob} label={left.dateOfBirth} />
            <Line>{getPaymentText(texts, prescription)}</Line>
            <Line>{formatText(left.rxNumber, rxNumber)}</Line>
            {fulfilledBy ? <Line>{formatText(texts.fulfillmentStatus, fulfilledBy)}</Line> : null}
            {isPrescriptionForPickup(prescription) && (
              <Line>{`${texts.pickupStatus} ${formatDate(lastStatusDate)}`}</Line>
            )}
          </View>
          <View accessible style={style.right}>
            <Line>{texts.prescriptionRightContent.status}</Line>
            <H6>{getOrderStatusText(texts, prescription, orderLineOfBusiness)}</H6>
          </View>
        </View>
        <FutureFillContent onRemovePrescriptionPressed={this.onPressRemove} prescription={prescription} />
        <PrescriptionCanceledDisclaimer
          isUnenrolled={isUnenrolled}
          onAutoRefillLinkPressed={this.onAutoRefillLinkPressed}
          prescription={prescription}
        />
      </View>
    );
  }
}
