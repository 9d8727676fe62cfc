/*
 * Counts the prescriptions whose status is one of four active ones, across the orders given.
 */
import type { OrderInfo } from "../../../types";

enum ValidActiveOrderStatuses {
  IN_PROCESS_ORDER = "In Process",
  PACKED_ORDER = "Packed - Valid",
  READY_FOR_PICKUP_ORDER = "Ready For Pickup",
  SHIPPED_ORDER = "Shipped",
}

/**
 * Lower case on both sides, so "IN PROCESS" matches "In Process".
 */
const activeStatuses = Object.values(ValidActiveOrderStatuses).map((status) => status.toLowerCase());

/**
 * A missing status becomes an empty text, which matches none.
 */
const isActiveOrder = (status = "") => activeStatuses.includes(status.toLowerCase());

/** Each prescription on its way counts, also when several share an order. */
export const countActiveOrders = (orders: OrderInfo[]) =>
  orders
    .flatMap(({ prescriptions }) => prescriptions)
    .filter(({ statusDetails }) => isActiveOrder(statusDetails.statusDescription)).length;
