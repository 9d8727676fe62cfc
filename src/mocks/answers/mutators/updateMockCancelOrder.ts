/*
 * Marks a prescription as cancelled inside the order list it is given. It works in two passes: the
 * first finds the records to edit and fails if one can't be edited, the second writes to them.
 */
import type { JsonRecord } from "../MockData";

interface Order {
  orderNumber: string;
  prescriptions: {
    rxNumber: string;
    autoPrescriptionPreferences: JsonRecord | null;
    statusDetails: JsonRecord | null;
  }[];
}

interface Cancellation {
  orderNumber: string;
  rxNumber: string;
  previouslyEnrolledInAutoRefill: boolean;
  previouslyEnrolledInAutoRenewal: boolean;
}

/**
 * Cancels a prescription in the last order of the given number. Fails, and changes nothing, when there is no such order
 * or a prescription of that number can't be cancelled.
 */
export function updateMockCancelOrder(body: string, orders: Order[]): void {
  const cancellation: Cancellation = JSON.parse(body);
  // An order without a number is left out first, because Number("") is 0 and would match a
  // cancellation for order 0.
  const order = orders
    .filter(({ orderNumber }) => orderNumber && Number(orderNumber) === Number(cancellation.orderNumber))
    .at(-1);
  if (!order) throw new Error(`No order ${cancellation.orderNumber}`);

  // The checks finish before the first write, so a failure on a second match can't leave the first
  // half done. If no prescription matches, edits is empty and the call ends without an error.
  const edits = order.prescriptions
    .filter(({ rxNumber }) => Number(rxNumber) === Number(cancellation.rxNumber))
    .map(({ autoPrescriptionPreferences, statusDetails, rxNumber }) => {
      if (!autoPrescriptionPreferences || !statusDetails)
        throw new Error(`Prescription ${rxNumber} can't be cancelled`);
      return { autoPrescriptionPreferences, statusDetails };
    });
  for (const { autoPrescriptionPreferences, statusDetails } of edits) {
    autoPrescriptionPreferences.isAutoRefillEnrolled = cancellation.previouslyEnrolledInAutoRefill;
    autoPrescriptionPreferences.isAutoRenewEnrolled = cancellation.previouslyEnrolledInAutoRenewal;
    statusDetails.statusDescription = "canceled";
    statusDetails.statusReasonCode = "";
    statusDetails.statusReasonDescription = "";
  }
}
