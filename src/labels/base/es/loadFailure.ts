import type { loadFailure as en } from "../en/loadFailure";

export const loadFailure: typeof en = {
  checkout: "No pudimos cargar todos los detalles de su pedido. Sus recetas siguen en su carrito.",
  claim: "No pudimos cargar esta reclamación.",
  claims: "No pudimos cargar sus reclamaciones.",
  orders: "No pudimos cargar sus pedidos.",
  prescriptions: "No pudimos cargar sus recetas.",
  tryAgain: "Volver a intentar",
};
