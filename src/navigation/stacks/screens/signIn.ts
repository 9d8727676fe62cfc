import { placeholder } from "../placeholder";

/** The screens of signing in, with its second factor, and of getting back a lost user name or password. Each is loaded on its first visit. */
export const signIn = {
  AccountRecovery: placeholder(),
  AnswerSecurityQuestion: () =>
    (
      require("../../../features/sign-in/securityQuestion") as typeof import("../../../features/sign-in/securityQuestion")
    ).AnswerSecurityQuestion,
  FindUser: placeholder(),
  MedicaidSecurityQuestion: () =>
    (
      require("../../../features/sign-in/securityQuestion") as typeof import("../../../features/sign-in/securityQuestion")
    ).MedicaidSecurityQuestion,
  SecurityCodeFup: () =>
    (require("../../../features/sign-in/securityCode") as typeof import("../../../features/sign-in/securityCode"))
      .SecurityCodeFup,
  SecurityCodeLogin: () =>
    (require("../../../features/sign-in/securityCode") as typeof import("../../../features/sign-in/securityCode"))
      .SecurityCodeLogin,
  TempPassword: placeholder(),
  TwoFactorAuthenticationFup: () =>
    (
      require("../../../features/sign-in/twoFactorAuthentication") as typeof import("../../../features/sign-in/twoFactorAuthentication")
    ).TwoFactorAuthenticationFup,
  TwoFactorAuthenticationLogin: () =>
    (
      require("../../../features/sign-in/twoFactorAuthentication") as typeof import("../../../features/sign-in/twoFactorAuthentication")
    ).TwoFactorAuthenticationLogin,
};
