/*
 * Gives the Spanish title for the screen showing a member's email address.
 */
import type { emailAddress as en } from "../en/emailAddress";

export const emailAddress: typeof en = {
  screenTitle: "Su dirección de correo electrónico",
};
