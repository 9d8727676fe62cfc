import { dayjs } from "../../../../platform/dates";
import { getmemberIDValidatorWithPrefix } from "../../../common/forms";

/** How a brand's member IDs look. */
export interface MemberIdRules {
  /** False shows the number pad. */
  isMemberIdAlphaNumeric?: boolean;
  memberIdValidator?: (memberId: string) => boolean;
}

export const defaultMemberIdValidator = getmemberIDValidatorWithPrefix(3, 9);

/** Letters without an accent that could be dropped. */
const plainLetters: Record<string, string> = { Đ: "D", đ: "d", Ł: "L", ł: "l", Ø: "O", ø: "o", ẞ: "SS", ß: "ss" };

/** The plan's records hold plain letters and the straight apostrophe, where members type "Peña" and "O’Neil". */
export const toRecordedName = (text: string) =>
  text
    .trim()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replace(/[ĐđŁłØøẞß]/g, (letter) => plainLetters[letter])
    .replace(/[‘’]/g, "'");

export const nameValidator = (text: string) => /^[A-Za-z .'-]+$/.test(toRecordedName(text));

/** The text is sent as it was typed, so no other way to write a date counts. */
export function validateDOB(text: string) {
  const date = dayjs(text, "MM/DD/YYYY", true);
  return date.isValid() && date.isBefore(new Date());
}

export const zipCodeValidator = (text: string) => /^\d{5}$/.test(text) && text !== "00000";
