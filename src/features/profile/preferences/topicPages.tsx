/*
 * Binds each preference topic to one of two shared pages, so that navigation can open it as a
 * component without props. The label selects the texts, while the preference type decides what is
 * read or saved; the two must be changed together.
 */
import { MemberPreferenceMethods, MemberPreferenceTypes as Types } from "../../../types";
import { CommunicationPreferencesPagePharmacy as PharmacyPage } from "./CommunicationPreferencesPagePharmacy";
import { CommunicationPreferencesPages as PlanPage } from "./CommunicationPreferencesPages";

export const MemberMaterials = () => (
  <PlanPage label="memberMaterials" memberPreferenceType={Types.MEMBERSHIP_MATERIALS} />
);

export const ExplanationOfBenefits = () => (
  <PlanPage label="explanationOfBenefits" memberPreferenceType={Types.EXPLANATION_OF_BENEFITS} />
);

export const RefillsAvailable = () => (
  <PharmacyPage label="refillsAvailable" memberPreferenceType={Types.PHARMACY_REFILL_REMINDERS} />
);

export const OrderStatus = () => (
  <PharmacyPage label="orderStatus" memberPreferenceType={Types.PHARMACY_ORDER_STATUSES} />
);

export const RefillsAvailableReminder = () => (
  <PharmacyPage label="refillsAvailableReminder" memberPreferenceType={Types.FOLLOW_UP_MAIL_REFILL_REMINDERS} />
);

/**
 * Restricts the page to email. Phone gets no switch here, and a missing number cannot keep Save
 * disabled.
 */
export const PaymentNotifications = () => (
  <PharmacyPage
    label="paymentNotifications"
    memberPreferenceType={Types.PAYMENT_NOTIFICATIONS}
    offeredMethods={[MemberPreferenceMethods.EMAIL]}
  />
);
