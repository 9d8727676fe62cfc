import {
  type MemberPreference,
  MemberPreferenceMethods,
  type MemberPreferenceSettings,
  MemberPreferences,
  type UpdateMemberPreferencesRequest,
} from "../../types";
import { pick } from "../pick";

interface ContactDetailDto {
  email?: string;
  phoneNumber?: string;
  smsNumber?: string;
  smsRegistrationStatus?: string;
}

interface MemberPreferencesDto {
  communicationPreferences?: { lineOfBusiness: string; methods?: string[] | null; type: string }[] | null;
  pharmacyContactDetail?: ContactDetailDto | null;
  zuvContactDetail?: ContactDetailDto | null;
}

export const MemberPreferencesAdapter = {
  fromDTO({ communicationPreferences, pharmacyContactDetail, zuvContactDetail }: MemberPreferencesDto) {
    const preferences = (communicationPreferences ?? [])
      .filter(({ type }) => type !== "NULL")
      .map(
        ({ lineOfBusiness, methods, type }): MemberPreference => ({
          lineOfBusiness,
          methods: (methods ?? []).filter(isMethod),
          type,
        }),
      );
    return new MemberPreferences(preferences, readSettings(pharmacyContactDetail), readSettings(zuvContactDetail));
  },

  toDTO({ memberPreference, optIn = true, pharmacySettings, zuvSettings }: UpdateMemberPreferencesRequest) {
    return {
      communicationPreference: memberPreference && pick(memberPreference, "lineOfBusiness", "methods", "type"),
      optIn,
      pharmacyContactDetail: pharmacySettings ? toContactDetail(pharmacySettings) : null,
      zuvContactDetail: zuvSettings && toContactDetail(zuvSettings),
    };
  },
};

function isMethod(text: string): text is MemberPreferenceMethods {
  if (Object.hasOwn(MemberPreferenceMethods, text)) return true;
  console.warn(`could not map communication preference method to an enum: ${text}`);
  return false;
}

const readSettings = (detail?: ContactDetailDto | null): MemberPreferenceSettings => ({
  emailAddress: detail?.email,
  ...pick(detail ?? {}, "phoneNumber", "smsNumber", "smsRegistrationStatus"),
});

const toContactDetail = ({ emailAddress, ...settings }: MemberPreferenceSettings): ContactDetailDto => ({
  email: emailAddress,
  ...pick(settings, "phoneNumber", "smsNumber", "smsRegistrationStatus"),
});
