/*
 * Supplies the app's name and the Spanish body of the forced-update dialog.
 */
import type { login as en } from "../en/login";

/**
 * The dialog's title belongs to another layer; adding it here would break the one-layer rule.
 */
export const login: typeof en = {
  appName: "Zelbrona",
  mandatoryUpdateModal: {
    body: "Para continuar, descargue la versión más reciente de la aplicación Zelbrona.",
  },
};
