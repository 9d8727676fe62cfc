/**
 * Supplies the English text for enrolling prescriptions in automatic refills and renewals, from
 * choosing how soon the first supply comes, through terms and shipping, to the result messages and
 * unenrollment. Refill and renewal wording is kept in parallel, because a renewal depends on the
 * doctor while a refill does not always read the same way. The accessibilityText values start with
 * ". " so they can follow a title: "Enroll" becomes "Enroll. Estimate delivery 3 to 4 weeks", with
 * the range in words instead of a hyphen.
 */
export const autoRefill = {
  autoRefillSubText:
    "Once you enroll, you won't be able to order a refill for 3-4 weeks. If you're running low, use Refill & Enroll.",
  autoRefillTitle: "Do you need a refill now?",
  prescriptionItem: {
    prescribedTo: "For: %1 %2",
  },
  refillAndEnrollRadio: {
    enroll: {
      accessibilityText: ". Estimate delivery 3 to 4 weeks",
      text: "Est. delivery 3-4 weeks",
      title: "Enroll",
    },
    refillAndEnroll: {
      accessibilityText: ". Estimate delivery 3 to 5 days",
      text: "Est. delivery 3-5 days",
      title: "Refill & Enroll",
    },
  },
  textLinkText: "Cancel",
};

/**
 * Reuses the key names of autoRefill, including autoRefillSubText and autoRefillTitle, so one
 * component can read either object. Renaming a key here means renaming it there. The
 * prescriptionItem and textLinkText entries exist only in autoRefill, so shared code must take
 * those from that object.
 */
export const autoRenew = {
  autoRefillSubText:
    "When you enroll in Auto Renew, it will take 2 to 3 weeks to get your first refill. If you're running low on your medication now, use Renew & Enroll to get a refill sooner.",
  autoRefillTitle: "Do you need a refill now?",
  refillAndEnrollRadio: {
    enroll: {
      accessibilityText: ". Estimate delivery 3 to 4 weeks",
      text: "Est. delivery 3-4 weeks",
      title: "Enroll",
    },
    refillAndEnroll: {
      accessibilityText: ". Estimate delivery 3 to 5 days",
      text: "Est. delivery 3-5 days",
      title: "Renew & Enroll",
    },
  },
};

/**
 * The button label depends on whether enrollment can be finished from the current step: "Complete
 * Enrollment" if so, "Next" if more steps remain. The address error covers the pairing of a P.O.
 * box with a cold pack prescription, not P.O. boxes in general.
 */
export const abstractManageAuto = {
  primaryButtonText: {
    canCompleteEnrollment: "Complete Enrollment",
    cannotCompleteEnrollment: "Next",
  },
  shippingAddressErrorText: "This order can't be shipped to a P.O. box because of your cold pack prescription.",
};

/**
 * The not-eligible text stands for an empty list, so the member sees a reason instead of a blank
 * section.
 */
export const manageAutoView = {
  headerTitle: "Auto Refill & Renew",
  prescriptionsListTitle: "Prescriptions",
  prescriptionsListContainer: {
    iconAccessibilityLabel: "Prescription details",
  },
  prescriptionsNotEligibleText: "You don't have any prescriptions that are eligible for Auto Refill & Renew",
  shippingAndPaymentTitle: "Shipping and payment",
};

/**
 * Enrollment and unenrollment have separate texts for refill and renew, and so do one-time order
 * failures, but a successful order has one message for both. The two unenroll modals share keys
 * and buttons and differ in the body, since afterwards a refill is ordered by the member while a
 * renewal goes through the doctor or pharmacy. In toggleSwitch, %1 fits the service and %2 what it
 * applies to, as in "Auto Refill for" followed by a name.
 */
export const manageAutoPrescriptionItem = {
  enrollRefillErrorMessage:
    "Sorry, something went wrong and we couldn't enroll this prescription in Auto Refill. Try again later or call the Member Services number on your ID card.",
  enrollRefillSuccessMessage:
    "Enrolled! This prescription is now in our Auto Refill service. You won’t be charged until we get the refill from your doctor and process the new prescription.",
  enrollRenewErrorMessage:
    "Sorry, something went wrong and we couldn't enroll this prescription in Auto Renew. Try again later or call the Member Services number on your ID card.",
  enrollRenewSuccessMessage:
    "Enrolled! This prescription is now in our Auto Renew service. You won’t be charged until we get the renewal from your doctor and process the new prescription.",
  placeOrderRenewErrorMessage:
    "Sorry, something went wrong and we couldn't place this one time renewal. Try again later or call the Member Services number on your ID card.",
  placeOrderErrorMessage:
    "Sorry, something went wrong and we couldn't place this one time refill. Try again later or call the Member Services number on your ID card.",
  placeOrderSuccessMessage:
    "We received your order and will start processing it soon. We'll let you know when it ships.",
  refillSwitch: "Auto Refill",
  refillRenewSwitch: {
    toggleSwitch: {
      accessibilityLabel: "%1 for %2",
    },
  },
  renderUnenrollConfirmModal: {
    body: "Are you sure you want to unenroll %1 from the Auto Refill service? If you unenroll, you'll need to order your own refill in the future.",
    cancelUnenroll: "No, Keep It Enrolled",
    confirmUnenroll: "Yes, Cancel and Unenroll",
    header: "Unenroll this prescription?",
  },
  renderUnenrollConfirmRenewModal: {
    body: "Are you sure you want to unenroll %1 from the Auto Renew service? If you unenroll, you'll need to contact your doctor or pharmacy to request renewals in the future.",
    cancelUnenroll: "No, Keep It Enrolled",
    confirmUnenroll: "Yes, Cancel and Unenroll",
    header: "Unenroll this prescription?",
  },
  renewSwitch: "Auto Renew",
  unenrollSuccessMessage: {
    unenrollRefillSuccessMessage: "The prescription is no longer enrolled in Auto Refill. Enroll again at any time.",
    unenrollRenewSuccessMessage: "The prescription is no longer enrolled in Auto Renew. Enroll again at any time.",
  },
};

export const manageAutoPrescriptionDetails = {
  fulfilledBy: "Fulfilled By",
};

/**
 * termsOfUse is separate from text so it can fill %1 as a link of its own. The full stop stays in
 * the sentence, outside the link.
 */
export const manageAutoTerms = {
  agree: "Agree and Continue",
  text: "To get prescriptions automatically, you need to agree to our %1.",
  termsOfUse: "Terms of Use",
  title: "Agree to the terms",
};
