/**
 * Holds the vocabulary of communication preferences: the values read from the gateway, the
 * separate codes for the same notices and channels, and the shape of the answer. The readers match
 * incoming texts against the enum values, so a value changed here is no longer recognised when it
 * arrives.
 */
export enum PreferenceLOB {
  ZUV = "ZUV",
  PHARMACY = "PHARMACY",
}

export enum PreferenceChannel {
  EMAIL = "EMAIL",
  MAIL = "MAIL",
  NONE = "NONE",
  SMS = "SMS",
  VOICE = "VOICE",
}

/**
 * Has the same keys as PreferenceSoaCode, and each value equals its key, so a value can look up
 * its code there: "BALANCE_CHANGE" leads to "PABC". A new member belongs in both enums.
 */
export enum PreferenceType {
  EOB = "EOB",
  MEMBERSHIP_MATERIALS = "MEMBERSHIP_MATERIALS",
  BALANCE_CHANGE = "BALANCE_CHANGE",
  INVOICE = "INVOICE",
  STATEMENTS = "STATEMENTS",
  SECURE_MESSAGE = "SECURE_MESSAGE",
  PHARMACY_REFILL_REMINDERS = "PHARMACY_REFILL_REMINDERS",
  FOLLOW_UP_MAIL_REFILL_REMINDERS = "FOLLOW_UP_MAIL_REFILL_REMINDERS",
  PHARMACY_ORDER_STATUSES = "PHARMACY_ORDER_STATUSES",
  PHARMACY_PAYMENT_NOTICES = "PHARMACY_PAYMENT_NOTICES",
}

/** How the gateway's older systems name the kinds of notices. */
export enum PreferenceSoaCode {
  EOB = "EOB",
  MEMBERSHIP_MATERIALS = "MMAT",
  BALANCE_CHANGE = "PABC",
  INVOICE = "PAI",
  STATEMENTS = "PAS",
  SECURE_MESSAGE = "SEC",
  /**
   * The two spaces are part of the value; with one, a comparison with this text would fail.
   */
  PHARMACY_REFILL_REMINDERS = "First  Refill Reminder",
  FOLLOW_UP_MAIL_REFILL_REMINDERS = "Follow Up Refill Reminders",
  PHARMACY_ORDER_STATUSES = "Mail Order Status",
  PHARMACY_PAYMENT_NOTICES = "Payment Notifications",
}

/**
 * E-mail is "EML" here but "EMAIL" in the pharmacy's enum, so the two can't be exchanged.
 */
export enum PreferenceChannelZuvSoaCode {
  EMAIL = "EML",
}

export enum PreferenceChannelPharmacySoaCode {
  EMAIL = "EMAIL",
  TEXT = "TEXT",
  CALL = "CALL",
}

/**
 * The values are texts: the number 3 would not equal VOICE.
 */
export enum PharmacyPhoneType {
  VOICE = "3",
  SMS = "5",
}

/** Which notices reach the member how. */
export interface GetCommPrefsResponse {
  pharmacyContactInfo?: { email?: string; smsNumber?: string; voiceNumber?: string };
  preferences?: {
    /**
     * A missing type can also mean that the gateway sent a value outside the enum.
     */
    channels?: { isDefault?: boolean; optIn?: boolean; type?: PreferenceChannel }[];
    lineOfBusiness?: PreferenceLOB;
    type?: PreferenceType;
  }[];
  zuvContactInfo?: { email?: string; smsNumber?: string; smsNumberRegistered?: boolean };
}
