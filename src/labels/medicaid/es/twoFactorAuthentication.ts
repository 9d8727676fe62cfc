/*
 * Offers the Spanish texts for proving who the member is at sign-in, by a code or a security
 * question. Unlike the English texts, the contacts are imported as values, because the phone
 * numbers become part of the exported object.
 */
import { memberServices } from "../../contacts";
import type { twoFactorAuthentication as en } from "../en/twoFactorAuthentication";

/**
 * The numbers stay out of the error sentence so that they are kept in one place for both languages
 * to draw on: phoneOne belongs at %1 and phoneTwo, the line for MLTC members, at %2. Swapping the
 * markers would send members to the wrong line.
 */
export const twoFactorAuthentication: typeof en = {
  answerSecurityQuestion: {
    subHeading: "Responda su pregunta de seguridad para que sepamos que es usted.",
  },
  errorModal: {
    body: {
      content:
        "No podemos completar su solicitud en este momento. Vuelva a intentarlo más tarde o llame a Servicios para Miembros al %1 (TTY 711). Si es miembro de MLTC, llame al %2 (TTY 711).",
      phoneOne: memberServices.general,
      phoneTwo: memberServices.longTermCare,
    },
    header: "Lo sentimos, algo salió mal",
    primaryButton: "OK",
  },
  headerInfo: "Hola, %1",
  navigator: {
    securityQuestion: "Pregunta de seguridad",
  },
  otpConfirmationModal: {
    cancelButton: "Cancelar",
    title: {
      email: "Enviar el código por correo electrónico",
      text: "Enviar el código por mensaje de texto",
    },
  },
  primaryButtonCodeTitle: "Enviar código",
  primaryButtonPhoneTitle: "Llámenme ahora",
  subHeading:
    "Le enviaremos un código de seguridad de un solo uso para proteger su cuenta. Elija cómo quiere recibirlo.",
  textCancelLinkText: "Cancelar",
};
