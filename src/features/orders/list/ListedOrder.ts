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
  // A pharmacy in a time zone ahead dates an evening order tomorrow. Were it not listed, the member might order again.
  return { day: (day?.isSame(today.add(1, "day"), "day") ? today : day)?.toDate(), order };
}

export const byOrderDate = (isNewestFirst = false) => byProperty("order.orderDate", isNewestFirst);
