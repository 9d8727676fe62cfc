/*
 * Supplies the Spanish doctor search text for the navigator, plan and state steps, typed against
 * the English labels.
 */
import type { findADoctor as en } from "../en/findADoctor";

export const findADoctor: typeof en = {
  navigator: {
    findADoctor: "Buscar un médico",
  },
  planSelect: {
    subtitle: "Le mostraremos médicos que aceptan su plan.",
  },
  stateSelect: {
    subtitle: "Le mostraremos médicos en su estado.",
    title: "Seleccione su estado",
  },
};
