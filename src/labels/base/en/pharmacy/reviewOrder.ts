/**
 * Gives the English texts for reviewing and submitting an order that may hold pharmacy items,
 * specialty items or both. The wording follows a stepped path: medical profile, pharmacy review,
 * specialty review and specialty questions, then submission and confirmation. Pharmacy and
 * specialty parts have their own exports because one part can fail while the other goes ahead. In
 * continueOrSubmitOrder the next step's name fills "Continue to %1", giving "Continue to Medical
 * Profile"; stepProgressor words some of the same steps differently, so the two sets are not
 * interchangeable.
 */
export const reviewOrder = {
  cancelOrder: "Cancel Order",
  cancelOrderModal: {
    header: "Cancel this order?",
    primaryText: "Yes, Cancel Order",
    secondaryText: "No",
    subtext: "This will clear your selected items and take you to your list of prescriptions.",
  },
  continueOrSubmitOrder: {
    continueTo: "Continue to %1",
    medicalProfile: "Medical Profile",
    pbmReview: "PBM Review",
    specialtyReview: "Specialty Review",
    specialtyQuestions: "Specialty Questions",
    submitOrder: "Submit Order",
  },
  disclaimer: "* Prices are estimates. Your final cost may change after we process your order.",
  emailAlert: {
    screenLevelAlert: {
      message: "Your email has been added.",
    },
  },
  financialAssistanceDisclaimer:
    "Call Member Services on your ID card for potential ways to reduce the high cost of your medication.",
  headerInfo: {
    header: "Check your order details before you submit your order.",
    updateMedicalProfile: "Update Medical Profile",
  },
  needChanges: {
    header: "Need to make changes?",
    text: "Go back to your prescriptions to add or remove items.",
    viewPrescriptions: "View Prescriptions",
  },
  shippingAddressErrorText: "This order can't be shipped to a P.O. box because of your cold pack prescription.",
  shippingOptionsErrorText: "Only free standard shipping is available for orders shipped to a PO Box.",
  specialtyOrderRefused: "We can't send this specialty order there. Please choose another address or store.",
  specialtyQuestionsAlert:
    "Since your order has changed, please take another look at the Specialty Member Information below and then continue to the next step.",
  stepProgressor: {
    medicalProfile: "Medical Profile",
    pbmReview: "Review Pharmacy",
    specialtyQuestions: "Specialty Questions",
    specialtyReview: "Review Specialty",
  },
};

/**
 * The count uses a named slot, {prescriptionCount}, where other texts in this group of labels use
 * %1, so it must be replaced by that exact name. Singular and plural are separate templates: 1
 * goes with refillInYourCart, 2 with refillsInYourCart.
 */
export const prescriptionList = {
  refillListHeader: {
    refillInYourCart: "{prescriptionCount} refill in your cart",
    refillsInYourCart: "{prescriptionCount} refills in your cart",
    specialty: "specialty",
  },
};

/**
 * partialErrorMessage belongs to the part that survives: it is shown when specialty delivery dates
 * could not be loaded and the pharmacy order alone goes on. The text of the same name in
 * specialtyReview describes the reverse case, so exchanging them would tell the user the wrong
 * half was ordered.
 */
export const pbmReview = {
  displayOrderOrDisplayTitle: {
    alerts: {
      noPrescriptionsSelected: "You have 0 pharmacy prescriptions in your cart.",
    },
    orderTotal: "Order total",
    reviewOrder: "Review pharmacy order",
  },
  orderSummary: {
    orderSummary: "Order Summary",
  },
  partialErrorMessage:
    "We were not able to load specialty delivery dates for this order and only your pharmacy order will be processed. Please try to complete your specialty order again later. If the problem continues, call the Member Services number on your ID card.",
  renewListHeader: {
    header: "Pending Prescription Renewals",
    subtext:
      "We're contacting your prescriber for a new prescription. You won’t be charged until we receive your new prescription.",
  },
};

/**
 * The modal texts work in sets chosen by the direction of the switch. Going from home delivery to
 * pickup takes the title switchToStorePickup, the question confirmCancelHomeDelivery, the primary
 * text switchToStorePickup and the secondary text keepHomeDelivery; the other direction takes the
 * opposite of each. The confirm keys name the option being given up, while the switch keys name
 * the one being chosen, so mixing them up reverses the meaning. The two paymentNotRequired texts
 * also differ: pickup is paid at the store, delivery is arranged by later contact.
 */
export const specialtyReview = {
  changeShippingOptionsModal: {
    confirmCancelHomeDelivery:
      "Are you sure you want to cancel home delivery and switch to store pickup for this order?",
    confirmCancelStorePickup:
      "Are you sure you want to cancel store pickup and switch to home delivery for this order?",
    primaryText: {
      switchToHomeDelivery: "Yes, Switch to Home Delivery",
      switchToStorePickup: "Yes, Switch to Store Pickup",
    },
    secondaryText: {
      keepHomeDelivery: "No, Keep Home Delivery",
      keepStorePickup: "No, Keep Store Pickup",
    },
    switchToHomeDelivery: "Switch to home delivery?",
    switchToStorePickup: "Switch to store pickup?",
  },
  deliveryOptionsSelector: {
    homeDelivery: "Home Delivery",
    storePickup: "Store Pickup",
    subTitle: "How would you like to receive your prescriptions?",
  },
  homeDeliveryContent: {
    deliveryDateCard: {
      subText: "Select a delivery date for your specialty prescriptions.",
      title: "Delivery Date",
    },
    paymentNotRequired: "Payment is not required when submitting your order.  We'll contact you about payment options.",
  },
  partialErrorMessage:
    "We were not able to load your mail order shipping methods for this order and only your specialty order will be processed. Please try to complete your pharmacy order again later. If the problem continues, call the Member Services number on your ID card.",
  shippingDeliveryNoAddress: {
    alertMessage: "Please add a shipping address for your specialty order.",
    footer: {
      accessibilityLabel: "Add a shipping address",
      text: "Add Address",
    },
  },
  shippingPickupAddress: {
    footer: {
      accessibilityHint: "Choose another store",
      accessibilityLabel: "Change store",
    },
    title: "ZOD Store Location",
  },
  shippingPickupNoAddress: {
    alertMessage: "Please select a ZOD store location.",
    footer: {
      accessibilityHint: "Choose a store to pick up your order",
      accessibilityLabel: "Select a store",
      text: "Select a Store",
    },
    title: "ZOD Store Location",
  },
  storePickupContent: {
    deliveryDateCard: {
      subText: "Select a pickup date for your specialty prescriptions.",
      title: "Pickup Date",
    },
    paymentNotRequired: "Payment is not required when submitting your order. Payment is due at pickup.",
  },
  title: {
    alerts: {
      noPrescriptionsSelected: "You have 0 specialty prescriptions in your cart.",
      signatureIsRequired: "Signature is required at time of delivery.",
    },
    disclaimer:
      "We recommend requiring a signature for delivery to ensure the medication isn't lost or stolen. if it is, you're responsible for the cost of replacing it.",
    requireASignature: "Require a signature for delivery.",
    title: "Review specialty order",
  },
};

/**
 * The date placeholder MM/DD/YYYY states the same format as the error in
 * specialtyQuestionnaire.dateQuestion, so a change of format has to reach both. The spaced letters
 * and digits in the TTY label make a screen reader read them singly, while the text stays compact
 * for the eye.
 */
export const specialtyQuestions = {
  doseLeft: "DOSE LEFT",
  info: {
    noSpecialtyPrescriptionsAlert:
      "Since you don't have specialty prescriptions in your order, please continue to the next step.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
    youMustAnswerAllQuestions:
      "You must answer all questions before you can finish checking out with your specialty medications. If you need help completing the questions, contact us at %1.",
  },
  memberQuestions: {
    for: "For %1",
  },
  questions: {
    placeholder: "MM/DD/YYYY",
  },
};

/**
 * There is one error per kind of answer, and each states its own rule: a date must be valid and in
 * the future, a number must parse, and a text must not be empty.
 */
export const specialtyQuestionnaire = {
  dateQuestion: {
    errorMessage: "Must be a valid future date (MM/DD/YYYY)",
  },
  numberQuestion: {
    errorMessage: "Must be a valid number",
  },
  textQuestion: {
    errorMessage: "Field must not be empty",
  },
};

/**
 * These are fragments for building a summary, and they carry no spaces of their own, so the code
 * joining them has to add the spaces. One item takes prescription and several take prescriptions,
 * as in "1 prescription" or "3 prescriptions"; noPrescriptions already includes its zero and needs
 * no number in front.
 */
export const submitOrder = {
  orderInfo: {
    and: "and",
    noPrescriptions: "0 Prescriptions",
    prescription: "prescription",
    prescriptions: "prescriptions",
  },
  title: "Submit your order",
};

export const orderTotal = {
  chargedAtCheckout: "(Charged at Checkout)",
  outstandingBalance: "Outstanding Pharmacy Balance:",
};

/**
 * Adding and editing are worded separately because the action depends on whether an address is on
 * file. noEmailAlert states that an order can't be placed without one.
 */
export const reviewOrderEmail = {
  addEmail: "Add Email",
  editEmail: "Edit Email",
  emailConfirmationMessage: "We'll send a confirmation message to your email address on file.",
  noEmailAlert: "You must have an email address on file to place an order.",
};

/**
 * The asterisk after "Estimated cost:" points to reviewOrder.disclaimer, which starts with the
 * same mark. The visible removal text is just "Remove", so the accessibility label adds the
 * prescription through %1; otherwise several items would sound identical to a screen reader. The
 * modal's subtitle names the item again through its own %1.
 */
export const reviewOrderPrescriptionItem = {
  content: {
    estimatedCost: "Estimated cost:*",
    for: "For:",
    fulfilledBy: "Fulfilled by:",
  },
  originalFillAlert: {
    inlineAlert: {
      text: "A representative will contact you for additional information to process your prescription.",
    },
  },
  removePrescription: {
    accessibilityLabel: "Remove prescription, %1",
    removePrescription: "Remove",
  },
  removePrescriptionModal: {
    primaryText: "Yes, Remove from Order",
    secondaryText: "No, Keep in Order",
    subTitle: "Are you sure you want to remove %1 from this order?",
    title: "Remove prescription?",
  },
  requiresRenewal: "Renewal request",
};

/**
 * partialErrorMessage says that the prescriptions below it are the ones that went through, so the
 * list shown with it must leave out the failed ones. Page titles and renewal headers are each
 * split into pbm and specialty, which lets one order kind select both. Specialty orders have
 * separate date and place texts for the two ways of receiving them: deliveryDate goes with
 * shippingAddress, and pickupDate with storeLocation.
 */
export const confirmation = {
  advertisement: {
    buttonText: "Enroll Now",
    text: "There's an easier way to get refills. Start using Auto Refill & Auto Renew.",
  },
  autoEnrollment: {
    enrollInAutoRefill: "Enroll in Auto Refill",
    enrollInAutoRenewal: "Enroll in Auto Renew",
  },
  confirmationData: {
    paymentMethod: "Payment Method",
    shippingAddress: "Shipping Address",
    shippingOptions: "Shipping Options",
  },
  content: {
    dateOfBirth: "Date of birth:",
    for: "For:",
  },
  goBackToHome: "Back to Home",
  partialErrorMessage:
    "Part of your order was not received due to a system error. Your prescriptions that were successfully ordered are displayed below. Please try placing your remaining prescription orders again later.",
  refillsHeader: "Prescriptions to be Delivered",
  renewalsHeaders: {
    pbm: "Pending Prescription Renewals",
    specialty: "Pending Specialty Renewals",
  },
  shippingAndPaymentHeader: {
    pageTitle: {
      pbm: "Pharmacy order confirmation",
      specialty: "Specialty order confirmation",
    },
  },
  shippingOptions: {
    oneDayShipping: "One-Day Shipping",
    standardShipping: "Standard Shipping",
    twoDayShipping: "Two-Day Shipping",
  },
  specialtyConfirmation: {
    deliveryDate: "Delivery Date",
    pickupDate: "Pickup Date",
    shippingAddress: "Shipping Address",
    storeLocation: "ZOD Store Location",
  },
  subheader: "Here are your order details.",
};
