/*
 * Supplies Spanish text for finding orders, reading their details, giving permission to ship and
 * filtering or sorting orders and claims. Sentences with several slots depend on the position of
 * each value, and words around a slot often fix its gender or number. Statuses describe a
 * prescription, "receta", and are therefore feminine, while texts about the order, "pedido", are
 * masculine.
 */
import type * as en from "../../en/pharmacy/orders";

export const orders: typeof en.orders = {
  navigator: {
    checkOrderStatus: "Revisar el estado del pedido",
  },
};

export const checkOrderStatus: typeof en.checkOrderStatus = {
  orderCount: {
    orderDescription: {
      subTitle: {
        hasNoOrders: "Cambie el filtro de fechas si busca un pedido más antiguo.",
        hasOrders:
          "Necesitamos un poco de tiempo para procesar el pedido antes de que aparezca aquí. Los pedidos con más de una receta pueden llegar en varios envíos.",
      },
      title: "¿Todavía no ve su pedido? ",
    },
    ordersPlaced: {
      hasNoOrders: "Tiene 0 pedidos en los últimos %1.",
      hasOrders: "Hizo %1 %2 en los últimos %3.",
    },
  },
  orderSearchBar: {
    search: "Buscar",
  },
  partialErrorMessage:
    "Lo\u00a0sentimos.\u00a0Por\u00a0un\u00a0error\u00a0del\u00a0sistema,\u00a0en\u00a0este\u00a0momento\u00a0no\u00a0podemos\u00a0mostrar\u00a0algunos\u00a0de\u00a0sus\u00a0pedidos.\u00a0Vuelva\u00a0a\u00a0intentarlo\u00a0más\u00a0tarde.\u00a0Si\u00a0el\u00a0problema\u00a0continúa,\u00a0llame\u00a0al\u00a0número\u00a0de\u00a0Servicios\u00a0para\u00a0Miembros\u00a0que\u00a0está\u00a0en\u00a0su\u00a0tarjeta\u00a0de\u00a0ID.",
  shipConsentRequiredAlert: {
    inlineAlert: {
      text: "Vea los detalles del pedido y dé su permiso para el envío.",
    },
  },
};

/**
 * A complete sentence for an order without a number, so nothing needs to be filled in. The form
 * with a slot is orderDetails.orderContent.orderNumber.
 */
export const orderStatusItem: typeof en.orderStatusItem = {
  contentContainer: {
    orderNumberNotAvailable: "N.º de pedido: N/A",
  },
  iconContainer: {
    accessibilityLabel: "Ver los detalles del pedido",
  },
};

/**
 * days and months are bare unit names, with no count in the text.
 */
export const checkOrderDefaultFilters: typeof en.checkOrderDefaultFilters = {
  dateRange: {
    days: "Días",
    months: "Meses",
    title: "Fechas",
  },
  memberName: "Nombre del miembro",
};

/**
 * Both date orders name what comes first, so swapping the two texts would reverse what the user
 * expects from the list.
 */
export const checkOrderDefaultSorts: typeof en.checkOrderDefaultSorts = {
  fulfillingPharmacy: "Nombre de la farmacia que surte",
  orderDateNewestToOldest: "Fecha del pedido: más reciente primero",
  orderDateOldestToNewest: "Fecha del pedido: más antiguo primero",
};

/**
 * numberOfPrescriptions joins a count and a noun, and the singular and plural nouns are separate
 * keys: "1 Receta" but "3 Recetas". The modal body title is slots and spaces alone, so it holds
 * nothing to translate. The shipping permission alerts cover asking, failure and success; the
 * first two carry the same link text so the user can give permission or try again, while the
 * success alert has no link.
 */
export const orderDetails: typeof en.orderDetails = {
  disclaimerOrderDetails:
    "* Esto es lo que calculamos que pagará por su medicamento. El costo real se sabrá cuando procesemos su pedido y se apliquen el seguro, los cupones y otros descuentos y cargos.",
  goBackToHome: "Volver al inicio",
  orderContent: {
    dateOrdered: "Fecha del pedido",
    numberOfPrescriptions: "%1 %2",
    orderNumber: "N.º de pedido: %1",
    orderTotal: "Total del pedido: %1",
    prescription: "Receta",
    prescriptions: "Recetas",
  },
  orderSummary: "Resumen del pedido",
  pickupDetailsCardContainer: {
    footer: {
      accessibilityHint: "Ver más detalles de la tienda",
      accessibilityLabel: "Detalles de la tienda",
      text: "Detalles de la tienda",
    },
    title: "Detalles para recoger el pedido",
  },
  removePrescriptionModal: {
    header: "¿Quitar y cancelar la inscripción?",
    primaryText: "Sí, quitar y cancelar la inscripción",
    secondaryText: "No, mantener en este pedido",
  },
  removePrescriptionModalBody: {
    body: "Si la quita, también se cancelará la inscripción de %1 en resurtido o renovación automáticos. ¿Quiere continuar?",
    title: "%1 %2 %3",
  },
  shippingAddressUnavailable: "La dirección de envío no está disponible en este momento",
  shipConsentFailureAlert: {
    screenLevelAlert: {
      text: "Intente enviar su permiso otra vez o llame al número de Servicios para Miembros que está en su tarjeta de ID para recibir ayuda.",
    },
    textLink: {
      text: "Sí, envíen este pedido",
    },
  },
  shipConsentRequiredScreenAlert: {
    screenLevelAlert: {
      text: "Las reglas de Medicare nos exigen pedir su permiso antes de enviarle esta receta. Su médico la envió o está inscrita en nuestro programa de resurtido o renovación automáticos. Dé su permiso ahora.",
    },
    textLink: {
      text: "Sí, envíen este pedido",
    },
  },
  shipConsentSuccessAlert: {
    screenLevelAlert: {
      text: "Pronto empezaremos a procesar su pedido y le avisaremos cuando lo enviemos.",
    },
  },
};

/**
 * Keys under statuses are English status names used for lookup, so they must stay untranslated and
 * keep their exact case and spacing: "Ready for Pick up" has a small "up", and "Ready for Pick Up"
 * would find nothing. orderStatus.shipped is "Enviada el" because a date is meant to follow,
 * whereas statuses.Shipped is the complete word "Enviada". orderStatusPlaceholder joins two values
 * with a colon, as in "Enviada el: " and then the second value.
 */
export const orderItem: typeof en.orderItem = {
  fulfillmentStatus: "Surtida por %1",
  futureFillContent: {
    disclaimer:
      "Esta receta está inscrita en nuestro programa de resurtido o renovación automáticos y se empezará a procesar el %1.",
    removePrescription: "Quitar la receta",
    removePrescriptionAccessibilityLabel: "Quitar la receta %1",
  },
  orderStatus: {
    cancelled: "Cancelada",
    orderStatusPlaceholder: "%1: %2",
    pickedUp: "Recogida",
    ready: "Lista para recoger",
    shipped: "Enviada el",
  },
  paymentText: {
    lastPricePaid: "Último precio pagado:",
    lastPricePaidNotAvailable: "Último precio pagado: no disponible",
  },
  pickupStatus: "Fecha de recogida:",
  prescriptionCanceledDisclaimer: {
    autoRefillRenew: "Resurtido y renovación automáticos.",
    disclaimer:
      "Se canceló la receta y su inscripción. Para volver a usar los resurtidos o renovaciones automáticos, visite %1",
  },
  prescriptionLeftContent: {
    dateOfBirth: "Fecha de nacimiento: %1",
    prescribedTo: "Para: %1 %2",
    rxNumber: "N.º de receta: %1",
  },
  prescriptionRightContent: {
    status: "Estado:",
  },
  statuses: {
    Canceled: "Cancelada",
    "Cannot Fill": "No se puede surtir",
    Delivered: "Entregada",
    "Future Fill": "Surtido programado",
    "In Process": "En proceso",
    "In Progress": "En curso",
    "On Hold": "En espera",
    "Picked Up": "Recogida",
    "Ready for Pick up": "Lista para recoger",
    Shipped: "Enviada",
  },
};

/**
 * Has the same date and member texts as checkOrderDefaultFilters, plus an "all" choice; the two
 * groups are separate, so a change in one does not reach the other.
 */
export const claimDefaultFilters: typeof en.claimDefaultFilters = {
  all: "Todos",
  dateRange: {
    days: "Días",
    months: "Meses",
    title: "Fechas",
  },
  memberName: "Nombre del miembro",
};

/**
 * "Usted paga" sorts by the member's own cost: youPayHighest starts with the largest amount, so
 * $40 would come before $15.
 */
export const claimDefaultSorts: typeof en.claimDefaultSorts = {
  providedByAtoZ: "Proveedor de la A a la Z",
  providedByZtoA: "Proveedor de la Z a la A",
  fillDateNewest: "Fecha más reciente",
  fillDateOldest: "Fecha más antigua",
  youPayHighest: "Usted paga: de mayor a menor",
  youPayLowest: "Usted paga: de menor a mayor",
};
