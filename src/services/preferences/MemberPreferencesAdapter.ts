/*
 * Translates member preferences between the gateway's records and the app's types, in both
 * directions. Reading drops what the app can't use and fills gaps with empty values; writing picks
 * the known fields only. The e-mail field has a different name on each side, so the two settings
 * helpers at the end must stay each other's mirror.
 */
import {
  type MemberPreference,
  MemberPreferenceMethods,
  type MemberPreferenceSettings,
  MemberPreferences,
  type ServerRecord,
  type UpdateMemberPreferencesRequest,
} from "../../types";
import { pick } from "../pick";
import { asOneOf, asRecord, asRecords, asText, ifList, pickTexts } from "../readers";

export const MemberPreferencesAdapter = {
  fromDTO({ communicationPreferences, pharmacyContactDetail, zuvContactDetail }: ServerRecord) {
    // The gateway's "NULL" is a text, not a null. An entry with no type at all passes this filter
    // and gets an empty type.
    const preferences = asRecords(communicationPreferences)
      .filter(({ type }) => type !== "NULL")
      .map(
        ({ lineOfBusiness, methods, type }): MemberPreference => ({
          lineOfBusiness: asText(lineOfBusiness) ?? "",
          methods: ifList(methods, readMethod) ?? [],
          type: asText(type) ?? "",
        }),
      );
    // The order of the arguments matters: pharmacy settings come first, and both have the same
    // type, so the compiler would not notice a swap.
    return new MemberPreferences(preferences, readSettings(pharmacyContactDetail), readSettings(zuvContactDetail));
  },

  // Without pharmacy settings the body holds an explicit null, but without zuv settings the key is
  // undefined, which JSON leaves out. An optIn that is not given counts as true.
  toDTO({ memberPreference, optIn = true, pharmacySettings, zuvSettings }: UpdateMemberPreferencesRequest) {
    return {
      communicationPreference: memberPreference && pick(memberPreference, "lineOfBusiness", "methods", "type"),
      optIn,
      pharmacyContactDetail: pharmacySettings ? toContactDetail(pharmacySettings) : null,
      zuvContactDetail: zuvSettings && toContactDetail(zuvSettings),
    };
  },
};

/**
 * Returns undefined for an unknown method, so that ifList drops it and the rest of the preference
 * survives.
 */
function readMethod(value: unknown): MemberPreferenceMethods | undefined {
  const method = asOneOf(MemberPreferenceMethods, value);
  if (!method) console.warn(`could not map communication preference method to an enum: ${asText(value)}`);
  return method;
}

const readSettings = (detail: unknown): MemberPreferenceSettings => ({
  emailAddress: asText(asRecord(detail).email),
  ...pickTexts(detail, "phoneNumber", "smsNumber", "smsRegistrationStatus"),
});

/**
 * The e-mail address is taken out first because it is renamed; the other fields keep their names.
 */
const toContactDetail = ({ emailAddress, ...settings }: MemberPreferenceSettings) => ({
  email: emailAddress,
  ...pick(settings, "phoneNumber", "smsNumber", "smsRegistrationStatus"),
});
