/*
 * Saves email addresses and contact choices straight into the preferences fixture, so the next
 * read of it shows them.
 */
import { MOCK_GET_MEMBER_PREFERENCES, MOCK_UPDATE_MEMBER_PREFERENCES } from "../fixtures/preferences";

const { communicationPreferences, pharmacyContactDetail, zuvContactDetail } = MOCK_GET_MEMBER_PREFERENCES;

export function saveEmail(body: string): void {
  const { email, type } = JSON.parse(body);
  (type === "PHARMACY" ? pharmacyContactDetail : zuvContactDetail).email = email;
}

/** What the request leaves out stays as it is. */
export function savePreferences(body: string) {
  const change = JSON.parse(body);
  // Object.assign passes over undefined, so a section that the request lacks changes nothing.
  Object.assign(pharmacyContactDetail, change.pharmacyContactDetail);
  Object.assign(zuvContactDetail, change.zuvContactDetail);
  const known = communicationPreferences.find(({ type }) => type === change.communicationPreference?.type);
  // A type that the fixture doesn't have is ignored, not added.
  if (known) known.methods = change.communicationPreference.methods;
  return MOCK_UPDATE_MEMBER_PREFERENCES;
}
