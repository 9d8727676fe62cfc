/*
 * Supplies Spanish text for biometric login: names of the methods, dialogs for enrolling,
 * declining or failing, and the system prompts. Many dialog strings are fragments that surround a
 * method name taken from biometryTypes, so the two groups must agree in grammar as well as in
 * keys.
 */
import type { appBiometrics as en } from "../en/appBiometrics";

/**
 * Fragments carry no outer spaces, so the joining code decides the spacing. "¿Quiere usar", "Face
 * ID" and "?" make "¿Quiere usar Face ID?", with no space before the mark. In the reminder title,
 * "Otras" plus faceWord "cara" plus "s" gives "Otras caras", and "huella" gives "Otras huellas"; a
 * word that is masculine or has another plural would break it. That is why bare words exist beside
 * forms with an article. The "touchid/faceid" key contains a slash, so it can be reached only with
 * bracket notation.
 */
export const appBiometrics: typeof en = {
  biometryTypes: {
    faceid: "Face ID",
    faceWord: "cara",
    fingerprint: "la huella digital",
    fingerprintSubject: "La huella digital",
    fingerprintWord: "huella",
    touchid: "Touch ID",
    "touchid/faceid": "Touch ID/Face ID",
    touchSecondary: "una huella digital",
  },
  modalTypes: {
    anotherAccountIsUsing: {
      primaryTitle: "Otra cuenta está usando",
      bodyCopy: "solo se puede usar para iniciar sesión en una cuenta. Inicie sesión con una contraseña.",
    },
    biometricsDisabled: {
      primaryButtonTitle: "Sí",
    },
    biometricsFailed: {
      title: "Empiece por agregar su",
    },
    enroll: {
      primaryBodyCopy: "¿Quiere usar",
      secondaryBodyCopy: "para iniciar sesión en la aplicación de forma segura?",
      primaryTitle: "¿Quiere usar",
      secondaryTitle: "?",
      primaryButton: "Sí",
    },
    optInFriendlyReminder: {
      primaryBodyCopy: "Recordatorio: si en este dispositivo se agregó una",
      secondaryBodyCopy: "de otra persona, esa persona podrá iniciar sesión en la aplicación como si fuera usted.",
      primaryTitle: "Otras",
      secondaryTitle: "s",
    },
    optOut: {
      primaryBodyCopy: "Si cambia de opinión, active",
      secondaryBodyCopy: "para esta aplicación en Perfil, en Inicio de sesión y seguridad.",
      title: "Ahora no",
    },
    primaryButtonTitle: "OK",
    secondaryButtonTitle: "Ahora no",
    unavailable: {
      body: "Un navegador no puede iniciar su sesión con su huella digital. Puede configurarlo en la aplicación de su teléfono.",
      title: "Inicio con huella no disponible",
    },
  },
  keychainPrompt: "Confirme su identidad para continuar",
  prompt: "Iniciar sesión como %1",
  promptCancel: "Cancelar",
};
