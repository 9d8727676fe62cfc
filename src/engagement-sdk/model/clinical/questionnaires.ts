import { asFlag, asNumber, listOf, type Reader, recordOf } from "../../utils/readers";
import type { AppointmentStatus, AppointmentType } from "./appointments";

export enum QuestionnaireId {
  /** The check-in after a stay in hospital. */
  Questionnaire_8 = "Questionnaire_8",
  /** The comprehensive medication review. */
  Questionnaire_22 = "Questionnaire_22",
  /** The health assessment. */
  Questionnaire_18 = "Questionnaire_18",
}

export enum QuestionType {
  CHOICE = "choice",
  DATE = "date",
  /** No question: it carries the opening or closing note. */
  DISPLAY = "display",
  GROUP = "group",
  STRING = "string",
  TEXT = "text",
}

export enum QuestionTypeChoice {
  CHECKBOX = "check-box",
  DROPDOWN = "drop-down",
  RADIO = "radio-button",
}

/** Values of `inputValidation.id`. */
export enum ContactInfo {
  Email = "Email",
  Phone = "phone",
}

/** A questionnaire that the member is due for. */
export interface QuestionnaireEligibility {
  appointmentType?: AppointmentType;
  /** Names the care plan that follows. */
  clinicalInfo?: { programCode?: string };
  id?: string;
  /** A pharmacy's questionnaire. */
  isRx?: boolean;
  status?: AppointmentStatus;
}

export interface EligibleQuestionnaires {
  questionnaires?: QuestionnaireEligibility[];
}

export interface Coding {
  code?: string;
  display?: string;
  system?: string;
}

export interface QuestionnaireExtension {
  url?: string;
  valueCodeableConcept?: { coding?: Coding[] };
  valueExpression?: { expression?: string };
}

export interface AnswerOption {
  extension?: QuestionnaireExtension[];
  valueCoding?: Coding;
}

/** An item of a FHIR questionnaire, as far as the app reads it. */
export interface QuestionnaireItem {
  answerOption?: AnswerOption[];
  closingText?: string;
  code?: Coding[];
  extension?: QuestionnaireExtension[];
  inputValidation?: { id?: string; regexExpression?: string };
  introText?: string;
  /** The questions of a group. */
  item?: QuestionnaireItem[];
  linkId: string;
  maxLength?: number;
  placeHolder?: string;
  text?: string;
  type?: QuestionType;
}

export interface Questionnaire {
  item?: QuestionnaireItem[];
}

export type AnswerValue = { valueCoding: Coding } | { valueDate: string } | { valueString: string };

/** A question with its `answer`, or a group with the answers of its questions in `item`. */
export interface QuestionnaireResponseItem {
  answer?: AnswerValue[];
  extension: { url: "conceptCode"; valueString: string }[];
  item?: QuestionnaireResponseItem[];
  linkId: string;
  text?: string;
}

export interface QuestionnaireResponse {
  item: QuestionnaireResponseItem[];
}

export const asEligibleQuestionnaires = recordOf<EligibleQuestionnaires>({
  questionnaires: listOf(recordOf({ clinicalInfo: recordOf({}), isRx: asFlag })),
});

const asExtensions = listOf(
  recordOf<QuestionnaireExtension>({
    valueCodeableConcept: recordOf({ coding: listOf(recordOf({})) }),
    valueExpression: recordOf({}),
  }),
);

const asItems: Reader<QuestionnaireItem[]> = listOf(
  recordOf<QuestionnaireItem>({
    answerOption: listOf(recordOf({ extension: asExtensions, valueCoding: recordOf({}) })),
    code: listOf(recordOf({})),
    extension: asExtensions,
    inputValidation: recordOf({}),
    item: (value) => asItems(value),
    maxLength: asNumber,
  }),
);

export const asQuestionnaire = recordOf<Questionnaire>({ item: asItems });
