/*
 * Spanish text for the disabled-account dialog, tied to the shape of its English counterpart.
 */
import type { accountDisabledModal as en } from "../en/accountDisabledModal";

/**
 * %1 stands where the contact to call goes. The type sees just a string, so dropping the marker
 * would compile and silently lose that contact.
 */
export const accountDisabledModal: typeof en = {
  body: "Su cuenta está desactivada. Llame a %1 para recibir ayuda.",
  primaryButtonTitle: "OK",
  title: "Cuenta desactivada",
};
