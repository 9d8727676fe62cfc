/*
 * Supplies the Spanish labels for viewing, editing and saving a member's interests.
 */
import type { interestsContent as en } from "../en/interestsContent";

/**
 * bannerTitle and button hold the same question under separate keys, so a change of wording has to
 * be made in both.
 */
export const interestsContent: typeof en = {
  bannerTitle: "¿Quiere hacer un cambio?",
  bannerSubtitle:
    "Elija las áreas en las que quiere enfocarse. Le ayudaremos a ir por buen camino con contenido y programas pensados para usted.",
  button: "¿Quiere hacer un cambio?",
  cancelLabel: "Cancelar la edición de intereses",
  editLabel: "Editar intereses",
  getStarted: "Agregar sus intereses",
  title: "Sus intereses",
  saveButton: "Guardar",
};
