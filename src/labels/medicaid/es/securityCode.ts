/*
 * Contains the Spanish texts for the screen where a member enters a one-time code and chooses
 * whether the device is remembered.
 */
import type { securityCode as en } from "../en/securityCode";

/**
 * %1 in securityCodeSentMessage takes the destination of the code. The same sentence promises six
 * digits, so it has to change if the code length does. resentCodeSucceedMessage and
 * successBannerMessage are separate keys with equal wording.
 */
export const securityCode: typeof en = {
  cancelButtonText: "Cancelar",
  doNotRememberMyDevice:
    "Elija esta opción si el dispositivo es compartido o si no lo usa con frecuencia. Necesitará un código de seguridad la próxima vez que inicie sesión.",
  dontRememberMyDeviceHeader: "No recordar mi dispositivo",
  nextButtonText: "Continuar",
  rememberMyDevice: "No necesitará un código de seguridad la próxima vez que inicie sesión en este dispositivo.",
  rememberMyDeviceHeader: "Recordar mi dispositivo",
  resendCodeText: "Reenviar código",
  resentCodeSucceedMessage: "Le enviamos un nuevo código de seguridad.",
  securityCodeSentMessage:
    "Su código de seguridad de un solo uso se envió a %1. Escriba los seis dígitos para continuar.",
  successBannerMessage: "Le enviamos un nuevo código de seguridad.",
  subHeading: "Escriba su código de seguridad.",
  textFieldTitle: "Código de seguridad",
  title: "Ya casi termina",
};
