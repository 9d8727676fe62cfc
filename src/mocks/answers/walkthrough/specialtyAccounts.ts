/*
 * Serves the specialty accounts and applies edits to them, all on the one
 * `MOCK_GET_SPECIALTY_ACCOUNTS` list. `enroll` and `updateSpecialtyAccount` change its methods in
 * place, and `getSpecialtyAccounts` reshapes them through `detail` on each read, so an edit shows
 * in the next answer.
 */
import { MOCK_GET_SPECIALTY_ACCOUNTS, type SpecialtyPaymentMethod } from "../fixtures/specialtyAccounts";
import type { JsonRecord } from "../MockData";
import { addOrUpdateSpecialtyMockPaymentData } from "../mutators/addOrUpdateSpecialtyMockPaymentData";

/** The gateway keeps what names a payment method in its details. */
function detail({ accountName, accountNumber, paymentDetail, paymentMethodId, ...method }: SpecialtyPaymentMethod) {
  // `method` goes out under the name `paymentMethod`.
  const { method: paymentMethod, ...details } = paymentDetail as JsonRecord;
  // Copied, not moved: the routing number also stays on the method itself.
  const { routingNumber } = method;
  return {
    ...method,
    paymentDetail: { ...details, accountName, accountNumber, paymentMethod, paymentMethodId, routingNumber },
  };
}

/** The sample accounts in the gateway's own shape. */
export const getSpecialtyAccounts = () =>
  MOCK_GET_SPECIALTY_ACCOUNTS.map((account) => ({ ...account, paymentMethods: account.paymentMethods.map(detail) }));

export function saveSpecialtyMethod(body: string): void {
  // `method` arrives at the top level and is put into `paymentDetail`, where `detail` looks for
  // it.
  const { method, ...change } = JSON.parse(body);
  addOrUpdateSpecialtyMockPaymentData(
    JSON.stringify({ ...change, paymentDetail: { method } }),
    MOCK_GET_SPECIALTY_ACCOUNTS,
  );
}

/**
 * Returns the account's own array, not a copy, because callers push to it and edit its items.
 */
function methodsOf(memberUid: string) {
  const account = MOCK_GET_SPECIALTY_ACCOUNTS.find((item) => item.memberUid === memberUid);
  if (!account) throw new Error("No such specialty account");
  return account.paymentMethods;
}

/**
 * Merges, so details that `change` doesn't name stay.
 */
const changeDetail = (method: SpecialtyPaymentMethod, change: JsonRecord) =>
  Object.assign(method, { paymentDetail: { ...(method.paymentDetail as JsonRecord), ...change } });

/** One method of an account is charged automatically at most. An `amount` of "0" is no limit. */
export function enroll(memberUid: string, paymentMethodId: string, frequency: string, amount: string) {
  for (const method of methodsOf(memberUid)) {
    const isChosen = method.paymentMethodId === paymentMethodId;
    // An amount and frequency from an earlier enrollment stay in the details; only the type tells
    // that it has ended.
    changeDetail(method, isChosen ? { amount, frequency, type: "RECURRING" } : { type: "ONE_TIME" });
  }
}

/** This request carries a method in the app's own shape: a new one, an edited one, or one whose enrollment ends. */
export function updateSpecialtyAccount(body: string): void {
  const { memberUid, paymentMethod } = JSON.parse(body);
  const { accountID, accountNumber, billingAddress, expirationDate, isRecurring, paymentType } = paymentMethod;
  // "05/2030" gives "05" and "2030"; without a date both are null.
  const [month = null, year = null] = expirationDate ? expirationDate.split("/") : [];
  const methods = methodsOf(memberUid);
  const known = methods.find(({ paymentMethodId }) => paymentMethodId === accountID);
  if (known) {
    Object.assign(known, { billingAddress, expiryDate: { month, year } });
    // Strictly false: a request that leaves `isRecurring` out keeps the enrollment.
    if (isRecurring === false) changeDetail(known, { type: "ONE_TIME" });
    return;
  }
  const isCard = paymentType === "CREDIT_CARD";
  const lastDigits = accountNumber.slice(-4);
  // The first method supplies whatever isn't set below it. The length is read before the push, so
  // a fourth method's id ends in "-3".
  methods.push({
    ...methods[0],
    accountName: `${isCard ? "VISA" : "EFT"}-${lastDigits}`,
    accountNumber: `XXXXXX${lastDigits}`,
    billingAddress,
    expiryDate: { month, year },
    paymentDetail: { cardType: isCard ? "VISA" : null, method: isCard ? "CREDIT_CARD" : "CHECKING", type: "ONE_TIME" },
    paymentMethodId: `${memberUid}-${methods.length}`,
    primaryMethod: false,
  });
}
