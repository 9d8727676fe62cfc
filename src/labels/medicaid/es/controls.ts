/*
 * Supplies Spanish text for shared controls, each export typed against its English namesake.
 */
import type * as en from "../en/controls";

export const card: typeof en.card = {
  action: {
    accessibilityLabel: "Editar %1",
  },
};

export const filters: typeof en.filters = {
  makeASelection: "Seleccione una opción",
};

/**
 * The accessibility keys, some with spaces, must match the lookup text exactly. Number words and
 * "of" combine into a position such as "dos de cinco".
 */
export const tabBar: typeof en.tabBar = {
  icons: {
    accessibility: {
      of: "de",
      "Find Care": "Asistencia",
      Home: "Inicio",
      "ID Card": "Tarjeta de ID",
      More: "Más",
      Pharmacy: "Farmacia",
      "1": "uno",
      "2": "dos",
      "3": "tres",
      "4": "quatro",
      "5": "cinco",
    },
  },
  refillCount: "%1 por resurtir o renovar",
};

export const transparentHeader: typeof en.transparentHeader = {
  backButton: "Regresar, navega a la pantalla anterior",
};
