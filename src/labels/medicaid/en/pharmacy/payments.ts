/*
 * Words the account balance, pay now and payment confirmation screens. The help number reaches the
 * text in different ways: makePayment leaves a slot for it, while the other two objects take it
 * from balanceHelp.
 */
import { balanceHelp } from "../../../contacts";

export const makePayment = {
  menuSection: {
    paymentHistory: "Payment History",
    total: "Total:",
  },
  pharmacyAccountBalance: {
    pbmTitle: "Pay Pharmacy Account Balance",
    specialtyTitle: "Pay Specialty Account Balance",
  },
  screenTitle: "Account balance",
  subheading: {
    phoneNumber: "(000) 000-0000",
    content:
      "If you have a balance from your prescription refills, it will show here. Pay your account balance now by tapping Pharmacy or Specialty below. If you're unable to pay your copay, call Member Services at %1 for help.",
  },
};

/**
 * The number is built in once, when the module loads, so changing balanceHelp.phone later would
 * not alter this text. unansweredPayment covers a payment whose outcome is unknown, where paying
 * again at once could charge the member twice.
 */
export const payNow = {
  accountBalanceDescription: `Your pharmacy account balance is the amount you owe for your prescription refills. If you’re unable to pay your copay, call Member Services at ${balanceHelp.phone} for help.`,
  unansweredPayment: "Your last payment may have gone through. Check your payment history before you pay again.",
  whatIsThis: "What is this?",
};

/**
 * The body reads primaryBodyCopy, phoneNumber, then secondaryBodyCopy, and neither piece has a
 * space at the join, so the layout must add them. cardBalanceAmount already has the dollar sign:
 * pass 12.50 to get "Total: $12.50".
 */
export const paymentConfirmation = {
  specialtyAccountBalance: {
    cardBalanceAmount: "Total: $%1",
    cardBalanceHeader: "Pay Specialty Account Balance",
    menuHeader: "SPECIALITY ACCOUNT BALANCE",
    phoneNumber: balanceHelp.link,
    primaryBodyCopy:
      "You also have a specialty balance. To make a payment, tap the link below. If you’re unable to pay your copay, call Member Services at",
    secondaryBodyCopy: "for help.",
  },
};
