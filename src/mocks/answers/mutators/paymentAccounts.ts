import type { PaymentAccount } from "../fixtures/payments";
import { freeId } from "./freeId";

/** Adds a payment account, every one under a name that begins with "VISA-". A card's full number isn't kept. */
export function addMockPaymentData(body: string | PaymentAccount, accounts: PaymentAccount[]): void {
  const { cardNumber, ...account }: PaymentAccount = typeof body === "string" ? JSON.parse(body) : body;
  const number = account.accountNumber || cardNumber;
  if (!number) throw new Error("A payment account needs a number");
  if (cardNumber) {
    account.electronicPaymentType ??= "CC";
    account.encryptedCardNumber = `XXXX-XXXX-XXXX-${String(cardNumber).slice(-4)}`;
  }
  const taken = accounts.map(({ accountID }) => accountID);
  account.accountID = freeId(100000, taken);
  account.accountName = `VISA-${String(number).slice(-4)}`;
  if (account.preferredIndicatorCode === "true") clearPreferred(accounts);
  accounts.push(account);
}

/**
 * Changes the last account of the same id or, for the app's card form, which sends no id, of the same name. The first is
 * replaced as a whole; the form's expiry date and preference are laid over the second.
 */
export function updateMockCreditCard(body: string, accounts: PaymentAccount[]): void {
  const change = JSON.parse(body);
  const key = change.accountID ? "accountID" : "accountName";
  const position = accounts.map((account) => account[key]).lastIndexOf(change[key]);
  if (position < 0) return;

  const changed: PaymentAccount = change.accountID
    ? change
    : {
        ...accounts[position],
        expirationDate: `${change.creditCardExpiryMonth}/${change.creditCardExpiryYear}`,
        preferredIndicatorCode: String(change.preferredAccount === true),
      };
  if (changed.preferredIndicatorCode === "true") clearPreferred(accounts);
  accounts[position] = changed;
}

function clearPreferred(accounts: PaymentAccount[]): void {
  for (const account of accounts) account.preferredIndicatorCode = "false";
}
