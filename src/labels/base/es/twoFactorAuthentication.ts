/*
 * Supplies the Spanish texts for two-step verification: choosing where the security code goes,
 * adding a recovery number, and retrying after a code fails. The English import only fixes the
 * keys.
 */
import type { twoFactorAuthentication as en } from "../en/twoFactorAuthentication";

/**
 * Under addRecovery the button has three texts: a neutral "Continuar", then "Llámenme ahora" for a
 * voice number or "Enviar código" for a text number. The phone keys in radioButtons mean voice
 * numbers, apart from the text ones, and singular and plural are separate strings, so the caller
 * must choose by count.
 */
export const twoFactorAuthentication: typeof en = {
  addRecovery: {
    bottomDescriptionText: "Pueden aplicarse las tarifas normales de datos y mensajes de texto.",
    headerText: "Agregar un número para recuperar la cuenta",
    phoneInputError: "El número de teléfono es obligatorio",
    phoneNumberInputTitle: "Escriba el número de teléfono (XXX) XXX-XXXX",
    primaryButtonTitleDisabled: "Continuar",
    primaryButtonTitleVoice: "Llámenme ahora",
    primaryButtonTitleText: "Enviar código",
    radioOptionVoice: "Número de voz",
    radioOptionsText: "Número de texto",
    radioOptionsHeader: "Tipo de número",
    subHeading:
      "Escriba el nuevo número al que debemos enviar su código de seguridad. Debe ser un teléfono fijo o un celular de EE. UU.",
  },
  addRecoveryNumber: "Agregar un número para recuperar la cuenta",
  primaryButtonTitle: "Siguiente",
  radioButtons: {
    emailPlural: "Direcciones de correo electrónico",
    emailSingular: "Dirección de correo electrónico",
    phonePlural: "Números de voz",
    phoneSingular: "Número de voz",
    textPlural: "Números de texto",
    textSingular: "Número de texto",
  },
  securityQuestionLink: "Responder una pregunta de seguridad en su lugar",
  securityVerification: {
    resendTitle: "El código de seguridad no funciona.",
    resendSubTitle: "El código de seguridad que escribió no funciona o ya venció. Vuelva a intentarlo.",
    reEnterCode: "Volver a escribir el código",
    reSendCode: "Reenviar el código",
  },
  selectionHeading: "Elija cómo quiere recibir su código de seguridad:",
};
