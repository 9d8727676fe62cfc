/**
 * Holds the brand's English pharmacy texts, most of them variants for one state under
 * stateSpecificContent. DC texts say "Enrollee Services" and GA has its own balance text.
 * Placeholders differ between texts, so check each before filling it: %1 is the phone number in
 * most, but in specialtyQuestions %1 falls mid-sentence and the number is %2. The overlayContent
 * text has no placeholder and ends in a space, leaving room for a number to follow.
 */
export const pharmacy = {
  accountBalance: {
    content: "Manage your account balance for pharmacy and specialty prescriptions.",
    stateSpecificContent: {
      GA: "Manage your account balance for specialty prescriptions",
    },
  },
  changePaymentMethods: {
    overlayContent: {
      stateSpecificContent: {
        DC: "The easiest way to make changes is to Add New. If that's not an option, or you need to delete, please call Pharmacy Enrollee Services at ",
      },
    },
  },
  creditCardForm: {
    editCard: {
      stateSpecificContent: {
        DC: "If you need help or have questions please call our Pharmacy Enrollee Services %1 (TTY 711), Monday-Friday, 8 a.m. to 8 p.m. ET",
      },
    },
  },
  makePayment: {
    subheading: {
      stateSpecificContent: {
        DC: "If you have a balance from your prescription refills, it will show here. Pay your account balance now by tapping Pharmacy or Specialty below. If you're unable to pay your copay, call Pharmacy Enrollee Services at %1 (TTY 711) for help.",
      },
    },
  },
  prescriptions: {
    notEligiblePopUp: {
      stateSpecificContent: {
        DC: "To refill this specialty prescription please call Pharmacy Enrollee Services at %1 (TTY 711)",
      },
    },
  },
  specialtyQuestions: {
    subTitle: {
      stateSpecificContent: {
        DC: "To help us provide you with the best care %1 before you can finish checking out with your specialty medications.\n\nIf you need help completing the questions, contact Pharmacy Enrollee Services at %2 (TTY 711)",
      },
    },
  },
};
