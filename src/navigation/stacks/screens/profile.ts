/** The screens of the member's profile. Each is loaded on its first visit. */
export const profile = {
  // The module belongs to the web pages of the help feature, though it is listed with the profile.
  // Whoever moves it there has to change the paths here as well.
  ChangePCP: () =>
    (require("../../../features/help/webPages/ChangePCP") as typeof import("../../../features/help/webPages/ChangePCP"))
      .ChangePCP,
  CommunicationPreferences: () =>
    (
      require("../../../features/profile/preferences/CommunicationPreferences") as typeof import("../../../features/profile/preferences/CommunicationPreferences")
    ).CommunicationPreferences,
  ContactInfoAccountRecovery: () =>
    (
      require("../../../features/profile/contact/recovery/ContactInfoAccountRecovery") as typeof import("../../../features/profile/contact/recovery/ContactInfoAccountRecovery")
    ).ContactInfoAccountRecovery,
  // Adding and editing are two exports of `AccountRecoveryForm`. The first visit to either loads
  // the code of both, so splitting or renaming that module means changing this entry and
  // `ContactInfoEditAccountRecovery` together.
  ContactInfoAddAccountRecovery: () =>
    (
      require("../../../features/profile/contact/recovery/AccountRecoveryForm") as typeof import("../../../features/profile/contact/recovery/AccountRecoveryForm")
    ).ContactInfoAddAccountRecovery,
  // `emailPages` holds this page and `ContactInfoEditEmailAddress`. The page
  // `MedicaidContactInfoEmailAddresses` has a module of its own in the same folder.
  ContactInfoAddEmailAddress: () =>
    (
      require("../../../features/profile/contact/email/emailPages") as typeof import("../../../features/profile/contact/email/emailPages")
    ).ContactInfoAddEmailAddress,
  ContactInfoEditAccountRecovery: () =>
    (
      require("../../../features/profile/contact/recovery/AccountRecoveryForm") as typeof import("../../../features/profile/contact/recovery/AccountRecoveryForm")
    ).ContactInfoEditAccountRecovery,
  ContactInfoPortal: () =>
    (
      require("../../../features/profile/contact/ContactInfoPortal") as typeof import("../../../features/profile/contact/ContactInfoPortal")
    ).ContactInfoPortal,
  ContactInfoTextNumbers: () =>
    (
      require("../../../features/profile/contact/ContactInfoTextNumbers") as typeof import("../../../features/profile/contact/ContactInfoTextNumbers")
    ).ContactInfoTextNumbers,
  ContactInfoVoiceNumbers: () =>
    (
      require("../../../features/profile/contact/voice/ContactInfoVoiceNumbers") as typeof import("../../../features/profile/contact/voice/ContactInfoVoiceNumbers")
    ).ContactInfoVoiceNumbers,
  ContactInformation: () =>
    (
      require("../../../features/profile/contact/ContactInformation") as typeof import("../../../features/profile/contact/ContactInformation")
    ).ContactInformation,
  // Six entries draw on `topicPages`: this one, `MemberMaterials`, `OrderStatus`,
  // `PaymentNotifications`, `RefillsAvailable` and `RefillsAvailableReminder`. Opening one runs
  // the module for all six, and the others then only read a further export. A new topic needs an
  // export there and a key here.
  ExplanationOfBenefits: () =>
    (
      require("../../../features/profile/preferences/topicPages") as typeof import("../../../features/profile/preferences/topicPages")
    ).ExplanationOfBenefits,
  // This page, `UpdatePassword` and `UpdateSecurityQuestions` come from one module of the sign-in
  // feature. The cast carries that module's real type, so an export that is removed or renamed
  // there fails the type check here.
  LoginSecurity: () =>
    (require("../../../features/sign-in/security") as typeof import("../../../features/sign-in/security"))
      .LoginSecurity,
  // The position among the keys has no effect, since stacks look entries up by name.
  ContactInfoEditEmailAddress: () =>
    (
      require("../../../features/profile/contact/email/emailPages") as typeof import("../../../features/profile/contact/email/emailPages")
    ).ContactInfoEditEmailAddress,
  // Adding and editing a voice number share the module `AccountVoiceNumber`, but each has its own
  // export. The key therefore decides between the two, and no parameter is passed here to tell
  // them apart.
  MedicaidContactInfoAddVoiceNumbers: () =>
    (
      require("../../../features/profile/contact/voice/AccountVoiceNumber") as typeof import("../../../features/profile/contact/voice/AccountVoiceNumber")
    ).MedicaidContactInfoAddVoiceNumbers,
  MedicaidContactInfoEditVoiceNumbers: () =>
    (
      require("../../../features/profile/contact/voice/AccountVoiceNumber") as typeof import("../../../features/profile/contact/voice/AccountVoiceNumber")
    ).MedicaidContactInfoEditVoiceNumbers,
  MedicaidContactInfoEmailAddresses: () =>
    (
      require("../../../features/profile/contact/email/MedicaidContactInfoEmailAddresses") as typeof import("../../../features/profile/contact/email/MedicaidContactInfoEmailAddresses")
    ).MedicaidContactInfoEmailAddresses,
  MedicaidContactInfoPhysicalAddresses: () =>
    (
      require("../../../features/profile/contact/addresses/MedicaidContactInfoPhysicalAddresses") as typeof import("../../../features/profile/contact/addresses/MedicaidContactInfoPhysicalAddresses")
    ).MedicaidContactInfoPhysicalAddresses,
  MedicaidMedicalProfilePage: () =>
    (
      require("../../../features/profile/medicalProfile/MedicaidMedicalProfilePage") as typeof import("../../../features/profile/medicalProfile/MedicaidMedicalProfilePage")
    ).MedicaidMedicalProfilePage,
  MedicaidPCPInfo: () =>
    (
      require("../../../features/profile/provider/MedicaidPCPInfo") as typeof import("../../../features/profile/provider/MedicaidPCPInfo")
    ).MedicaidPCPInfo,
  MedicaidProfileLandingPage: () =>
    (
      require("../../../features/profile/landing/MedicaidProfileLandingPage") as typeof import("../../../features/profile/landing/MedicaidProfileLandingPage")
    ).MedicaidProfileLandingPage,
  MemberMaterials: () =>
    (
      require("../../../features/profile/preferences/topicPages") as typeof import("../../../features/profile/preferences/topicPages")
    ).MemberMaterials,
  // An export of the preferences module `topicPages`, beside the other topics. The page from the
  // orders feature is `orders.MedicaidCheckOrderStatus`; the keys differ, so both objects can be
  // spread into one stack without one replacing the other.
  OrderStatus: () =>
    (
      require("../../../features/profile/preferences/topicPages") as typeof import("../../../features/profile/preferences/topicPages")
    ).OrderStatus,
  PaymentNotifications: () =>
    (
      require("../../../features/profile/preferences/topicPages") as typeof import("../../../features/profile/preferences/topicPages")
    ).PaymentNotifications,
  RefillsAvailable: () =>
    (
      require("../../../features/profile/preferences/topicPages") as typeof import("../../../features/profile/preferences/topicPages")
    ).RefillsAvailable,
  // Differs from `RefillsAvailable` only in the export it reads. The `require` would succeed with
  // either name, so a mix-up shows as the wrong page and not as a loading error.
  RefillsAvailableReminder: () =>
    (
      require("../../../features/profile/preferences/topicPages") as typeof import("../../../features/profile/preferences/topicPages")
    ).RefillsAvailableReminder,
  // Key, folder entry and export share this spelling. Change them in one step with the routes that
  // use the key, or a lookup by the new name finds nothing.
  ReneawlBenefits: () =>
    (
      require("../../../features/profile/renewal/ReneawlBenefits") as typeof import("../../../features/profile/renewal/ReneawlBenefits")
    ).ReneawlBenefits,
  RenewalWebsite: () =>
    (
      require("../../../features/profile/renewal/RenewalWebsite") as typeof import("../../../features/profile/renewal/RenewalWebsite")
    ).RenewalWebsite,
  UpdatePassword: () =>
    (require("../../../features/sign-in/security") as typeof import("../../../features/sign-in/security"))
      .UpdatePassword,
  UpdateSecurityQuestions: () =>
    (require("../../../features/sign-in/security") as typeof import("../../../features/sign-in/security"))
      .UpdateSecurityQuestions,
};
