/*
 * Two fixed lists tie each communication topic to its preference type, its label key and the
 * action of its row, and a lookup reads the contact methods stored for such a type. `as const`
 * keeps the labels and types as literals, so code that maps over the rows can be checked against
 * the texts.
 */
import { FeatureNames } from "../../../app/features/FeatureNames";
import { CommunicationPreferencesActions as Actions } from "../../../navigation/actions";
import { MemberPreferenceMethods, type MemberPreferences, MemberPreferenceTypes as Types } from "../../../types";

/** The rows about the plan. `label` is their key in the menu's texts. */
export const planTopics = [
  {
    action: Actions.MEMBER_MATERIALS_PRESSED,
    feature: FeatureNames.MEMBER_MATERIALS,
    label: "memberMaterials",
    type: Types.MEMBERSHIP_MATERIALS,
  },
  {
    action: Actions.EXPLANATION_OF_BENEFITS_PRESSED,
    feature: FeatureNames.EXPLANATION_OF_BENEFITS,
    label: "explanationOfBenefits",
    type: Types.EXPLANATION_OF_BENEFITS,
  },
] as const;

/** The rows about prescriptions. */
export const pharmacyTopics = [
  { action: Actions.REFILLS_AVAILABLE_PRESSED, label: "refillsAvailable", type: Types.PHARMACY_REFILL_REMINDERS },
  { action: Actions.ORDER_STATUS_PRESSED, label: "orderStatus", type: Types.PHARMACY_ORDER_STATUSES },
  {
    action: Actions.REFILLS_AVAILABLE_REMINDER_PRESSED,
    label: "refiillsAvailableReminder",
    type: Types.FOLLOW_UP_MAIL_REFILL_REMINDERS,
  },
  { action: Actions.PAYMENT_NOTIFICATIONS_PRESSED, label: "paymentNotices", type: Types.PAYMENT_NOTIFICATIONS },
] as const;

/**
 * A topic without a stored preference reads as `[NONE]`, so callers get a list either way. An
 * empty list stays empty, since `??` replaces only null and undefined.
 */
export const getMethods = (preferences: MemberPreferences, type: Types) =>
  preferences.getMemberPreference(type)?.methods ?? [MemberPreferenceMethods.NONE];
