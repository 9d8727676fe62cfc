import type { MedicalProfile, UpdateMedicalProfileRequest } from "../../types";

interface MedicalProfileDto {
  defaultAllergies?: { allergyCode?: number | null; allergyIndicator?: boolean; allergyName?: string }[] | null;
  defaultDiagnoses?: { diagnosisCode: string; diagnosisIndicator?: boolean; diagnosisName?: string }[] | null;
  medicalProfileSetup?: boolean;
}

export const MedicalProfilesAdapter = {
  fromDTO({ defaultAllergies, defaultDiagnoses, medicalProfileSetup }: MedicalProfileDto): MedicalProfile {
    return {
      allergies: (defaultAllergies ?? []).map(({ allergyCode, allergyIndicator, allergyName }) => ({
        answer: allergyIndicator,
        code: String(allergyCode ?? -1),
        name: allergyName,
      })),
      diagnoses: (defaultDiagnoses ?? []).map(({ diagnosisCode, diagnosisIndicator, diagnosisName }) => ({
        answer: diagnosisIndicator,
        code: diagnosisCode,
        name: diagnosisName,
      })),
      isCompleted: medicalProfileSetup,
    };
  },

  /** Takes the conditions that the member has. */
  toDTO({ allergies = [], diagnoses = [] }: UpdateMedicalProfileRequest) {
    return {
      allergyCode: allergies.map(({ code }) => Number.parseInt(code, 10)),
      diagnosisCode: diagnoses.map(({ code }) => code),
    };
  },
};
