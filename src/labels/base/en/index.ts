/*
 * Gathers the English label groups used around login, account recovery and security into one
 * object, so callers can reach them through a single import.
 */
import { accessibility } from "./accessibility";
import { accountDisabledModal } from "./accountDisabledModal";
import { appBiometrics } from "./appBiometrics";
import * as controls from "./controls";
import { fup } from "./fup";
import { login } from "./login";
import { loginSecurity } from "./loginSecurity";
import { securityCode } from "./securityCode";
import { tempPassword } from "./tempPassword";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

/**
 * The spread comes first, so an export of controls that shares a name with a later key is replaced
 * by that key.
 */
export const baseLabels = {
  ...controls,
  accessibility,
  accountDisabledModal,
  appBiometrics,
  fup,
  login,
  loginSecurity,
  securityCode,
  tempPassword,
  twoFactorAuthentication,
};
