/*
 * Supplies the Spanish text for the pharmacy landing page, the prescription lists and details, and
 * the rapid refill flow. Many strings are templates whose slots take a count, a noun or a period
 * held under other keys, so the pieces have to agree in number and gender. Adjectives such as
 * "Lista" and "Agregada" are feminine because they describe "receta". The type check against the
 * English module covers key names and not the slots.
 */
import type * as en from "../../en/pharmacy/prescriptions";

/**
 * In orderStatus.subtext, %1 takes a count together with its noun: "2 pedidos activos" gives
 * "Tiene 2 pedidos activos. Revise el estado para rastrear su envío." Passing the number alone
 * would leave the sentence without a noun, and subtextWithoutCount serves when there is no count
 * to show.
 */
export const landingPage: typeof en.landingPage = {
  heading: "Farmacia",
  findAPharmacy: {
    text: "Buscar una farmacia",
  },
  orderStatus: {
    activeOrder: "pedido activo",
    activeOrders: "pedidos activos",
    subtext: "Tiene %1. Revise el estado para rastrear su envío.",
    subtextWithoutCount: "Revise el estado para rastrear su envío.",
    text: "Estado del pedido",
  },
  screenTitle: "¿En qué podemos ayudarle hoy, %1?",
  subheading: "Elija una opción.",
  contactUsTitle: "¿TIENE PREGUNTAS? LLÁMENOS",
  phoneNumber: "(000) 000-0000",
  tty: "(TTY 711)",
};

export const navigator: typeof en.navigator = {
  sortPrescriptions: "Ordenar las recetas",
  filterPrescriptions: "Filtrar las recetas",
  sortOrders: "Ordenar los pedidos",
  filterOrders: "Filtrar los pedidos por fechas",
};

/**
 * The caller picks both the noun and the template by count: 1 gives "1 receta está lista para
 * resurtir" and 3 gives "3 recetas están listas para resurtir". Mixing singular and plural keys
 * breaks the agreement. The tab accessibility labels have their positions written in, "1 de 2" and
 * "2 de 2", so reordering or adding tabs means editing them. In noResults, single quotes let the
 * text hold double quotes around the search term.
 */
export const prescriptions: typeof en.prescriptions = {
  coldPack: "Se envía con un paquete frío",
  prescriptionsCount: {
    changeTheFilter: "Cambie el filtro de fechas si busca una receta más antigua.",
    // Empty: the labels of the date filters already say "los últimos".
    last: "",
    nonActionableCount: "%1 %2 en %3 %4",
    noRefillsAvailable: "No hay resurtidos disponibles.",
    prescription: "receta",
    prescriptions: "recetas",
    prescriptionsInThe: "%1 %2 en %3.",
    prescriptionsInTheLast: "%1 %2 en %3.",
    readyForRefill: "%1 %2 están listas para resurtir",
    readyForRefillSingle: "%1 %2 está lista para resurtir",
    readyForRenewal: "%1 %2 están listas para renovar",
    readyForRenewalSingle: "%1 %2 está lista para renovar",
    total: "en total",
    youHave0Prescriptions: "0 recetas en %1.",
  },
  sort: "Ordenar",
  filter: "Filtrar",
  navigator: {
    accessibilityLabels: {
      actionableTabHeader: "CorvantixRx, 1 de 2",
      nonActionableTabHeader: "Otras, 2 de 2",
    },
    actionableTabHeader: "CorvantixRx",
    nonActionableTabHeader: "Otras",
    prescriptions: "Todas las recetas",
    reviewOrder: "Revise su pedido",
  },
  addAlltoCart: "Agregar todas al carrito",
  removeAlltoCart: "Quitar todas del carrito",
  viewCart: "Ver el carrito",
  buttons: {
    reset: "Restablecer",
    apply: "Aplicar",
  },
  notEligiblePopUp: {
    popUpHeader: "Lo sentimos. No puede resurtir esta receta en línea.",
    content: "Para resurtir esta receta de especialidad, llame a Servicios para Miembros al %1 (TTY 711)",
    primayButtonText: "Llamar ahora",
    secondaryButton: "Cancelar",
  },
  prescriptionStatus: "Estado de la receta",
  sortBy: "Ordenar por",
  filterBy: "Filtrar por",
  sorters: {
    lastFilled: "Último surtido",
    medicationName: "Nombre del medicamento",
    fulfilledBy: "Surtida por",
    prescriber: "Médico",
    readyForRefill: "Lista para resurtir",
  },
  noResults: '0 resultados para "%1"',
  tryAgainText: "Revise la ortografía o intente otra búsqueda.",
  noPrescriptions: "No tiene recetas.",
};

export const actionablePrescriptionItem: typeof en.actionablePrescriptionItem = {
  header: "Sus recetas",
};

/**
 * The description sends members to the other list for CorvantixRx prescriptions, so its wording
 * relies on the two lists staying separate.
 */
export const nonActionablePrescriptionItem: typeof en.nonActionablePrescriptionItem = {
  description:
    "Las recetas de CorvantixRx están en su propia lista y puede administrarlas en esta aplicación. Aquí están las de otras farmacias.",
  header: "Sus recetas de otras farmacias",
};

/**
 * medicaidQuantity.value has a space on each side of %1 so the number stands apart from the text
 * around it.
 */
export const prescriptionDetails: typeof en.prescriptionDetails = {
  medicaidLastFiledDate: {
    title: "Último surtido:",
  },
  medicaidExpirationDate: {
    title: "Fecha de vencimiento:",
  },
  medicaidNdcDetail: {
    title: "Número NDC: ",
  },
  medicaidQuantity: {
    title: "Cantidad:",
    value: " %1 ",
  },
  prescribedBy: {
    title: "Recetada por: ",
  },
};

/**
 * lastSixMonths and sixMonths share one wording, as do the twelve-month pair, so both keys of a
 * pair need the same edit. The list mixes time ranges with prescription states such as inactive
 * and requiresRenewal.
 */
export const prescriptionsDefaultFilters: typeof en.prescriptionsDefaultFilters = {
  last30Days: "Los últimos 30 días",
  last90Days: "Los últimos 90 días",
  lastSixMonths: "Los últimos 6 meses",
  lastTwelveMonths: "Los últimos 12 meses",
  sixMonths: "Los últimos 6 meses",
  twelveMonths: "Los últimos 12 meses",
  pastYear: "El año pasado",
  inactive: "Inactiva",
  requiresRenewal: "Requiere renovación",
  readyForRefill: "Lista para resurtir",
  ytd: "Este año",
};

/**
 * Singular and plural have separate keys, chosen by the caller: 1 gives "1 receta lista para
 * resurtir" and 4 gives "4 recetas listas para resurtir". secondaryBodyCopy splits a count by
 * type, so 3 pharmacy and 1 specialty give "3 de farmacia y 1 de especialidad." The accessibility
 * labels put the item in %1, which lets a screen reader tell apart buttons that otherwise read the
 * same.
 */
export const rapidRefill: typeof en.rapidRefill = {
  details: {
    addAllToCart: "Agregar todas al carrito",
    checkout: "Finalizar pedido",
    estimatedCopay: "Copago estimado: ",
    prescriptionItem: {
      accessibilityLabels: {
        addToCart: "Agregar %1 al carrito",
        removeFromCart: "Quitar %1 del carrito",
      },
      added: "Agregada",
      addToCart: "Agregar al carrito",
      notEligible: "No se puede resurtir en línea",
      requiresRenewal: "Pedir renovación",
      requiresRenewalNote: "Requiere renovación",
      specialtyDrug: "Medicamento de especialidad",
    },
    prescriptionSelected: "%1 seleccionada",
    prescriptionsSelected: "%1 seleccionadas",
    refillsRemaining: "Resurtidos restantes: ",
    removeAllFromCart: "Quitar todas del carrito",
    totalCopay: "Copago total: ",
  },
  primaryBodyCopySingle: "Tiene %1 receta lista para resurtir",
  primaryBodyCopyMultiple: "Tiene %1 recetas listas para resurtir",
  prompt: {
    prescriptionsReadySingle: "%1 receta lista para resurtir",
    prescriptionsReadyMultiple: "%1 recetas listas para resurtir",
    primaryButtonText: "Ver los resurtidos",
  },
  secondaryBodyCopy: "%1 de farmacia y %2 de especialidad.",
  title: "Resurtido rápido",
};
