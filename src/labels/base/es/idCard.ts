/*
 * Gives the Spanish labels for the front and back of the member's ID card, its full-screen view
 * and the close icon.
 */
import type { idCard as en } from "../en/idCard";

export const idCard: typeof en = {
  accessibilityLabel: "Tarjeta de ID",
  back: {
    accessibilityLabel: "Reverso de su tarjeta de ID",
    header: "Reverso de la tarjeta",
  },
  front: {
    accessibilityLabel: "Frente de su tarjeta de ID",
    header: "Frente de la tarjeta",
  },
  modal: {
    closeIcon: {
      accessibilityLabel: "Cerrar",
    },
  },
  title: "Tarjeta de ID",
  viewFullScreen: "Ver en pantalla completa",
};
