/*
 * Supplies the Spanish prompt for retyping the password as proof of identity.
 */
import type { loginSecurity as en } from "../en/loginSecurity";

/**
 * The compiler rejects keys that the English table lacks.
 */
export const loginSecurity: typeof en = {
  passwordVerification: {
    subText: "Vuelva a escribir su contraseña de Zelbrona para confirmar que es usted.",
  },
};
