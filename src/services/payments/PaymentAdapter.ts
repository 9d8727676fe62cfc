/*
 * Turns a payment request, for either pharmacy, into the record that the gateway takes. The
 * charged method, the account and the billing address come from separate parts of the request, and
 * missing parts become empty records, so the conversion itself doesn't reject an incomplete
 * request.
 */
import type { Payment, PaymentFrequency, PaymentIndicator, PaymentMethod, TransactionMode } from "../../types";
import { AddressAdapter } from "../addresses/AddressAdapter";
import { pick } from "../pick";

/** The fields that `Payment` lacks belong to the specialty pharmacy. */
export interface PaymentRequest extends Payment {
  /**
   * `MedicaidAccountService` treats `RECURRING` as an enrollment and any other value, or none, as
   * a single payment.
   */
  paymentFrequency?: PaymentFrequency;
  /** The day of the month. */
  paymentFrequencyDate?: number;
  paymentIndicator?: PaymentIndicator;
  /** In place of `paymentMethod`. */
  recurringPaymentMethod?: PaymentMethod;
  transactionMode?: TransactionMode;
}

export const PaymentAdapter = {
  toDTO(payment: PaymentRequest) {
    const account = payment.accountInfo ?? {};
    // `paymentMethod` wins when both are given. With neither, the id stays undefined, and
    // `MedicaidAccountService` then refuses to send the payment.
    const { accountID, accountNumber, routingNumber } = payment.paymentMethod ?? payment.recurringPaymentMethod ?? {};
    // The method's id is written in three places. The account falls back to its member only when
    // `accountId` is null or undefined: one with just the `memberUid` "M1" is sent as "M1".
    return {
      ...pick(payment, "paymentCurrency", "updatedBy"),
      ...pick(payment, "paymentFrequency", "paymentFrequencyDate", "paymentIndicator", "transactionMode"),
      // An account of the specialty pharmacy is named by its member.
      accountInfo: { accountBalance: account.accountBalance, accountId: account.accountId ?? account.memberUid },
      accountNumber,
      achAcceptance: account.accountBalancePaymentInfo?.achAuthorizationRequired ?? false,
      billingAddress: AddressAdapter.toDTO(payment.billingAddress ?? {}),
      cardHolder: pick(account.accountHolder ?? {}, "firstName", "lastName", "middleName"),
      expiryDate: { month: null, year: null },
      paymentDetail: {
        amount: payment.paymentAmount,
        flexSpendingAccount: account.isFlexSpendingAccount,
        method: accountID,
        paymentMethodId: accountID,
      },
      paymentMethodId: accountID,
      routingNumber,
    };
  },
};
