import type { CancelOrder } from "../../types";
import { pick } from "../pick";

export class CancelOrderAdapter {
  toDTO(order: CancelOrder) {
    return pick(order, "orderNumber", "previouslyEnrolledInAutoRefill", "previouslyEnrolledInAutoRenewal", "rxNumber");
  }
}
