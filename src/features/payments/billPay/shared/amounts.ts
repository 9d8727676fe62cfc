import { formatCurrency, withoutCommas } from "../../../../app/shared/texts";
import { validateMinimumPayment } from "../../../common/forms/fieldValidators";

/** Whole dollars, or dollars and two digits of cents. A comma stands only between thousands: "50,25" isn't 5025. */
const isWellFormed = (text: string) => /^(\d+|[1-9]\d{0,2}(,\d{3})+)(\.\d{2})?$/.test(text);

/** One third, rounded to cents as the member reads it. */
export const getMinimumPayment = (amountDue: number) => formatCurrency(amountDue / 3);

/** There is no upper limit. */
export const isAmountAccepted = (text: string, amountDue: number) =>
  isWellFormed(text) && !validateMinimumPayment(getMinimumPayment(amountDue), withoutCommas(text));
