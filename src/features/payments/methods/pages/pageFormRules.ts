/*
 * Holds the rules of the page forms as plain functions: one shapes the expiry while it is typed,
 * one prepares an address for comparison, and two turn a draft into error texts. The errors are
 * keyed by field name, and a field without an entry is in order, so an empty object means that the
 * draft may be saved.
 */
import { noLettersExpirationDate } from "../../../../app/shared/inputFilters";
import type { LabelTree } from "../../../../labels/types";
import type { Address, PaymentMethod } from "../../../../types";
import {
  invalidAccountNumberLength,
  invalidBankAccountType,
  invalidRoutingNumberLength,
  isAccountNumberEmpty,
  isRoutingNumberEmpty,
} from "../../../common/forms/bankValidators";
import {
  invalidDateChecker,
  invalidExpirationDateLength,
  isCreditCardFieldEmpty,
  isCreditCardNumberInvalid,
} from "../../../common/forms/cardValidators";
import type { FieldErrors } from "../forms/PaymentMethodForm";

/** Puts the slash and the leading zero of "MM/YY" in while the member types. */
export function formatTypedExpiry(typed: string) {
  // Typing "123" gives "12/3", and a pasted "1225" gives "12/25". "1/" becomes "01/". The slash
  // isn't added at two digits already, because deleting it from "12/" would then bring it straight
  // back.
  const text = noLettersExpirationDate(typed);
  if (text.length > 2 && !text.includes("/")) return `${text.slice(0, 2)}/${text.slice(2, 4)}`;
  return /^\d\/$/.test(text) ? `0${text}` : text;
}

/** With every field as text, so that one that is typed in and emptied again counts as unchanged. */
export const toBillingAddress = (address?: Address): Address => ({
  ...address,
  city: address?.city ?? "",
  state: address?.state ?? "",
  streetAddress1: address?.streetAddress1 ?? "",
  streetAddress2: address?.streetAddress2 ?? "",
  zipCode: address?.zipCode ?? "",
});

/** The number of a stored card, one with an `accountName`, isn't checked. */
export function getCardErrors({ pharmacy }: LabelTree, { accountName, accountNumber, expirationDate }: PaymentMethod) {
  const texts = pharmacy.creditCardForm.creditCardError;
  const errors: FieldErrors = {};
  // A new card has an empty `accountName` and must have a valid number. For a stored one the test
  // stops at the name.
  if (!accountName && isCreditCardNumberInvalid(accountNumber)) {
    errors.accountNumber = isCreditCardFieldEmpty(accountNumber)
      ? texts.creditCardNumberEmpty
      : texts.creditCardNumberInvalid;
  }
  // An empty expiry and a wrong one are both errors but get different texts, so the member is told
  // whether to fill in or to correct.
  if (invalidDateChecker(expirationDate) || invalidExpirationDateLength(expirationDate)) {
    errors.expirationDate = isCreditCardFieldEmpty(expirationDate)
      ? texts.expirationDateEmpty
      : texts.expirationDateInvalid;
  }
  return errors;
}

export function getBankAccountErrors({ pharmacy }: LabelTree, account: PaymentMethod) {
  const { accountNumber, bankAccountType, routingNumber } = account;
  const { accountNumberError, changeBankAccountType, routingNumberError } = pharmacy.bankAccountForm;
  const errors: FieldErrors = {};
  // Each field is judged on its own, so several errors can be reported at once. When both tests of
  // a number apply, the later assignment decides which text remains.
  if (invalidBankAccountType(bankAccountType)) errors.bankAccountType = changeBankAccountType;
  if (isRoutingNumberEmpty(routingNumber)) errors.routingNumber = routingNumberError.routingNumberEmpty;
  if (invalidRoutingNumberLength(routingNumber)) errors.routingNumber = routingNumberError.routingNumberLength;
  if (isAccountNumberEmpty(accountNumber)) errors.accountNumber = accountNumberError.accountNumberEmpty;
  if (invalidAccountNumberLength(accountNumber)) errors.accountNumber = accountNumberError.accountNumberLength;
  return errors;
}
