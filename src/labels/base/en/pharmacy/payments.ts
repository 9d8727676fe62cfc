/**
 * Supplies the English wording for paying pharmacy and specialty balances, from the payment card
 * through the pay forms to the confirmation. Each export is a plain nested object without logic,
 * so a text is reached by its property path, and renaming a key breaks whatever reads that path.
 * Texts holding %1 or %2 are templates whose slots must be filled before display, and a rewording
 * has to keep them. With 2 for %1 and 3 for %2, "%1 of %2 enrolled" reads "2 of 3 enrolled".
 */
export const makePayment = {
  automaticPaymentSection: {
    enrolled: "Enrolled",
    notEnrolled: "Not enrolled",
    setup: "Set Up",
    someEnrolled: "%1 of %2 enrolled",
    title: "Automatic Payments",
    viewSettings: "View Settings",
  },
  enrolled: "Enrolled",
  makePaymentCard: {
    content: {
      pharmacyText: "Pharmacy:",
      specialtyText: "Specialty:",
      automaticPaymentText: "Automatic payments:",
    },
    footer: {
      footerAccessibilityLabel: "View payments",
      text: "View Payments",
    },
    title: "Make a Payment",
  },
  mostRecentPayments: {
    noRecentPayments: "No Recent Payments",
    paidOn: "paid on",
    title: "Most Recent Payment",
    viewPaymentHistory: "View Payment History",
  },
  navigator: {
    accountBalance: "Account Balance",
    orderDetails: "Order Details",
    paymentConfirmation: "Payment Confirmation",
    paymentHistory: "Payment & Activity History",
    paymentMethods: "Pharmacy Payment Methods",
  },
  notEnrolled: "Not enrolled",
  pharmacyAccountBalance: {
    payNow: "Pay Now",
  },
};

/**
 * The disclaimer quotes the button by its wording, “Submit Payment”, so it must change together
 * with primaryButtonText or the user is told to select a button that isn't on the screen. The
 * quotes and apostrophes in it are typographic characters, which need no escaping inside the
 * double-quoted string.
 */
export const payNow = {
  amountDue: "Amount Due",
  disclaimer:
    "By selecting “Submit Payment” below, I acknowledge that my amount due might not include orders that haven’t been shipped, are still pending insurance payment, or have been sent to an outside collection agency. Payments will be processed on the next day.",
  managePaymentMethodLink: "Manage Your Pharmacy Payment Methods",
  noPayment: "You don’t need to make a payment right now.",
  paymentActivity: "View Payment and Activity History",
  paymentAmount: "Payment Amount",
  payPharmacyAccount: "Pay pharmacy account",
  primaryButtonText: "Submit Payment",
  textLinkText: "Cancel",
  tooltip: "Amount excludes items not shipped or Limited Distribution medications filled elsewhere.",
};

/**
 * Nothing here computes the minimum: minimumPaymentText states it as one third of the current
 * balance, so a balance of $90 calls for $30 in %1, and invalidMinimumPaymentAmount should be
 * given the same figure. The pending-payment subtitle ends in a space, which keeps the phone
 * number apart from the TTY text when the two are joined. That TTY text has a spaced-out
 * accessibilityLabel so a screen reader speaks it character by character; change the number in
 * both.
 */
export const specialtyPayNow = {
  amountDue: {
    sectionLabel: "Current balance",
  },
  automaticPayments: {
    manageAutoSpecialty: "Set Up",
    subTitle:
      "You can choose to schedule a payment on a specific day of the month, for either the full or partial balance amount.",
    title: "Automatic Payments",
  },
  errors: {
    invalidMinimumPaymentAmount: "The minimum payment is %1 please enter a valid amount.",
    invalidPaymentAmount: "Please enter a valid amount to pay",
  },
  memberContent: {
    member: "Member:",
    title: "Pay specialty account",
  },
  noPaymentContent: {
    text: "You don’t need to make a payment right now.",
  },
  paymentAlert: {
    screenAlert:
      "If you made any payments in the last 48 hours, you’ll need to wait until those payments get processed before making another payment.",
  },
  paymentSection: {
    managePaymentMethodText: "Manage Your Specialty Payment Methods",
  },
  payPartialBalance: {
    minimumPaymentText: "Minimum %1 (one third of the current balance)",
  },
  pendingPaymentContent: {
    subtitle: "If you need help, please call us at %1 ",
    title: "A payment can’t be made at this time.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711).",
    },
  },
  primaryButtonText: "Submit Payment",
  radioButtonContainer: {
    radioButtonGroup: {
      accessibilityLabel: "Select a payment amount",
      items: {
        otherAmount: "Other Amount",
        totalBalance: "Total Balance",
      },
    },
    title: "Select a Payment Amount",
  },
  textLinkText: "Cancel",
};

/**
 * The tooltip repeats the wording of payNow.tooltip, and the title that of
 * specialtyPayNow.memberContent.title. They are separate literals, so an edit to one leaves the
 * other as it was.
 */
export const specialtyPayNowMultipleMembers = {
  tooltip: "Amount excludes items not shipped or Limited Distribution medications filled elsewhere.",
  memberContent: {
    balance: "Balance:",
    title: "Pay specialty account",
  },
  memberPayments: {
    content: "For specialty prescription orders, each member must have a payment method on file.",
    title: "Manage Member Payments",
  },
};

/**
 * The keys pbm and specialty recur under both accountBalance.header and amountPaid.title, so a
 * single account kind can select matching texts in both places. Bank accounts and credit cards
 * have separate groups because their second detail differs: an account value fills "Account %1",
 * an expiry fills "Expires %1". The currentBalances text explains why the old balance may still
 * show right after a payment.
 */
export const paymentConfirmation = {
  accountBalance: {
    header: {
      pbm: "Pharmacy Account Balance:",
      specialty: "Specialty Pharmacy Account Balance:",
    },
    makePayment: "Make a Payment for This Account",
  },
  amountPaid: {
    subTitle: "Amount paid",
    title: {
      pbm: "Pharmacy Account",
      specialty: "Specialty Pharmacy Account",
    },
  },
  currentBalances: {
    text: "Your total balance will not be updated until your payment has processed.",
    title: "Current Balances",
  },
  paymentBankAccount: {
    account: "Account %1",
    paymentMethod: "Payment Method",
  },
  paymentConfirmationTitle: "Thank you for your payment!",
  paymentCreditCard: {
    expires: "Expires %1",
    paymentMethod: "Payment Method",
  },
  primaryButtonText: "Return to Home",
  renderMemberAccountBalance: {
    textLink: {
      paymentSent: "Payment Sent",
      payNow: "Pay Now",
    },
  },
  subtitle:
    "We're working on your payment request. A confirmation will be sent to you by the method you chose in your profile. It might take a few business days for the payment to get processed.",
};
