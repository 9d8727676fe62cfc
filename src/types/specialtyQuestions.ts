import type { PersonInfo } from "./member";
import type { AnswerType } from "./orders";
import type { DrugInfo } from "./prescriptions";
import type { ServerRecord } from "./ServerRecord";

/** One choice of a question, with the questions that open when it is chosen. */
export interface SpecialtyAnswer {
  id?: string;
  id2?: string;
  questions?: SpecialtyPrescriptionQuestion[];
  responseText?: string;
  selected?: boolean;
}

export interface SpecialtyPrescriptionQuestion {
  answerId?: string;
  answerOptions?: SpecialtyAnswer[];
  answerText?: string;
  answerType?: AnswerType;
  answersSelected?: unknown;
  hintText?: string;
  isNonClinical?: boolean;
  maxLength?: number;
  prescription?: { drugInfo?: DrugInfo };
  questionId?: string;
  questionId2?: string;
  questionText?: string;
  /** The field that the answer fills, such as "DOSE LEFT IND". */
  responseFieldIndicator?: string;
}

/** All questions about the prescriptions of one member. */
export interface SpecialtyQuestion {
  memberUid?: string;
  personInfo?: PersonInfo;
  prescriptionQuestions: SpecialtyPrescriptionQuestion[];
  rxIds?: string[];
  signatureRequired?: boolean;
}

/** The `uniqueRxId` of each specialty prescription asked about. */
export type SpecialtyQuestionsRequest = string[];
export type CorvantixSpecialtyQuestionsRequest = ServerRecord;

export interface SpecialtyMemberLookUp {
  isSpecialtyMember?: boolean;
}

export type SpecialtyMemberEnrollmentRequest = ServerRecord;
