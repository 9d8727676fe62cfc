import { login } from "./login";
import { loginSecurity } from "./loginSecurity";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

export const brandLabelsES = {
  login,
  loginSecurity,
  twoFactorAuthentication,
};
