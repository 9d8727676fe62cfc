import { placeholder } from "../placeholder";

/** The screens of registering. Each is loaded on its first visit. */
export const registration = {
  AddRecoveryNumber: placeholder("AddRecoveryNumber"),
  AddRecoveryNumberRegistration: placeholder("AddRecoveryNumberRegistration"),
  EditInformation: placeholder("EditInformation"),
  Eligibility: placeholder("Eligibility"),
  EmailAddress: placeholder("EmailAddress"),
  ReviewInformation: placeholder("ReviewInformation"),
  SecurityCodeRegistration: () => require("../../../features/sign-in/securityCode").SecurityCodeRegistration,
  SecurityQuestions: placeholder("SecurityQuestions"),
  TwoFactorAuthenticationRegistration: () =>
    require("../../../features/sign-in/twoFactorAuthentication").TwoFactorAuthenticationRegistration,
  UsernamePassword: placeholder("UsernamePassword"),
};
