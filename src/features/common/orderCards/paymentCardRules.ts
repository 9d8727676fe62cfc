/*
 * Decides what a payment card says about a `PaymentSituation`: the alert's text, its type and the
 * footer. The three getters are pure and rank the same facts separately, so a new case has to be
 * thought through in each.
 */
import { isExpired } from "../../../app/shared/paymentMethods";
import type { LabelTree } from "../../../labels/types";
import { type PaymentMethod, PaymentType } from "../../../types";
import type { AlertType } from "../../../ui/alerts/InlineAlert";

export interface PaymentSituation {
  /** The member has at least one method on file. */
  arePaymentsPresent: boolean;
  /** A default method is expected. */
  isDefaultNecessary: boolean;
  isPaymentNecessary: boolean;
  isSpecialty: boolean;
  paymentMethod?: PaymentMethod | null;
}

type Texts = LabelTree["paymentCard"];

/**
 * Only credit cards expire; a bank account or a missing method gives false.
 */
export const isCardExpired = (method: PaymentMethod | null | undefined) =>
  method?.paymentType === PaymentType.CREDIT_CARD && isExpired(method.expirationDate);

export function getAlertMessage(texts: Texts, situation: PaymentSituation) {
  const { arePaymentsPresent, isDefaultNecessary, isPaymentNecessary, isSpecialty, paymentMethod } = situation;
  // The order of checks is the ranking: nothing on file comes first, even when no payment is
  // needed.
  if (!arePaymentsPresent && !paymentMethod) return texts.noPaymentMethod;
  if (isCardExpired(paymentMethod)) return texts.expiredCard;
  if (!isPaymentNecessary) return texts.paymentNotNecessary;
  if (paymentMethod) return undefined;
  if (isSpecialty) return texts.noPrimaryMethod;
  return isDefaultNecessary ? texts.noDefaultPayment : texts.noPaymentMethod;
}

export function getAlertType({ isPaymentNecessary, paymentMethod }: PaymentSituation): AlertType | undefined {
  // Checked before expiry, so an expired card gets "info" when no payment is needed.
  if (!paymentMethod || !isPaymentNecessary) return "info";
  return isCardExpired(paymentMethod) ? "warning" : undefined;
}

export function getFooterText({ footer }: Texts, situation: PaymentSituation) {
  const { arePaymentsPresent, isDefaultNecessary, isPaymentNecessary, isSpecialty, paymentMethod } = situation;
  if (!isPaymentNecessary) return undefined;
  // Methods on file aren't enough: with no default expected, no specialty order and no chosen
  // method, the footer offers to add one.
  const canChange = arePaymentsPresent && (isDefaultNecessary || isSpecialty || paymentMethod);
  return canChange ? footer.changePayment : footer.addPayment;
}
