import { Platform } from "react-native";
import { links } from "../../platform/links";

/** The link that opens the phone app with a number. */
export const phoneAddress = (number: string) => (Platform.OS === "ios" ? "telprompt:" : "tel:") + number;

/** False for a label that still holds its placeholder, such as "XXX-XXX-XXXX". */
export const canDial = (number: string) => /\d/.test(number);

/** Opens the phone app with a number. Nothing is shown when there is none. */
export function callPhoneNumber(number: string) {
  if (!canDial(number)) return;
  links.open(phoneAddress(number)).catch((failure) => console.info("Unable to call a phone number", failure));
}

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
