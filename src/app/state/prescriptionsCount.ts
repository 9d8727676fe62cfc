import type { PrescriptionCart } from "../../types";

/** How many prescriptions the cart holds. */
export const prescriptionsCount = (cart: Partial<PrescriptionCart> | null | undefined): number =>
  [cart?.pharmacy, cart?.specialty].reduce(
    (sum, half) => sum + (half ? half.prescriptionRefills.length + half.prescriptionRenewals.length : 0),
    0,
  );
