/*
 * Contains the Spanish text for choosing a delivery address and a shipping speed, and for
 * following a parcel already sent. Much of it is meant for screen readers and says more than the
 * visible label beside it.
 */
import type * as en from "../../en/pharmacy/shipping";

export const addresses: typeof en.addresses = {
  headerText: "Seleccione una dirección de envío para este pedido o agregue una nueva.",
};

/**
 * contentAccessibilityLabel has no comma between its last two markers: the values A, B, C and D
 * give "A, B, C D".
 */
export const addressRadioSelector: typeof en.addressRadioSelector = {
  actionAccessibilityLabels: {
    defaultActionAccessibilityLabel: "Editar la dirección predeterminada",
    nonDefaultActionAccessibilityLabel: "Editar la dirección",
  },
  contentAccessibilityLabel: "%1, %2, %3 %4",
  default: {
    defaultText: "Predeterminada",
    isDefaultAccessibility: "Dirección predeterminada para el resurtido automático",
    notDefaultAccessibility: "Usar como predeterminada",
  },
  edit: "Editar",
};

/**
 * shippedOn and tracking end in a space because a value follows them directly.
 */
export const shippingAddressCard: typeof en.shippingAddressCard = {
  shippedOn: "Enviado el: ",
  shippingDetails: "DETALLES DEL ENVÍO",
  tracking: "Rastreo: ",
  trackingShipment: "Rastrear el envío",
};

export const shippingOptions: typeof en.shippingOptions = {
  accessibilityLabels: {
    oneDayShipping: "Envío en un día. Entrega estimada",
    standardShipping: "Envío estándar gratis. Entrega estimada ",
    twoDayShipping: "Envío en dos días. Entrega estimada",
  },
  header: {
    info: "Elija cuándo quiere recibir su pedido.",
  },
};

export const shippingOptionsCard: typeof en.shippingOptionsCard = {
  footer: {
    accessibilityHint: "Seleccione otras opciones de envío",
    accessibilityLabel: "Más opciones de envío",
    text: "Más opciones",
  },
};
