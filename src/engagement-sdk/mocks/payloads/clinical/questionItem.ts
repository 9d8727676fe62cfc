import type { Translate } from "../localized";
import { customExtension, FHIR, LOINC, PLAN_CODES } from "./fhirAddresses";

/** `concept` is what gets submitted, `code` what the branching compares. */
export interface AnswerOption {
  concept: number;
  code: string;
  display: string;
}

export interface Branch {
  number: number;
  linkId: string;
  /** Any of these answers to the item `linkId` opens the branch. */
  codes: string[];
}

interface Question {
  linkId: number;
  text: string;
  /** Without it, a question with options is a choice, and any other asks for a date. */
  type?: "group" | "string" | "text";
  isDropDown?: true;
  options?: AnswerOption[];
  repeats?: true;
  required?: true;
  shownWhen?: Branch;
}

function itemControl({ isDropDown, repeats }: Question) {
  const single = isDropDown ? ["drop-down", "Drop down"] : ["radio-button", "Radio Button"];
  const [code, display] = repeats ? ["check-box", "Check-box"] : single;
  return {
    url: `${FHIR}/StructureDefinition/questionnaire-itemControl`,
    valueCodeableConcept: { coding: [{ system: `${FHIR}/questionnaire-item-control`, code, display }], text: display },
  };
}

function enableWhen({ number, linkId, codes }: Branch) {
  const answer = `%resource.item.where(linkId = '${linkId}').answer`;
  const inWords = codes.map((code) => `${linkId} = '${code}'`).join(" Or ");
  return {
    url: `${FHIR}/uv/sdc/StructureDefinition/sdc-questionnaire-enableWhenExpression`,
    valueExpression: {
      description: ` ${number}*${JSON.stringify(codes.map(() => linkId))}*${inWords}`,
      language: "text/fhirpath",
      expression: ` ${codes.map((code) => `(${answer}.exists() and ${answer}.valueCoding.code = '${code}')`).join(" or ")}`,
    },
  };
}

const answerOption = ({ concept, code, display }: AnswerOption) => ({
  extension: [
    { url: `${FHIR}/StructureDefinition/ordinalValue`, valueDecimal: 0 },
    {
      url: customExtension("conceptCode"),
      valueCodeableConcept: { coding: [{ system: PLAN_CODES, code: `ans_${concept}`, userSelected: true }] },
    },
  ],
  valueCoding: { code, display },
});

/** One item of a FHIR Questionnaire, in the form that the plan's authoring tool writes. */
export function questionItem(question: Question) {
  const { linkId, text, type, options, repeats, required, shownWhen } = question;
  const extension = [...(options ? [itemControl(question)] : []), ...(shownWhen ? [enableWhen(shownWhen)] : [])];
  return {
    extension: extension.length > 0 ? extension : undefined,
    linkId: String(linkId),
    code: [{ system: LOINC, code: String(linkId - 1) }],
    text,
    type: type ?? (options ? "choice" : "date"),
    required: required ?? false,
    repeats,
    answerOption: options?.map(answerOption),
  };
}

export const optionsIn = (t: Translate) => ({
  /** The English wording is the code; concepts count up from the first. */
  options: (firstConcept: number, ...wordings: [string, string][]): AnswerOption[] =>
    wordings.map(([code, spanish], index) => ({ concept: firstConcept + index, code, display: t(code, spanish) })),
  yesNo: [
    { concept: 18, code: "YES", display: t("Yes", "Sí") },
    { concept: 19, code: "NO", display: "No" },
  ],
});
