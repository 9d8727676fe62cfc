import {
  type AnswerOption,
  type Coding,
  type QuestionnaireItem,
  QuestionType,
} from "../../../model/clinical/questionnaires";
import { recordsOf, textOf } from "../../../utils/answers";

const firstCode = (codings: Coding[] | undefined) => textOf(recordsOf(codings).find(({ code }) => code)?.code);

const extensionCode = ({ extension }: AnswerOption | QuestionnaireItem) =>
  firstCode(recordsOf(extension).find((each) => each.valueCodeableConcept)?.valueCodeableConcept?.coding);

export const getItemConceptCode = (item: QuestionnaireItem) => firstCode(item.code);

/** One of `QuestionTypeChoice`, if the server keeps to them. */
export const getItemControl = (item: QuestionnaireItem): string => extensionCode(item);

/** What is submitted for an option. Enable expressions compare its `valueCoding.code` instead. */
export const getOptionConceptCode = (option: AnswerOption) => extensionCode(option);

export const getOptionDisplay = (option: AnswerOption) => textOf(option.valueCoding?.display);

/** Empty for an item that always applies. */
export const getEnableExpression = ({ extension }: QuestionnaireItem) =>
  textOf(recordsOf(extension).find((each) => each.valueExpression)?.valueExpression?.expression);

/** The questions on an item's screen. */
export const getQuestions = (item: QuestionnaireItem) =>
  item.type === QuestionType.GROUP ? recordsOf(item.item) : [item];

export const isTyped = ({ type }: QuestionnaireItem) => type === QuestionType.STRING || type === QuestionType.TEXT;

export interface DisplayNote {
  introText: string;
  outroText: string;
}

/** Display items get no screen: they carry the notes, and the last one wins. */
export function separateNotes(all: QuestionnaireItem[]): { displayNote: DisplayNote; items: QuestionnaireItem[] } {
  const displayNote = { introText: "", outroText: "" };
  for (const { closingText, introText } of all.filter(({ type }) => type === QuestionType.DISPLAY)) {
    if (introText) displayNote.introText = textOf(introText);
    else if (closingText) displayNote.outroText = textOf(closingText);
  }
  return { displayNote, items: all.filter(({ type }) => type !== QuestionType.DISPLAY) };
}
