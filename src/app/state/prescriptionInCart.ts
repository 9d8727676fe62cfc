import type { PrescriptionCart, PrescriptionInfo } from "../../types";

/** Whether one of the cart's four lists holds a prescription with the same `uniqueRxId`. */
export function prescriptionInCart(
  cart: Partial<PrescriptionCart> | null | undefined,
  prescription: Pick<PrescriptionInfo, "uniqueRxId"> | null | undefined,
): boolean {
  if (!prescription) return false;
  return [cart?.pharmacy, cart?.specialty]
    .flatMap((half) => (half ? [...half.prescriptionRefills, ...half.prescriptionRenewals] : []))
    .some(({ uniqueRxId }) => uniqueRxId === prescription.uniqueRxId);
}
