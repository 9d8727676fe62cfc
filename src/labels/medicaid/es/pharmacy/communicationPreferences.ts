/*
 * Supplies the Spanish text for choosing how pharmacy notices arrive, covering contact fields,
 * notice topics, form buttons and the saved message. The English module is imported for its type
 * only, so a missing key fails at compile time.
 */
import type * as en from "../../en/pharmacy/communicationPreferences";

/**
 * Each notice topic has the same header, subheader and title trio, so a screen can treat topics
 * alike. The email and phone entries pair their label and subLabel with an error for invalid
 * input.
 */
export const communicationPreferences: typeof en.communicationPreferences = {
  email: {
    emailInputError: "Escriba un correo electrónico válido",
    label: "Correo electrónico",
    subLabel: "Dirección de correo electrónico",
  },
  formButtons: {
    primary: "Guardar",
    secondary: "Cancelar",
  },
  orderStatus: {
    header: "¿Cómo quiere recibir noticias de sus pedidos?",
    subheader: "Le avisaremos cuando cambie el estado de su pedido.",
    title: "Estado del pedido",
  },
  paymentNotifications: {
    header: "¿Cómo quiere recibir avisos de pago?",
    subheader: "Le avisaremos sobre los pagos de sus recetas.",
    title: "Avisos de pago",
  },
  phone: {
    phoneInputError: "Escriba un número de teléfono válido.",
    label: "Teléfono",
    subLabel: "Número de teléfono",
  },
  refillsAvailable: {
    header: "¿Cómo quiere recibir avisos de resurtidos?",
    subheader: "Le avisaremos cuando una receta esté lista para resurtir.",
    title: "Resurtidos disponibles",
  },
  refillsAvailableReminder: {
    header: "¿Cómo quiere recibir recordatorios de resurtidos?",
    subheader: "Se lo recordaremos si todavía no ha pedido un resurtido.",
    title: "Recordatorios de resurtidos",
  },
  successBanner: {
    body: "Se guardaron sus cambios.",
    title: "¡Listo!",
  },
};
