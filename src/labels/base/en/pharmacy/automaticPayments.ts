/**
 * Supplies the English text for automatic payments on a specialty pharmacy balance: setting the
 * amount and limit, choosing the date, then confirming the settings. The limit caps a charge
 * instead of blocking it, so with a limit of $200 and a balance of $250, the text promises a $200
 * charge and a call about the other $50. Payments from the last 48 hours or still processing have
 * their own messages, because they hold up enrollment.
 */
export const manageAutoSpecialty = {
  dateList: {
    everyNthOfTheMonth: "Every %1 of the month",
  },
  errors: {
    invalidMinimumPaymentAmount: "The minimum payment is %1 please enter a valid amount.",
    invalidPaymentAmount: "Please enter a valid amount to pay",
  },
  memberInfo: {
    enrolled: "Enrolled",
    member: "Member:",
    notEnrolled: "Not enrolled",
    status: "Status:",
  },
  moreInfo:
    "If your balance is more than this limit, we'll charge this amount then call you to resolve the difference.",
  paymentAlert: {
    screenAlert: {
      text: "If you made any payments in the last 48 hours, you’ll need to wait until those payments get processed before setting up automatic payments.",
    },
  },
  paymentInfo: {
    header: "Payment Amount",
    paymentLimit: "Payment Limit",
    subHeader: "Charge me the full balance",
  },
  paymentLinksSection: {
    paymentHistoryLink: {
      textLink: "View Payment and Activity History",
    },
  },
  pendingPaymentContent: {
    content: {
      helpText: "If you need help, please call the member services number on your ID card.",
      paymentProcessing: "A payment is still processing, so automatic payments can't be set up at this time.",
    },
  },
  primaryButtonText: "Agree and Enroll",
  textLinkText: "Cancel",
};

/**
 * Offers two schedules: a fixed calendar day each month, or a charge when a specialty order is
 * processed. The second is labelled "Immediate payment", and the subText explains that the charge
 * waits for the order. The %1 slot needs an ordinal, so day 15 must be passed as "15th" to read
 * "Every 15th of the month".
 */
export const selectDate = {
  activeBalanceDue: {
    subTitle: "Every %1 of the month",
    title: "Payment Date",
  },
  datePicker: {
    accessibilityLabel: "Date picker",
  },
  datePickerModal: {
    header: {
      leftText: "Cancel",
      middleText: "Select payment date",
    },
    initialItem: "Select payment date",
  },
  noBalanceBankAccount: {
    title: "Select Payment Date",
    subtitle: "Monthly by calendar day",
  },
  paymentDate: {
    radioButtonGroup: {
      accessibilityLabel: "You will be charged on the date a specialty order is processed.",
      items: {
        immediatePayment: "Immediate payment",
        monthly: "Monthly by calendar day",
      },
      title: "Select Payment Date",
    },
  },
  radioButtonDetails: {
    subText: "You will be charged on the date a specialty order is processed.",
  },
};

/**
 * Summarises the saved settings. The schedule phrases start in lower case because they continue a
 * sentence: with $200 as %1 and specialtyOrderDate as %2, chargeBalanceLimitImmediate reads
 * "Charge me the full balance up to $200 on the date a specialty order is processed".
 */
export const automaticPaymentsEnabledSpecialty = {
  enrollmentInfo: {
    chargeBalanceLimit: "Charge me the full balance up to %1",
    chargeBalanceLimitImmediate: "Charge me the full balance up to %1 %2",
    chargeFullBalance: "Charge me the full balance",
    chargeMe: "Charge me %1",
    everyNthOfTheMonth: "monthly every %1 of the month",
    expirationDate: "Expires %1",
    firstPaymentDate: "First payment date: %1",
    paymentMethod: "Payment method",
    specialtyOrderDate: "on the date a specialty order is processed",
    title: "Automatic Payment Settings",
  },
  formView: {
    primaryButtonText: "Return to Home",
  },
  memberInfo: {
    memberName: "Member: %1",
  },
  setUpAdditionalMembers: {
    textLink: "Set up additional members for auto-payments",
  },
  successContent: {
    subTitle: "You're enrolled to use automatic payments for your specialty pharmacy account balance.",
    title: "Success!",
  },
};
