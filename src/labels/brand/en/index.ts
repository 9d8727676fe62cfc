/*
 * Gathers three label groups into one object under their own names.
 */
import { login } from "./login";
import { loginSecurity } from "./loginSecurity";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

export const brandLabels = {
  login,
  loginSecurity,
  twoFactorAuthentication,
};
