/**
 * Words the payment method screens, from choosing a method for an order to adding, editing and
 * listing cards and bank accounts. Pharmacy and specialty orders keep separate payment methods, so
 * the section links and the manage page titles come in two versions. Headings that add or list a
 * bank account call it an electronic check, though the keys say bankAccount. Limits quoted in
 * error texts are only words, so they must be kept in step with the checks that raise them.
 */
export const paymentInformation = {
  pharmacy: {
    linkText: "View Pharmacy Payment Methods",
    sectionDescription:
      "Add credit cards or bank accounts, or change your preferred payment method. These payment methods will only be used to pay for pharmacy orders.",
    title: "PHARMACY",
  },
  specialty: {
    linkText: "View Specialty Payment Methods",
    sectionDescription:
      "Add credit cards or bank accounts, or change your preferred payment method. These payment methods will only be used to pay for specialty orders.",
    title: "SPECIALTY",
  },
};

/**
 * These two messages cover different cases: paymentNotRequired is for an order that needs no
 * payment at all, while selectMethod asks the member to act because no method is on file.
 */
export const paymentMethodCard = {
  footer: {
    addPayment: "Add or Select Payment Method",
  },
  paymentNotRequired: "Payment is not required for this order",
  selectMethod: "No payment method on file. Please add or select a payment method.",
};

/**
 * The bankAccount and creditCard keys appear again in changePaymentMethods, so one type value can
 * look up text in both objects.
 */
export const addPaymentMethod = {
  paymentTypes: {
    bankAccount: "Add an Electronic Check",
    creditCard: "Add a Debit or Credit Card",
  },
};

/**
 * scanFailed offers typing the number as the way forward, so the card number field must stay
 * usable when the camera can't be used.
 */
export const addCreditCardForm = {
  iconsHeader: "We accept",
  subtitle: "All fields are required.",
  title: "Add a debit or credit card",
  cardNumberInputLabel: "Enter Credit Card Number",
  expirationDate: "Expiration Date",
  primaryButtonText: "Add Card",
  monthLabel: "Month",
  yearLabel: "Year",
  scanCard: "Scan your card",
  scanFailed: "We couldn't read your card. Check that the app may use the camera and try again, or type the number.",
  scanning: "Scanning your card…",
};

/**
 * companyNames is keyed by upper-case card codes, so a lookup must use exactly that form: "MC"
 * gives "Mastercard", while "mc" gives undefined. maskedCardNumber has its first twelve places
 * masked already and expects just the last four digits, so 1234 gives "XXXX-XXXX-XXXX-1234".
 */
export const creditCardForm = {
  companyNames: {
    AMEX: "Amex",
    DISC: "Discover",
    MC: "Mastercard",
    VISA: "Visa",
  },
  creditCardError: {
    creditCardNumberFewDigits: "Enter minimum 13 digits",
    creditCardNumberInvalid: "Please enter a valid card number",
  },
  editCard: {
    cardDetails: {
      header: "CARD DETAILS",
      label: "Card Number",
      maskedCardNumber: "XXXX-XXXX-XXXX-%1",
    },
    content:
      "If you need help or have questions please call our help desk at %1 (TTY 711), Monday-Friday, 8 a.m. to 8 p.m. ET",
    setPaymentPreferences: "SET PAYMENT PREFERENCES",
    title: "Edit %1",
    primaryButton: "Update Card",
  },
  selectDefaultContainer: {
    subTitle: "Make this your default payment method for all pharmacy orders.",
    title: "Make Default Payment Method",
  },
  secondaryButtonText: "Cancel",
};

/**
 * Each number has two errors. bankAccount and routingNumber state the length rule, 4 to 17
 * characters and exactly 9, while the two keys ending in Minimum ask for a valid number without
 * naming a length. A routing number of 8 characters breaks the stated rule of 9.
 */
export const bankAccountForm = {
  accountDetails: "ACCOUNT DETAILS",
  accountNumberInputLabel: "Account Number",
  buttonContainer: {
    cancel: "Cancel",
    save: "Add Account",
  },
  errors: {
    bankAccount: "Bank accounts must be between 4-17 characters.",
    bankAccountMinimum: "Please enter a valid account number.",
    name: "Please enter a valid name.",
    routingNumber: "Routing numbers must be exactly 9 characters.",
    routingNumberMinimum: "Please enter a valid routing number.",
  },
  exampleCheck: {
    accountNumber: "Account Number",
    routingNumber: "Routing Number",
  },
  findRoutingNumber: "How Do I Find My Routing Number?",
  firstNameInputLabel: "First Name",
  lastNameInputLabel: "Last Name",
  routingNumberInputLabel: "Bank Routing Number",
  selectDefaultContainer: {
    text: "Make this your default payment method for all pharmacy orders.",
    title: "Make Default Payment Method",
  },
  subtitle: "All fields are required.",
  title: "Add an electronic check",
};

/**
 * overlayContent is one sentence in two pieces, with the help desk number going between them.
 * content ends in a space and notAnOptionTwo starts with one, so trimming either would run the
 * number into the words around it.
 */
export const changePaymentMethods = {
  default: "Pharmacy Default",
  link: {
    label: "Do you need to make a change?",
  },
  noPaymentMethods: {
    bank: "You don't have any electronic checks saved.",
    card: "You don't have any credit or debit cards saved.",
  },
  overlayContent: {
    content:
      "The easiest way to make changes is to Add New.  If that's not an option, or you need to delete, please contact us or call our help desk at ",
    notAnOptionTwo: " (TTY 711), Monday-Friday, 8 a.m. to 8 p.m. ET",
    title: "Making changes to your payment methods",
  },
  paymentMethodsContainer: {
    bankAccount: "ELECTRONIC CHECK",
    creditCard: "DEBIT OR CREDIT CARD",
  },
  selectablePaymentMethod: {
    pageTitle: "Select a payment method",
    saveButtonText: "Apply",
    resetButtonText: "Reset",
    subHeaderLabel: "Select the payment method for this order or add a new one.",
  },
  subtitle: "Set your default payment methods for all pharmacy orders.",
  subtitleSpecialty: "Set your default payment methods for all specialty orders.",
  successAlert: {
    bankAccount: {
      message: "You added an electronic check to your account.",
    },
    creditCard: {
      message: "You added a credit card to your account.",
    },
    updateCreditCard: {
      message: "Your credit card has been updated.",
    },
  },
  title: "Manage pharmacy payment methods",
  titleSpecialty: "Manage specialty payment methods.",
};
