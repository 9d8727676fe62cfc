import equal from "fast-deep-equal";
import { findSameMethod, getDefaultPaymentMethod } from "../../../app/shared/paymentMethods";
import type { PaymentMethod } from "../../../types";
import { isCardExpired } from "../../common/orderCards/paymentCardRules";

type Method = PaymentMethod | null | undefined;

export const isUsable = (method: Method) => Boolean(method?.accountName) && !isCardExpired(method);

/** An expired card that was selected is not replaced by the default method: the member has to choose. */
export function findPreferredMethod(methods: PaymentMethod[], selected: Method) {
  const method = findSameMethod(methods, selected) ?? getDefaultPaymentMethod(methods);
  return isUsable(method) ? method : undefined;
}

/**
 * The method that was added or edited between two loads; none at the first load. A new default also changes the old
 * one, so being different is not enough.
 */
export function findSavedMethod(previous: PaymentMethod[] | undefined, next: PaymentMethod[], edited?: PaymentMethod) {
  if (!previous || next.length < previous.length) return undefined;
  const changed = next.filter((method) => !previous.some((other) => equal(method, other)));
  if (changed.length < 2) return changed[0];
  const known = previous.map((method) => findSameMethod(next, method));
  return changed.find((method) => !known.includes(method)) ?? findSameMethod(changed, edited) ?? changed[0];
}
