/*
 * Provides the Spanish text for the claims area: the list and its search, the claim details, the
 * prescription behind a claim, and the explanation of billing terms. The labels are plain strings
 * in one nested object, grouped by the part of the screen that shows them. Several phrases occur
 * in more than one group, because each group carries its own copy instead of sharing a constant. A
 * term changed in one place therefore has to be changed in its copies, or the same amount will go
 * by two names.
 */
import type { claims as en } from "../en/claims";

/**
 * The savings formula subtracts what the member pays from the average retail price: 100 less 20
 * gives savings of 80. Its accessible twin spells the dash out as "menos" so that it can be read
 * aloud. In numberOfClaims the strings nest: claimsText with 3 gives "3 reclamaciones", and text
 * then reads "Tiene 3 reclamaciones en los últimos 12 meses." claimText is the singular form.
 * viewTerms.text ends in a space because the link title follows it. The \n in noClaims.text forces
 * a line break, while subText is the same advice without one.
 */
export const claims: typeof en = {
  billedDetails: {
    accessibilityLabel: "Ver los términos",
    averagePrice: "Precio promedio de venta:",
    clientPayAmount: "El seguro paga:",
    discountedPrice: "Nuestro precio con descuento:",
    payAmount: "Lo que le corresponde pagar:",
    planSavings: "Ahorro del plan:",
    planSavingsCalculation: "(Precio promedio de venta – lo que le corresponde pagar = ahorro del plan)",
    planSavingsCalculationAccessible: "Precio promedio de venta menos lo que le corresponde pagar = ahorro del plan",
    title: "Detalles de facturación",
    viewTerms: {
      linkTitle: "Ver los términos",
      text: "¿Necesita ayuda con los términos de facturación? ",
    },
  },
  billingTerms: {
    discountedPrice: {
      title: "Nuestro precio con descuento",
      text: "El precio que negociamos para los miembros de CorvantixRx.",
    },
    headerTitle: "Términos de facturación",
    insurancePays: {
      title: "El seguro paga",
      text: "Lo que su plan le pagó a la farmacia.",
    },
    planSavings: {
      title: "Ahorro del plan",
      text: "Lo que ahorró como miembro de CorvantixRx, porque negociamos mejores precios de los medicamentos.",
    },
    retailPrice: {
      title: "Precio promedio de venta",
      text: "Lo que se paga en promedio en la farmacia sin un beneficio de farmacia.",
    },
    yourResponsibility: {
      title: "Lo que le corresponde pagar",
      text: "Lo que usted debe después de los descuentos, los ahorros y lo que pagó su plan.",
    },
  },
  claimDetails: {
    claimsContainer: {
      dateOfBirth: "Fecha de nacimiento: %1",
      forName: "Para: %1",
      payAmount: "Lo que le corresponde pagar:",
      providedBy: "Proveedor:",
      status: "Estado:",
    },
    subText: "Su plan cubre esta reclamación. Es posible que usted tenga que pagar una parte del costo.",
    text: "¿Qué significa una reclamación aprobada?",
    title: "Detalles de la reclamación",
  },
  claimDetailsExpanded: {
    claimNumber: "Número de reclamación",
    inNetwork: "Dentro de la red",
    network: "Red",
    outNetwork: "Fuera de la red",
    providedBy: "Proveedor",
  },
  claimSearchBar: {
    search: "Buscar",
  },
  claimStatusItem: {
    contentContainer: {
      dateOfBirth: "Fecha de nacimiento: %1",
      for: "Para: %1",
      payAmount: "Lo que le corresponde pagar:",
      providedBy: "Proveedor:",
      status: "Estado:",
    },
    iconContainer: {
      accessibilityLabel: "Ver los detalles de la reclamación",
    },
  },
  content: {
    claimTitle: "Total de reclamaciones cubiertas",
    yearToDate: "Este año, desde el",
  },
  disclaimer: {
    content: "Por las reglas de privacidad de HIPAA, es posible que algunas recetas no aparezcan en esta página.",
  },
  navigator: {
    claimDetails: "Detalles de la reclamación",
    claimsCovered: "Total de reclamaciones cubiertas",
  },
  noClaims: {
    header: "¿No encontró reclamaciones?",
    mainText: "¿No encuentra su reclamación?",
    subText: "Pruebe con un periodo más largo.",
    text: "Pruebe con un periodo más largo para \nbuscar reclamaciones más antiguas.",
  },
  numberOfClaims: {
    claimText: "%1 reclamación",
    claimsText: "%1 reclamaciones",
    defaultText: "12 meses",
    mainText: "¿Busca una reclamación?",
    subText: "Busque por el nombre del medicamento o el número de reclamación, o use los filtros.",
    text: "Tiene %1 en los últimos %2.",
  },
  prescription: {
    accessibilityLabel: "¿Administrar sus resurtidos?",
    daySupply: "Días de suministro",
    manageRefill: "Administrar sus resurtidos",
    medicine: "Medicamento",
    prescribedBy: "Recetada por",
    refillLeft: "Resurtidos restantes",
    rxNumber: "Número de receta",
    title: "Detalles de la receta",
    quantity: "Cantidad",
  },
  totalClaimsCovered: {
    clientPayAmount: "El seguro paga:",
    payAmount: "Lo que le corresponde pagar:",
    totalClaims: {
      claimTitle: "Total de reclamaciones cubiertas",
      yearToDate: "Este año, desde el",
    },
  },
};
