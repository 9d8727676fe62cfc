/*
 * Supplies the Spanish text for viewing, adding, editing and choosing payment methods for pharmacy
 * and specialty orders. The exports follow the steps of that task, from the summary card through
 * the card and bank account forms to the list of saved methods. Each is typed against its English
 * namesake, so keys must change in both languages together. The length limits quoted in error
 * messages are wording alone; the checks themselves belong to the forms, and the numbers here have
 * to agree with them.
 */
import type * as en from "../../en/pharmacy/paymentMethods";

/**
 * The pharmacy and specialty entries differ in just the order type they name, so a change to one
 * usually belongs in the other.
 */
export const paymentInformation: typeof en.paymentInformation = {
  pharmacy: {
    linkText: "Ver los métodos de pago de farmacia",
    sectionDescription:
      "Agregue tarjetas de crédito o cuentas bancarias, o cambie su método de pago preferido. Estos métodos de pago solo se usarán para pagar pedidos de farmacia.",
    title: "FARMACIA",
  },
  specialty: {
    linkText: "Ver los métodos de pago de especialidad",
    sectionDescription:
      "Agregue tarjetas de crédito o cuentas bancarias, o cambie su método de pago preferido. Estos métodos de pago solo se usarán para pagar pedidos de especialidad.",
    title: "ESPECIALIDAD",
  },
};

/**
 * paymentNotRequired and selectMethod describe different cases: nothing to pay, and no saved
 * method to pay with.
 */
export const paymentMethodCard: typeof en.paymentMethodCard = {
  footer: {
    addPayment: "Agregar o seleccionar un método de pago",
  },
  paymentNotRequired: "No tiene que pagar por este pedido",
  selectMethod: "No tiene un método de pago registrado. Agregue o seleccione uno.",
};

export const addPaymentMethod: typeof en.addPaymentMethod = {
  paymentTypes: {
    bankAccount: "Agregar un cheque electrónico",
    creditCard: "Agregar una tarjeta de débito o crédito",
  },
};

/**
 * scanFailed gives two ways on, checking the camera permission or typing the number, so the manual
 * field has to stay reachable after a failed scan.
 */
export const addCreditCardForm: typeof en.addCreditCardForm = {
  iconsHeader: "Aceptamos",
  subtitle: "Todos los campos son obligatorios.",
  title: "Agregue una tarjeta de débito o crédito",
  cardNumberInputLabel: "Escriba el número de la tarjeta de crédito",
  expirationDate: "Fecha de vencimiento",
  primaryButtonText: "Agregar tarjeta",
  monthLabel: "Mes",
  yearLabel: "Año",
  scanCard: "Escanear su tarjeta",
  scanFailed:
    "No pudimos leer su tarjeta. Revise que la aplicación tenga permiso para usar la cámara e inténtelo de nuevo, o escriba el número.",
  scanning: "Escaneando su tarjeta…",
};

/**
 * The companyNames keys are card type codes and must match the codes used for lookup; the values
 * are what the member reads. maskedCardNumber already holds the hidden groups, so %1 takes the
 * last four digits alone: 1234 gives "XXXX-XXXX-XXXX-1234". Passing a full number would put it on
 * screen.
 */
export const creditCardForm: typeof en.creditCardForm = {
  companyNames: {
    AMEX: "Amex",
    DISC: "Discover",
    MC: "Mastercard",
    VISA: "Visa",
  },
  creditCardError: {
    creditCardNumberFewDigits: "Escriba al menos 13 dígitos",
    creditCardNumberInvalid: "Escriba un número de tarjeta válido",
  },
  editCard: {
    cardDetails: {
      header: "DETALLES DE LA TARJETA",
      label: "Número de tarjeta",
      maskedCardNumber: "XXXX-XXXX-XXXX-%1",
    },
    content:
      "Si necesita ayuda o tiene preguntas, llame a nuestro centro de ayuda al %1 (TTY 711), de lunes a viernes, de 8 a.m. a 8 p.m., hora del Este",
    setPaymentPreferences: "ELIJA SUS PREFERENCIAS DE PAGO",
    title: "Edite %1",
    primaryButton: "Actualizar tarjeta",
  },
  selectDefaultContainer: {
    subTitle: "Use este método de pago como predeterminado para todos los pedidos de farmacia.",
    title: "Usar como método de pago predeterminado",
  },
  secondaryButtonText: "Cancelar",
};

/**
 * Each number has two errors: one quotes the length rule (4 to 17 characters for the account,
 * exactly 9 for the routing number) and the other asks for a valid value. By that rule an
 * 8-character routing number is too short and a 3-character account number is too.
 */
export const bankAccountForm: typeof en.bankAccountForm = {
  accountDetails: "DETALLES DE LA CUENTA",
  accountNumberInputLabel: "Número de cuenta",
  buttonContainer: {
    cancel: "Cancelar",
    save: "Agregar cuenta",
  },
  errors: {
    bankAccount: "Las cuentas bancarias deben tener entre 4 y 17 caracteres.",
    bankAccountMinimum: "Escriba un número de cuenta válido.",
    name: "Escriba un nombre válido.",
    routingNumber: "Los números de ruta bancaria deben tener exactamente 9 caracteres.",
    routingNumberMinimum: "Escriba un número de ruta bancaria válido.",
  },
  exampleCheck: {
    accountNumber: "Número de cuenta",
    routingNumber: "Número de ruta",
  },
  findRoutingNumber: "¿Cómo encuentro mi número de ruta bancaria?",
  firstNameInputLabel: "Nombre",
  lastNameInputLabel: "Apellido",
  routingNumberInputLabel: "Número de ruta bancaria",
  selectDefaultContainer: {
    text: "Use este método de pago como predeterminado para todos los pedidos de farmacia.",
    title: "Usar como método de pago predeterminado",
  },
  subtitle: "Todos los campos son obligatorios.",
  title: "Agregue un cheque electrónico",
};

/**
 * The help sentence is split around a phone number: content ends with a space, the number follows,
 * and notAnOptionTwo begins with a space. Joining the parts without trimming keeps the spacing
 * right. The successAlert entries separate adding a bank account, adding a card and updating a
 * card, so the caller picks by what was just done.
 */
export const changePaymentMethods: typeof en.changePaymentMethods = {
  default: "Predeterminado de farmacia",
  link: {
    label: "¿Necesita hacer un cambio?",
  },
  noPaymentMethods: {
    bank: "No tiene cheques electrónicos guardados.",
    card: "No tiene tarjetas de crédito o débito guardadas.",
  },
  overlayContent: {
    content:
      "La manera más fácil de hacer cambios es Agregar nuevo. Si no puede hacerlo así, o si necesita borrar un método de pago, llame a nuestro centro de ayuda al ",
    notAnOptionTwo: " (TTY 711), de lunes a viernes, de 8 a.m. a 8 p.m., hora del Este",
    title: "Cómo cambiar sus métodos de pago",
  },
  paymentMethodsContainer: {
    bankAccount: "CHEQUE ELECTRÓNICO",
    creditCard: "TARJETA DE DÉBITO O CRÉDITO",
  },
  selectablePaymentMethod: {
    pageTitle: "Seleccione un método de pago",
    saveButtonText: "Aplicar",
    resetButtonText: "Restablecer",
    subHeaderLabel: "Seleccione el método de pago para este pedido o agregue uno nuevo.",
  },
  subtitle: "Elija sus métodos de pago predeterminados para todos los pedidos de farmacia.",
  subtitleSpecialty: "Elija sus métodos de pago predeterminados para todos los pedidos de especialidad.",
  successAlert: {
    bankAccount: {
      message: "Agregó un cheque electrónico a su cuenta.",
    },
    creditCard: {
      message: "Agregó una tarjeta de crédito a su cuenta.",
    },
    updateCreditCard: {
      message: "Se actualizó su tarjeta de crédito.",
    },
  },
  title: "Administre sus métodos de pago de farmacia",
  titleSpecialty: "Administre sus métodos de pago de especialidad.",
};
