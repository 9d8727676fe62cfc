/*
 * Supplies the Spanish texts of the dialog shown before a one-time code is sent by email or text
 * message.
 */
import type { twoFactorAuthentication as en } from "../en/twoFactorAuthentication";

/**
 * The subject line is quoted in English, the same as in the English text, so that members can find
 * the email by it.
 */
export const twoFactorAuthentication: typeof en = {
  otpConfirmationModal: {
    body: {
      email:
        'Le enviaremos un correo electrónico desde %1 con el asunto "Your one-time security code." Si no lo ve, revise su carpeta de correo no deseado.',
      text: "Recibirá un mensaje de texto de un solo uso, así que asegúrese de que su teléfono pueda recibir mensajes. Pueden aplicarse las tarifas normales de datos y mensajes de texto.",
    },
    confirmButton: "OK",
  },
};
