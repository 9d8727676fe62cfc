/*
 * Supplies the Spanish text for a password prompt and its mismatch error, with keys checked
 * against the English object's type.
 */
import type { loginSecurity as en } from "../en/loginSecurity";

export const loginSecurity: typeof en = {
  passwordPlaceholder: "Escriba su contraseña",
  passwordVerification: {
    primaryButton: "Enviar",
    secondaryButton: "Cancelar",
    title: "Verificación de contraseña",
    passwordMismatchErrorMessage: "Esta contraseña no es correcta. Vuelva a intentarlo.",
  },
};
