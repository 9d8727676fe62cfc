/*
 * Lists Spanish messages for data that could not be loaded, keyed by what was being fetched, with
 * one shared label for retrying.
 */
import type { loadFailure as en } from "../en/loadFailure";

/**
 * The checkout message also tells members that their prescriptions are still in the cart, so use
 * it just where a failed load leaves the cart unchanged.
 */
export const loadFailure: typeof en = {
  addresses: "No pudimos cargar sus direcciones de entrega.",
  checkout: "No pudimos cargar todos los detalles de su pedido. Sus recetas siguen en su carrito.",
  claim: "No pudimos cargar esta reclamación.",
  claims: "No pudimos cargar sus reclamaciones.",
  orders: "No pudimos cargar sus pedidos.",
  payments: "No pudimos cargar su información de pago.",
  prescriptions: "No pudimos cargar sus recetas.",
  profile: "No pudimos cargar su información.",
  shippingAndPayment: "No pudimos cargar su dirección o su método de pago.",
  tryAgain: "Volver a intentar",
};
