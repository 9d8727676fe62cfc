/*
 * Supplies the Spanish names of two privacy notices, one for the home delivery pharmacy and one
 * for the specialty pharmacy.
 */
import type { privacyPolicy as en } from "../en/privacyPolicy";

export const privacyPolicy: typeof en = {
  navigator: {
    corvantixPbmPrivacy: "Aviso de privacidad de la farmacia de entrega a domicilio CorvantixRx",
    corvantixSpecialtyPrivacy: "Aviso de privacidad de la farmacia de especialidad CorvantixRx",
  },
};
