/*
 * Supplies the Spanish text for the order list, its filters and search, and the order details.
 * Each export is typed against its English namesake, which guards the keys but not the %1 and %2
 * slots inside the strings. Sentences are built by combining pieces from different keys, so a
 * rewording has to be checked in the sentence it ends up in.
 */
import type * as en from "../../en/pharmacy/orders";

export const orders: typeof en.orders = {
  navigator: {
    orderDetails: "Detalle del pedido",
    pharmacyDetails: "Detalle de la farmacia",
  },
};

/**
 * Each range has two wordings under the same key: orderFilter stands alone as an option, while
 * orderRange carries an article so it reads inside a sentence. With sixMonths, noOrders becomes
 * "Tiene 0 pedidos en los últimos 6 meses." Slots shift in ordersSearch: noResultsFound takes the
 * search text as %1, but the other two take the count as %1 and the search text as %2, as in '3
 * resultados para "abc"'.
 */
export const checkOrderStatus: typeof en.checkOrderStatus = {
  orderCount: {
    noOrders: "Tiene 0 pedidos en %1. Cambie el filtro de fechas si busca un pedido más antiguo.",
    noOrdersInYear: "Tiene 0 pedidos en %1. Cambie el filtro de fechas si busca un pedido más antiguo.",
    ordersPlaced: {
      dateRange: "en %1",
      inYear: "en %1",
      order: "pedido",
      orders: "pedidos",
    },
    ordersSearch: {
      noResultsFound: 'No se encontraron resultados para "%1"',
      resultFound: '%1 resultado para "%2"',
      resultsFound: '%1 resultados para "%2"',
    },
  },
  title: "Sus pedidos",
  orderFilter: {
    last30Days: "Últimos 30 días",
    last90Days: "Últimos 90 días",
    sixMonths: "6 meses",
    twelveMonths: "12 meses",
    pastYear: "Año pasado",
    ytd: "En lo que va del año",
  },
  orderRange: {
    last30Days: "los últimos 30 días",
    last90Days: "los últimos 90 días",
    sixMonths: "los últimos 6 meses",
    twelveMonths: "los últimos 12 meses",
    pastYear: "el año pasado",
    ytd: "lo que va del año",
  },
  orderSort: {
    newestToOldest: "Más reciente primero",
    oldestToNewest: "Más antiguo primero",
    resetLabel: "Restablecer el orden",
  },
};

/**
 * prescriberName takes a name in two parts, so both slots need a value.
 */
export const orderStatusItem: typeof en.orderStatusItem = {
  contentContainer: {
    orderNumber: "Número de pedido: %1",
    prescriberName: "Médico: %1 %2",
    prescriptionCount: "Número de recetas: %1",
    prescriptionName: "Receta: %1 ",
    prescriptionNumber: "Número de receta: %1",
    trackShipment: "Rastrear el envío del pedido",
  },
};

/**
 * Labels ending in a colon and space are prefixes to which a value is joined directly. In
 * storeDetails, the unit is part of the text: 2.5 gives "2.5 mi", so the number must already be in
 * miles.
 */
export const orderDetails: typeof en.orderDetails = {
  medicaidCostSummary: {
    shipping: "Envío",
    subtotal: "Subtotal",
    title: "RESUMEN DE COSTOS",
    total: "Total",
  },
  medicaidGoBackToPharmacy: "Volver a Farmacia",
  medicaidScreenTitle: "Revise el detalle del pedido",
  orderContent: {
    for: "Para: ",
    medicaidLastUpdated: "Última actualización: ",
    medicaidNumberOfPrescriptions: "Número de recetas: ",
    medicaidOrderNumber: "Número de pedido: ",
    medicaidOrderTotal: "Total del pedido: ",
  },
  pickupDate: "Fecha de recogida: ",
  pickupDetails: "DETALLES PARA RECOGER",
  prescriptions: {
    title: "RECETAS INCLUIDAS",
  },
  shippingDetails: {
    title: "DETALLES DEL ENVÍO",
  },
  shippedOn: "Enviado el: ",
  specialtyDrug: "Medicamento de especialidad",
  specialtyDrugDescription:
    "Un medicamento de especialidad se usa para tratar problemas de salud crónicos o complejos y a menudo necesita más apoyo o un manejo especial",
  status: "Estado: ",
  storeLocation: "Ubicación de la tienda",
  storeDetails: {
    distance: "%1 mi",
    errorModal: {
      body: "Lo sentimos, no podemos mostrar los detalles de la tienda. Vuelva a intentarlo más tarde.",
      primaryButton: "OK",
      title: "Lo sentimos",
    },
    languages: "Idiomas: ",
    pharmacyFeatures: "SERVICIOS DE LA FARMACIA",
    title: "Detalles de la tienda",
    unableToOpenMap: "No se pudo abrir el mapa",
  },
  tracking: "Rastreo: ",
  trackShipment: "Rastrear el envío",
  trackingFooterAccessibilityHint: "Seleccionó Rastrear el envío",
  viewStoreDetailsFooterAccessibilityHint: "Ver los detalles de la tienda",
  viewStoreDetails: "Ver los detalles de la tienda",
};

/**
 * These labels also end in a space for the value that follows. The title "Dr." is already in
 * medicaidPrescriberTitle, so the name passed in must not repeat it.
 */
export const orderItem: typeof en.orderItem = {
  content: {
    medicaidOrderStatus: "Estado del pedido: ",
    medicaidPrescriberName: "Nombre del médico: ",
    medicaidPrescriberTitle: "Dr. %1 %2",
    medicaidRXNumber: "N.º de receta: ",
  },
  medicaidFulfillmentStatus: "Surtida por: ",
  paymentText: {
    estimatedCost: "Costo: ",
  },
};
