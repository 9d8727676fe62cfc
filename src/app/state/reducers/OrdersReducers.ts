/*
 * Stores the selected order, replacing the one chosen before.
 */
import { replace } from "./Reducer";

export const OrdersReducers = { setSelectedOrder: replace("selectedOrder") };
