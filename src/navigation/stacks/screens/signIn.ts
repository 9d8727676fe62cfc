import { placeholder } from "../placeholder";

/** The screens of signing in, with its second factor, and of getting back a lost user name or password. Each is loaded on its first visit. */
export const signIn = {
  AccountRecovery: placeholder("AccountRecovery"),
  AnswerSecurityQuestion: placeholder("AnswerSecurityQuestion"),
  FindUser: placeholder("FindUser"),
  MedicaidLogin: placeholder("MedicaidLogin"),
  MedicaidSecurityQuestion: placeholder("MedicaidSecurityQuestion"),
  SecurityCodeFup: placeholder("SecurityCodeFup"),
  SecurityCodeLogin: placeholder("SecurityCodeLogin"),
  TempPassword: placeholder("TempPassword"),
  TwoFactorAuthenticationFup: placeholder("TwoFactorAuthenticationFup"),
  TwoFactorAuthenticationLogin: placeholder("TwoFactorAuthenticationLogin"),
};
