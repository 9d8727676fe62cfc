import { byProperty } from "../../../app/shared/lists";
import { dayjs, readDay } from "../../../platform/dates";
import type { OrderInfo } from "../../../types";
import type { Dated } from "../../common/lists";

export interface ListedOrder extends Dated {
  order: OrderInfo;
}

export function toListedOrder(order: OrderInfo): ListedOrder {
  const day = readDay(order.orderDate);
  const today = dayjs().startOf("day");
  // A pharmacy in a time zone ahead dates an evening order tomorrow, and a phone's clock may be days behind. Were the order
  // not listed, the member might order again.
  return { day: (day?.isAfter(today) ? today : day)?.toDate(), order };
}

export const byOrderDate = (isNewestFirst = false) => byProperty("order.orderDate", isNewestFirst);
