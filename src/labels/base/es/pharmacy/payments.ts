/*
 * Supplies Spanish text for paying pharmacy balances: an entry screen with recent payments,
 * payment screens for the general and specialty accounts, and the confirmation. Several warnings
 * explain delays, since a payment is sent first and processed later, and the balance shown does
 * not change until then. Some sentences are assembled from pieces, so final spaces and periods
 * belong to the text.
 */
import type * as en from "../../en/pharmacy/payments";

/**
 * someEnrolled is for several members: 1 and 3 give "1 de 3 inscritos". The plain "Inscrito" and
 * "No inscrito" occur both inside automaticPaymentSection and at the top level, so a wording
 * change has to be made twice. paidOn ends in "el" because a date follows it.
 */
export const makePayment: typeof en.makePayment = {
  automaticPaymentSection: {
    enrolled: "Inscrito",
    notEnrolled: "No inscrito",
    setup: "Configurar",
    someEnrolled: "%1 de %2 inscritos",
    title: "Pagos automáticos",
    viewSettings: "Ver la configuración",
  },
  enrolled: "Inscrito",
  makePaymentCard: {
    content: {
      pharmacyText: "Farmacia:",
      specialtyText: "Especialidad:",
      automaticPaymentText: "Pagos automáticos:",
    },
    footer: {
      footerAccessibilityLabel: "Ver los pagos",
      text: "Ver los pagos",
    },
    title: "Hacer un pago",
  },
  mostRecentPayments: {
    noRecentPayments: "No hay pagos recientes",
    paidOn: "pagado el",
    title: "Pago más reciente",
    viewPaymentHistory: "Ver el historial de pagos",
  },
  navigator: {
    accountBalance: "Saldo de la cuenta",
    orderDetails: "Detalles del pedido",
    paymentConfirmation: "Confirmación del pago",
    paymentHistory: "Historial de pagos y actividad",
    paymentMethods: "Métodos de pago de farmacia",
  },
  notEnrolled: "No inscrito",
  pharmacyAccountBalance: {
    payNow: "Pagar ahora",
  },
};

/**
 * The disclaimer quotes the button “Enviar el pago”, so it must change together with
 * primaryButtonText. Its curly quotes need no escaping inside the string.
 */
export const payNow: typeof en.payNow = {
  amountDue: "Monto a pagar",
  disclaimer:
    "Al seleccionar “Enviar el pago” abajo, reconozco que el monto a pagar quizás no incluya pedidos que no se han enviado, que todavía esperan el pago del seguro o que se enviaron a una agencia de cobros externa. Los pagos se procesarán al día siguiente.",
  managePaymentMethodLink: "Administrar sus métodos de pago de farmacia",
  noPayment: "No tiene que hacer un pago en este momento.",
  paymentActivity: "Ver el historial de pagos y actividad",
  paymentAmount: "Monto del pago",
  payPharmacyAccount: "Pagar la cuenta de farmacia",
  primaryButtonText: "Enviar el pago",
  textLinkText: "Cancelar",
  tooltip: "El monto no incluye artículos sin enviar ni medicamentos de distribución limitada surtidos en otro lugar.",
};

/**
 * minimumPaymentText states the rule in words: a current balance of $90 gives "Mínimo $30 (un
 * tercio del saldo actual)". The fraction is fixed in the text, so it must match the calculation
 * that supplies %1. pendingPaymentContent.subtitle ends in a space and tty.text ends in a period
 * because the two read as one sentence. screenAlert is a plain string here, while
 * manageAutoSpecialty wraps its alert in an object with a text key.
 */
export const specialtyPayNow: typeof en.specialtyPayNow = {
  amountDue: {
    sectionLabel: "Saldo actual",
  },
  automaticPayments: {
    manageAutoSpecialty: "Configurar",
    subTitle: "Puede programar un pago para un día específico del mes, por el saldo total o por una parte.",
    title: "Pagos automáticos",
  },
  errors: {
    invalidMinimumPaymentAmount: "El pago mínimo es %1. Escriba un monto válido.",
    invalidPaymentAmount: "Escriba un monto válido para pagar",
  },
  memberContent: {
    member: "Miembro:",
    title: "Pagar la cuenta de especialidad",
  },
  noPaymentContent: {
    text: "No tiene que hacer un pago en este momento.",
  },
  paymentAlert: {
    screenAlert: "Si hizo un pago en las últimas 48 horas, espere a que se procese antes de hacer otro.",
  },
  paymentSection: {
    managePaymentMethodText: "Administrar sus métodos de pago de especialidad",
  },
  payPartialBalance: {
    minimumPaymentText: "Mínimo %1 (un tercio del saldo actual)",
  },
  pendingPaymentContent: {
    subtitle: "Si necesita ayuda, llámenos al %1 ",
    title: "No se puede hacer un pago en este momento.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711).",
    },
  },
  primaryButtonText: "Enviar el pago",
  radioButtonContainer: {
    radioButtonGroup: {
      accessibilityLabel: "Seleccione un monto para pagar",
      items: {
        otherAmount: "Otro monto",
        totalBalance: "Saldo total",
      },
    },
    title: "Seleccione un monto para pagar",
  },
  textLinkText: "Cancelar",
};

/**
 * The tooltip repeats the one in payNow word for word. The memberPayments text sets the condition
 * that every member needs a registered payment method before specialty prescriptions can be
 * ordered.
 */
export const specialtyPayNowMultipleMembers: typeof en.specialtyPayNowMultipleMembers = {
  tooltip: "El monto no incluye artículos sin enviar ni medicamentos de distribución limitada surtidos en otro lugar.",
  memberContent: {
    balance: "Saldo:",
    title: "Pagar la cuenta de especialidad",
  },
  memberPayments: {
    content: "Para pedir recetas de especialidad, cada miembro debe tener un método de pago registrado.",
    title: "Administrar los pagos de los miembros",
  },
};

/**
 * The confirmation means the payment was received, not that it has cleared: currentBalances warns
 * that the total stays the same until processing ends. After paying $50 of a $120 balance, a user
 * may therefore still see $120. pbm and specialty pick the account wording. A bank account is
 * described by "Cuenta %1" and a card by its expiration, so each method needs its own group.
 */
export const paymentConfirmation: typeof en.paymentConfirmation = {
  accountBalance: {
    header: {
      pbm: "Saldo de la cuenta de farmacia:",
      specialty: "Saldo de la cuenta de farmacia de especialidad:",
    },
    makePayment: "Hacer un pago para esta cuenta",
  },
  amountPaid: {
    subTitle: "Monto pagado",
    title: {
      pbm: "Cuenta de farmacia",
      specialty: "Cuenta de farmacia de especialidad",
    },
  },
  currentBalances: {
    text: "Su saldo total no se actualizará hasta que se procese el pago.",
    title: "Saldos actuales",
  },
  paymentBankAccount: {
    account: "Cuenta %1",
    paymentMethod: "Método de pago",
  },
  paymentConfirmationTitle: "¡Gracias por su pago!",
  paymentCreditCard: {
    expires: "Vence %1",
    paymentMethod: "Método de pago",
  },
  primaryButtonText: "Volver al inicio",
  renderMemberAccountBalance: {
    textLink: {
      paymentSent: "Pago enviado",
      payNow: "Pagar ahora",
    },
  },
  subtitle:
    "Estamos procesando su pago. Le enviaremos una confirmación por el medio que eligió en su perfil. El pago puede tardar unos días hábiles en procesarse.",
};
