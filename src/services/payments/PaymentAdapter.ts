import type { Payment, PaymentMethod } from "../../types";
import type { AddressAdapter } from "../addresses/AddressAdapter";
import { pick } from "../pick";

export interface PaymentRequest extends Payment {
  /** Where a specialty payment has its payment method. */
  recurringPaymentMethod?: PaymentMethod;
}

export class PaymentAdapter {
  constructor(private readonly addressAdapter: AddressAdapter) {}

  toDTO(payment: PaymentRequest) {
    const account = payment.accountInfo ?? {};
    const { accountID, accountNumber, routingNumber } = payment.paymentMethod ?? payment.recurringPaymentMethod ?? {};
    return {
      ...pick(payment, "paymentCurrency", "updatedBy"),
      accountInfo: pick(account, "accountBalance", "accountId"),
      accountNumber,
      achAcceptance: account.accountBalancePaymentInfo?.achAuthorizationRequired ?? false,
      billingAddress: this.addressAdapter.toDTO(payment.billingAddress ?? {}),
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
  }
}
