/*
 * Stores the member's communication preferences, and edits the pharmacy contact details among them
 * one channel at a time.
 */
import { type MemberPreferenceSettings, MemberPreferences } from "../../../types";
import type { AppState } from "../AppState";
import { replace } from "./Reducer";

/**
 * Builds a new `MemberPreferences` rather than changing the old one, which the state still holds.
 * The change is spread last, so a field passed as undefined overwrites the earlier value.
 */
function changePharmacyContact({ memberPreferences: old }: AppState, change: MemberPreferenceSettings) {
  const memberPreferences = new MemberPreferences(old.memberPreferences, old.commercialSettings, old.zuvSettings);
  memberPreferences.updatedPharmacyContactDetails = { ...old.updatedPharmacyContactDetails, ...change };
  return { memberPreferences };
}

export const MemberCommunicationsReducers = {
  setMemberCommercialEmail: (state: AppState, emailAddress?: string) => changePharmacyContact(state, { emailAddress }),
  // The status follows the number: without one, or with an empty one, it becomes "NOT ENROLLED".
  setMemberCommercialText: (state: AppState, smsNumber?: string) =>
    changePharmacyContact(state, { smsNumber, smsRegistrationStatus: smsNumber ? "ENROLLED" : "NOT ENROLLED" }),
  setMemberCommercialVoice: (state: AppState, phoneNumber?: string) => changePharmacyContact(state, { phoneNumber }),
  setMemberPreferences: replace("memberPreferences"),
};
