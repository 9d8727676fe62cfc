/*
 * Counts and finds prescriptions across both halves of a cart, on top of one shared flattening
 * step.
 */
import type { PrescriptionCart, PrescriptionInfo } from "../../types";

type Cart = Partial<PrescriptionCart> | null | undefined;

/**
 * An absent cart or half adds nothing, so callers needn't check; 2 refills and 1 renewal give a
 * list of 3.
 */
const prescriptionsOf = (cart: Cart): PrescriptionInfo[] =>
  [cart?.pharmacy, cart?.specialty].flatMap((half) =>
    half ? [...half.prescriptionRefills, ...half.prescriptionRenewals] : [],
  );

export const prescriptionsCount = (cart: Cart): number => prescriptionsOf(cart).length;

/** Whether the cart holds a prescription with the same `uniqueRxId`. */
export const prescriptionInCart = (
  cart: Cart,
  prescription: Pick<PrescriptionInfo, "uniqueRxId"> | null | undefined,
): boolean =>
  Boolean(prescription) && prescriptionsOf(cart).some(({ uniqueRxId }) => uniqueRxId === prescription?.uniqueRxId);
