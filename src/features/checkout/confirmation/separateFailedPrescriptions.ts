/*
 * Divides an ordered cart into the prescriptions to report as failed and a copy of the cart that
 * keeps just the confirmed ones.
 */
import { type PrescriptionCart, PrescriptionCartCheckout, type PrescriptionInfo } from "../../../types";
import type { OrderOutcome } from "../../common/prescriptions";

/** Splits the cart that was ordered. What the response doesn't confirm counts as failed. */
export function separateFailedPrescriptions({ failedIds, successfulIds }: OrderOutcome, cart: PrescriptionCart) {
  const isReceived = ({ uniqueRxId = "" }: PrescriptionInfo) => successfulIds.includes(uniqueRxId);
  const keepReceived = <Half extends PrescriptionCart[keyof PrescriptionCart]>(half: Half): Half => ({
    ...half,
    prescriptionRefills: half.prescriptionRefills.filter(isReceived),
    prescriptionRenewals: half.prescriptionRenewals.filter(isReceived),
  });
  // With A, B and C selected, successfulIds [A, B] and failedIds [B], this list holds B and C: C
  // was never confirmed, and B is named as failed.
  return {
    failedPrescriptions: new PrescriptionCartCheckout(cart).selectedPrescriptions.filter(
      (prescription) => !isReceived(prescription) || failedIds.includes(prescription.uniqueRxId ?? ""),
    ),
    successfulCart: { pharmacy: keepReceived(cart.pharmacy), specialty: keepReceived(cart.specialty) },
  };
}
