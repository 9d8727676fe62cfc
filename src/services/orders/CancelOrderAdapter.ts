/*
 * Copies four named fields of a cancellation and leaves out whatever else it carries.
 */
import type { CancelOrder } from "../../types";
import { pick } from "../pick";

export const CancelOrderAdapter = {
  toDTO(order: CancelOrder) {
    return pick(order, "orderNumber", "previouslyEnrolledInAutoRefill", "previouslyEnrolledInAutoRenewal", "rxNumber");
  },
};
