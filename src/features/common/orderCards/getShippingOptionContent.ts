import { formatText } from "../../../app/base/formatLabel";
import { formatCurrency } from "../../../app/shared/texts";
import type { LabelTree } from "../../../labels/types";
import { readDay } from "../../../platform/dates";
import { type ShippingOption, ShippingType } from "../../../types";

/** The key of each type in the tables of labels. */
export const shippingTypeNames = {
  [ShippingType.NEXT_DAY_DELIVERY]: "oneDayShipping",
  [ShippingType.STANDARD_DELIVERY]: "standardShipping",
  [ShippingType.TWO_DAY_DELIVERY]: "twoDayShipping",
} as const;

/** "Jun. 05", but "May 03": only a shortened name takes a point. */
function formatDay(labels: LabelTree, text?: string) {
  const day = readDay(text);
  if (!day) return "";
  const month = labels.months[day.month()].replace(/^(...).+/, "$1.");
  return formatText(labels.pharmacy.shippingOptionsCard.monthAndDay, month, day.format("DD"));
}

/** When a shipping option arrives, and its name with its cost. */
export function getShippingOptionContent(labels: LabelTree, option: ShippingOption | null | undefined) {
  if (!option) return undefined;
  const { cost, endDate, shippingType, startDate } = option;
  const days = [formatDay(labels, startDate), formatDay(labels, endDate)];
  const name = shippingType && labels.pharmacy.shippingOptionsCard[shippingTypeNames[shippingType]];
  return [days.filter(Boolean).join(" - "), `${name ?? ""} (${formatCurrency(cost)})`];
}
