/**
 * Words the order screens, from the list with its date filter and search to a single order and its
 * store. Some strings leave numbered slots for run-time values, while others end in a colon and
 * space so that a value can follow directly. The date filter needs two sets of text, a label to
 * choose from and a phrase that fits inside a sentence.
 */
export const orders = {
  navigator: {
    orderDetails: "Order Detail",
    pharmacyDetails: "Pharmacy Detail",
  },
};

/**
 * orderFilter and orderRange share the same six keys, so one chosen key gives both its label and
 * its phrase. The phrase decides the sentence: "30 days" fits noOrders and dateRange, giving "in
 * the last 30 days", while "past year" and "year to date" fit noOrdersInYear and inYear, giving
 * "in the past year". In ordersSearch the count is %1 and the search text %2, but noResultsFound
 * has no count, so there the search text is %1.
 */
export const checkOrderStatus = {
  orderCount: {
    noOrders:
      "You have 0 orders in the last %1. Change the date filter if you're looking for an order further in the past.",
    noOrdersInYear:
      "You have 0 orders in the %1. Change the date filter if you're looking for an order further in the past.",
    ordersPlaced: {
      dateRange: "in the last %1",
      inYear: "in the %1",
      order: "order",
      orders: "orders",
    },
    ordersSearch: {
      noResultsFound: 'No results found for "%1"',
      resultFound: '%1 result for "%2"',
      resultsFound: '%1 results for "%2"',
    },
  },
  title: "Your orders",
  orderFilter: {
    last30Days: "Last 30 Days",
    last90Days: "Last 90 Days",
    sixMonths: "6 Months",
    twelveMonths: "12 Months",
    pastYear: "Past Year",
    ytd: "Year to Date",
  },
  /** The chosen filter as `dateRange` and `noOrders` name it. */
  orderRange: {
    last30Days: "30 days",
    last90Days: "90 days",
    sixMonths: "6 months",
    twelveMonths: "12 months",
    pastYear: "past year",
    ytd: "year to date",
  },
  orderSort: {
    newestToOldest: "Newest to Oldest",
    oldestToNewest: "Oldest to Newest",
    resetLabel: "Reset Sort",
  },
};

/**
 * The prescriber's name takes two values, so both slots must be filled, in order.
 */
export const orderStatusItem = {
  contentContainer: {
    orderNumber: "Order Number: %1",
    prescriberName: "Prescriber: %1 %2",
    prescriptionCount: "Number of Prescriptions: %1",
    prescriptionName: "Prescription: %1 ",
    prescriptionNumber: "Rx Number: %1",
    trackShipment: "Track Order Shipment",
  },
};

/**
 * Labels that end in a colon and space are ready to be joined to a value; trimming "Shipped on: "
 * would run the date into the colon.
 */
export const orderDetails = {
  medicaidCostSummary: {
    shipping: "Shipping",
    subtotal: "Subtotal",
    title: "COST SUMMARY",
    total: "Total",
  },
  medicaidGoBackToPharmacy: "Return to Pharmacy",
  medicaidScreenTitle: "Review order detail",
  orderContent: {
    for: "For: ",
    medicaidLastUpdated: "Last Updated: ",
    medicaidNumberOfPrescriptions: "Number of Prescriptions: ",
    medicaidOrderNumber: "Order Number: ",
    medicaidOrderTotal: "Order Total: ",
  },
  pickupDate: "Pickup Date: ",
  pickupDetails: "PICKUP DETAILS",
  prescriptions: {
    title: "PRESCRIPTIONS INCLUDED",
  },
  shippingDetails: {
    title: "SHIPPING DETAILS",
  },
  shippedOn: "Shipped on: ",
  specialtyDrug: "Specialty Drug",
  specialtyDrugDescription:
    "A specialty drug is used to treat chronic or complex conditions and often requires extra support or special handling",
  status: "Status: ",
  storeLocation: "Store Location",
  storeDetails: {
    distance: "%1 mi",
    errorModal: {
      body: "Sorry, we're having trouble showing you the Store Details. Please try back later.",
      primaryButton: "OK",
      title: "We're sorry",
    },
    languages: "Languages: ",
    pharmacyFeatures: "PHARMACY FEATURES",
    title: "Store details",
    unableToOpenMap: "Unable to open map",
  },
  tracking: "Tracking: ",
  trackShipment: "Track Shipment",
  trackingFooterAccessibilityHint: "Selected Track Shipment",
  viewStoreDetailsFooterAccessibilityHint: "View Store Details",
  viewStoreDetails: "View Store Details",
};

/**
 * The prescriber's title is fixed here as "Dr." ahead of the two name slots, unlike
 * orderStatusItem, which writes the name with no title. Pass the name alone, or the title appears
 * twice.
 */
export const orderItem = {
  content: {
    medicaidOrderStatus: "Order Status: ",
    medicaidPrescriberName: "Prescriber Name: ",
    medicaidPrescriberTitle: "Dr. %1 %2",
    medicaidRXNumber: "Rx#: ",
  },
  medicaidFulfillmentStatus: "Fulfilled by: ",
  paymentText: {
    estimatedCost: "Cost: ",
  },
};
