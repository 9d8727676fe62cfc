/**
 * English texts for automatic payments of the specialty balance: the page after leaving them, the
 * payment history, and the settings with the dialog for unenrolling. This first group belongs to a
 * member who is no longer enrolled.
 */
export const automaticPaymentsDisabled = {
  youHaveUnenrolled: "You have unenrolled from automatic payments.",
  unerolledDisclaimer:
    "We will not automatically charge you for your specialty balance after today. You can set up automatic payments again or submit a one-time payment.",
  member: "Member:",
  status: "Status: Not enrolled",
  setUp: "Set Up",
  setUpAdditionalMembers: "Set up additional members for auto-payments",
  returnToHome: "Return to Home",
};

/**
 * Only the past 12 months are spoken of, in the title and in the text for an empty history; a
 * change of that period has to reach both.
 */
export const payAccountBalance = {
  paymentHistory: {
    noPaymentHistoryTitle: "You don't have any activity or payments for the past 12 months.",
    order: "Order #:",
    specialty: "Specialty",
    title: "Your activity for the past 12 months.",
    viewOrder: "View Order",
  },
};

/**
 * The four `chargeDisclaimers` cover a monthly date or an immediate charge, each with or without a
 * maximum. The markers shift between them: with both values `%1` is the amount and `%2` the day,
 * as in "up to $50 monthly every 15th of the month", but without an amount `%1` is the day.
 */
export const setUpAutomaticPayments = {
  cancelEnrollmentDialogContent: {
    body: "Are you sure you want to unenroll from automatic payments?",
    primaryText: "Unenroll",
    secondaryText: "Cancel",
  },
  header: {
    member: "Member:",
    statusEnrolled: "Status: Enrolled",
    cancelEnrollment: "Cancel Enrollment",
  },
  body: {
    automaticPaymentSettings: "Automatic Payment Settings",
    checkingAccount: "Checking Account",
    expires: "Expires",
    paymentMethod: "Payment Method",
  },
  chargeDisclaimers: {
    withDateWithPayAmount: "Charge me the full balance up to %1 monthly every %2 of the month",
    withDateNoPayAmount: "Charge me the full balance monthly every %1 of the month",
    immediateWithPayAmount: "Charge me the full balance up to %1 on the date a specialty order is processed",
    immediateNoPayAmount: "Charge me full balance on the date a specialty order is processed",
  },
  footer: {
    done: "Done",
    changeSettings: "Change Settings",
  },
};
