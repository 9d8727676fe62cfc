/*
 * Converts a medical profile between the gateway's record and the app's lists of allergies and
 * diagnoses. Reading keeps each answer as a flag beside its code and name; writing sends nothing
 * but the codes.
 */
import type { MedicalProfile, ServerRecord, UpdateMedicalProfileRequest } from "../../types";
import { asFlag, asRecords, asText } from "../readers";

export const MedicalProfilesAdapter = {
  fromDTO({ defaultAllergies, defaultDiagnoses, medicalProfileSetup }: ServerRecord): MedicalProfile {
    // Both lists must be there, though they may be empty: two empty lists make a whole profile,
    // one missing list a partial one. MedicalProfilesService does not keep a partial profile.
    const hasLists = Array.isArray(defaultAllergies) && Array.isArray(defaultDiagnoses);
    return {
      allergies: asRecords(defaultAllergies).map(({ allergyCode, allergyIndicator, allergyName }) => ({
        answer: asFlag(allergyIndicator),
        code: asText(allergyCode) ?? "-1",
        name: asText(allergyName),
      })),
      diagnoses: asRecords(defaultDiagnoses).map(({ diagnosisCode, diagnosisIndicator, diagnosisName }) => ({
        answer: asFlag(diagnosisIndicator),
        code: asText(diagnosisCode) ?? "",
        name: asText(diagnosisName),
      })),
      isCompleted: asFlag(medicalProfileSetup),
      ...(!hasLists && { isPartial: true }),
    };
  },

  /** Takes the conditions that the member has. */
  toDTO({ allergies = [], diagnoses = [] }: UpdateMedicalProfileRequest) {
    // Allergy codes are sent as numbers and diagnosis codes as texts: "12" becomes 12, and the
    // fallback "-1" becomes -1.
    return {
      allergyCode: allergies.map(({ code }) => Number.parseInt(code, 10)),
      diagnosisCode: diagnoses.map(({ code }) => code),
    };
  },
};
