/*
 * Supplies the Spanish login text, matching the shape of the English labels.
 */
import type { login as en } from "../en/login";

export const login: typeof en = {
  findADoctorButton: "Buscar un médico",
  infoButton: {
    accessibilityLabel: "Más información",
  },
};
