/*
 * Gathers three label groups into one object, so callers need a single import.
 */
import { login } from "./login";
import { securityCode } from "./securityCode";
import { twoFactorAuthentication } from "./twoFactorAuthentication";

export const medicaidLabels = {
  login,
  securityCode,
  twoFactorAuthentication,
};
