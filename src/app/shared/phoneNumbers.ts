import { splitChange, takeDigits } from "./inputFilters";

const digitsOf = (value: unknown) => String(value).replace(/\D/g, "");

/** "(NNN) NNN-NNNN", after "1 " when the country code is given; what is no such number stays as it is. */
export function formatPhoneNumber(value: string | number | null | undefined): string {
  if (!value) return "";
  const parts = /^(1?)(\d{3})(\d{3})(\d{4})$/.exec(digitsOf(value));
  return parts ? `${parts[1] && "1 "}(${parts[2]}) ${parts[3]}-${parts[4]}` : String(value);
}

/** The digits of a typed or pasted number, without the country code of a whole one. */
export const toPhoneDigits = (text: string) => digitsOf(text).replace(/^1(?=\d{10}$)/, "");

/** The written form of a number that is still being typed. */
export function inputPhoneNumberFormatter(text: string): string {
  const digits = toPhoneDigits(text);
  if (digits.length < 4) return digits;
  const local = digits.slice(3);
  return `(${digits.slice(0, 3)}) ${local.length > 3 ? `${local.slice(0, 3)}-${local.slice(3)}` : local}`;
}

/**
 * The digits of a phone number's field after a change of its text. Deleting only a bracket, blank or hyphen takes the
 * digit before it along. A pasted number loses its country code.
 */
export function editPhoneNumber(shown: string, typed: string): string {
  const { added, after, before } = splitChange(shown, typed);
  const isOnlyPunctuationGone = typed.length < shown.length && !added && digitsOf(typed) === digitsOf(shown);
  if (isOnlyPunctuationGone) return digitsOf(before).slice(0, -1) + digitsOf(after);
  const hasCountryCode = added.length > 1 && /^1\d{10}$/.test(digitsOf(typed));
  return hasCountryCode ? toPhoneDigits(typed) : takeDigits(shown, typed, 10);
}

/** Shows only the last digits of a ten-digit number. */
export function hideAndFormatPhoneNumber(digits: string, mask = "X", isSpaced = false): string {
  const hidden = mask.repeat(3);
  return `(${hidden}) ${hidden}${isSpaced ? " - " : "-"}${digits.slice(6)}`;
}

export function isPhoneNumberInvalid(value: string | number): boolean {
  const number = String(value).replace(/[\s()-]/g, "");
  return number.length !== 10 || /^(?:[01]|...[01])/.test(number);
}
