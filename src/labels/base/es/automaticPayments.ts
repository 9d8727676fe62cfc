/*
 * Provides Spanish text for enrolling in automatic payments, leaving them and viewing payment
 * history. The English module is imported as a type-only namespace because three of its exports
 * are needed; each constant below is then checked against the export of the same name.
 */
import type * as en from "../en/automaticPayments";

/**
 * The disclaimer explains that charging stops from today and offers two ways forward, so it has to
 * stay consistent with the "Configurar" action beside it. "Miembro:" has no trailing space, so the
 * name needs a separator.
 */
export const automaticPaymentsDisabled: typeof en.automaticPaymentsDisabled = {
  youHaveUnenrolled: "Canceló su inscripción en los pagos automáticos.",
  unerolledDisclaimer:
    "A partir de hoy no le cobraremos automáticamente su saldo de especialidad. Puede volver a configurar los pagos automáticos o hacer un pago único.",
  member: "Miembro:",
  status: "Estado: No inscrito",
  setUp: "Configurar",
  setUpAdditionalMembers: "Configurar pagos automáticos para otros miembros",
  returnToHome: "Volver al inicio",
};

/**
 * The empty-history title replaces the normal one when there is nothing to list; both state the
 * twelve-month window, so a change to that period must be made in both.
 */
export const payAccountBalance: typeof en.payAccountBalance = {
  paymentHistory: {
    noPaymentHistoryTitle: "No tiene actividad ni pagos en los últimos 12 meses.",
    order: "N.º de pedido:",
    specialty: "Especialidad",
    title: "Su actividad en los últimos 12 meses.",
    viewOrder: "Ver el pedido",
  },
};

/**
 * The four chargeDisclaimers cover a fixed day or order processing, each with or without a limit,
 * and the markers shift between them. With a limit of $50 and day 15, withDateWithPayAmount takes
 * the amount as %1 and the day as %2, giving "hasta $50 el 15 de cada mes"; withDateNoPayAmount
 * takes the day as %1. Passing the same argument list to both would print the amount as the day.
 */
export const setUpAutomaticPayments: typeof en.setUpAutomaticPayments = {
  cancelEnrollmentDialogContent: {
    body: "¿Seguro que quiere cancelar su inscripción en los pagos automáticos?",
    primaryText: "Sí, cancelar la inscripción",
    secondaryText: "Regresar",
  },
  header: {
    member: "Miembro:",
    statusEnrolled: "Estado: Inscrito",
    cancelEnrollment: "Cancelar la inscripción",
  },
  body: {
    automaticPaymentSettings: "Configuración de pagos automáticos",
    checkingAccount: "Cuenta de cheques",
    expires: "Vence",
    paymentMethod: "Método de pago",
  },
  chargeDisclaimers: {
    withDateWithPayAmount: "Cobrarme el saldo total hasta %1 el %2 de cada mes",
    withDateNoPayAmount: "Cobrarme el saldo total el %1 de cada mes",
    immediateWithPayAmount: "Cobrarme el saldo total hasta %1 el día en que se procese un pedido de especialidad",
    immediateNoPayAmount: "Cobrarme el saldo total el día en que se procese un pedido de especialidad",
  },
  footer: {
    done: "Hecho",
    changeSettings: "Cambiar la configuración",
  },
};
