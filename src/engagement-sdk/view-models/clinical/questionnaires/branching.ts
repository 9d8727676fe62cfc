import type { EvaluateFhirPath } from "../../../../platform/fhirPath/loadFhirPath";
import type { QuestionnaireItem } from "../../../model/clinical/questionnaires";
import type { Answer } from "./answers";
import { getEnableExpression } from "./items";

/** An expression that can't be read shows its item: that is safer than to hide a medical question. */
function isEnabled(item: QuestionnaireItem, answers: Answer[], evaluate: EvaluateFhirPath): boolean {
  const expression = getEnableExpression(item);
  if (!expression) return true;
  const choices = answers.flatMap(({ question: { linkId }, value }) =>
    typeof value === "string" ? [] : [{ linkId, answer: value }],
  );
  try {
    return Boolean(evaluate(expression, { resource: { item: choices } })[0]);
  } catch {
    return true;
  }
}

/** Finds the items that don't apply. Their answers count no longer, so what depended on those doesn't apply either. */
export function findDisabled(items: QuestionnaireItem[], answers: Answer[], evaluate: EvaluateFhirPath) {
  const disabled: QuestionnaireItem[] = [];
  for (const item of items) {
    if (!isEnabled(item, withoutAnswersTo([...disabled, item], answers), evaluate)) disabled.push(item);
  }
  return disabled;
}

export const withoutAnswersTo = (items: QuestionnaireItem[], answers: Answer[]) =>
  answers.filter(({ item }) => !items.includes(item));

/** The conditional items that directly follow an item. */
export function getFollowUps(items: QuestionnaireItem[], item: QuestionnaireItem) {
  const later = items.slice(items.indexOf(item) + 1);
  const end = later.findIndex((each) => !getEnableExpression(each));
  return end < 0 ? later : later.slice(0, end);
}
