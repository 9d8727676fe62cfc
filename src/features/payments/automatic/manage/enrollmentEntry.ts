import { withoutCommas } from "../../../../app/shared/texts";
import { PaymentFrequency, PaymentIndicator, type PaymentMethod } from "../../../../types";
import { isAmountAccepted } from "../../billPay/shared/amounts";
import type { PaymentTerms } from "../../billPay/specialty/SpecialtyPaymentForm";
import { isCard } from "../../methods/methodTexts";

export interface EnrollmentEntry {
  chosenDay: number;
  /** Applies while an amount is due. It is kept, so that the day sent after midnight is still the day shown. */
  fixedDay: number;
  /** Only a card can be charged when an order is processed. */
  isImmediate: boolean;
  /** Empty for none. */
  paymentLimit: string;
}

export const isLimitAccepted = ({ paymentLimit }: EnrollmentEntry, amountDue: number) =>
  paymentLimit === "" || isAmountAccepted(paymentLimit, amountDue);

/** The day that is shown and sent. None when the method is charged with each order. */
export function getPaymentDay(entry: EnrollmentEntry, amountDue: number, method?: PaymentMethod) {
  if (amountDue > 0) return entry.fixedDay;
  return entry.isImmediate && method && isCard(method) ? undefined : entry.chosenDay;
}

/** Undefined while the limit isn't accepted. */
export function getEnrollmentTerms(
  entry: EnrollmentEntry,
  amountDue: number,
  method: PaymentMethod,
): PaymentTerms | undefined {
  if (!isLimitAccepted(entry, amountDue)) return undefined;
  return {
    paymentAmount: withoutCommas(entry.paymentLimit) || String(amountDue),
    paymentFrequency: PaymentFrequency.RECURRING,
    paymentFrequencyDate: getPaymentDay(entry, amountDue, method),
    paymentIndicator: PaymentIndicator.FULL_AMOUNT,
  };
}
