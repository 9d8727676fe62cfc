import type { PlaceOrderResponse } from "../../../types";

/** The `uniqueRxId`s that the answer lists. A prescription may be in neither list. */
export interface OrderOutcome {
  failedIds: string[];
  successfulIds: string[];
}

function parse(body = ""): PlaceOrderResponse {
  try {
    return Object(JSON.parse(body));
  } catch {
    return {};
  }
}

const idsOf = (...lists: unknown[]) =>
  lists
    .flatMap((list) => (Array.isArray(list) ? list : []))
    .flatMap((entry) => entry?.uniqueRxId ?? [])
    .map(String);

/** `PLACE_ORDER` succeeds also when prescriptions failed: only its body tells. An unreadable body lists none. */
export function readOrderOutcome(answer: { bodyString?: string } | null | undefined): OrderOutcome {
  const body = parse(answer?.bodyString);
  return {
    failedIds: idsOf(body.failedPharmacyOrders, body.failedSpecialtyOrders),
    successfulIds: idsOf(body.successfulPharmacyOrders, body.successfulSpecialtyOrders),
  };
}
