/**
 * Supplies the English text for pharmacy orders and for filtering and sorting claims. An order is
 * followed from the searchable list, through its filters and sorts, to the details screen and the
 * status of each prescription in it. Shipping consent runs through several of the objects: the
 * list prompts for it, and the details screen asks for it and reports success or failure.
 */
export const orders = {
  navigator: {
    checkOrderStatus: "Check Order Status",
  },
};

export const checkOrderStatus = {
  orderCount: {
    orderDescription: {
      subTitle: {
        hasNoOrders: "Change the date filter if you're looking for an order further in the past.",
        hasOrders:
          "We'll need some time to process the order before it shows up here. Orders that include more than one prescription may be sent in multiple shipments.",
      },
      title: "Don't see your order yet? ",
    },
    ordersPlaced: {
      hasNoOrders: "You have 0 orders in the last %1.",
      hasOrders: "You have placed %1 %2 in the last %3.",
    },
  },
  orderSearchBar: {
    search: "Search",
  },
  partialErrorMessage:
    "We’re\u00a0sorry.\u00a0Due\u00a0to\u00a0a\u00a0system\u00a0error,\u00a0we’re\u00a0currently\u00a0not\u00a0able\u00a0to\u00a0display\u00a0some\u00a0of\u00a0your\u00a0order(s).\u00a0Please\u00a0try\u00a0again\u00a0later.\u00a0If\u00a0the\u00a0problem\u00a0continues,\u00a0call\u00a0the\u00a0Member\u00a0Services\u00a0number\u00a0on\u00a0your\u00a0ID\u00a0card.",
  shipConsentRequiredAlert: {
    inlineAlert: {
      text: "View\u00a0order\u00a0details\u00a0and\u00a0submit\u00a0shipping\u00a0consent.",
    },
  },
};

/**
 * The full "Order #: N/A" text replaces the number line when there is no number, so no slot is
 * left to fill.
 */
export const orderStatusItem = {
  contentContainer: {
    orderNumberNotAvailable: "Order #: N/A",
  },
  iconContainer: {
    accessibilityLabel: "View order details",
  },
};

/**
 * Days and months are separate unit labels, to be combined with a number by whoever builds the
 * range.
 */
export const checkOrderDefaultFilters = {
  dateRange: {
    days: "Days",
    months: "Months",
    title: "Date Range",
  },
  memberName: "Member Name",
};

/**
 * Each date order has its own label, so direction is part of the option and not a separate
 * setting.
 */
export const checkOrderDefaultSorts = {
  fulfillingPharmacy: "Fulfilling Pharmacy Name",
  orderDateNewestToOldest: "Order Date Newest To Oldest",
  orderDateOldestToNewest: "Order Date Oldest To Newest",
};

/**
 * numberOfPrescriptions takes a count and then a noun from the two entries beside it, so 1 gives
 * "1 Prescription" and 3 gives "3 Prescriptions". Removing a prescription that is enrolled also
 * ends its automatic refills or renewals, which is why the modal asks about both. The consent link
 * has the same words in the required and failure alerts, since the member repeats the same action
 * after a failure.
 */
export const orderDetails = {
  disclaimerOrderDetails:
    "* This is the amount we estimate you'll pay for your medication. Your actual cost will be determined after your order is processed and insurance, coupons and other discounts and charges have been applied.",
  goBackToHome: "Back to Home",
  orderContent: {
    dateOrdered: "Date Ordered",
    numberOfPrescriptions: "%1 %2",
    orderNumber: "Order #: %1",
    orderTotal: "Order total: %1",
    prescription: "Prescription",
    prescriptions: "Prescriptions",
  },
  orderSummary: "Order Summary",
  pickupDetailsCardContainer: {
    footer: {
      accessibilityHint: "View more store details",
      accessibilityLabel: "Store Details",
      text: "Store Details",
    },
    title: "Pickup Details",
  },
  removePrescriptionModal: {
    header: "Remove and unenroll?",
    primaryText: "Yes, Remove and Unenroll",
    secondaryText: "No, Keep It In This Order",
  },
  removePrescriptionModalBody: {
    body: "Removing will also unenroll %1  from Auto Refill or Auto Renew.  Are you sure?",
    title: "%1 %2 %3",
  },
  shippingAddressUnavailable: "Shipping address is currently unavailable",
  shipConsentFailureAlert: {
    screenLevelAlert: {
      text: "Please try to submit your consent again or call the Member Services number on your ID card for assistance.",
    },
    textLink: {
      text: "Yes, ship this order",
    },
  },
  shipConsentRequiredScreenAlert: {
    screenLevelAlert: {
      text: "Medicare regulations require us to get your consent before we can ship this prescription to you. Either your prescriber submitted it, or it is enrolled in our automatic refill/renewal program. Provide your consent now.",
    },
    textLink: {
      text: "Yes, ship this order",
    },
  },
  shipConsentSuccessAlert: {
    screenLevelAlert: {
      text: "We’ll begin processing your order soon and will notify you when it ships.",
    },
  },
};

/**
 * The keys in statuses equal their English text, spaces and capitals included, so a status string
 * can serve directly as the lookup key; those with spaces need bracket access, as in statuses["On
 * Hold"]. A translation should change the values and leave the keys alone. In the cancellation
 * disclaimer, autoRefillRenew fills %1 and brings the full stop, giving "visit Auto Refill &
 * Renew."
 */
export const orderItem = {
  fulfillmentStatus: "Fulfilled by %1",
  futureFillContent: {
    disclaimer:
      "This prescription is enrolled in our auto refill or auto renewal program and is scheduled to begin processing on %1.",
    removePrescription: "Remove Prescription",
    removePrescriptionAccessibilityLabel: "Remove Prescription %1",
  },
  orderStatus: {
    cancelled: "Canceled",
    orderStatusPlaceholder: "%1: %2",
    pickedUp: "Picked Up",
    ready: "Ready for Pick up",
    shipped: "Shipped on",
  },
  paymentText: {
    lastPricePaid: "Last price paid:",
    lastPricePaidNotAvailable: "Last price paid: Not Available",
  },
  pickupStatus: "Pickup date:",
  prescriptionCanceledDisclaimer: {
    autoRefillRenew: "Auto Refill & Renew.",
    disclaimer: "Prescription canceled and unenrolled. To restart automatic refills or renewals, visit %1",
  },
  prescriptionLeftContent: {
    dateOfBirth: "Date of birth: %1",
    prescribedTo: "For: %1 %2",
    rxNumber: "Rx #: %1",
  },
  prescriptionRightContent: {
    status: "Status:",
  },
  statuses: {
    Canceled: "Canceled",
    "Cannot Fill": "Cannot Fill",
    Delivered: "Delivered",
    "Future Fill": "Future Fill",
    "In Process": "In Process",
    "In Progress": "In Progress",
    "On Hold": "On Hold",
    "Picked Up": "Picked Up",
    "Ready for Pick up": "Ready for Pick up",
    Shipped: "Shipped",
  },
};

/**
 * Has the same dateRange and memberName entries as checkOrderDefaultFilters, plus "All" for no
 * restriction.
 */
export const claimDefaultFilters = {
  all: "All",
  dateRange: {
    days: "Days",
    months: "Months",
    title: "Date Range",
  },
  memberName: "Member Name",
};

/**
 * The sorts come in opposite pairs for provider, date and amount paid. The date keys say fillDate
 * although the member sees just "Date".
 */
export const claimDefaultSorts = {
  providedByAtoZ: "Provided by A-Z",
  providedByZtoA: "Provided by Z-A",
  fillDateNewest: "Date Newest",
  fillDateOldest: "Date Oldest",
  youPayHighest: "You Pay Highest",
  youPayLowest: "You Pay Lowest",
};
