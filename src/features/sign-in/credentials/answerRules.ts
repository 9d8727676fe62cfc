import type { LabelTree } from "../../../labels/types";
import { passesAll, withLabels } from "./Rule";

export interface QuestionAnswer {
  answer: string;
  /** Empty until one is chosen. */
  question: string;
}

export type AnswerRuleLabels = LabelTree["registration"]["securityQuestions"]["validators"];

const normalize = (text = "") => text.trim().toLowerCase();

/** The rules of one of `pairs`' answers; their second input is its question. Blanks around an answer don't count. */
export const validatorsWithLabel = (pairs: QuestionAnswer[], texts: AnswerRuleLabels) =>
  withLabels(
    {
      hasAtLeast4Characters: (answer) => answer.trim().length >= 4,
      doesNotMatchQuestion: (answer, question) => normalize(answer) !== normalize(question),
      doesNotContainSpecialCharacters: (answer) => /^[A-Za-z0-9 !@$*?|]*$/.test(answer.trim()),
      isUnique: (answer) =>
        normalize(answer) !== "" && pairs.filter((pair) => normalize(pair.answer) === normalize(answer)).length === 1,
    },
    texts,
  );

export function areSecurityQuestionsValid(pairs: QuestionAnswer[], { registration }: LabelTree) {
  const rules = validatorsWithLabel(pairs, registration.securityQuestions.validators);
  return pairs.every(({ answer, question }) => question !== "" && passesAll(rules, answer, question));
}

/** What a form starts with: the earlier pairs, filled up with empty ones. */
export const startPairs = (numberOfQuestions = 2, earlier: Partial<QuestionAnswer>[] = []): QuestionAnswer[] =>
  Array.from({ length: numberOfQuestions }, (_, position) => ({
    answer: earlier[position]?.answer ?? "",
    question: earlier[position]?.question ?? "",
  }));
