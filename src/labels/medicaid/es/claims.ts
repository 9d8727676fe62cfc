/*
 * Supplies the Spanish text for listing, sorting, filtering and reading claims. The English object
 * is imported as a type only, so it adds nothing at run time but makes the compiler reject a
 * missing or misnamed key. That check covers shape and not wording: a dropped %1 still compiles,
 * and the value meant for it would then have nowhere to go. Adding a label therefore means
 * changing the English and Spanish objects together.
 */
import type { claims as en } from "../en/claims";

/**
 * Periods are worded to sit inside a sentence: defaultText placed in inTheLast gives "Periodo: los
 * últimos 6 meses", and it fits zeroClaims the same way. In supplyInfo the order matters, so 60
 * and 30 give "60 para 30 días". Counts have separate singular and plural keys, as in "1
 * reclamación médica" and "4 reclamaciones médicas", and the caller picks one. Status words are
 * feminine to agree with "reclamación", and they appear under both details.status and
 * statusFilters, so keep the two in step. Labels such as "Reclamación n.º " end in a space because
 * a value follows.
 */
export const claims: typeof en = {
  badge: {
    pharmacy: "FARMACIA",
    medical: "MÉDICA",
  },
  defaultText: "los últimos 6 meses",
  details: {
    drugInfo: {
      supply: "Suministro",
      supplyInfo: "%1 para %2 días",
      refills: "Resurtidos",
      refillsInfo: "%1 antes del %2",
      rx: "N.º de receta",
    },
    network: {
      inNetwork: "Dentro de la red",
      outOfNetwork: "Fuera de la red",
    },
    billingInfo: {
      allowedByPlan: "Permitido por el plan",
      averageRetailPrice: "Precio promedio de venta",
      amountNotCovered: "Monto no cubierto",
      amountPlanPaid: "Monto que pagó el plan",
      appliedTowardsDeductible: "Aplicado al deducible",
      billing: "FACTURACIÓN",
      billed: "Facturado",
      copay: "Copago",
      coinsurance: "Coseguro",
      deductible: "Deducible",
      notAllowedByPlan: "No permitido por el plan",
      ourDiscountedPrice: "Nuestro precio con descuento",
      planPays: "El plan paga",
      planSavings: "Ahorro del plan",
      youPay: "Usted paga",
      yourResponsibility: "Lo que le corresponde pagar",
      total: "Total",
    },
    providedTo: {
      claimNumber: "Número de reclamación:",
      on: "Fecha del servicio:",
      prescribedBy: "Recetado por:",
    },
    status: {
      approved: "Aprobada",
      pending: "Pendiente",
      denied: "Denegada",
    },
  },
  inTheLast: "Periodo: %1",
  navigator: {
    medicalClaims: "Reclamaciones médicas",
    pharmacyClaims: "Reclamaciones de farmacia",
    claim: "Reclamación n.º ",
  },
  claimSort: {
    title: "Ordenar",
    medicalClaimsTitle: "Ordenar las reclamaciones médicas",
    pharmacyClaimsTitle: "Ordenar las reclamaciones de farmacia",
    sorters: {
      mostRecent: "Más recientes",
      oldest: "Más antiguas",
    },
  },
  claimFilter: {
    medicalClaimsTitle: "Filtrar las reclamaciones médicas",
    pharmacyClaimsTitle: "Filtrar las reclamaciones de farmacia",
    pharmacyClaimsFilterTitle: "Filtrar por fechas",
    filters: {
      dateRange: "Fechas",
      status: "Estado",
      statusFilters: {
        approved: "Aprobada",
        pending: "Pendiente",
        denied: "Denegada",
      },
    },
  },
  noClaims: {
    zeroClaims:
      "Tiene 0 reclamaciones en este periodo: %1. Cambie el filtro de fechas si busca una reclamación más antigua.",
    noClaimsHeader: "¿No ve su reclamación?",
    noClaimsText:
      "Las reclamaciones nuevas pueden tardar unas semanas en aparecer. Si todavía no ve la suya, llámenos.",
  },
  landingPage: {
    heading: "Reclamaciones",
    screenTitle: "¿Qué tipo de reclamación?",
    subheading: "Seleccione el tipo de reclamación.",
    medicalClaim: "Reclamaciones médicas",
    pharmacyClaim: "Reclamaciones de farmacia",
  },
  medicaidClaimDetails: {
    on: "el ",
  },
  medicalClaimsLength: {
    medicalClaims: "%1 reclamaciones médicas",
    medicalClaim: "%1 reclamación médica",
    pharmacyClaims: "%1 reclamaciones de farmacia",
    pharmacyClaim: "%1 reclamación de farmacia",
  },
  status: {
    Description: {
      approved: "Terminamos de revisar esta reclamación y la aprobamos según su plan.",
      pending:
        "Recibimos esta reclamación, pero todavía la estamos revisando. Los detalles aún no están disponibles. Por lo general, el trámite tarda 30 días.",
      denied:
        "Las razones más comunes son que recibimos la misma reclamación dos veces o que su plan no cubre el servicio.",
    },
    question: "¿Qué significa %1?",
  },
};
