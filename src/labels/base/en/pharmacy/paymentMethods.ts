/**
 * Supplies the English text for viewing, adding, editing and choosing pharmacy payment methods.
 * Separate forms cover cards and bank accounts, a selector lists the saved methods, and the change
 * screens differ by what the choice affects: automatic refills, a single order or specialty
 * pharmacy. Where pbm and specialty keys sit side by side, they hold the wording for the two kinds
 * of pharmacy account.
 */
export const paymentInformation = {
  pageTitle: "Payment information",
};

export const addPaymentMethod = {
  billingAddress: "Billing Address",
  title: "Add a new payment method",
};

export const editPaymentMethod = {
  editBankAccount: "Edit bank account",
  editCreditCard: "Edit credit card",
};

/**
 * An empty expiration date and an invalid one have different messages, so the empty check has to
 * run first for the right one to appear. The two subHeader texts are equal at present but keyed
 * apart, so a change to the accepted cards may need both.
 */
export const creditCardForm = {
  creditCardError: {
    creditCardNumberEmpty: "Please enter a card number.",
    expirationDateEmpty: "Please enter an expiration date.",
    expirationDateInvalid: "Please check the expiration date.",
  },
  creditCardInput: "Card number",
  creditCardNumberContainer: "Card number",
  expirationDateContainer: {
    label: "Expiration date",
    placeholder: "MM/YY",
  },
  primaryButtonText: "Save",
  subHeader: {
    pbm: "We accept these credit, debit, FSA, HRA and HSA cards.",
    specialty: "We accept these credit, debit, FSA, HRA and HSA cards.",
  },
};

/**
 * The length messages state their limits in words, 4-20 digits for the account and 9 for routing,
 * so they must change together with the checks behind them. By this text a 3-digit account number
 * is too short, while 4 and 20 digits are both accepted.
 */
export const bankAccountForm = {
  accountNumberContainer: {
    accessibilityLabel: "Enter your account number",
    label: "Account number",
  },
  accountNumberDetails: "Account number",
  accountNumberError: {
    accountNumberEmpty: "Please enter an account number.",
    accountNumberLength: "Account number should have 4-20 digits.",
  },
  accountTypeContainer: {
    checkingAccount: "Checking Account",
    savingsAccount: "Savings Account",
    title: "Type of bank account",
  },
  accountTypeDetails: "Type of bank account",
  changeBankAccountType: "Please choose a type of bank account.",
  exampleContainer: "Example",
  primaryButtonText: "Save",
  routingNumberContainer: {
    accessibilityLabel: "Enter your routing number",
    label: "Routing number",
  },
  routingNumberDetails: "Routing Number",
  routingNumberError: {
    routingNumberEmpty: "Please enter a routing number.",
    routingNumberLength: "Routing number should have 9 digits.",
  },
  selectDefaultContainer: {
    accessibilityLabel: "Make this your default payment",
  },
};

/**
 * The "%1. %2. %3." labels join three details into one announcement, with full stops to make a
 * screen reader pause between them. Expired and valid cards have separate labels, so the state is
 * heard as well as seen: "Expired 01/20" against "Expires 01/30". The edit labels name the type
 * and ending digits to tell similar methods apart.
 */
export const paymentRadioSelector = {
  bankAccount: {
    bankAccountAccessibilityLabel: "%1. %2. %3.",
    bankAccountActionAccessiblityLabel: "Edit %1 Account ending in %2",
    bankAccountTypeChecking: "Checking Account",
    bankAccountTypeSavings: "Savings Account",
  },
  creditCard: {
    creditCardAccessibilityLabel: "%1. %2. %3.",
    creditCardActionAccessibilityLabel: "Edit %1 ending in %2",
    invalidExpiryCardAccessibilityLabel: "Expired %1",
    validExpiryCardAccessibilityLabel: "Expires %1",
  },
  currentDefaultCardAccessibilityLabel: "Default used for Auto Refill",
  defaultPayment: "Default",
  edit: "Edit",
  nonDefaultAccessibilityLabel: "Set as default",
};

/**
 * The text under subHeader is picked twice, first by whether any payment method is on file and
 * then by pbm or specialty. In notAnOption, %1 fits the phone number and %2 the TTY text, whose
 * spaced-out label lets a screen reader say each character. The help desk hours are part of the
 * sentence and must be edited here if they change.
 */
export const changePaymentMethods = {
  bankPrefix: "Account Ending in %1",
  iconLink: {
    accessibilityLabel: "Add a new payment method",
    label: "Add New Payment Method",
  },
  link: {
    accessibilityLabel: "Need to make changes?",
  },
  memberSelection: {
    accessibilityLabel: "Click to change user and payment methods: Current User %1 %2",
    dropDownTitle: "Select member",
    title: "Select member",
  },
  overlay: {
    primaryText: "OK",
  },
  overlayContent: {
    addNew: "Add New",
    howToMakeChanges: "The easiest way to make changes is to %1.",
    notAnOption:
      "If that's not an option, or you need to delete, please contact us or call our help desk at %1 %2, Monday-Friday, 8 a.m. to 8 p.m. ET.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
  },
  paymentMethod: {
    accessibilityLabel: "Edit payment method",
  },
  saveButtonText: "Save",
  subHeader: {
    paymentMethodsNotPresent: {
      pbm: "You don't have a payment method on file.",
      specialty: "You don't have a payment method on file for specialty medications.",
    },
    paymentMethodsPresent: {
      pbm: "Set your default payment method for all pharmacy orders, including Auto Refills.",
      specialty: "",
    },
  },
  successAlert: {
    title: "Success!",
  },
  titles: {
    pbm: "Pharmacy payments",
  },
};

/**
 * The choice made here sets the default, so it reaches all pharmacy orders and Auto Refills, not
 * just one order.
 */
export const changeManageAutoPaymentMethod = {
  pageTitle: "Pharmacy payments",
  saveButtonText: "Save",
  subHeaderLabel: "Set your default payment method for all pharmacy orders, including Auto Refills.",
};

export const changePharmacyPaymentMethod = {
  pageTitle: "Pharmacy payments",
  saveButtonText: "Save",
  subHeaderLabel: "Select the payment method to use, or add a new one.",
};

/**
 * Limits the choice to the order under review, in contrast to the default set through
 * changeManageAutoPaymentMethod.
 */
export const changeReviewOrderPaymentMethod = {
  pageTitle: "Pharmacy payments",
  saveButtonText: "Save",
  subHeaderLabel: "Select the payment method for this order or add a new one.",
};

/**
 * Has no subHeaderLabel, unlike the three objects above, so shared code must not assume that key
 * exists.
 */
export const changeSpecialtyPaymentMethods = {
  pageTitle: "Specialty pharmacy payments",
  saveButtonText: "Save",
};
