/*
 * Turns the status of an ordered prescription into the two texts of its block, what has become of
 * it and what it costs. Both functions switch on `statusOf` and end in a fallback for the statuses
 * they don't name.
 */
import { formatText } from "../../../../app/base/formatLabel";
import { formatCurrency } from "../../../../app/shared/texts";
import type { LabelTree } from "../../../../labels/types";
import { LineOfBusinessType, ORDER_STATUS, type PrescriptionInfo } from "../../../../types";
import { getStatusDescription } from "../../../common/orderCards";
import { formatDate } from "../../../common/prescriptions";
import { statusOf } from "../../orderStatus";
import { getPayAmount } from "../orderFacts";

type Texts = LabelTree["pharmacy"]["orderItem"];

export function getOrderStatusText(texts: Texts, prescription: PrescriptionInfo, lineOfBusiness?: LineOfBusinessType) {
  const { orderStatus } = texts;
  switch (statusOf(prescription)) {
    case ORDER_STATUS.PICKED_UP:
      return orderStatus.pickedUp;
    case ORDER_STATUS.READY:
      return orderStatus.ready;
    case ORDER_STATUS.CANCELED:
      return orderStatus.cancelled;
    case ORDER_STATUS.SHIPPED: {
      const { lastFilled, lastStatusDate } = prescription;
      // Specialty orders go by the day of the last fill, others by that of the last status.
      // Without a date the case falls through to the general description below.
      const date = formatDate(lineOfBusiness === LineOfBusinessType.SPECIALTY ? lastFilled : lastStatusDate);
      if (date) return formatText(orderStatus.orderStatusPlaceholder, orderStatus.shipped, date);
    }
  }
  // Reached by statuses without a case, such as "Packed", and by a shipped prescription whose date
  // is unknown.
  return getStatusDescription(texts, prescription);
}

export function getPaymentText({ paymentText }: Texts, prescription: PrescriptionInfo) {
  const amount = formatCurrency(getPayAmount(prescription));
  switch (statusOf(prescription)) {
    case ORDER_STATUS.PICKED_UP:
    case ORDER_STATUS.READY:
    case ORDER_STATUS.SHIPPED:
      return `${paymentText.lastPricePaid} ${amount}`;
    case ORDER_STATUS.IN_PROCESS:
    case ORDER_STATUS.IN_PROGRESS:
      // No space is added here, unlike above, so the label has to end with its own.
      return paymentText.estimatedCost + amount;
    default:
      return paymentText.lastPricePaidNotAvailable;
  }
}
