/*
 * Holds the Spanish text for signing in, including empty-field prompts, the notice after an
 * inactive session is closed, and the required update.
 */
import type { login as en } from "../en/login";

/**
 * In inactivityModal the body, "Lo hicimos...", refers back to the title, "Cerramos su sesión.",
 * so it makes no sense if shown alone or first.
 */
export const login: typeof en = {
  forgotUsernameOrPassword: "¿Olvidó su nombre de usuario o contraseña?",
  formFieldErrorMessage: {
    passwordErrorMessage: "Escriba una contraseña",
    usernameErrorMessage: "Escriba un nombre de usuario",
  },
  inactivityModal: {
    body: "Lo hicimos para proteger su privacidad",
    title: "Cerramos su sesión.",
  },
  mandatoryUpdateModal: {
    browserBody: "Para continuar, cargue la versión más reciente.",
    primaryButton: "Actualizar",
    title: "Actualizamos la aplicación",
  },
  password: "Contraseña",
  registration: {
    notSignedUp: "¿No se ha registrado?",
    register: "Regístrese aquí",
  },
  rememberUsername: "Recordar mi nombre de usuario",
  submitButton: "Iniciar sesión",
  username: "Nombre de usuario",
};
