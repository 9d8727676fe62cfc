/*
 * Decides which error each field of an electronic check shows and, separately, whether the check
 * may be saved. Both use the same length rules, but only the error texts look for zeros.
 */
import type { LabelTree } from "../../../../labels/types";
import type { PaymentMethod } from "../../../../types";
import type { FieldErrors } from "../forms/PaymentMethodForm";

type Texts = LabelTree["pharmacy"]["bankAccountForm"]["errors"];

const hasRoutingLength = (digits = "") => digits.length === 9;
const hasAccountLength = (digits = "") => digits.length >= 4 && digits.length <= 17;

/** A number of zeros has an error and can still be sent: the server decides. */
export const canSaveCheck = ({ accountNumber, firstName, lastName, routingNumber }: PaymentMethod) =>
  Boolean(firstName && lastName) && hasRoutingLength(routingNumber) && hasAccountLength(accountNumber);

/**
 * An empty number and nine zeros share one text; any other number fails only if it hasn't nine
 * digits.
 */
function getRoutingError(texts: Texts, digits = "") {
  if (!digits || digits === "000000000") return texts.routingNumberMinimum;
  return hasRoutingLength(digits) ? undefined : texts.routingNumber;
}

/**
 * The pattern matches an empty string as well as zeros of any length. "0000" therefore shows an
 * error, although its four digits satisfy canSaveCheck.
 */
function getAccountError(texts: Texts, digits = "") {
  if (/^0*$/.test(digits)) return texts.bankAccountMinimum;
  return hasAccountLength(digits) ? undefined : texts.bankAccount;
}

export const getCheckErrors = (texts: Texts, check: PaymentMethod): FieldErrors => ({
  accountNumber: getAccountError(texts, check.accountNumber),
  firstName: check.firstName ? undefined : texts.name,
  lastName: check.lastName ? undefined : texts.name,
  routingNumber: getRoutingError(texts, check.routingNumber),
});
