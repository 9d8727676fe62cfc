import type { login as en } from "../en/login";

export const login: typeof en & { findADoctorButton: string } = {
  appName: "Zelbrona",
  findADoctorButton: "Buscar un médico",
  mandatoryUpdateModal: {
    body: "Para continuar, descargue la versión más reciente de la aplicación Zelbrona.",
  },
};
