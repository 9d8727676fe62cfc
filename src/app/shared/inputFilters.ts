/** A ten-character number in its written form, with its extension. */
export function formatTenDigitNumber(text: string, extension?: string): string {
  const number = text.length === 10 ? `(${text.slice(0, 3)}) ${text.slice(3, 6)}-${text.slice(6)}` : text;
  return extension ? `${number} x ${extension}` : number;
}

export const onlyNumeric = (text: string): string => text.replace(/[^0-9]/g, "");

/** What is new in a field's text, and what stands before and after it. */
export function splitChange(shown: string, typed: string) {
  const shorter = Math.min(shown.length, typed.length);
  let start = 0;
  while (start < shorter && typed[start] === shown[start]) start++;
  let end = 0;
  while (end < shorter - start && typed.at(-1 - end) === shown.at(-1 - end)) end++;
  const endStart = typed.length - end;
  return { added: typed.slice(start, endStart), after: typed.slice(endStart), before: typed.slice(0, start) };
}

/** The digits of a field with room for `max`. A full one takes no more, so that none at its end is pushed out. */
export function takeDigits(shown: string, typed: string, max: number): string {
  const { added, after, before } = splitChange(shown, typed);
  const kept = onlyNumeric(before + after).length;
  return onlyNumeric(before) + onlyNumeric(added).slice(0, Math.max(0, max - kept)) + onlyNumeric(after);
}

/** The same for a ZIP code. A pasted or filled-in "23218-1234", or one that is on file, loses its last four digits. */
export function editZipCode(shown: string, typed: string): string {
  const [whole] = /^\s*\d{5}(?=-?\d{4}\s*$)/.exec(typed) ?? [];
  if (whole) return whole.trim();
  const digits = takeDigits(shown, typed, 5);
  const extension = onlyNumeric(shown).slice(5);
  return (digits.endsWith(extension) ? digits.slice(0, digits.length - extension.length) : digits).slice(0, 5);
}

export const noLetters = (text: string | null | undefined): string => onlyNumeric(text ?? "");

export const noLettersExpirationDate = (text: string): string => text.replace(/[^0-9/]/g, "");

export const allowPeriods = (text: string): string => text.replace(/[^0-9.]/g, "");

export const trimZipCode = (text: string): string => text.slice(0, 5);

export const nameFormatter = (text: string): string => text.replace(/[|&;$%@\\"”[\]<>()+,\n\r]/g, "");

/** "M/D/YYYY" with two-digit month and day. */
export function padDate(text: string): string {
  const [month, day, year] = text.split("/");
  return text.length > 6 && year !== undefined ? `${month.padStart(2, "0")}/${day.padStart(2, "0")}/${year}` : text;
}

/** Puts the slashes and zeros of "MM/DD/YYYY" in while the member types; deleting stays possible. */
export function dateInputFormatter(text: string, previous: string): string {
  if (previous.length > text.length) return text;
  let typed = noLettersExpirationDate(text);
  const slashes = (value: string) => value.split("/").length - 1;
  if (slashes(typed) > 2) typed = typed.replace(/\/+/g, "/");
  if (typed.length < 2) return typed;

  let date = typed;
  if (typed[1] === "/") {
    if (typed.length <= 2) date = `0${typed}`;
  } else if (typed.length < 4 && typed[2] !== "/" && slashes(typed) <= 1) {
    date = `${typed.slice(0, 2)}/${typed.slice(2)}`;
  }
  if (date.length < 5) return date;

  if (date[2] === "/" && date[4] === "/" && typed.length < 6) return `${date.slice(0, 3)}0${date.slice(3)}`;
  return date.length < 6 && slashes(date) <= 1 ? `${date}/` : date;
}
