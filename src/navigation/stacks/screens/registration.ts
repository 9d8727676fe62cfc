/**
 * Maps route names to functions that fetch the screens of registration. Each `require` sits inside
 * a function, so importing this map doesn't run the feature modules; the first call does, and
 * later calls get the same module from the cache. The `typeof import` casts give types only and
 * vanish from the built code.
 */
const steps = () =>
  require("../../../features/sign-in/registration") as typeof import("../../../features/sign-in/registration");

/** The screens of registering. Each is loaded on its first visit. */
export const registration = {
  AddRecoveryNumber: () => steps().AddRecoveryNumber,
  AddRecoveryNumberRegistration: () => steps().AddRecoveryNumberRegistration,
  EditInformation: () => steps().EditInformation,
  Eligibility: () => steps().Eligibility,
  EmailAddress: () => steps().EmailAddress,
  ReviewInformation: () => steps().ReviewInformation,
  // Comes from the module that also holds the security code screens of signing in, so `steps`
  // can't supply it.
  SecurityCodeRegistration: () =>
    (require("../../../features/sign-in/securityCode") as typeof import("../../../features/sign-in/securityCode"))
      .SecurityCodeRegistration,
  SecurityQuestions: () => steps().SecurityQuestions,
  TwoFactorAuthenticationRegistration: () =>
    (
      require("../../../features/sign-in/twoFactorAuthentication") as typeof import("../../../features/sign-in/twoFactorAuthentication")
    ).TwoFactorAuthenticationRegistration,
  UsernamePassword: () => steps().UsernamePassword,
};
