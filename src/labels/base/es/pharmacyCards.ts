/*
 * Keeps the Spanish text for the small cards that sum up one part of an order or prescription:
 * delivery date, payment, prescriber, price, address and pharmacy transfer. Most of them pair a
 * value with a way to change it, or with a message for when there is none.
 */
import type * as en from "../en/pharmacyCards";

export const deliveryDateCard: typeof en.deliveryDateCard = {
  datePicker: {
    accessibilityLabel: "Elija una fecha de entrega",
    placeholder: "Seleccione una fecha",
    title: "Seleccione una fecha",
  },
  textContent: {
    subText: "Seleccione una fecha de entrega para sus recetas de especialidad.",
  },
  title: "Fecha de entrega",
};

/**
 * The messages for missing payment are not synonyms: noPaymentMethod means nothing is registered,
 * while noDefaultPayment and noPrimaryMethod say only that none holds that role.
 * paymentNotNecessary is no error at all.
 */
export const paymentCard: typeof en.paymentCard = {
  expired: "Venció",
  expires: "Vence",
  expiredCard: "Su tarjeta venció. Actualícela.",
  footer: {
    accessibilityHint: "Agregue o seleccione un método de pago nuevo",
    accessibilityLabel: "Cambiar el método de pago",
    addPayment: "Agregar un método de pago",
    changePayment: "Cambiar",
  },
  noDefaultPayment: "No tiene un método de pago predeterminado registrado.",
  noPaymentMethod: "No tiene un método de pago registrado.",
  noPrimaryMethod: "No tiene un método de pago principal registrado.",
  paymentNotNecessary: "No tiene que pagar por este pedido.",
  title: "Método de pago",
  changePaymentMethod: "Cambiar el método de pago",
  checkingAccount: "Cuenta de cheques",
  noAccountType: "Ninguna",
  savingsAccount: "Cuenta de ahorros",
};

export const prescriberCard: typeof en.prescriberCard = {
  change: "Cambiar",
  noPrescriberSelected: "No ha seleccionado un médico",
  select: "Seleccionar",
  title: "Médico que aprueba la receta",
};

/**
 * NotCovered starts with a capital and covered does not; property names are case-sensitive, so
 * both must be used exactly as written. The parentheses belong to the strings: "$20" in
 * employerCost gives "($20 cubierto por el plan)", and a caller that adds its own would double
 * them.
 */
export const prescriptionPricingCard: typeof en.prescriptionPricingCard = {
  brandPrescriptionType: "De marca",
  coverageStatus: {
    alternativeCoverageStatus: "(%1)",
    employerCost: "(%1 cubierto por el plan)",
    NotCovered: "No cubierto",
    covered: "Cubierto",
  },
  genericPrescriptionType: "Genérico",
  drugNotAvailable: "Precio no disponible",
  prescriptionLinks: {
    beAdvisedTextLink: "Tenga en cuenta",
    costDetailsTextLink: "Detalles del costo",
  },
  pricing: {
    memberCostTitle: "Su costo",
    standardDrugPricingUnavaliable: "Precio no disponible",
  },
  requestPrescriptionButton: "Pedir una receta nueva",
  requestANewPrescriptionAlert:
    "No se puede pedir en línea una receta nueva para este medicamento. Pídale una receta nueva a su médico o seleccione otro medicamento",
};

export const shippingCard: typeof en.shippingCard = {
  shippingCardFooter: {
    add: "Agregar una dirección",
    change: "Cambiar",
  },
  shippingCardNoAddress: "No tiene una dirección registrada.",
};

export const transferPharmacyCard: typeof en.transferPharmacyCard = {
  transferPharmacyFooter: {
    change: "Cambiar",
  },
  title: {
    from: "Transferir de",
    to: "Transferir a",
  },
};
