import { MOCK_GET_PAYMENT_ACCOUNTS } from "../fixtures/payments";
import { addMockPaymentData } from "../mutators/paymentAccounts";

/** The account is named as the gateway names one, and keeps only the last digits of its number. */
export function addBankAccount(body: string): void {
  const account = JSON.parse(body);
  const lastDigits = account.accountNumber.slice(-4);
  const accounts = MOCK_GET_PAYMENT_ACCOUNTS;
  addMockPaymentData({ ...account, accountNumber: `XXXXXX${lastDigits}`, electronicPaymentType: "ECP" }, accounts);
  accounts[accounts.length - 1].accountName = `HARBORLIGHTS-${account.accountType.charAt(0)}-${lastDigits}`;
}

/** A payment names its method by id, so each has one. */
export const getPaymentAccounts = () =>
  MOCK_GET_PAYMENT_ACCOUNTS.map((account, index) => ({ ...account, accountId: account.accountId ?? `70${index}` }));
