import type { securityCode as en } from "../en/securityCode";

export const securityCode: typeof en = {
  cancelButtonText: "Cancelar",
  doNotRememberMyDevice:
    "No recordar mi dispositivo. Es un dispositivo compartido o no lo uso con frecuencia, así que necesitaré un código de seguridad la próxima vez que inicie sesión en él.",
  dontRememberMyDeviceHeader: "No recordar mi dispositivo",
  nextButtonText: "Siguiente",
  rememberMyDevice:
    "Recordar mi dispositivo. Así, la próxima vez que inicie sesión en él, no tendré que escribir un código de seguridad.",
  rememberMyDeviceHeader: "Recordar mi dispositivo",
  resendCodeText: "Reenviar código",
  resentCodeSucceedMessage: "Le enviamos un nuevo código de seguridad.",
  securityCodeSentMessage:
    "Su código de seguridad de un solo uso se envió a %1. Escriba los seis dígitos para continuar.",
  subHeading: "Escriba su código de seguridad.",
  textFieldTitle: "Código de seguridad",
  title: "Escriba el código de seguridad.",
  wrongCode: "El código de seguridad que escribió no es correcto",
};
