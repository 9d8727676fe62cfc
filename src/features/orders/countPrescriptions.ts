/*
 * Formats the number of prescriptions in an order with the matching noun: exactly one takes the
 * singular, and any other count, zero included, the plural.
 */
import { formatText } from "../../app/base/formatLabel";
import type { LabelTree } from "../../labels/types";
import type { OrderInfo } from "../../types";

/** Such as "2 Prescriptions". */
export function countPrescriptions({ pharmacy }: LabelTree, { prescriptions: { length } }: OrderInfo) {
  const texts = pharmacy.orderDetails.orderContent;
  return formatText(texts.numberOfPrescriptions, length, length === 1 ? texts.prescription : texts.prescriptions);
}
