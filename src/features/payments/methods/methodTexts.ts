/*
 * Turns a stored payment method into the words shown for it: its name, its expiry and the kind of
 * bank account. The functions keep no state and take the label tree as an argument, so components
 * and plain code can both call them.
 */
import { formatText } from "../../../app/base/formatLabel";
import { getFormattedAccountName } from "../../../app/shared/paymentMethods";
import type { LabelTree } from "../../../labels/types";
import { BankAccountType, type PaymentMethod, PaymentType } from "../../../types";
import { isCardExpired } from "../../common/orderCards/paymentCardRules";

export const isCard = ({ paymentType }: PaymentMethod) => paymentType === PaymentType.CREDIT_CARD;

/**
 * Takes what follows the last hyphen, so "DISC-4418" gives "4418". A name without a hyphen comes
 * back whole, and a missing one gives an empty string.
 */
export const getLastDigits = ({ accountName = "" }: PaymentMethod) => accountName.split("-").pop();

/** "Visa 1111" or "Account Ending in 7730". */
export const getMethodName = ({ pharmacy }: LabelTree, method: PaymentMethod) =>
  isCard(method)
    ? getFormattedAccountName(method.accountName, pharmacy.creditCardForm.companyNames)
    : formatText(pharmacy.changePaymentMethods.bankPrefix, getLastDigits(method));

/** "Expires" or "Expired", with the date as the caller writes it. */
export function getExpiryText({ pharmacy }: LabelTree, card: PaymentMethod, date: string | null) {
  const texts = pharmacy.paymentRadioSelector.creditCard;
  // The card's own expiry picks the wording. The `date` argument is only inserted, so the caller
  // must pass the date of the same card.
  const label = isCardExpired(card)
    ? texts.invalidExpiryCardAccessibilityLabel
    : texts.validExpiryCardAccessibilityLabel;
  return formatText(label, date);
}

/** Empty when the server didn't say. */
export function getAccountTypeName({ pharmacy }: LabelTree, { bankAccountType }: PaymentMethod) {
  const { checkingAccount, savingsAccount } = pharmacy.bankAccountForm.accountTypeContainer;
  if (bankAccountType === BankAccountType.CHECKING_ACCOUNT) return checkingAccount;
  return bankAccountType === BankAccountType.SAVINGS_ACCOUNT ? savingsAccount : "";
}
