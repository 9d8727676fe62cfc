/*
 * Supplies the Spanish cart text, with its shape checked against the English labels.
 */
import type { cartPage as en } from "../en/cartPage";

/**
 * The renewal endings start with a space because they follow other text: "2" plus renewals gives
 * "2 requieren renovación."
 */
export const cartPage: typeof en = {
  bottomNav: {
    goToPharmacyPage: "Ir a la página de la farmacia",
    Checkout: "Finalizar pedido",
  },
  heading: "Su carrito",
  subheading: {
    zeroPrescription:
      "Tiene %1 recetas en su carrito. Puede agregar a su carrito las recetas que estén listas para resurtir.",
    singularPrescription: "Tiene %1 receta en su carrito.",
    manyPrescriptions: "Tiene %1 recetas en su carrito.",
    renewal: " requiere renovación.",
    renewals: " requieren renovación.",
  },
  totalEstimatedCopay: "Copago total estimado: ",
};
