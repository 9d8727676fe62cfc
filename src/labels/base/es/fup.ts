/*
 * Covers, in Spanish, the recovery of a forgotten username or password: finding the account,
 * answering a security question, choosing a new password and returning to sign in. The navigator
 * group holds short titles for these steps, separate from the longer headings shown on the
 * screens.
 */
import type { fup as en } from "../en/fup";

/**
 * In loginLink, the login text fills %1 and brings the final stop: "Si recuerda su contraseña,
 * puede continuar e iniciar sesión." navigator.defaultTitle and navigator.findUser are equal, so
 * reword both at once.
 */
export const fup: typeof en = {
  accountRecovery: {
    form: {
      newPassword: "Nueva contraseña",
      confirmNewPassword: "Confirme la nueva contraseña",
    },
    loginLink: {
      bodyCopy: "Si recuerda su contraseña, puede %1",
      login: "continuar e iniciar sesión.",
    },
    screenTitle: "Encontramos su cuenta",
    subHeading: "Nombre de usuario",
    subTitle: "¿Olvidó su contraseña?",
    successModal: {
      bodyCopy: "Continúe e inicie sesión con su nueva contraseña.",
      primaryButtonTitle: "Iniciar sesión",
      title: "Contraseña actualizada",
    },
  },
  answerSecurityQuestion: {
    buttonContainer: {
      primaryButtonTitle: "Continuar",
      secondaryButtonTitle: "Cancelar",
    },
    questionInput: {
      errorMessage: "Escriba una respuesta válida",
    },
    screenTitle: "Mantenga su cuenta segura",
    subHeading:
      "Responda su pregunta de seguridad. Si olvidó la respuesta, llame a Servicios para Miembros al número que está al reverso de su tarjeta de ID.",
  },
  findUser: {
    screenTitle: "No se preocupe, esto pasa.",
    subHeading: "Ayúdenos a encontrar su cuenta y a confirmar su identidad.",
  },
  navigator: {
    accountFound: "Cuenta encontrada",
    answerSecurityQuestion: "Responda su pregunta de seguridad",
    defaultTitle: "Olvidé mi nombre de usuario o contraseña",
    findUser: "Olvidé mi nombre de usuario o contraseña",
    twoFa: "Código de seguridad de un solo uso",
    securityCode: "Código de seguridad",
  },
};
