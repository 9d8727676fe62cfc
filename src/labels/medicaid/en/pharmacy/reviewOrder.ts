/**
 * Words the checkout, from reviewing the cart through specialty questions, store choice and
 * submission to the confirmation. Pharmacy and specialty prescriptions have their own headings
 * throughout, because the specialty ones are sent as a separate order. Renewals are listed apart
 * from refills, since they wait for a new prescription from the doctor and are not charged until
 * it arrives. Step numbers, counts and the phone number are slots that the caller fills.
 */
export const navigation = {
  confirmationTitle: "Order Confirmation",
  pharmacyPaymentsTitle: "Manage Payment Methods",
  prescriptionsTitle: "Prescriptions",
  reviewOrderTitle: "Review Order",
  shippingAddressTitle: "Manage Shipping Address",
  shippingOptionsTitle: "Manage Shipping Options",
  storePickupTitle: "Store Pickup",
  storeSearchTitle: "Select a ZOD Store",
  storeResultsTitle: "Store Results",
};

/**
 * Progress labels take the step, the total and the step's name, so 2, 4 and "Payment" give "Step 2
 * of 4: Payment"; currentStep adds words that mark where the member is now.
 * medicalProfileIncomplete also takes a step number, which must be counted the same way or it
 * points to the wrong step. changedDetails tells the member why a step needs another look. The
 * cold pack text asks for a new address because those prescriptions cannot go to a PO Box.
 */
export const reviewOrder = {
  changedDetails: {
    address: "Your shipping address has changed.",
    paymentMethod: "Your payment method has changed.",
    title: "Please review this step again",
  },
  coldPackIndicator: {
    text: "Cold pack prescriptions cannot be shipped to a PO Box.",
    title: "Please change your address",
  },
  title: "Review your pharmacy order",
  header: "Review Order",
  medicalProfileIncomplete:
    "You must update your medical profile before submitting your order. You can do this in Step %1.",
  pbmReview: {
    disclaimer: "*This is an estimate of your copay based on the last time you received this prescription",
    noPrescriptions: "You have 0 prescriptions in your cart.",
  },
  pharmacySearchResultsList: {
    apply: "Apply",
    cancel: "Cancel",
    distance: "%1 mi",
    loadMoreResults: "Load more results",
  },
  reviewOrderPrescriptionItem: {
    deleteIcon: {
      accessibilityLabel: "Tap to remove %1",
    },
    estimatedCopay: "Estimated Copay: %1",
    fulfilledBy: "Fulfilled by: %1",
    prescriptionRemoved: "Your prescription has been successfully removed.",
    renewalRequested: "Renewal Requested",
    removePrescriptionModal: {
      primaryText: "Yes, Remove",
      secondaryText: "No, Keep",
      subTitle: "Are you sure you want to remove this prescription from your cart?",
      title: "Remove prescription",
    },
    shipsWithColdPack: "This prescription ships with a cold pack",
  },
  primaryButtonLabel: "Next",
  primaryButtonSubmitLabel: "Submit Order",
  secondaryButtonLabel: "Back",
  specialtyReview: {
    deliveryOptionsSelector: {
      homeDelivery: "Ship to Address",
      storePickup: "Store Pickup",
      subTitle: "How would you like to get your order?",
    },
    noDates: "No dates are available here. Please choose another address or store.",
    paymentCard: "Payment is not required for your specialty prescriptions.",
    signatureRequired: "Your specialty drug may require a signature for delivery.",
    title: "Review your specialty order",
  },
  stepProgressor: {
    currentStep: "Current step, %1 of %2: %3",
    step: "Step %1 of %2: %3",
    submitOrder: "Submit",
  },
};

/**
 * The refill subtitles change the pronoun and verb with the count, "This 1 prescription is"
 * against "These 2 prescriptions are", so swapping the number alone is not enough. The renewal
 * subtitle has no count and serves any number.
 */
export const prescriptionList = {
  refillListHeader: {
    subTitlePlural: "These %1 prescriptions are ready to be processed",
    subTitleSingular: "This %1 prescription is ready to be processed",
    specialtyTitle: "SPECIALTY REFILLS IN YOUR CART",
    title: "PHARMACY REFILLS IN YOUR CART",
  },
  renewListHeader: {
    subTitle: "We're contacting your doctor for a new prescription. We won't charge you until we get it.",
    title: "PENDING RENEWAL REQUESTS",
  },
};

/**
 * content and boldContent form one sentence. boldContent goes in at %1, kept separate so it can be
 * styled on its own, and the phone number goes in at %2. Filled in, it begins "To help us provide
 * you with the best care you must answer all questions before you can finish checking out". The
 * two line breaks set the help sentence apart as its own paragraph.
 */
export const specialtyQuestions = {
  errorModal: {
    body: "Sorry, we're having trouble showing you the Specialty Questions needed to process your order. Please try back later.",
    primaryButton: "OK",
    title: "We're sorry",
  },
  questions: {
    dateQuestion: {
      dateForm: "(MM/DD/YYYY)",
    },
    dosesLeft: {
      accordion: {
        subtitleCollapsed: "Expand to answer questions",
        subtitleExpanded: "Please answer all questions below.",
      },
      sectionHeader: {
        header: "Prescription specific questions",
        subheader: "Expand the below accordions to see and answer the questions",
      },
    },
  },
  subTitle: {
    boldContent: "you must answer all questions",
    content:
      "To help us provide you with the best care %1 before you can finish checking out with your specialty medications.\n\nIf you need help completing the questions, contact Member Services at %2 (TTY 711)",
  },
  title: "Specialty questions",
};

/**
 * content is for a card with no store chosen yet, and the footer text invites the member to pick
 * one.
 */
export const storePickupCard = {
  content: "No store selected. Please select a store address.",
  footer: {
    accessibilityHint: "Select a store to pick up your order",
    accessibilityLabel: "Select a Store",
    text: "Select a Store",
  },
  storeLocation: "Store Location",
  title: "Store Location",
};

export const orderTotal = {
  orderTotal: "Total",
  shippingCost: "Shipping",
  subTotal: "Subtotal",
};

/**
 * yourOrderInfo takes a whole phrase, not a bare number: "3 prescriptions" gives "You have 3
 * prescriptions in your order."
 */
export const submitOrder = {
  orderInfo: {
    pharmacy: "Pharmacy",
    specialty: "Specialty",
    yourOrderInfo: "You have %1 in your order.",
    yourSpecialtyPrescriptions: "Your Specialty prescriptions will send as a separate order.",
  },
  orderTotal: {
    costSummary: "Cost Summary",
  },
};

/**
 * partialError is for an order that went through only in part: the prescriptions that failed are
 * back in the cart, so the member can retry those without ordering the rest again. The specialty
 * group has separate delivery and pickup headings because those orders can go to a store, while
 * the pharmacy group speaks only of shipping. Each group carries its own copy of the renewal text,
 * so a wording change has to be made in both.
 */
export const confirmation = {
  header: "Thank you for your order",
  partialError: {
    message: "The prescriptions we couldn't order are back in your cart. Please try again later.",
    title: "Part of your order was not received due to a system error.",
  },
  pharmacy: {
    header: "PHARMACY ORDER",
    prescriptions: {
      header: "Prescriptions to be delivered",
      subheader: "We'll ship these to the address above.",
    },
    renewPrescriptions: {
      header: "Renewals requested",
      subheader: "We're contacting your doctor for a new prescription.",
    },
  },
  primaryButton: "Return to Pharmacy",
  specialty: {
    header: "SPECIALTY ORDER",
    prescriptionsDelivery: {
      header: "Prescriptions to be delivered",
      subheader: "We'll ship these to the address above.",
    },
    prescriptionsPickup: {
      header: "Prescriptions to be picked up",
      subheader: "Pick these up at your store.",
    },
    renewPrescriptions: {
      header: "Renewals requested",
      subheader: "We're contacting your doctor for a new prescription.",
    },
  },
  subtitle: "Here are your order details.",
};
