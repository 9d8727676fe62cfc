import { placeholder } from "../placeholder";

/** The screens of the member's profile. Each is loaded on its first visit. */
export const profile = {
  ChangePCP: () =>
    (require("../../../features/help/webPages/ChangePCP") as typeof import("../../../features/help/webPages/ChangePCP"))
      .ChangePCP,
  CommunicationPreferences: placeholder(),
  ContactInfoAccountRecovery: placeholder(),
  ContactInfoAddAccountRecovery: placeholder(),
  ContactInfoAddEmailAddress: placeholder(),
  ContactInfoEditAccountRecovery: placeholder(),
  ContactInfoPortal: placeholder(({ profile }) => profile.navigator.contactInformation),
  ContactInfoTextNumbers: placeholder(),
  ContactInfoVoiceNumbers: placeholder(),
  ContactInformation: placeholder(),
  ExplanationOfBenefits: placeholder(),
  LoginSecurity: placeholder(),
  MedicaidContactInfoAddEmailAddress: placeholder(),
  MedicaidContactInfoAddVoiceNumbers: placeholder(),
  MedicaidContactInfoEditVoiceNumbers: placeholder(),
  MedicaidContactInfoEmailAddresses: placeholder(),
  MedicaidContactInfoPhysicalAddresses: placeholder(),
  MedicaidMedicalProfilePage: placeholder(),
  MedicaidPCPInfo: placeholder(),
  MedicaidProfileLandingPage: () =>
    (
      require("../../../features/profile/landing/MedicaidProfileLandingPage") as typeof import("../../../features/profile/landing/MedicaidProfileLandingPage")
    ).MedicaidProfileLandingPage,
  MemberMaterials: placeholder(),
  OrderStatus: placeholder(),
  PaymentNotifications: placeholder(),
  RefillsAvailable: placeholder(),
  RefillsAvailableReminder: placeholder(),
  ReneawlBenefits: placeholder(),
  RenewalWebsite: placeholder(({ profile }) => profile.navigator.renewalInformation),
  UpdatePassword: placeholder(),
  UpdateSecurityQuestions: placeholder(),
};
