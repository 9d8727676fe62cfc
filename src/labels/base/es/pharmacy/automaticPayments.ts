/*
 * Supplies Spanish text for setting up automatic payments on a specialty pharmacy balance: amount
 * and limit, choice of payment date, then the confirmation. The same schedule is worded
 * differently in each export, as a standalone label in some places and as a sentence fragment in
 * others, so capital letters matter when editing.
 */
import type * as en from "../../en/pharmacy/automaticPayments";

/**
 * The limit caps the charge. By the moreInfo text, a limit of $100 and a balance of $130 means
 * $100 is charged and the member is called about the other $30. With 15 as %1, the date list entry
 * reads "El 15 de cada mes".
 */
export const manageAutoSpecialty: typeof en.manageAutoSpecialty = {
  dateList: {
    everyNthOfTheMonth: "El %1 de cada mes",
  },
  errors: {
    invalidMinimumPaymentAmount: "El pago mínimo es %1. Escriba un monto válido.",
    invalidPaymentAmount: "Escriba un monto válido para pagar",
  },
  memberInfo: {
    enrolled: "Inscrito",
    member: "Miembro:",
    notEnrolled: "No inscrito",
    status: "Estado:",
  },
  moreInfo:
    "Si su saldo es mayor que este límite, le cobraremos este monto y luego le llamaremos para resolver la diferencia.",
  paymentAlert: {
    screenAlert: {
      text: "Si hizo un pago en las últimas 48 horas, espere a que se procese antes de configurar pagos automáticos.",
    },
  },
  paymentInfo: {
    header: "Monto del pago",
    paymentLimit: "Límite de pago",
    subHeader: "Cobrarme el saldo total",
  },
  paymentLinksSection: {
    paymentHistoryLink: {
      textLink: "Ver el historial de pagos y actividad",
    },
  },
  pendingPaymentContent: {
    content: {
      helpText: "Si necesita ayuda, llame al número de Servicios para Miembros que está en su tarjeta de ID.",
      paymentProcessing:
        "Todavía se está procesando un pago, así que no se pueden configurar pagos automáticos en este momento.",
    },
  },
  primaryButtonText: "Aceptar e inscribirse",
  textLinkText: "Cancelar",
};

/**
 * "Pago inmediato" does not mean today: the accompanying text says the charge falls on the day a
 * specialty order is processed. That sentence appears both as the radio group's accessibility
 * label and as visible subText, so edit the two together.
 */
export const selectDate: typeof en.selectDate = {
  activeBalanceDue: {
    subTitle: "El %1 de cada mes",
    title: "Fecha de pago",
  },
  datePicker: {
    accessibilityLabel: "Selector de fecha",
  },
  datePickerModal: {
    header: {
      leftText: "Cancelar",
      middleText: "Seleccione la fecha de pago",
    },
    initialItem: "Seleccione la fecha de pago",
  },
  noBalanceBankAccount: {
    title: "Seleccione la fecha de pago",
    subtitle: "Cada mes, el mismo día",
  },
  paymentDate: {
    radioButtonGroup: {
      accessibilityLabel: "Se le cobrará el día en que se procese un pedido de especialidad.",
      items: {
        immediatePayment: "Pago inmediato",
        monthly: "Cada mes, el mismo día",
      },
      title: "Seleccione la fecha de pago",
    },
  },
  radioButtonDetails: {
    subText: "Se le cobrará el día en que se procese un pedido de especialidad.",
  },
};

/**
 * everyNthOfTheMonth and specialtyOrderDate start in lower case so they can continue a sentence.
 * For example, chargeBalanceLimitImmediate with $200 and specialtyOrderDate reads "Cobrarme el
 * saldo total hasta $200 el día en que se procese un pedido de especialidad".
 */
export const automaticPaymentsEnabledSpecialty: typeof en.automaticPaymentsEnabledSpecialty = {
  enrollmentInfo: {
    chargeBalanceLimit: "Cobrarme el saldo total hasta %1",
    chargeBalanceLimitImmediate: "Cobrarme el saldo total hasta %1 %2",
    chargeFullBalance: "Cobrarme el saldo total",
    chargeMe: "Cobrarme %1",
    everyNthOfTheMonth: "cada mes, el %1",
    expirationDate: "Vence %1",
    firstPaymentDate: "Fecha del primer pago: %1",
    paymentMethod: "Método de pago",
    specialtyOrderDate: "el día en que se procese un pedido de especialidad",
    title: "Configuración de pagos automáticos",
  },
  formView: {
    primaryButtonText: "Volver al inicio",
  },
  memberInfo: {
    memberName: "Miembro: %1",
  },
  setUpAdditionalMembers: {
    textLink: "Configurar pagos automáticos para otros miembros",
  },
  successContent: {
    subTitle: "Ya tiene pagos automáticos para el saldo de su cuenta de farmacia de especialidad.",
    title: "¡Listo!",
  },
};
