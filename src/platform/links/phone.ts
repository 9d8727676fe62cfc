import { Platform } from "react-native";
import { links } from ".";

/** The link that opens the phone app with a number. */
export const phoneAddress = (number: string) => (Platform.OS === "ios" ? "telprompt:" : "tel:") + number;

/** False for a label that still holds its placeholder, such as "XXX-XXX-XXXX". */
export const canDial = (number: string) => /\d/.test(number);

/** Opens the phone app with a number. Nothing is shown when there is none. */
export function callPhoneNumber(number: string) {
  if (!canDial(number)) return;
  links.open(phoneAddress(number)).catch((failure) => console.info("Unable to call a phone number", failure));
}
