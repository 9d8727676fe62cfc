import {
  type Condition,
  type MedicalProfile,
  NO_KNOWN_DIAGNOSIS_CODE,
  NO_KNOWN_DRUG_ALLERGY_CODE,
  type UpdateMedicalProfileRequest,
} from "../../../types";

/** The two lists, by their fields in a profile. */
export enum ConditionListType {
  ALLERGIES = "allergies",
  HEALTH_CONDITIONS = "diagnoses",
}

const { ALLERGIES, HEALTH_CONDITIONS } = ConditionListType;

export const conditionListTypes = [ALLERGIES, HEALTH_CONDITIONS];

/** A medical profile while the member edits it. The functions here never change one in place. */
export interface ProfileDraft {
  /** False until a member who never completed the profile has picked an allergy or None. */
  areAllergiesAnswered: boolean;
  isEdited: boolean;
  profile: MedicalProfile;
}

const noneCodes = { [ALLERGIES]: NO_KNOWN_DRUG_ALLERGY_CODE, [HEALTH_CONDITIONS]: NO_KNOWN_DIAGNOSIS_CODE };

/** The entries that get a row: all but the one that stands for "none known". */
export const getConditions = (profile: MedicalProfile, type: ConditionListType) =>
  profile[type].filter(({ code }) => code !== noneCodes[type]);

export const hasConditions = (profile: MedicalProfile, type: ConditionListType) =>
  getConditions(profile, type).some(({ answer }) => answer);

export const startDraft = (profile: MedicalProfile): ProfileDraft => ({
  areAllergiesAnswered: Boolean(profile.isCompleted) || hasConditions(profile, ALLERGIES),
  isEdited: false,
  profile,
});

/** `startDraft` for a profile from the gateway. One that came without its lists gets no draft: saving would erase them. */
export const openDraft = (profile?: MedicalProfile) =>
  profile && !profile.isPartial ? startDraft(profile) : undefined;

const setAnswer = (profile: MedicalProfile, type: ConditionListType, code: string, answer: boolean) => ({
  ...profile,
  [type]: profile[type].map((entry) => (entry.code === code ? { ...entry, answer } : entry)),
});

/** The draft after a press in a list. "No known drug allergy" is never set for a member who hasn't said so. */
function edit(draft: ProfileDraft, type: ConditionListType, profile: MedicalProfile): ProfileDraft {
  const areAllergiesAnswered = draft.areAllergiesAnswered || type === ALLERGIES;
  const hasNoAllergies = areAllergiesAnswered && !hasConditions(profile, ALLERGIES);
  return {
    areAllergiesAnswered,
    isEdited: true,
    profile: setAnswer(profile, ALLERGIES, NO_KNOWN_DRUG_ALLERGY_CODE, hasNoAllergies),
  };
}

export function toggleCondition(draft: ProfileDraft, type: ConditionListType, { answer, code }: Condition) {
  const toggled = setAnswer(draft.profile, type, code, !answer);
  return edit(draft, type, answer ? toggled : setAnswer(toggled, type, noneCodes[type], false));
}

export function chooseNone(draft: ProfileDraft, type: ConditionListType) {
  const entries = draft.profile[type].map((entry) => ({ ...entry, answer: entry.code === noneCodes[type] }));
  return edit(draft, type, { ...draft.profile, [type]: entries });
}

export function isNoneSelected({ areAllergiesAnswered, isEdited, profile }: ProfileDraft, type: ConditionListType) {
  const isAnswered = type === ALLERGIES ? areAllergiesAnswered : isEdited || Boolean(profile.isCompleted);
  return isAnswered && !hasConditions(profile, type);
}

export const canSaveDraft = (draft?: ProfileDraft) => Boolean(draft?.isEdited && draft.areAllergiesAnswered);

/** The payload of `UPDATE_MEDICAL_PROFILE`. It replaces the stored lists, so a draft must start from a loaded profile. */
export const toUpdateRequest = ({ profile }: ProfileDraft): UpdateMedicalProfileRequest => ({
  allergies: profile.allergies.filter(({ answer }) => answer),
  diagnoses: profile.diagnoses.filter(({ answer }) => answer),
});
