/*
 * Converts a set of specialty questions between the record of the gateway and the form of the app.
 * Reading goes down a tree: set, questions, answer options, and the sub-questions below an option,
 * which may nest further. Writing walks the app's tree back with a matching function for each
 * level. The two directions share `answerTypes`, but they aren't exact mirrors: reading starts
 * each question without an answer, and writing fills some fields of a sub-question with fixed
 * nulls.
 */
import {
  AnswerType,
  ResponseFieldIndicator,
  type ServerRecord,
  type SpecialtyAnswer,
  type SpecialtyPrescriptionQuestion,
  type SpecialtyQuestion,
} from "../../types";
import { pick } from "../pick";
import { asFlag, asNumber, asRecord, asRecords, asText, ifList, pickNumbers, pickTexts } from "../readers";

/**
 * Read by key on the way in and searched by value on the way out, so each value must occur once;
 * of two equal ones only the first text would ever be sent.
 */
const answerTypes: ReadonlyMap<string, AnswerType> = new Map([
  ["MULTI_SELECT", AnswerType.CHECKBOX],
  ["SINGLE_SELECT", AnswerType.RADIO_QUESTION],
  ["TEXT", AnswerType.TEXT],
  ["TEXT_DATE", AnswerType.DATE],
  ["TEXT_NUMBER", AnswerType.NUMBER],
]);

/** The general form of the questions. The Medicaid gateway uses the app's own, which `readSpecialtyQuestions` reads. */
export const SpecialtyQuestionAdapter = {
  fromDTO: (dto: ServerRecord): SpecialtyQuestion => ({
    memberUid: asText(dto.memberUid),
    personInfo: { ...pickTexts(dto.person, "firstName", "lastName"), dob: asText(asRecord(dto.person).dateOfBirth) },
    prescriptionQuestions: asRecords(dto.prescriptionQuestions).map(questionFromDto),
    rxIds: ifList(dto.rxIds, asText),
    signatureRequired: asFlag(dto.signatureRequired),
  }),

  // The date of birth goes out twice, at the top and inside `person`. The default covers an absent
  // `personInfo`, whose names and date then stay unset.
  toDTO: ({ memberUid, personInfo = {}, prescriptionQuestions, signatureRequired }: SpecialtyQuestion) => ({
    dateOfBirth: personInfo.dob,
    memberUid,
    person: { ...pick(personInfo, "firstName", "lastName"), dateOfBirth: personInfo.dob },
    prescriptionQuestions: prescriptionQuestions.map(questionToDto),
    signatureRequired,
  }),
};

/**
 * The gateway's `answerOption` and `responseFieldIdentifier` get other names here, and
 * `questionToDto` must turn them back.
 */
const questionFromDto = (dto: ServerRecord): SpecialtyPrescriptionQuestion => ({
  ...pickNumbers(dto, "answerId", "maxLength", "questionId", "questionId2"),
  ...pickTexts(dto, "hintText", "questionText"),
  answerOptions: asRecords(dto.answerOption).map(specialtyAnswerFromDto),
  answersSelected: [],
  answerText: "",
  answerType: answerTypeFromDto(dto),
  isNonClinical: asFlag(dto.nonClinicalIndicator),
  responseFieldIndicator: asText(dto.responseFieldIdentifier),
});

/**
 * An unreadable `answerOptionId` becomes null, the same mark that a placeholder option carries.
 */
const specialtyAnswerFromDto = (dto: ServerRecord): SpecialtyAnswer => ({
  id: asNumber(dto.answerOptionId) ?? null,
  id2: asNumber(dto.answerOptionId2),
  questions: asRecords(dto.questions).map(subQuestionFromDto),
  responseText: asText(dto.answerText),
  selected: asFlag(dto.checked),
});

/** The questions below a sub-question go into a placeholder option, so that all levels have one form. */
const subQuestionFromDto = (dto: ServerRecord): SpecialtyPrescriptionQuestion => ({
  ...questionFromDto(dto),
  answerOptions: [
    { id: null, id2: asNumber(dto.questionId2), questions: asRecords(dto.subQuestions).map(subQuestionFromDto) },
  ],
  prescription: { drugInfo: pickTexts(dto.prescription, "name", "ndcNumber") },
});

/**
 * The dose-left indicator wins over the type: "SINGLE_SELECT" with `DOSE_LEFT_IND` gives
 * `DOSE_LEFT_QUESTIONS`, and so does a missing type.
 */
function answerTypeFromDto({ answerType, responseFieldIdentifier }: ServerRecord) {
  const text = asText(answerType);
  if (!text || responseFieldIdentifier === ResponseFieldIndicator.DOSE_LEFT_IND) return AnswerType.DOSE_LEFT_QUESTIONS;
  // An unknown type is logged and left undefined, so that the rest of the question is still read.
  if (!answerTypes.has(text)) console.warn(`Answer type ${text} unknown`);
  return answerTypes.get(text);
}

/**
 * Selected choices leave as `checked` on the options, not as `answersSelected`.
 */
const questionToDto = (question: SpecialtyPrescriptionQuestion): ServerRecord => ({
  ...pick(question, "answerId", "hintText", "maxLength", "questionId", "questionId2", "questionText"),
  answerOption: question.answerOptions?.map(specialtyAnswerToDto),
  answerType: answerTypeToDto(question.answerType),
  nonClinicalIndicator: question.isNonClinical,
  responseFieldIdentifier: question.responseFieldIndicator,
});

const specialtyAnswerToDto = ({ id, id2, questions, responseText, selected }: SpecialtyAnswer) => ({
  answerOptionId: id,
  answerOptionId2: id2,
  answerText: responseText,
  checked: selected,
  questions: questions?.map(subQuestionToDto),
});

/**
 * Typed text wins over the chosen answer: with `answerText` "" and `answerId` 12, `userResponse`
 * is "12". It takes `||` because reading sets the text to "".
 */
const subQuestionToDto = (question: SpecialtyPrescriptionQuestion) => ({
  ...questionToDto(question),
  pattern: null,
  prescription: question.prescription,
  showRadio: null,
  subAnswerOption: null,
  subQuestions: null,
  uniqueRxId: null,
  userResponse: question.answerText || question.answerId?.toString(),
  validationType: null,
});

function answerTypeToDto(type?: AnswerType) {
  // Dose-left questions have no text in the map, so they leave as "SINGLE_SELECT".
  const plainType = type === AnswerType.DOSE_LEFT_QUESTIONS ? AnswerType.RADIO_QUESTION : type;
  const [text] = [...answerTypes].find(([, known]) => known === plainType) ?? [];
  if (!text) console.warn(`Answer type ${type} unknown`);
  return text;
}
