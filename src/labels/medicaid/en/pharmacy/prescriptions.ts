/**
 * Words the pharmacy landing page, the prescription lists with their sorting and filtering,
 * prescription details and quick refill. The lists are split in two: prescriptions the member can
 * manage in the app, and those from other pharmacies. Many counted texts have singular and plural
 * forms, and the caller has to pick the right one. Some sentences are built from smaller pieces:
 * "2 active orders" goes into subtext to give "You have 2 active orders."
 */
export const landingPage = {
  heading: "Pharmacy",
  findAPharmacy: {
    text: "Find a Pharmacy",
  },
  orderStatus: {
    activeOrder: "active order",
    activeOrders: "active orders",
    subtext: "You have %1. Check the status to track your shipment.",
    subtextWithoutCount: "Check the status to track your shipment.",
    text: "Order Status",
  },
  screenTitle: "What can we help you with today %1?",
  subheading: "Choose an option below.",
  contactUsTitle: "HAVE QUESTIONS? CALL US",
  phoneNumber: "(000) 000-0000",
  tty: "(TTY 711)",
};

/**
 * Prescriptions and orders have their own titles for sorting and filtering. The order filter title
 * mentions a date range because the choices in checkOrderStatus.orderFilter are all date ranges.
 */
export const navigator = {
  sortPrescriptions: "Sort Prescriptions",
  filterPrescriptions: "Filter Prescriptions",
  sortOrders: "Sort Orders",
  filterOrders: "Filter Orders by Date Range",
};

/**
 * Count texts take the number as %1 and the noun as %2, and the two must agree: 1 with
 * "prescription" goes into readyForRefillSingle, while 3 with "prescriptions" goes into
 * readyForRefill, giving "3 prescriptions are ready for refill". prescriptionsInTheLast already
 * says "last", so it takes "30 days", while prescriptionsInThe takes "past year". The spoken tab
 * labels hold their position as fixed text, "1 of 2" and "2 of 2", so adding or reordering tabs
 * means rewriting them.
 */
export const prescriptions = {
  coldPack: "Ships with a cold pack",
  prescriptionsCount: {
    changeTheFilter: "Change the date filter if you're looking for a prescription further in the past.",
    last: "last",
    nonActionableCount: "%1 %2 in the %3 %4",
    noRefillsAvailable: "No refills available.",
    prescription: "prescription",
    prescriptions: "prescriptions",
    prescriptionsInThe: "%1 %2 in the %3.",
    prescriptionsInTheLast: "%1 %2 in the last %3.",
    readyForRefill: "%1 %2 are ready for refill",
    readyForRefillSingle: "%1 %2 is ready for refill",
    readyForRenewal: "%1 %2 are ready for renewal",
    readyForRenewalSingle: "%1 %2 is ready for renewal",
    total: "total",
    youHave0Prescriptions: "0 prescriptions in the %1.",
  },
  sort: "Sort",
  filter: "Filter",
  navigator: {
    accessibilityLabels: {
      actionableTabHeader: "CorvantixRx, 1 of 2",
      nonActionableTabHeader: "Other, 2 of 2",
    },
    actionableTabHeader: "CorvantixRx",
    nonActionableTabHeader: "Other",
    prescriptions: "All Prescriptions",
    reviewOrder: "Review Your Order",
  },
  addAlltoCart: "Add all to cart",
  removeAlltoCart: "Remove all from cart",
  viewCart: "View Cart",
  buttons: {
    reset: "Reset",
    apply: "Apply",
  },
  notEligiblePopUp: {
    popUpHeader: "We're sorry. You can't refill this prescription online.",
    content: "To refill this specialty prescription please call Member Services at %1 (TTY 711)",
    primayButtonText: "Call Now",
    secondaryButton: "Cancel",
  },
  prescriptionStatus: "Prescription status",
  sortBy: "Sort by",
  filterBy: "Filter by",
  sorters: {
    lastFilled: "Last Filled",
    medicationName: "Medication Name",
    fulfilledBy: "Fulfilled By",
    prescriber: "Prescriber",
    readyForRefill: "Ready for Refill",
  },
  noResults: '0 results for "%1"',
  tryAgainText: "Check the spelling or try another search.",
  noPrescriptions: "You don't have any prescriptions.",
};

export const actionablePrescriptionItem = {
  header: "Your prescriptions",
};

/**
 * The description explains to members why these entries sit apart from the ones they can manage in
 * the app.
 */
export const nonActionablePrescriptionItem = {
  description:
    "Prescriptions from CorvantixRx are on their own list. You can manage those in this app. Here are the ones from other pharmacies.",
  header: "Your other pharmacy prescriptions",
};

/**
 * The quantity slot takes a bare number because the unit is part of the text: 30 reads "30 tabs".
 */
export const prescriptionDetails = {
  medicaidLastFiledDate: {
    title: "Last Filled:",
  },
  medicaidExpirationDate: {
    title: "Expiration Date:",
  },
  medicaidNdcDetail: {
    title: "NDC Number: ",
  },
  medicaidQuantity: {
    title: "Quantity:",
    value: "%1 tabs",
  },
  prescribedBy: {
    title: "Prescribed By: ",
  },
};

/**
 * Six and twelve months each have two wordings, with and without "Last", so the key chosen decides
 * which one members see. Date ranges sit beside status filters such as inactive and
 * requiresRenewal, so code that wants only dates must pick its keys.
 */
export const prescriptionsDefaultFilters = {
  last30Days: "Last 30 Days",
  last90Days: "Last 90 Days",
  lastSixMonths: "Last 6 Months",
  lastTwelveMonths: "Last 12 Months",
  sixMonths: "6 Months",
  twelveMonths: "12 Months",
  pastYear: "Past Year",
  inactive: "Inactive",
  requiresRenewal: "Requires Renewal",
  readyForRefill: "Ready for Refill",
  ytd: "Year to Date",
};

/**
 * The caller picks the form by count: 1 uses prescriptionsReadySingle, 2 uses
 * prescriptionsReadyMultiple. secondaryBodyCopy splits the total with pharmacy first, so 3 and 2
 * give "3 pharmacy and 2 specialty prescriptions." For an item that needs renewal, requiresRenewal
 * words the request and requiresRenewalNote states the condition; they are not interchangeable.
 */
export const rapidRefill = {
  details: {
    addAllToCart: "Add all to cart",
    checkout: "Checkout",
    estimatedCopay: "Estimated copay: ",
    prescriptionItem: {
      accessibilityLabels: {
        addToCart: "Add %1 to cart",
        removeFromCart: "Remove %1 from cart",
      },
      added: "Added",
      addToCart: "Add to cart",
      notEligible: "Not eligible for online refill",
      requiresRenewal: "Request renewal",
      requiresRenewalNote: "Requires renewal",
      specialtyDrug: "Specialty drug",
    },
    prescriptionSelected: "%1 Selected",
    prescriptionsSelected: "%1 Selected",
    refillsRemaining: "Refills remaining: ",
    removeAllFromCart: "Remove all from cart",
    totalCopay: "Total copay: ",
  },
  primaryBodyCopySingle: "You have %1 prescription ready for refill",
  primaryBodyCopyMultiple: "You have %1 prescriptions ready for refill",
  prompt: {
    prescriptionsReadySingle: "%1 prescription ready for refill",
    prescriptionsReadyMultiple: "%1 prescriptions ready for refill",
    primaryButtonText: "View Refills",
  },
  secondaryBodyCopy: "%1 pharmacy and %2 specialty prescriptions.",
  title: "Quick refill",
};
