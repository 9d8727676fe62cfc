import type { AnswerOption, QuestionnaireItem } from "../../../model/clinical/questionnaires";
import { validator } from "../../../utils/validator";

/** What the member has given for one question. A list of answers is in the order of writing. */
export interface Answer {
  /** The top-level item: the question itself, or its group. */
  item: QuestionnaireItem;
  question: QuestionnaireItem;
  /** A typed text, a day as "MM/DD/YYYY", or the chosen ones of the question's options. */
  value: string | AnswerOption[];
}

/** An erased text is no answer; an empty list of options is one. */
export const isGiven = ({ value }: Answer) => value !== "";

export const findValue = (answers: Answer[], { linkId }: QuestionnaireItem) =>
  answers.find(({ question }) => question.linkId === linkId)?.value;

export const withAnswer = (answers: Answer[], answer: Answer): Answer[] => [
  ...answers.filter(({ question }) => question.linkId !== answer.question.linkId),
  answer,
];

/** Whether a typed text fails its question's pattern. */
export function isMistyped({ question, value }: Pick<Answer, "question" | "value">): boolean {
  const pattern = question.inputValidation?.regexExpression;
  return typeof value === "string" && value !== "" && !!pattern && !validator(pattern, value);
}
