/*
 * Supplies Spanish text for listing, adding, editing and choosing pharmacy payment methods, both
 * cards and bank accounts. Where a text has pbm and specialty variants, they separate the general
 * pharmacy account from the specialty one. The forms' error texts state rules such as digit counts
 * but enforce nothing, so they have to agree with whatever validation shows them.
 */
import type * as en from "../../en/pharmacy/paymentMethods";

export const paymentInformation: typeof en.paymentInformation = {
  pageTitle: "Información de pago",
};

export const addPaymentMethod: typeof en.addPaymentMethod = {
  billingAddress: "Dirección de facturación",
  title: "Agregue un método de pago nuevo",
};

export const editPaymentMethod: typeof en.editPaymentMethod = {
  editBankAccount: "Edite la cuenta bancaria",
  editCreditCard: "Edite la tarjeta de crédito",
};

/**
 * An empty expiration date and an invalid one have different messages, so the validation must tell
 * the two cases apart. The placeholder is "MM/AA" because the Spanish word for year is "año"; the
 * expected input is still two digits for the month and two for the year.
 */
export const creditCardForm: typeof en.creditCardForm = {
  creditCardError: {
    creditCardNumberEmpty: "Escriba un número de tarjeta.",
    expirationDateEmpty: "Escriba una fecha de vencimiento.",
    expirationDateInvalid: "Revise la fecha de vencimiento.",
  },
  creditCardInput: "Número de tarjeta",
  creditCardNumberContainer: "Número de tarjeta",
  expirationDateContainer: {
    label: "Fecha de vencimiento",
    placeholder: "MM/AA",
  },
  primaryButtonText: "Guardar",
  subHeader: {
    pbm: "Aceptamos estas tarjetas de crédito, débito, FSA, HRA y HSA.",
    specialty: "Aceptamos estas tarjetas de crédito, débito, FSA, HRA y HSA.",
  },
};

/**
 * The length messages promise 4 to 20 digits for an account number and exactly 9 for a routing
 * number. By those texts a 3-digit account number is too short and a 4-digit one is accepted. The
 * numbers are written into the sentences, so a changed limit has to be edited here as well.
 */
export const bankAccountForm: typeof en.bankAccountForm = {
  accountNumberContainer: {
    accessibilityLabel: "Escriba su número de cuenta",
    label: "Número de cuenta",
  },
  accountNumberDetails: "Número de cuenta",
  accountNumberError: {
    accountNumberEmpty: "Escriba un número de cuenta.",
    accountNumberLength: "El número de cuenta debe tener de 4 a 20 dígitos.",
  },
  accountTypeContainer: {
    checkingAccount: "Cuenta de cheques",
    savingsAccount: "Cuenta de ahorros",
    title: "Tipo de cuenta bancaria",
  },
  accountTypeDetails: "Tipo de cuenta bancaria",
  changeBankAccountType: "Elija un tipo de cuenta bancaria.",
  exampleContainer: "Ejemplo",
  primaryButtonText: "Guardar",
  routingNumberContainer: {
    accessibilityLabel: "Escriba su número de ruta bancaria",
    label: "Número de ruta bancaria",
  },
  routingNumberDetails: "Número de ruta bancaria",
  routingNumberError: {
    routingNumberEmpty: "Escriba un número de ruta bancaria.",
    routingNumberLength: "El número de ruta bancaria debe tener 9 dígitos.",
  },
  selectDefaultContainer: {
    accessibilityLabel: "Usar como pago predeterminado",
  },
};

/**
 * The labels of the form "%1. %2. %3." put a period after each value so that a screen reader
 * pauses between them. Expired and valid cards differ by tense, "Venció" against "Vence", so the
 * choice depends on comparing the card's date with today. The edit labels end with the last digits
 * to tell similar accounts or cards apart.
 */
export const paymentRadioSelector: typeof en.paymentRadioSelector = {
  bankAccount: {
    bankAccountAccessibilityLabel: "%1. %2. %3.",
    bankAccountActionAccessiblityLabel: "Editar la cuenta de %1 que termina en %2",
    bankAccountTypeChecking: "Cuenta de cheques",
    bankAccountTypeSavings: "Cuenta de ahorros",
  },
  creditCard: {
    creditCardAccessibilityLabel: "%1. %2. %3.",
    creditCardActionAccessibilityLabel: "Editar la tarjeta %1 que termina en %2",
    invalidExpiryCardAccessibilityLabel: "Venció %1",
    validExpiryCardAccessibilityLabel: "Vence %1",
  },
  currentDefaultCardAccessibilityLabel: "Pago predeterminado para el resurtido automático",
  defaultPayment: "Predeterminado",
  edit: "Editar",
  nonDefaultAccessibilityLabel: "Usar como predeterminado",
};

/**
 * notAnOption takes a phone number as %1 and fits tty.text as %2, ending in a form like "al
 * <número> (TTY/TDD: 711), de lunes a viernes". Opening hours and time zone are part of the
 * sentence and must be edited by hand if they change. titles has just a pbm entry; the specialty
 * page title is in changeSpecialtyPaymentMethods.
 */
export const changePaymentMethods: typeof en.changePaymentMethods = {
  bankPrefix: "Cuenta que termina en %1",
  iconLink: {
    accessibilityLabel: "Agregar un método de pago nuevo",
    label: "Agregar un método de pago nuevo",
  },
  link: {
    accessibilityLabel: "¿Necesita hacer cambios?",
  },
  memberSelection: {
    accessibilityLabel: "Toque para cambiar de miembro y de métodos de pago: miembro actual %1 %2",
    dropDownTitle: "Seleccione un miembro",
    title: "Seleccione un miembro",
  },
  overlay: {
    primaryText: "OK",
  },
  overlayContent: {
    addNew: "Agregar nuevo",
    howToMakeChanges: "La manera más fácil de hacer cambios es %1.",
    notAnOption:
      "Si no puede hacerlo así, o si necesita borrar un método de pago, llame a nuestro centro de ayuda al %1 %2, de lunes a viernes, de 8 a.m. a 8 p.m., hora del Este.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
  },
  paymentMethod: {
    accessibilityLabel: "Editar el método de pago",
  },
  saveButtonText: "Guardar",
  subHeader: {
    paymentMethodsNotPresent: {
      pbm: "No tiene un método de pago registrado.",
      specialty: "No tiene un método de pago registrado para medicamentos de especialidad.",
    },
    paymentMethodsPresent: {
      pbm: "Elija su método de pago predeterminado para todos los pedidos de farmacia, también los resurtidos automáticos.",
      specialty: "",
    },
  },
  successAlert: {
    title: "¡Listo!",
  },
  titles: {
    pbm: "Pagos de farmacia",
  },
};

/**
 * The choice made here becomes the default for all pharmacy orders, including automatic refills.
 * The sentence is the same as paymentMethodsPresent.pbm in changePaymentMethods, so keep the two
 * in step.
 */
export const changeManageAutoPaymentMethod: typeof en.changeManageAutoPaymentMethod = {
  pageTitle: "Pagos de farmacia",
  saveButtonText: "Guardar",
  subHeaderLabel:
    "Elija su método de pago predeterminado para todos los pedidos de farmacia, también los resurtidos automáticos.",
};

/**
 * Unlike the group above, this text asks which method to use and does not say that the choice
 * becomes the default.
 */
export const changePharmacyPaymentMethod: typeof en.changePharmacyPaymentMethod = {
  pageTitle: "Pagos de farmacia",
  saveButtonText: "Guardar",
  subHeaderLabel: "Seleccione el método de pago que quiere usar o agregue uno nuevo.",
};

/**
 * The wording limits the choice to the current order, so it must not promise a change to the
 * default method.
 */
export const changeReviewOrderPaymentMethod: typeof en.changeReviewOrderPaymentMethod = {
  pageTitle: "Pagos de farmacia",
  saveButtonText: "Guardar",
  subHeaderLabel: "Seleccione el método de pago para este pedido o agregue uno nuevo.",
};

/**
 * There is no subHeaderLabel in this group, so code that handles the change groups alike cannot
 * count on that key.
 */
export const changeSpecialtyPaymentMethods: typeof en.changeSpecialtyPaymentMethods = {
  pageTitle: "Pagos de farmacia de especialidad",
  saveButtonText: "Guardar",
};
