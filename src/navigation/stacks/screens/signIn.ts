/**
 * Maps route names to functions that fetch the screens for signing in and for recovery. Importing
 * the map loads none of the feature modules, because each `require` waits inside a function until
 * a navigator asks for the screen. Screens that share a module share its one loaded instance,
 * whichever of them is asked for first.
 */
const recovery = () =>
  require("../../../features/sign-in/recovery") as typeof import("../../../features/sign-in/recovery");

/** The screens of signing in, with its second factor, and of getting back a lost user name or password. Each is loaded on its first visit. */
export const signIn = {
  // The key is the route name that navigation uses, while the property read from the module is its
  // export; renaming one doesn't rename the other.
  AccountRecovery: () => recovery().AccountRecovery,
  AnswerSecurityQuestion: () =>
    (
      require("../../../features/sign-in/securityQuestion") as typeof import("../../../features/sign-in/securityQuestion")
    ).AnswerSecurityQuestion,
  FindUser: () => recovery().FindUser,
  MedicaidSecurityQuestion: () =>
    (
      require("../../../features/sign-in/securityQuestion") as typeof import("../../../features/sign-in/securityQuestion")
    ).MedicaidSecurityQuestion,
  // The same module also serves `SecurityCodeLogin`, so visiting either screen loads the code of
  // both.
  SecurityCodeFup: () =>
    (require("../../../features/sign-in/securityCode") as typeof import("../../../features/sign-in/securityCode"))
      .SecurityCodeFup,
  SecurityCodeLogin: () =>
    (require("../../../features/sign-in/securityCode") as typeof import("../../../features/sign-in/securityCode"))
      .SecurityCodeLogin,
  TempPassword: () => recovery().TempPassword,
  TwoFactorAuthenticationFup: () =>
    (
      require("../../../features/sign-in/twoFactorAuthentication") as typeof import("../../../features/sign-in/twoFactorAuthentication")
    ).TwoFactorAuthenticationFup,
  TwoFactorAuthenticationLogin: () =>
    (
      require("../../../features/sign-in/twoFactorAuthentication") as typeof import("../../../features/sign-in/twoFactorAuthentication")
    ).TwoFactorAuthenticationLogin,
};
