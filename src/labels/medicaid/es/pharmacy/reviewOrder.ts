/*
 * Gives the Spanish wording for the pharmacy checkout, from the cart review through specialty
 * questions and totals to the confirmation page. Each constant takes its type from the English
 * constant of the same name, so the compiler reports a key that is missing here or that English
 * lacks. The import is type only, so loading these texts does not load the English ones. Markers
 * such as %1 show where a value goes; nothing here fills them, so a translation has to keep their
 * numbers even when it moves them.
 */
import type * as en from "../../en/pharmacy/reviewOrder";

/**
 * Some titles repeat a text held elsewhere as a separate string: reviewOrderTitle equals
 * reviewOrder.header, and storePickupTitle equals the storePickup choice under
 * deliveryOptionsSelector. Nothing links the copies, so a change of wording has to be made in both
 * places.
 */
export const navigation: typeof en.navigation = {
  confirmationTitle: "Confirmación del pedido",
  pharmacyPaymentsTitle: "Administrar los métodos de pago",
  prescriptionsTitle: "Recetas",
  reviewOrderTitle: "Revisar el pedido",
  shippingAddressTitle: "Administrar la dirección de envío",
  shippingOptionsTitle: "Administrar las opciones de envío",
  storePickupTitle: "Recoger en la tienda",
  storeSearchTitle: "Seleccione una tienda ZOD",
  storeResultsTitle: "Tiendas encontradas",
};

/**
 * The number of a marker, not its position, says which value belongs there. In stepProgressor, %1
 * is the step, %2 the number of steps and %3 the step's name: 2, 4 and "Enviar" turn currentStep
 * into "Paso actual, 2 de 4: Enviar". The two step texts must use the same numbering, because they
 * differ only in marking the current step. The unit in distance belongs to the text, so 2.5
 * becomes "2.5 mi" and the value must already be in miles.
 */
export const reviewOrder: typeof en.reviewOrder = {
  changedDetails: {
    address: "Su dirección de envío cambió.",
    paymentMethod: "Su método de pago cambió.",
    title: "Revise este paso otra vez",
  },
  coldPackIndicator: {
    text: "Las recetas con paquete frío no se pueden enviar a un apartado postal.",
    title: "Cambie su dirección",
  },
  title: "Revise su pedido de farmacia",
  header: "Revisar el pedido",
  medicalProfileIncomplete: "Debe actualizar su perfil médico antes de enviar su pedido. Puede hacerlo en el paso %1.",
  pbmReview: {
    disclaimer: "*Este es un estimado de su copago según la última vez que recibió esta receta",
    noPrescriptions: "Tiene 0 recetas en su carrito.",
  },
  pharmacySearchResultsList: {
    apply: "Aplicar",
    cancel: "Cancelar",
    distance: "%1 mi",
    loadMoreResults: "Cargar más resultados",
  },
  reviewOrderPrescriptionItem: {
    deleteIcon: {
      accessibilityLabel: "Toque para quitar %1",
    },
    estimatedCopay: "Copago estimado: %1",
    fulfilledBy: "Surtida por: %1",
    prescriptionRemoved: "Se quitó su receta.",
    renewalRequested: "Renovación solicitada",
    removePrescriptionModal: {
      primaryText: "Sí, quitar",
      secondaryText: "No, mantener",
      subTitle: "¿Seguro que quiere quitar esta receta del carrito?",
      title: "Quitar la receta",
    },
    shipsWithColdPack: "Esta receta se envía con un paquete frío",
  },
  primaryButtonLabel: "Siguiente",
  primaryButtonSubmitLabel: "Enviar el pedido",
  secondaryButtonLabel: "Regresar",
  specialtyReview: {
    deliveryOptionsSelector: {
      homeDelivery: "Enviar a una dirección",
      storePickup: "Recoger en la tienda",
      subTitle: "¿Cómo quiere recibir su pedido?",
    },
    noDates: "No hay fechas disponibles para este lugar. Elija otra dirección o tienda.",
    paymentCard: "No tiene que pagar por sus recetas de especialidad.",
    signatureRequired: "Es posible que se necesite una firma para entregar su medicamento de especialidad.",
    title: "Revise su pedido de especialidad",
  },
  stepProgressor: {
    currentStep: "Paso actual, %1 de %2: %3",
    step: "Paso %1 de %2: %3",
    submitOrder: "Enviar",
  },
};

/**
 * Spanish changes the noun and the adjective with the count, so there are two whole sentences: 1
 * gives "Hay 1 receta lista para procesarse" and 3 gives "Hay 3 recetas listas para procesarse".
 * Zero takes the plural form too. The choice between them is not made here. The headings are
 * stored in capitals, accents included.
 */
export const prescriptionList: typeof en.prescriptionList = {
  refillListHeader: {
    subTitlePlural: "Hay %1 recetas listas para procesarse",
    subTitleSingular: "Hay %1 receta lista para procesarse",
    specialtyTitle: "RESURTIDOS DE ESPECIALIDAD EN SU CARRITO",
    title: "RESURTIDOS DE FARMACIA EN SU CARRITO",
  },
  renewListHeader: {
    subTitle: "Le estamos pidiendo una receta nueva a su médico. No le cobraremos hasta que la recibamos.",
    title: "SOLICITUDES DE RENOVACIÓN PENDIENTES",
  },
};

/**
 * subTitle is one sentence kept in two pieces so that part of it can be styled apart. boldContent
 * fits at %1, giving "..., debe responder todas las preguntas antes de finalizar...", so it must
 * stay a lowercase phrase without a full stop. %2 takes the phone number, and the two line breaks
 * start a new paragraph.
 */
export const specialtyQuestions: typeof en.specialtyQuestions = {
  errorModal: {
    body: "Lo sentimos, no podemos mostrar las preguntas de especialidad que necesitamos para procesar su pedido. Vuelva a intentarlo más tarde.",
    primaryButton: "OK",
    title: "Lo sentimos",
  },
  questions: {
    dateQuestion: {
      dateForm: "(MM/DD/AAAA)",
    },
    dosesLeft: {
      accordion: {
        subtitleCollapsed: "Abra para responder las preguntas",
        subtitleExpanded: "Responda todas las preguntas de abajo.",
      },
      sectionHeader: {
        header: "Preguntas sobre cada receta",
        subheader: "Abra las secciones de abajo para ver y responder las preguntas",
      },
    },
  },
  subTitle: {
    boldContent: "debe responder todas las preguntas",
    content:
      "Para ayudarnos a darle la mejor atención, %1 antes de finalizar el pedido de sus medicamentos de especialidad.\n\nSi necesita ayuda con las preguntas, llame a Servicios para Miembros al %2 (TTY 711)",
  },
  title: "Preguntas de especialidad",
};

/**
 * storeLocation and title read the same here but remain two keys, because the English type asks
 * for both.
 */
export const storePickupCard: typeof en.storePickupCard = {
  content: "No ha seleccionado una tienda. Seleccione una.",
  footer: {
    accessibilityHint: "Seleccione una tienda para recoger su pedido",
    accessibilityLabel: "Seleccionar una tienda",
    text: "Seleccionar una tienda",
  },
  storeLocation: "Ubicación de la tienda",
  title: "Ubicación de la tienda",
};

/**
 * These are bare labels without markers, so the amounts have to be shown beside them.
 */
export const orderTotal: typeof en.orderTotal = {
  orderTotal: "Total",
  shippingCost: "Envío",
  subTotal: "Subtotal",
};

/**
 * pharmacy and specialty are lowercase fragments meant to follow a noun, as in "pedido de
 * farmacia". Putting the count after a colon spares a singular form: "Recetas: 1." and "Recetas:
 * 4." both read correctly.
 */
export const submitOrder: typeof en.submitOrder = {
  orderInfo: {
    pharmacy: "de farmacia",
    specialty: "de especialidad",
    yourOrderInfo: "Recetas: %1.",
    yourSpecialtyPrescriptions: "Sus recetas de especialidad se enviarán en un pedido aparte.",
  },
  orderTotal: {
    costSummary: "Resumen de costos",
  },
};

/**
 * Specialty orders have separate texts for delivery and store pickup, while pharmacy orders have
 * only the delivery ones. The delivery subheader says "indicada arriba", so it holds only if the
 * address is shown above the list.
 */
export const confirmation: typeof en.confirmation = {
  header: "Gracias por su pedido",
  partialError: {
    message: "Las recetas que no pudimos pedir están otra vez en su carrito. Vuelva a intentarlo más tarde.",
    title: "No recibimos parte de su pedido por un error del sistema.",
  },
  pharmacy: {
    header: "PEDIDO DE FARMACIA",
    prescriptions: {
      header: "Recetas que se entregarán",
      subheader: "Las enviaremos a la dirección indicada arriba.",
    },
    renewPrescriptions: {
      header: "Renovaciones solicitadas",
      subheader: "Le estamos pidiendo una receta nueva a su médico.",
    },
  },
  primaryButton: "Volver a Farmacia",
  specialty: {
    header: "PEDIDO DE ESPECIALIDAD",
    prescriptionsDelivery: {
      header: "Recetas que se entregarán",
      subheader: "Las enviaremos a la dirección indicada arriba.",
    },
    prescriptionsPickup: {
      header: "Recetas para recoger",
      subheader: "Recójalas en su tienda.",
    },
    renewPrescriptions: {
      header: "Renovaciones solicitadas",
      subheader: "Le estamos pidiendo una receta nueva a su médico.",
    },
  },
  subtitle: "Estos son los detalles de su pedido.",
};
