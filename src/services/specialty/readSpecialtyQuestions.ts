/*
 * Reads question sets that already have the app's field names, converting known fields and passing
 * on the others. Questions and options call each other, so sub-questions of any depth are read the
 * same way.
 */
import {
  AnswerType,
  type ServerRecord,
  type SpecialtyAnswer,
  type SpecialtyPrescriptionQuestion,
  type SpecialtyQuestion,
} from "../../types";
import { readPerson } from "../member/readPerson";
import { readDrug } from "../prescriptions/readDrug";
import { asFlag, asNumber, asOneOf, asText, ifList, ifRecord, ifRecords, pickNumbers, pickTexts } from "../readers";

/** The questions for one member. They go back with the order, so each keeps the fields that the app doesn't know. */
export const readSpecialtyQuestions = (dto: ServerRecord): SpecialtyQuestion => ({
  ...dto,
  memberUid: asText(dto.memberUid),
  personInfo: ifRecord(dto.personInfo, readPerson),
  prescriptionQuestions: ifRecords(dto.prescriptionQuestions, readQuestion) ?? [],
  rxIds: ifList(dto.rxIds, asText),
  signatureRequired: asFlag(dto.signatureRequired),
});

/**
 * The raw record is spread first, so that the converted fields replace the raw ones; the other way
 * round, wrong types would get through. `prescription` and its parts follow the same order. Unlike
 * the adapter's reading, this keeps answers that came with the question.
 */
const readQuestion = (dto: ServerRecord): SpecialtyPrescriptionQuestion => ({
  ...dto,
  ...pickNumbers(dto, "answerId", "maxLength", "questionId", "questionId2"),
  ...pickTexts(dto, "answerText", "hintText", "questionText", "responseFieldIndicator"),
  answerOptions: ifRecords(dto.answerOptions, readOption),
  answersSelected: ifList(dto.answersSelected, asNumber),
  answerType: asOneOf(AnswerType, dto.answerType),
  isNonClinical: asFlag(dto.isNonClinical),
  prescription: ifRecord(dto.prescription, (prescription) => ({
    ...prescription,
    drugInfo: ifRecord(prescription.drugInfo, readDrug),
  })),
});

/**
 * `id` falls back to null, whereas `id2` may be undefined.
 */
const readOption = (dto: ServerRecord): SpecialtyAnswer => ({
  ...dto,
  id: asNumber(dto.id) ?? null,
  id2: asNumber(dto.id2),
  questions: ifRecords(dto.questions, readQuestion),
  responseText: asText(dto.responseText),
  selected: asFlag(dto.selected),
});
