/*
 * Builds questionnaire items for tests. `question` makes the plain item that the other builders
 * extend, and conditions are added last, by wrapping a finished item.
 */
import { type QuestionnaireItem, QuestionType } from "../model/clinical/questionnaires";

/**
 * The code sits in the second coding, behind an empty one, so a reader that looks only at the
 * first finds nothing.
 */
const concept = (code: string) => ({ valueCodeableConcept: { coding: [{}, { code }] } });

export const question = (
  linkId: string,
  type: QuestionType,
  fields?: Partial<QuestionnaireItem>,
): QuestionnaireItem => ({
  code: [{ system: "without a code" }, { code: `c-${linkId}` }],
  linkId,
  text: `Question ${linkId}`,
  type,
  ...fields,
});

/** Its options "Yes" and "No" have the codes "Y" and "N", and the concepts "yes" and "no". */
export const choice = (linkId: string, control = "radio-button") =>
  question(linkId, QuestionType.CHOICE, {
    answerOption: ["Yes", "No"].map((display) => ({
      extension: [{ url: "ordinal" }, concept(display.toLowerCase())],
      valueCoding: { code: display[0], display },
    })),
    extension: [concept(control)],
  });

export const email = (linkId: string) =>
  question(linkId, QuestionType.STRING, { inputValidation: { id: "Email", regexExpression: "@" } });

export const group = (linkId: string, ...item: QuestionnaireItem[]) => question(linkId, QuestionType.GROUP, { item });

/**
 * Matches only items directly under the resource, not those nested in a group.
 */
export const codesOf = (linkId: string) => `%resource.item.where(linkId = '${linkId}').answer.valueCoding.code`;

/**
 * Copies the item and appends the condition, so extensions it already has, such as the control of
 * a `choice`, stay in front.
 */
export const enabledBy = (expression: string, item: QuestionnaireItem): QuestionnaireItem => ({
  ...item,
  extension: [...(item.extension ?? []), { valueExpression: { expression } }],
});

export const afterYes = (linkId: string, item: QuestionnaireItem) => enabledBy(`${codesOf(linkId)} = 'Y'`, item);
