/*
 * Provides the Spanish text for checking and sending a prescription order, from the review steps
 * to the confirmation. Pharmacy and specialty prescriptions are worded separately throughout,
 * since one order can hold both and either half can fail while the other goes ahead. The constants
 * are independent of one another, but several describe the same step or situation, so related
 * wordings have to stay in agreement by hand. Nothing here runs; the strings are read by key, and
 * their markers must survive any rewording.
 */
import type * as en from "../../en/pharmacy/reviewOrder";

/**
 * The keys medicalProfile, pbmReview, specialtyReview and specialtyQuestions occur twice. Under
 * continueOrSubmitOrder they are names to be put into continueTo, so "Perfil médico" gives
 * "Continuar: Perfil médico"; under stepProgressor they are the labels of the steps, with shorter
 * wording for the questions. A new step needs a text in both groups. The two shipping error texts
 * also differ: a post office box is refused outright when the order has a cold-pack prescription,
 * and otherwise limits it to free standard shipping.
 */
export const reviewOrder: typeof en.reviewOrder = {
  cancelOrder: "Cancelar el pedido",
  cancelOrderModal: {
    header: "¿Cancelar este pedido?",
    primaryText: "Sí, cancelar el pedido",
    secondaryText: "No",
    subtext: "Se borrará lo que seleccionó y usted volverá a su lista de recetas.",
  },
  continueOrSubmitOrder: {
    continueTo: "Continuar: %1",
    medicalProfile: "Perfil médico",
    pbmReview: "Revisión de farmacia",
    specialtyReview: "Revisión de especialidad",
    specialtyQuestions: "Preguntas de especialidad",
    submitOrder: "Enviar el pedido",
  },
  disclaimer: "* Los precios son estimados. El costo final puede cambiar después de procesar su pedido.",
  emailAlert: {
    screenLevelAlert: {
      message: "Se agregó su correo electrónico.",
    },
  },
  financialAssistanceDisclaimer:
    "Llame a Servicios para Miembros, al número que está en su tarjeta de ID, para saber cómo puede reducir el alto costo de su medicamento.",
  headerInfo: {
    header: "Revise los detalles antes de enviar su pedido.",
    updateMedicalProfile: "Actualizar el perfil médico",
  },
  needChanges: {
    header: "¿Necesita hacer cambios?",
    text: "Vuelva a sus recetas para agregar o quitar medicamentos.",
    viewPrescriptions: "Ver las recetas",
  },
  shippingAddressErrorText:
    "Este pedido no se puede enviar a un apartado postal porque incluye una receta con paquete frío.",
  shippingOptionsErrorText: "Los pedidos a un apartado postal solo tienen envío estándar gratis.",
  specialtyOrderRefused:
    "No podemos enviar este pedido de especialidad a ese lugar. Elija otra dirección u otra tienda.",
  specialtyQuestionsAlert:
    "Su pedido cambió. Revise otra vez la información de especialidad del miembro que aparece abajo y luego continúe al siguiente paso.",
  stepProgressor: {
    medicalProfile: "Perfil médico",
    pbmReview: "Revisar farmacia",
    specialtyQuestions: "Preguntas",
    specialtyReview: "Revisar especialidad",
  },
};

/**
 * The marker here is the named {prescriptionCount}, not the %1 found in the other constants, so it
 * needs a replacement that looks for that exact name. Translating the word inside the braces would
 * leave the marker visible to the user. Singular and plural are separate keys, and the count
 * stands last: 3 gives "Resurtidos en su carrito: 3".
 */
export const prescriptionList: typeof en.prescriptionList = {
  refillListHeader: {
    refillInYourCart: "Resurtido en su carrito: {prescriptionCount}",
    refillsInYourCart: "Resurtidos en su carrito: {prescriptionCount}",
    specialty: "de especialidad",
  },
};

/**
 * partialErrorMessage is the mirror image of the one in specialtyReview. This one tells the user
 * that the specialty delivery dates failed to load and only the pharmacy order goes ahead; the
 * other says that the mail shipping methods failed and only the specialty order goes ahead.
 * Swapping them would tell the user that the wrong half was processed.
 */
export const pbmReview: typeof en.pbmReview = {
  displayOrderOrDisplayTitle: {
    alerts: {
      noPrescriptionsSelected: "Tiene 0 recetas de farmacia en su carrito.",
    },
    orderTotal: "Total del pedido",
    reviewOrder: "Revise su pedido de farmacia",
  },
  orderSummary: {
    orderSummary: "Resumen del pedido",
  },
  partialErrorMessage:
    "No pudimos cargar las fechas de entrega de especialidad de este pedido, así que solo procesaremos su pedido de farmacia. Intente completar su pedido de especialidad más tarde. Si el problema continúa, llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  renewListHeader: {
    header: "Renovaciones de recetas pendientes",
    subtext: "Le estamos pidiendo una receta nueva a su médico. No le cobraremos hasta que la recibamos.",
  },
};

/**
 * The modal texts cross over, because accepting one method means giving up the other. A switch to
 * home delivery goes with the title and primaryText named switchToHomeDelivery, but with
 * confirmCancelStorePickup as the question and keepStorePickup as the refusal. A switch to store
 * pickup takes the opposite four. The two paymentNotRequired texts differ as well: for home
 * delivery a call about payment follows, while for pickup the user pays on collecting the order.
 */
export const specialtyReview: typeof en.specialtyReview = {
  changeShippingOptionsModal: {
    confirmCancelHomeDelivery: "¿Seguro que quiere cancelar la entrega a domicilio y recoger este pedido en la tienda?",
    confirmCancelStorePickup:
      "¿Seguro que ya no quiere recoger este pedido en la tienda y prefiere la entrega a domicilio?",
    primaryText: {
      switchToHomeDelivery: "Sí, cambiar a entrega a domicilio",
      switchToStorePickup: "Sí, cambiar a recoger en la tienda",
    },
    secondaryText: {
      keepHomeDelivery: "No, mantener la entrega a domicilio",
      keepStorePickup: "No, quiero recogerlo en la tienda",
    },
    switchToHomeDelivery: "¿Cambiar a entrega a domicilio?",
    switchToStorePickup: "¿Cambiar a recoger en la tienda?",
  },
  deliveryOptionsSelector: {
    homeDelivery: "Entrega a domicilio",
    storePickup: "Recoger en la tienda",
    subTitle: "¿Cómo quiere recibir sus recetas?",
  },
  homeDeliveryContent: {
    deliveryDateCard: {
      subText: "Seleccione una fecha de entrega para sus recetas de especialidad.",
      title: "Fecha de entrega",
    },
    paymentNotRequired: "No tiene que pagar al enviar su pedido. Le llamaremos para hablar de las opciones de pago.",
  },
  partialErrorMessage:
    "No pudimos cargar los métodos de envío por correo de este pedido, así que solo procesaremos su pedido de especialidad. Intente completar su pedido de farmacia más tarde. Si el problema continúa, llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  shippingDeliveryNoAddress: {
    alertMessage: "Agregue una dirección de envío para su pedido de especialidad.",
    footer: {
      accessibilityLabel: "Agregar una dirección de envío",
      text: "Agregar una dirección",
    },
  },
  shippingPickupAddress: {
    footer: {
      accessibilityHint: "Elegir otra tienda",
      accessibilityLabel: "Cambiar de tienda",
    },
    title: "Ubicación de la tienda ZOD",
  },
  shippingPickupNoAddress: {
    alertMessage: "Seleccione una tienda ZOD.",
    footer: {
      accessibilityHint: "Elija una tienda para recoger su pedido",
      accessibilityLabel: "Seleccionar una tienda",
      text: "Seleccionar una tienda",
    },
    title: "Ubicación de la tienda ZOD",
  },
  storePickupContent: {
    deliveryDateCard: {
      subText: "Seleccione una fecha para recoger sus recetas de especialidad.",
      title: "Fecha de recogida",
    },
    paymentNotRequired: "No tiene que pagar al enviar su pedido. El pago se hace al recogerlo.",
  },
  title: {
    alerts: {
      noPrescriptionsSelected: "Tiene 0 recetas de especialidad en su carrito.",
      signatureIsRequired: "Se requiere una firma en el momento de la entrega.",
    },
    disclaimer:
      "Le recomendamos pedir una firma en la entrega para que el medicamento no se pierda ni se lo roben. Si eso pasa, usted tendrá que pagar el reemplazo.",
    requireASignature: "Pedir una firma en la entrega.",
    title: "Revise su pedido de especialidad",
  },
};

/**
 * The accessibilityLabel of tty spaces out its letters and digits so that a screen reader speaks
 * them one by one instead of trying to read "TTY" or "711" as a word. The date placeholder puts
 * the month first, so 3 April 2030 is typed as 04/03/2030; AAAA stands for the four digits of the
 * year in Spanish.
 */
export const specialtyQuestions: typeof en.specialtyQuestions = {
  doseLeft: "DOSIS RESTANTES",
  info: {
    noSpecialtyPrescriptionsAlert: "No tiene recetas de especialidad en su pedido. Continúe al siguiente paso.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
    youMustAnswerAllQuestions:
      "Debe responder todas las preguntas para poder finalizar el pedido de sus medicamentos de especialidad. Si necesita ayuda con las preguntas, llámenos al %1.",
  },
  memberQuestions: {
    for: "Para %1",
  },
  questions: {
    placeholder: "MM/DD/AAAA",
  },
};

/**
 * There is one message for each kind of answer. The date message covers two failures at once, a
 * date that is not valid and one that is not in the future, and it repeats the MM/DD/AAAA pattern
 * of the placeholder in specialtyQuestions. The two patterns must change together, or the error
 * would ask for a format the field does not show.
 */
export const specialtyQuestionnaire: typeof en.specialtyQuestionnaire = {
  dateQuestion: {
    errorMessage: "Debe ser una fecha futura válida (MM/DD/AAAA)",
  },
  numberQuestion: {
    errorMessage: "Debe ser un número válido",
  },
  textQuestion: {
    errorMessage: "El campo no puede estar vacío",
  },
};

/**
 * Singular and plural hold the same words on purpose, so the choice between the two keys does not
 * affect the sentence. "ninguna" is feminine because it stands for "ninguna receta".
 */
export const submitOrder: typeof en.submitOrder = {
  orderInfo: {
    and: "y",
    noPrescriptions: "ninguna",
    // Stands after "N de especialidad y N de farmacia", where Spanish has no place for the noun.
    prescription: "en su pedido",
    prescriptions: "en su pedido",
  },
  title: "Envíe su pedido",
};

export const orderTotal: typeof en.orderTotal = {
  chargedAtCheckout: "(Se cobra al finalizar el pedido)",
  outstandingBalance: "Saldo de farmacia pendiente:",
};

export const reviewOrderEmail: typeof en.reviewOrderEmail = {
  addEmail: "Agregar un correo electrónico",
  editEmail: "Editar el correo electrónico",
  emailConfirmationMessage: "Le enviaremos un mensaje de confirmación al correo electrónico que tenemos registrado.",
  noEmailAlert: "Debe tener un correo electrónico registrado para hacer un pedido.",
};

/**
 * The asterisk in estimatedCost refers to the note in reviewOrder.disclaimer, which opens with the
 * same sign. The visible button says only "Quitar", so the accessibility label adds %1 to tell
 * apart the buttons of several prescriptions when they are read aloud.
 */
export const reviewOrderPrescriptionItem: typeof en.reviewOrderPrescriptionItem = {
  content: {
    estimatedCost: "Costo estimado:*",
    for: "Para:",
    fulfilledBy: "Surtida por:",
  },
  originalFillAlert: {
    inlineAlert: {
      text: "Un representante le llamará para pedirle más información y procesar su receta.",
    },
  },
  removePrescription: {
    accessibilityLabel: "Quitar la receta, %1",
    removePrescription: "Quitar",
  },
  removePrescriptionModal: {
    primaryText: "Sí, quitar del pedido",
    secondaryText: "No, mantener en el pedido",
    subTitle: "¿Seguro que quiere quitar %1 de este pedido?",
    title: "¿Quitar la receta?",
  },
  requiresRenewal: "Solicitud de renovación",
};

/**
 * The pbm and specialty keys separate the two halves of an order, each with its own page title and
 * renewals header. partialErrorMessage says that the prescriptions listed below it are the ones
 * that were ordered, so it is true only when shown above a list without the failed ones. Under
 * specialtyConfirmation, deliveryDate and shippingAddress suit home delivery, while pickupDate and
 * storeLocation suit collection at a store.
 */
export const confirmation: typeof en.confirmation = {
  advertisement: {
    buttonText: "Inscribirse ahora",
    text: "Hay una manera más fácil de recibir sus resurtidos. Empiece a usar el resurtido automático y la renovación automática.",
  },
  autoEnrollment: {
    enrollInAutoRefill: "Inscribirse en resurtido automático",
    enrollInAutoRenewal: "Inscribirse en renovación automática",
  },
  confirmationData: {
    paymentMethod: "Método de pago",
    shippingAddress: "Dirección de envío",
    shippingOptions: "Opciones de envío",
  },
  content: {
    dateOfBirth: "Fecha de nacimiento:",
    for: "Para:",
  },
  goBackToHome: "Volver al inicio",
  partialErrorMessage:
    "No recibimos parte de su pedido por un error del sistema. Abajo aparecen las recetas que sí se pidieron. Vuelva a pedir las demás recetas más tarde.",
  refillsHeader: "Recetas que se entregarán",
  renewalsHeaders: {
    pbm: "Renovaciones de recetas pendientes",
    specialty: "Renovaciones de especialidad pendientes",
  },
  shippingAndPaymentHeader: {
    pageTitle: {
      pbm: "Confirmación del pedido de farmacia",
      specialty: "Confirmación del pedido de especialidad",
    },
  },
  shippingOptions: {
    oneDayShipping: "Envío en un día",
    standardShipping: "Envío estándar",
    twoDayShipping: "Envío en dos días",
  },
  specialtyConfirmation: {
    deliveryDate: "Fecha de entrega",
    pickupDate: "Fecha de recogida",
    shippingAddress: "Dirección de envío",
    storeLocation: "Ubicación de la tienda ZOD",
  },
  subheader: "Estos son los detalles de su pedido.",
};
