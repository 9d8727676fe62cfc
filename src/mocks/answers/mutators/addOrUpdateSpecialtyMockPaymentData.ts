/*
 * Applies a specialty payment change to the account list in place. Both paths end in the first
 * account's paymentMethods, and an empty account list makes the call fail.
 */
import type { SpecialtyAccount } from "../fixtures/specialtyAccounts";
import { freeId } from "./freeId";

/** Edits the first member's payment methods: a known id changes expiry date and preference, any other adds a method. */
export function addOrUpdateSpecialtyMockPaymentData(body: string, [account]: SpecialtyAccount[]): void {
  const change = JSON.parse(body);
  const { expiryDate, primaryMethod } = change;
  const methods = account.paymentMethods;
  const known = methods.filter(({ paymentMethodId }) => paymentMethodId === change.paymentMethodId).at(-1);
  if (known) {
    // Both fields are copied even when the change lacks them, so an absent one becomes undefined.
    Object.assign(known, { expiryDate, primaryMethod });
    return;
  }

  const { method } = change.paymentDetail;
  const lastDigits = change.accountNumber.slice(-4);
  // A deep copy, since the next line writes into the nested paymentDetail and would otherwise
  // alter the first method too.
  const added = JSON.parse(JSON.stringify(methods[0]));
  added.paymentDetail.method = method;
  const taken = methods.map(({ paymentMethodId }) => paymentMethodId);
  methods.push({
    ...added,
    paymentMethodId: freeId(100000, taken),
    accountNumber: `XXXXXX${lastDigits}`,
    accountName: (method === "CREDIT_CARD" ? "VISA-" : "CHASE-") + lastDigits,
    expiryDate,
    primaryMethod,
  });
}
