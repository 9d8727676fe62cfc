import { byProperty } from "../../../app/shared/lists";
import { readDay } from "../../../platform/dates";
import type { OrderInfo } from "../../../types";
import type { Dated } from "../../common/lists";

export interface ListedOrder extends Dated {
  order: OrderInfo;
}

export const toListedOrder = (order: OrderInfo): ListedOrder => ({ day: readDay(order.orderDate)?.toDate(), order });

export const byOrderDate = (isNewestFirst = false) => byProperty("order.orderDate", isNewestFirst);
