import type { PersonInfo } from "./member";
import type { AnswerType } from "./orders";
import type { DrugInfo } from "./prescriptions";
import type { ServerRecord } from "./ServerRecord";

/** One choice of a question, with the questions that open when it is chosen. */
export interface SpecialtyAnswer {
  /** Null for the placeholder of a question that is answered by a text. */
  id?: number | null;
  id2?: number;
  questions?: SpecialtyPrescriptionQuestion[];
  responseText?: string;
  selected?: boolean;
}

export interface SpecialtyPrescriptionQuestion {
  /** The `id` of the chosen option; 0 for none. */
  answerId?: number;
  answerOptions?: SpecialtyAnswer[];
  answerText?: string;
  answerType?: AnswerType;
  answersSelected?: number[];
  hintText?: string;
  isNonClinical?: boolean;
  maxLength?: number;
  prescription?: { drugInfo?: DrugInfo };
  questionId?: number;
  questionId2?: number;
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
