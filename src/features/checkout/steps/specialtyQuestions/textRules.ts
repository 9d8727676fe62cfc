import { dayjs, readDate } from "../../../../platform/dates";
import { AnswerType, type SpecialtyPrescriptionQuestion } from "../../../../types";

/** What a question that is answered by typing accepts. */
export interface TextRule {
  isOptional?: boolean;
  type: AnswerType.DATE | AnswerType.NUMBER | AnswerType.TEXT;
}

/** Where a question stands. */
export interface QuestionGroup {
  /** The indicator of the dose count in the member's language, in case the gateway translates it. */
  doseLeftLabel: string;
  /** These are the doses left of one drug and the date of its next dose. */
  isAboutDoses?: boolean;
  questions: SpecialtyPrescriptionQuestion[];
}

const DOSE_LEFT = "DOSE LEFT";

/** A member who has no doses left has no next dose. */
function isNextDoseDateRequired({ doseLeftLabel, questions }: QuestionGroup) {
  const count = questions.find(({ responseFieldIndicator: field }) => field === DOSE_LEFT || field === doseLeftLabel);
  return !/^0+$/.test(count?.answerText ?? "");
}

/** Nothing for a question that isn't answered by typing. */
export function getTextRule({ answerType }: SpecialtyPrescriptionQuestion, group: QuestionGroup): TextRule | undefined {
  if (answerType === AnswerType.DATE) return { isOptional: !isNextDoseDateRequired(group), type: answerType };
  if (answerType === AnswerType.NUMBER) return { type: answerType };
  // The gateway asks for the number of doses as a text.
  if (answerType === AnswerType.TEXT) return { type: group.isAboutDoses ? AnswerType.NUMBER : answerType };
  return undefined;
}

function isTodayOrLater(text: string) {
  if (!/^\d\d?\/\d\d?\/\d{4}$/.test(text)) return false;
  const date = readDate(text.replace(/\b\d\b/g, "0$&"), "MM/DD/YYYY");
  return date !== undefined && !date.isBefore(dayjs(), "day");
}

/** One check for the field's error and for the Next button, so that the two never disagree. */
export function isTextValid({ isOptional = false, type }: TextRule, text = "") {
  if (!text) return isOptional;
  if (type === AnswerType.NUMBER) return /^\d+$/.test(text);
  return type !== AnswerType.DATE || isTodayOrLater(text);
}
