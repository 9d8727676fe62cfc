/*
 * Holds the Spanish wording for the prescription landing page, the prescription list with its
 * filters and sorts, the details of one prescription and the bar that starts a refill order. Each
 * constant is typed by the English constant of the same name, which fixes the keys while leaving
 * the wording free. Markers such as %1 stay in the strings as ordinary characters, so the compiler
 * does not notice when a translation drops or reorders one.
 */
import type * as en from "../../en/pharmacy/prescriptions";

export const landingPage: typeof en.landingPage = {
  accountBalance: {
    subtext: "Vea y pague su saldo.",
  },
  allPrescriptions: {
    subtext: "Vea sus recetas y pida resurtidos.",
    text: "Todas las recetas",
  },
  findAPharmacy: {
    subtext: "Busque una farmacia cerca de usted.",
  },
  pharmacyClaims: {
    subtext: "Vea lo que su plan pagó por sus medicamentos.",
    text: "Reclamaciones de farmacia",
  },
};

export const prescriptions: typeof en.prescriptions = {
  prescriptionsList: {
    iconAccessibilityLabel: "Ver los detalles de la receta",
  },
  prescriptionSearchBar: {
    searchBar: {
      textPlaceholder: "Buscar",
    },
  },
};

/**
 * Placing the count after a colon avoids separate singular and plural texts: 1 gives "Listas para
 * resurtir: 1" and 4 gives "Listas para resurtir: 4". itemsSelected starts with the number
 * instead, so it carries "(s)" to cover both.
 */
export const checkout: typeof en.checkout = {
  checkout: "Finalizar pedido",
  estimatedSubtotal: "Subtotal estimado: %1",
  itemsSelected: "%1 receta(s) seleccionada(s)",
  readyToRefill: "Listas para resurtir: %1",
  refillAll: "Resurtir todas",
  selected: "Seleccionadas: %1",
};

/**
 * The leading asterisk of estimatedCopayDisclaimer answers the one that ends costSpecialty in
 * prescriptionItem; remove one and the other points nowhere. The same paragraph is repeated in
 * retailReviewOrder and homeDelivery, so a change of wording has to be made in three places.
 */
export const prescriptionsDisclaimer: typeof en.prescriptionsDisclaimer = {
  estimatedCopayDisclaimer:
    "* Esto es lo que calculamos que pagará por su medicamento. El costo real se sabrá cuando procesemos su pedido y se apliquen el seguro, los cupones y otros descuentos y cargos.",
  hipaaDisclaimer: "Por las reglas de privacidad de HIPAA, es posible que algunas recetas no aparezcan en esta página.",
  lastPricePaidDisclaimer:
    "El último precio pagado que se muestra no incluye seguro secundario, cupones ni otros descuentos. Si tiene preguntas, llame al número de Servicios para Miembros que está en su tarjeta de ID.",
};

/**
 * The two cost labels are not interchangeable: costPbm announces a price already paid, while
 * costSpecialty announces an estimate and therefore carries the footnote asterisk.
 */
export const prescriptionItem: typeof en.prescriptionItem = {
  content: {
    costPbm: "Último precio pagado:",
    costSpecialty: "Costo estimado:*",
    dateOfBirth: "Fecha de nacimiento:",
    for: "Para:",
    fulfilledBy: "Surtida por:",
    notApplicable: "N/A",
    notAvailable: "No disponible",
  },
};

/**
 * In supplyDetail the day count changes position. value expects the quantity as %1 and the days as
 * %2, whereas daysOnlyValue has the days as %1, so the arguments of one cannot be passed unchanged
 * to the other. In refillDetails, 3 and "12/31" give "3 antes de 12/31".
 */
export const prescriptionDetails: typeof en.prescriptionDetails = {
  fulfilledBy: {
    title: "Surtida por: ",
  },
  lastFilledDetail: {
    title: "Último surtido:",
  },
  ndcDetail: {
    title: "NDC:",
  },
  prescriberDetail: {
    title: "Recetada por:",
  },
  prescriptionDirections: {
    title: "Instrucciones:",
  },
  prescriptionsNextFillDate: {
    nextFillDate: "Esta receta se empezará a procesar el %1.",
  },
  refillDetails: {
    title: "Resurtidos:",
    value: "%1 antes de %2",
  },
  rxDetail: {
    title: "N.º de receta:",
  },
  supplyDetail: {
    title: "Suministro:",
    value: "%1 para %2 dias",
    daysOnlyValue: "%1 dias",
  },
  title: "Detalles de la receta",
};

/**
 * The keys of statuses are themselves English status texts and must stay untranslated, because a
 * lookup matches them character for character. That is why "In process" and "In Process" both
 * appear, as do "One time renew" and "One-time renew": each pair differs only in a capital or a
 * hyphen and shares one translation. The adjectives are feminine to agree with "receta", as in
 * "Cancelada" or "Inactiva".
 */
export const actionablePrescriptionItem: typeof en.actionablePrescriptionItem = {
  autoEnrollmentContainer: {
    enrollInAutoRefill: "Inscribirse en resurtido automático",
    enrollInAutoRenew: "Inscribirse en renovación automática",
    manageAutoRefill: "Administrar el resurtido automático",
    manageAutoRenew: "Administrar la renovación automática",
  },
  selectActionContainer: {
    accessibilityLabel: "Seleccione para agregar %1 al carrito o quitarlo",
  },
  isSensitiveAlert: "Para pedir un resurtido, llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  statuses: {
    "Available now": "Disponible ahora",
    Canceled: "Cancelada",
    Discontinued: "Descontinuada",
    "Future Fill": "Surtido programado",
    "In process": "En proceso",
    "In Process": "En proceso",
    Inactive: "Inactiva",
    "N/A": "No aplica",
    "One time renew": "Renovación única",
    "One-time renew": "Renovación única",
    "Please call for refill": "Llame para resurtir",
    "Requires renewal": "Requiere renovación",
    "Shipped to Other": "Enviada a otra persona",
    "Shipped to Patient": "Enviada al paciente",
    "Shipped to Prescriber": "Enviada al médico",
    "Shipped to ZOD Retail Store": "Enviada a una tienda ZOD",
  },
};

export const nonActionablePrescriptionItem: typeof en.nonActionablePrescriptionItem = {
  optedOutSuccessMessage: {
    phoneNumber: "xxx-xxx-xxxx",
    successMessage: "Entendido. Si cambia de opinión y quiere hacer el cambio más adelante, llámenos al %1.",
  },
  savingOpportunityButton: {
    buttonTitle: "Cambiar a un suministro de 90 días",
    successMessage: "¡Listo! Recibimos su solicitud. Puede tardar hasta 24 horas en procesarse.",
  },
};

/**
 * The status filters come in refill and renewal pairs, and the wording keeps apart what a
 * prescription can have ("Puede tener") from what it already has ("Inscrita en"). The feminine
 * forms agree with "receta".
 */
export const prescriptionsDefaultFilters: typeof en.prescriptionsDefaultFilters = {
  all: "Todas",
  dateRange: {
    filters: {
      days: "Días",
      months: "Meses",
    },
    title: "Fechas",
  },
  memberName: "Nombre del miembro",
  prescriptionStatus: {
    filters: {
      eligibleForAutoRefill: "Puede tener resurtido automático",
      eligibleForAutoRenewal: "Puede tener renovación automática",
      enrolledInAutoRefill: "Inscrita en resurtido automático",
      enrolledInAutoRenewal: "Inscrita en renovación automática",
      readyForRefill: "Lista para resurtir",
      readyForRenewal: "Lista para renovar",
    },
    title: "Estado de la receta",
  },
};

/**
 * Both date sorts use the same field, so the part after the colon is the only thing that tells the
 * user which end of the list comes first.
 */
export const prescriptionsDefaultSorts: typeof en.prescriptionsDefaultSorts = {
  labelReset: "Restablecer el orden",
  sorters: {
    fulfilledBy: "Nombre de la farmacia que surte",
    lastFilledNewestToOldest: "Último surtido: más reciente primero",
    lastFilledOldestToNewest: "Último surtido: más antiguo primero",
    medicationName: "Nombre del medicamento",
    memberName: "Nombre del miembro",
  },
};
