import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";

/** Hides every digit but those among the last four characters. */
export const maskPhone = (number?: string): string => formatPhoneNumber(number).replace(/\d(?=.{4})/g, "•");

/** Hides what stands between the first character and the at sign. */
export const maskEmail = (address = ""): string => address.charAt(0) + address.slice(1).replace(/[^@](?=.*@)/g, "•");
