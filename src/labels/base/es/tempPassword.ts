/*
 * Contains the Spanish texts for replacing a temporary password: three inputs, two buttons, and a
 * success message that sends the user to sign in again with the new password.
 */
import type { tempPassword as en } from "../en/tempPassword";

/**
 * Each input has its own errorMessage, so a mismatch, an unmet requirement and a bad temporary
 * password read differently.
 */
export const tempPassword: typeof en = {
  buttonContainer: {
    primaryButtonTitle: "Guardar",
    secondaryButtonTitle: "Cancelar",
  },
  confirmNewPassword: {
    errorMessage: "Las contraseñas no coinciden",
    label: "Confirme la nueva contraseña",
  },
  enterNewPassword: {
    errorMessage: "Esta contraseña no cumple los requisitos. Pruebe con otra contraseña.",
    label: "Escriba la nueva contraseña",
    validatorTitle: "Las contraseñas distinguen entre mayúsculas y minúsculas",
  },
  enterTempPassword: {
    errorMessage: "La contraseña temporal debe ser válida",
    label: "Escriba la contraseña temporal",
  },
  navigator: {
    title: "Restablecer contraseña",
  },
  screenTitle: "Restablezca su contraseña.",
  subHeading: "Está usando una contraseña temporal.",
  successModal: {
    bodyCopy: "Continúe e inicie sesión con su nombre de usuario y su nueva contraseña.",
    primaryButtonTitle: "Iniciar sesión",
    title: "¡Contraseña actualizada!",
  },
};
