import { asTexts, listOf, recordOf } from "../../utils/readers";
import { asAdditionalParams, type SsoPayload } from "../SsoPayload";

/**
 * Each part is optional, so a block may hold a single list or nothing but a title. Code that draws
 * it has to check field by field.
 */
export interface PatientSafetyBlock {
  bulletList?: string[];
  description?: string[];
  footNote?: string[];
  numberList?: string[];
  title?: string;
}

/**
 * A tip carries sign-on data of its own beside its texts, which is why its reader handles
 * `additionalParams` as well as `details`.
 */
export interface PatientSafetyTip extends SsoPayload {
  code: string;
  description?: string;
  details?: PatientSafetyBlock[];
  title: string;
}

export interface GuidelineSection {
  subSections?: { todo?: string[]; when: string }[];
  title: string;
}

export interface Guideline {
  /** "Male" or "Female" followed by an age range, or "Pregnant". */
  code: string;
  sections?: GuidelineSection[];
  summary: string;
}

/** The preventive health guidelines. */
export interface PhgContent {
  ageRanges?: string[];
  ageTitle: string;
  btnViewResults: string;
  description: string;
  female: string;
  genderTitle: string;
  guidelines?: Guideline[];
  male: string;
  patientSafetyTips?: PatientSafetyTip[];
  patientSafetyTitle: string;
  pregnant: string;
  pregnantDescription: string;
  title: string;
}

export const asPhgContent = recordOf<PhgContent>({
  ageRanges: asTexts,
  guidelines: listOf(recordOf({ sections: listOf(recordOf({ subSections: listOf(recordOf({ todo: asTexts })) })) })),
  patientSafetyTips: listOf(
    recordOf({
      additionalParams: asAdditionalParams,
      details: listOf(recordOf({ bulletList: asTexts, description: asTexts, footNote: asTexts, numberList: asTexts })),
    }),
  ),
});
