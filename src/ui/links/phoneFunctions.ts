export { callPhoneNumber, canDial, phoneAddress } from "../../platform/links/phone";

export const doesPhoneNumberContainTTY = (text: string) => ["(", ")", "TTY"].every((part) => text.includes(part));

/** The number and its TTY note; a text without a note is all note. */
export function stripTTY(text: string): [number: string, note: string] {
  const start = text.indexOf("(", text.startsWith("(") ? 1 : 0);
  return start < 0 ? ["", text] : [text.slice(0, start).trimEnd(), text.slice(start)];
}

/** The number to dial out of a text that may also tell the one for text telephones. */
export function withoutTTY(text: string) {
  const number = text.replace(/\(?\s*TTY[^\d)]*[\d\s-]*\)?/gi, "").trim();
  return /\d/.test(number) ? number : text;
}
