import { placeholder } from "../placeholder";

/** The screens of registering. Each is loaded on its first visit. */
export const registration = {
  AddRecoveryNumber: placeholder(),
  AddRecoveryNumberRegistration: placeholder(),
  EditInformation: placeholder(),
  Eligibility: placeholder(),
  EmailAddress: placeholder(),
  ReviewInformation: placeholder(),
  SecurityCodeRegistration: () =>
    (require("../../../features/sign-in/securityCode") as typeof import("../../../features/sign-in/securityCode"))
      .SecurityCodeRegistration,
  SecurityQuestions: placeholder(),
  TwoFactorAuthenticationRegistration: () =>
    (
      require("../../../features/sign-in/twoFactorAuthentication") as typeof import("../../../features/sign-in/twoFactorAuthentication")
    ).TwoFactorAuthenticationRegistration,
  UsernamePassword: placeholder(),
};
