import { formatCurrency } from "../../../../app/shared/texts";
import { validateMinimumPayment } from "../../../common/forms/fieldValidators";

/** Whole dollars, or dollars and two digits of cents. */
const isWellFormed = (text: string) => /^\d+(\.\d{2})?$/.test(text);

/** One third, rounded to cents as the member reads it. */
export const getMinimumPayment = (amountDue: number) => formatCurrency(amountDue / 3);

/** There is no upper limit. */
export const isAmountAccepted = (text: string, amountDue: number) =>
  isWellFormed(text) && !validateMinimumPayment(getMinimumPayment(amountDue), text);
