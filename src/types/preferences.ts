import type { ServerRecord } from "./ServerRecord";

/** `FULL_DRUG_NAME` holds no-break spaces, as the server sends it. */
export enum MemberPreferenceTypes {
  BALANCE_CHANGE = "BALANCE_CHANGE",
  DEDUCTIBLE = "DEDUCTIBLE",
  DRIVE_TO_DIGITAL = "DRIVE_TO_DIGITAL",
  EXPLANATION_OF_BENEFITS = "EOB",
  FIRST_MAIL_REFILL_REMINDERS = "FIRST_MAIL_REFILL_REMINDERS",
  SECURE_MESSAGE = "SECURE_MESSAGE",
  FOLLOW_UP_MAIL_REFILL_REMINDERS = "FOLLOW_UP_MAIL_REFILL_REMINDERS",
  FULL_DRUG_NAME = "FULL\u00a0DRUG\u00a0NAME",
  IMPORTANT_MEDICATION_MESSAGE = "IMPORTANT_MEDICATION_MESSAGE",
  INVOICE = "INVOICE",
  MAIL_ORDER_HELD_ORDERS = "MAIL_ORDER_HELD_ORDERS",
  MAIL_ORDER_STATUSES = "MAIL_ORDER_STATUSES",
  MEMBERSHIP_MATERIALS = "MEMBERSHIP_MATERIALS",
  PAYMENT_NOTIFICATIONS = "PHARMACY_PAYMENT_NOTICES",
  PHARMACY_DRUG_NAME_DISPLAY = "PHARMACY_DRUG_NAME_DISPLAY",
  PHARMACY_MEDICATION_GUIDE = "PHARMACY_MEDICATION_GUIDE",
  PHARMACY_ORDER_STATUSES = "PHARMACY_ORDER_STATUSES",
  PHARMACY_REFILL_REMINDERS = "PHARMACY_REFILL_REMINDERS",
}

export enum MemberPreferenceMethods {
  ABBREVIATED = "ABBREVIATED",
  EMAIL = "EMAIL",
  FULL = "FULL",
  MAIL = "MAIL",
  NONE = "NONE",
  PHONE = "PHONE",
  SMS = "SMS",
}

export interface MemberPreference {
  type: string;
  methods: MemberPreferenceMethods[];
  lineOfBusiness: string;
}

/** The contact details of one line of business, as the server sends them. */
export interface MemberPreferenceSettings {
  emailAddress?: string;
  phoneNumber?: string;
  smsNumber?: string;
  smsRegistrationStatus?: string;
}

export interface UpdateMemberPreferencesRequest {
  memberPreference?: Partial<MemberPreference>;
  /** True when left out. */
  optIn?: boolean;
  pharmacySettings?: MemberPreferenceSettings;
  zuvSettings?: MemberPreferenceSettings;
}

export type UpdateMemberPreferencesResponse = ServerRecord;

export class MemberPreferences {
  /** Pharmacy contact details that the member changed since sign-in. */
  updatedPharmacyContactDetails?: MemberPreferenceSettings;

  /** By type; of two records of one type the later one. */
  readonly indexedMemberPreferences: Map<string, MemberPreference>;

  constructor(
    readonly memberPreferences: MemberPreference[],
    /** Of the pharmacy line of business. */
    readonly commercialSettings: MemberPreferenceSettings = {},
    /** Of the member's account. */
    readonly zuvSettings: MemberPreferenceSettings = {},
  ) {
    this.indexedMemberPreferences = new Map(memberPreferences.map((preference) => [preference.type, preference]));
  }

  getMemberPreference(type: string): MemberPreference | undefined {
    return this.indexedMemberPreferences.get(type);
  }
}

const accountTypes: ReadonlySet<string> = new Set([
  MemberPreferenceTypes.BALANCE_CHANGE,
  MemberPreferenceTypes.EXPLANATION_OF_BENEFITS,
  MemberPreferenceTypes.DEDUCTIBLE,
  MemberPreferenceTypes.INVOICE,
  MemberPreferenceTypes.MEMBERSHIP_MATERIALS,
  MemberPreferenceTypes.SECURE_MESSAGE,
]);

export const isPharmacyType = (type: string): boolean => !accountTypes.has(type);
