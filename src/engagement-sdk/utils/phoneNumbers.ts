import { findPhoneNumber } from "../../platform/links/findPhoneNumber";
import { callPhoneNumber } from "../../platform/links/phone";

// The numbers of programs may end in a note on the text-telephone or Spanish line: "800-555-0110 (TTY 711)".

/** Brackets around an area code start no note. */
const AREA_CODE = /^[\s+1-]*\(\d{3}\)/;
const LINE_NOTE = /(\([^()]*(TTY|SP)|\b(TTY|SP)\b)[\s\S]*/;

/** "800-555-0110", without a leading 1. What is no such number stays as it is. */
export function formatPhoneNumber(text: string): string {
  return /^1?(\d{3})(\d{3})(\d{4})$/.exec(text.replace(/\D/g, ""))?.slice(1).join("-") ?? text;
}

export const doesPhoneNumberContainTTY = (text: string) =>
  text.includes("(") && text.includes(")") && /TTY|SP/.test(text);

/** The number and its note in brackets; a text without a note is all note. */
export function stripTTY(text: string): [number: string, note: string] {
  const start = text.indexOf("(", AREA_CODE.exec(text)?.[0].length);
  return start < 0 ? ["", text] : [text.slice(0, start).trimEnd(), text.slice(start)];
}

/** What to dial for a number as it is shown. */
export function getCallablePhoneNumber(text: string | null | undefined): string {
  const number = text?.replace(LINE_NOTE, "").trim() ?? "";
  // A note that stands first labels the only number.
  const dialled = /\d/.test(number) ? number : (text ?? "");
  return formatPhoneNumber(findPhoneNumber(dialled) ?? dialled);
}

/** Opens the phone app with the callable form of a number. Does nothing without one. */
export const dialPhoneNumber = (text: string | null | undefined) => callPhoneNumber(getCallablePhoneNumber(text));
