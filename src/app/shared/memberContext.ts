/*
 * Picks what depends on who the member is: the wording of a label, the plan type, the email
 * address for a purpose, and a key for a person. Label choice builds on the plan type, which comes
 * from the state-specific context before the general plan code. The functions only read what they
 * are given.
 */
import type { VariantLabel } from "../../labels/types";
import type { MemberContext, PersonInfo } from "../../types";
import type { AppState } from "../state/AppState";

/** The text for this member's plan, else for their state, else for everybody. */
export function contextSpecificLabels(label: string | VariantLabel, memberContext: MemberContext): string;
/**
 * For callers whose label may be absent: they get undefined back, while the signature above
 * promises a text.
 */
export function contextSpecificLabels(
  label: string | VariantLabel | undefined,
  memberContext: MemberContext,
): string | undefined;
export function contextSpecificLabels(label: string | VariantLabel | undefined, memberContext: MemberContext) {
  // A plain text has no variants and is returned as it is, and so is undefined.
  if (typeof label !== "object") return label;
  // `??` moves on only when a variant is missing, so an empty text for a plan hides the label
  // there.
  return (
    label.planSpecificContent?.[getMemberPlanType(memberContext) ?? ""] ??
    label.stateSpecificContent?.[memberContext.stateLob ?? ""] ??
    label.content
  );
}

/**
 * The first filled value wins, and `||` skips empty texts as well as null. The plan code counts
 * only when no specific plan type is set.
 */
export function getMemberPlanType({ stateSpecificContext = {}, planCode }: MemberContext): string | null {
  const { vrlqsPlanType, zelbronaPlanType, halvikPlanType, peloraHealthMedicaidPlanType } = stateSpecificContext;
  return vrlqsPlanType || zelbronaPlanType || halvikPlanType || peloraHealthMedicaidPlanType || planCode || null;
}

export enum MemberPreferenceEmailTypes {
  ACCOUNT = "ACCOUNT",
  MEDICAID_PHARMACY = "MEDICAID_PHARMACY",
  PHARMACY = "PHARMACY",
}

/**
 * `as const` keeps the names as literal types, so that they can index `memberPreferences`.
 */
const settingsByEmailType = {
  [MemberPreferenceEmailTypes.ACCOUNT]: "zuvSettings",
  [MemberPreferenceEmailTypes.MEDICAID_PHARMACY]: "commercialSettings",
  [MemberPreferenceEmailTypes.PHARMACY]: "updatedPharmacyContactDetails",
} as const;

export const getMemberPreferencesEmail = (
  type: MemberPreferenceEmailTypes,
  { memberPreferences }: Pick<AppState, "memberPreferences">,
): string | undefined => memberPreferences[settingsByEmailType[type]]?.emailAddress;

/** Tells persons apart in lists of prescriptions. */
export const createIndexFromPersonInfo = ({ firstName, lastName, dob }: PersonInfo): string =>
  [firstName, lastName, dob].join("");
