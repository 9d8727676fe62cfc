/*
 * Answers the billing requests out of shared, mutable state: the balances in the payments fixture
 * and the payment history. A payment passes through book, which records it at the top of the
 * history and hands back the reduced balance for the caller to store, so a later read of either
 * shows it. Totals are worked out on reading and not stored. Order details come from the
 * walkthrough's orders, with a fixture as the fallback.
 */
import { PaymentFrequency, StatusReasonCode } from "../../../types";
import { environment } from "../environment";
import { MOCK_GET_ORDER_DETAIL } from "../fixtures/orders";
import { MOCK_GET_ACCOUNT_BALANCE } from "../fixtures/payments";
import { MOCK_GET_SPECIALTY_ACCOUNTS } from "../fixtures/specialtyAccounts";
import type { JsonRecord } from "../MockData";
import { writtenOn } from "../writtenOn";
import { orders } from "./orders";
import { enroll } from "./specialtyAccounts";

/**
 * This is the fixture object itself and not a copy, so a payment also changes what other importers
 * of the fixture read.
 */
const balances = MOCK_GET_ACCOUNT_BALANCE;

const entry = (transactionDate: string, activity: string, transactionAmount: string, more: JsonRecord = {}) => ({
  activity,
  lineOfBusiness: "PBM",
  transactionAmount,
  transactionDate,
  ...more,
});

/**
 * Newest first, which book keeps up by adding at the front. The order numbers are ones that orders
 * also has, so getOrderDetail can find them.
 */
export const paymentHistory = writtenOn("2020-03-20", [
  entry("2020-03-19", "Payment", "39.00", { lineOfBusiness: "SPECIALTY" }),
  entry("2020-03-16", "Order", "15.00", { itemName: "PROZAC, CELEBREX", orderNumber: "20482291" }),
  entry("2020-02-19", "Order", "32.00", { itemName: "CELEBREX", orderNumber: "20481992" }),
  entry("2020-01-06", "Payment", "15.00"),
  entry("2019-12-27", "Order", "15.00", { itemName: "ZETIA", orderNumber: "20480764" }),
  entry("2019-01-03", "Order", "15.00", { itemName: "MADDERALL", orderNumber: "20479318" }),
]);

export function getAccountBalance() {
  const pbm = Number(balances.totalPbmAccountBalance);
  // The balances are strings, so without Number the plus sign would join them as text: "20.00" and
  // "4.50" must give 24.5, which toFixed turns into "24.50".
  const specialty = balances.specialtyAccountInfo.reduce((sum, { accountBalance }) => sum + Number(accountBalance), 0);
  return {
    ...balances,
    pbmAccountInfo: [{ accountBalance: pbm.toFixed(2), accountId: null }],
    totalAccountBalance: (pbm + specialty).toFixed(2),
    totalSpecialtyAccountBalance: specialty.toFixed(2),
  };
}

/** Adds the payment to the history, and returns the balance that is left. */
function book(balance: string, amount: string, lineOfBusiness: string) {
  const now = environment.now();
  // toISOString writes UTC, so the time is first moved by the zone's offset to make the text read
  // as local time. At five hours behind UTC the offset is 300 minutes: 14:30 local is 19:30 UTC,
  // less 300 minutes is 14:30. The slice drops the milliseconds and the "Z", which would no longer
  // be true.
  const localTime = new Date(now.getTime() - now.getTimezoneOffset() * 60_000).toISOString().slice(0, 19);
  paymentHistory.unshift(entry(localTime, "Payment", amount, { lineOfBusiness }));
  return (Number(balance) - Number(amount)).toFixed(2);
}

export function makePbmPayment(body: string) {
  const { amount } = JSON.parse(body).paymentDetail;
  balances.totalPbmAccountBalance = book(balances.totalPbmAccountBalance, amount, "PBM");
}

/** A single payment stays pending; an enrollment charges nothing yet. */
export function makeSpecialtyPayment(body: string) {
  const { accountInfo, paymentDetail, paymentFrequency, paymentFrequencyDate, paymentMethodId } = JSON.parse(body);
  const account = balances.specialtyAccountInfo.find(({ memberUid }) => memberUid === accountInfo.accountId);
  // Thrown before anything is booked, so an unknown account leaves the history and the balances as
  // they were.
  if (!account) throw new Error("No such specialty account");
  const { amount } = paymentDetail;
  if (paymentFrequency === PaymentFrequency.RECURRING) {
    // Compared as numbers, so that "39" counts as the whole of "39.00". Paying the whole balance
    // enrolls with a limit of "0", any other amount with that amount.
    const limit = Number(amount) === Number(account.accountBalance) ? "0" : amount;
    return enroll(account.memberUid, paymentMethodId, String(paymentFrequencyDate ?? "IMMEDIATE"), limit);
  }
  account.accountBalance = book(account.accountBalance, amount, "SPECIALTY");
  Object.assign(account.accountBalancePaymentInfo, { recentPayment: true, recentPaymentAmount: amount });
}

/** The reasons that let the member act on an order. An order's details name them as the app does. */
const reasons: Record<string, StatusReasonCode> = {
  10: StatusReasonCode.FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW,
  11: StatusReasonCode.ON_HOLD_PROVIDE_CONSENT_TO_SHIP,
};

export function getOrderDetail(body: string) {
  // An empty body parses as an object without a number, which matches no order and so gets the
  // fixture's details.
  const order = orders.find(({ orderNumber }) => orderNumber === JSON.parse(body || "{}").orderNumber);
  if (!order) return MOCK_GET_ORDER_DETAIL;
  // Copies are changed here, because the orders must keep their own statusDetails objects:
  // submitShipConsent recognizes a waiting prescription by that very object. A code that reasons
  // lacks, such as "3" or "8", becomes null.
  const prescriptions = order.prescriptions.map(({ statusDetails, ...prescription }) => ({
    ...prescription,
    payAmount: prescription.estimatedCopay || prescription.lastPaid,
    statusDetails: { ...statusDetails, statusReasonCode: reasons[String(statusDetails.statusReasonCode)] ?? null },
  }));
  return { ...order, prescriptions };
}

/** Leaves the sample member as the only one with a specialty account, and gives that a balance. */
export function keepOneSpecialtyMember(accountBalance: string) {
  // Cut in place, since other modules hold these same arrays. The entry at index 0 is the one that
  // stays, so both lists need the sample member first.
  MOCK_GET_SPECIALTY_ACCOUNTS.splice(1);
  balances.specialtyAccountInfo.splice(1);
  balances.specialtyAccountInfo[0].accountBalance = accountBalance;
}
