/*
 * Turns the flat list of answers into response records, nesting a group's questions under it.
 * Answers that aren't given are dropped here, but those to items that don't apply must be removed
 * by the caller.
 */
import {
  type AnswerValue,
  type QuestionnaireItem,
  type QuestionnaireResponseItem,
  QuestionType,
} from "../../../model/clinical/questionnaires";
import { getFormattedDate } from "../../../utils/dates";
import { type Answer, isGiven } from "./answers";
import { getItemConceptCode, getOptionConceptCode, getOptionDisplay } from "./items";

/** The records that are submitted, in the order of writing. A group stands where its last question was written. */
export function toSubmitModel(answers: Answer[]): QuestionnaireResponseItem[] {
  // Keeps each item at its last occurrence: answers written in g, c, g give c, g.
  const items = answers.map(({ item }) => item).filter((item, index, all) => all.lastIndexOf(item) === index);
  return items.flatMap((item) => {
    const records = answers.filter((answer) => answer.item === item && isGiven(answer)).map(toRecord);
    // A single question's record stands at the top level as it is, and a group without records is
    // left out.
    if (item.type !== QuestionType.GROUP || records.length === 0) return records;
    return [{ linkId: item.linkId, text: item.text, extension: conceptOf(item), item: records }];
  });
}

const toRecord = (answer: Answer): QuestionnaireResponseItem => ({
  answer: toValues(answer),
  extension: conceptOf(answer.question),
  linkId: answer.question.linkId,
  text: answer.question.text,
});

const conceptOf = (item: QuestionnaireItem): QuestionnaireResponseItem["extension"] => [
  { url: "conceptCode", valueString: getItemConceptCode(item) },
];

function toValues({ question, value }: Answer): AnswerValue[] {
  // An empty list of options gives an empty `answer`, so the record is still sent.
  if (typeof value !== "string") {
    return value.map((option) => ({
      valueCoding: { code: getOptionConceptCode(option), display: getOptionDisplay(option) },
    }));
  }
  return [
    question.type === QuestionType.DATE ? { valueDate: getFormattedDate(value, "YYYY-MM-DD") } : { valueString: value },
  ];
}
