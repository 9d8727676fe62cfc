/*
 * Gives the Spanish message for a security code that is wrong.
 */
import type { securityCode as en } from "../en/securityCode";

export const securityCode: typeof en = {
  wrongCode: "El código de seguridad que escribió no es correcto",
};
