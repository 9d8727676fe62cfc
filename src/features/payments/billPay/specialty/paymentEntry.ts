import { withoutCommas } from "../../../../app/shared/texts";
import { PaymentFrequency, PaymentIndicator } from "../../../../types";
import { isAmountAccepted } from "../shared/amounts";
import type { PaymentTerms } from "./SpecialtyPaymentForm";

export interface PaymentEntry {
  /** The other amount has been typed in or left, so its error may show. */
  isChecked: boolean;
  paymentEntered: string;
  paymentIndicator: PaymentIndicator;
}

export const totalBalanceEntry: PaymentEntry = {
  isChecked: false,
  paymentEntered: "",
  paymentIndicator: PaymentIndicator.FULL_AMOUNT,
};

/** Undefined when nothing is due or the other amount isn't accepted. */
export function getPaymentTerms(entry: PaymentEntry, amountDue: number): PaymentTerms | undefined {
  const { paymentEntered, paymentIndicator } = entry;
  const isPartial = paymentIndicator === PaymentIndicator.PARTIAL_AMOUNT;
  if (amountDue <= 0 || (isPartial && !isAmountAccepted(paymentEntered, amountDue))) return undefined;
  return {
    paymentAmount: isPartial ? withoutCommas(paymentEntered) : String(amountDue),
    paymentFrequency: PaymentFrequency.ONE_TIME,
    paymentIndicator,
  };
}
