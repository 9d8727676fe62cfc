import { isExpired } from "../../../app/shared/paymentMethods";
import { passesLuhnCheck } from "../../../platform/cardScanner/passesLuhnCheck";

type Text = string | null | undefined;

export const isCreditCardFieldEmpty = (text: Text) => !text;

/** Takes bare digits: a number written in groups is refused. */
export function isCreditCardNumberInvalid(text: Text) {
  if (!text || text.length < 14) return true;
  const digits = text.trim();
  return !/^\d+$/.test(digits) || !Number(digits) || !passesLuhnCheck(digits);
}

/** Too short for "MM/YY". An absent text is left to `isCreditCardFieldEmpty`. */
export const invalidExpirationDateLength = (text: Text) => typeof text === "string" && text.replace("/", "").length < 4;

/** True for an expiry, "MM/YY", that is missing, malformed or past. */
export function invalidDateChecker(text: Text) {
  const [month, year] = (text ?? "").split("/");
  const isMonth = Number(month) >= 1 && Number(month) <= 12;
  return !isMonth || !/^\d{2,}$/.test(year ?? "") || isExpired(`${month}/${year}`);
}
