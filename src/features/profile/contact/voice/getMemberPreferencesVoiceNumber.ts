/*
 * Finds a phone number in the member preferences by its type. A table maps each type to a settings
 * group and a field in it, so ACCOUNT reads zuvSettings.phoneNumber.
 */
import type { AppState } from "../../../../app/state/AppState";

export enum MemberPreferenceVoiceNumberTypes {
  ACCOUNT = "ACCOUNT",
  MEDICAID_PHARMACY = "MEDICAID_PHARMACY",
  /** Only a number changed since sign-in: no response holds it. */
  PHARMACY = "PHARMACY",
  PHARMACY_SMS_NUMBER = "PHARMACY_SMS_NUMBER",
  TEXT_NUMBER = "TEXT_NUMBER",
}

const fieldsByType = {
  ACCOUNT: ["zuvSettings", "phoneNumber"],
  MEDICAID_PHARMACY: ["commercialSettings", "phoneNumber"],
  PHARMACY: ["updatedPharmacyContactDetails", "phoneNumber"],
  PHARMACY_SMS_NUMBER: ["commercialSettings", "smsNumber"],
  TEXT_NUMBER: ["zuvSettings", "smsNumber"],
} as const;

export function getMemberPreferencesVoiceNumber(
  type: MemberPreferenceVoiceNumberTypes,
  { memberPreferences }: Pick<AppState, "memberPreferences">,
): string | undefined {
  const [settings, field] = fieldsByType[type];
  // A missing group gives undefined rather than an error, so callers must handle that.
  return memberPreferences[settings]?.[field];
}
