/*
 * Holds the English texts for the prescription area: its landing page, the list with filters and
 * sorting, single items and their details, and the refill checkout. The exports are static
 * objects, and those with %1 or %2 are templates to be filled with a count, date or name. Most
 * texts are addressed by fixed property names, but the status texts are keyed by the status string
 * itself, which is what the imported type is for. As a type-only import it is erased on
 * compilation and adds no runtime dependency.
 */
import type { KeyedTexts } from "../../../KeyedTexts";

export const landingPage = {
  accountBalance: {
    subtext: "See and pay your balance.",
  },
  allPrescriptions: {
    subtext: "See your prescriptions and order refills.",
    text: "All Prescriptions",
  },
  findAPharmacy: {
    subtext: "Find a pharmacy near you.",
  },
  pharmacyClaims: {
    subtext: "See what your plan paid for your medicines.",
    text: "Pharmacy Claims",
  },
};

export const prescriptions = {
  prescriptionsList: {
    iconAccessibilityLabel: "View prescription details",
  },
  prescriptionSearchBar: {
    searchBar: {
      textPlaceholder: "Search",
    },
  },
};

/**
 * "prescription(s)" covers one and many with a single template: 1 gives "1 prescription(s)
 * selected" and 4 gives "4 prescription(s) selected".
 */
export const checkout = {
  checkout: "Checkout",
  estimatedSubtotal: "Estimated subtotal: %1",
  itemsSelected: "%1 prescription(s) selected",
  readyToRefill: "%1 ready to refill",
  refillAll: "Refill All",
  selected: "%1 selected",
};

/**
 * The leading asterisk in estimatedCopayDisclaimer answers the one in
 * prescriptionItem.content.costSpecialty, "Estimated cost:*". Drop one and the other refers to
 * nothing.
 */
export const prescriptionsDisclaimer = {
  estimatedCopayDisclaimer:
    "* This is the amount we estimate you’ll pay for your medication. Your actual cost will be determined after your order is processed and insurance, coupons and other discounts and charges have been applied.",
  hipaaDisclaimer: "Due to HIPAA privacy rules, some prescriptions may not appear on this page.",
  lastPricePaidDisclaimer:
    "The last price paid displayed doesn't include secondary insurance, coupons and other discounts. If you have questions, please call the Member Services number on your ID card.",
};

/**
 * The two cost labels make different claims: costPbm names a price already paid, costSpecialty an
 * estimate, so they can't be interchanged.
 */
export const prescriptionItem = {
  content: {
    costPbm: "Last price paid:",
    costSpecialty: "Estimated cost:*",
    dateOfBirth: "Date of birth:",
    for: "For:",
    fulfilledBy: "Fulfilled by:",
    notApplicable: "N/A",
    notAvailable: "Not available",
  },
};

/**
 * Refills read "%1 before %2", so 3 and a date give "3 before" that date. Supply has two
 * templates: 30 and 90 give "30 for 90 days", while daysOnlyValue serves when there is no quantity
 * and yields "90 days".
 */
export const prescriptionDetails = {
  fulfilledBy: {
    title: "Fulfilled By: ",
  },
  lastFilledDetail: {
    title: "Last filled:",
  },
  ndcDetail: {
    title: "NDC:",
  },
  prescriberDetail: {
    title: "Prescribed by:",
  },
  prescriptionDirections: {
    title: "Directions:",
  },
  prescriptionsNextFillDate: {
    nextFillDate: "This prescription is scheduled to begin processing on %1.",
  },
  refillDetails: {
    title: "Refills:",
    value: "%1 before %2",
  },
  rxDetail: {
    title: "Rx #:",
  },
  supplyDetail: {
    title: "Supply:",
    value: "%1 for %2 days",
    daysOnlyValue: "%1 days",
  },
  title: "Prescription Details",
};

/**
 * Each key in statuses equals its text, so a status string can be looked up directly. Property
 * lookup is case-sensitive and exact, which is why "In process" and "In Process", or "One time
 * renew" and "One-time renew", need separate entries; merging them would make one spelling return
 * undefined. The cast gives the map the KeyedTexts type instead of its literal keys, so the
 * compiler no longer ties lookups to this exact list.
 */
export const actionablePrescriptionItem = {
  autoEnrollmentContainer: {
    enrollInAutoRefill: "Enroll in Auto Refill",
    enrollInAutoRenew: "Enroll in Auto Renew",
    manageAutoRefill: "Manage Auto Refill",
    manageAutoRenew: "Manage Auto Renew",
  },
  selectActionContainer: {
    accessibilityLabel: "Select to add or remove %1 from the cart",
  },
  isSensitiveAlert: "To order a refill, please call the member services number on your id card.",
  statuses: {
    "Available now": "Available now",
    Canceled: "Canceled",
    Discontinued: "Discontinued",
    "Future Fill": "Future Fill",
    "In process": "In process",
    "In Process": "In Process",
    Inactive: "Inactive",
    "N/A": "N/A",
    "One time renew": "One time renew",
    "One-time renew": "One-time renew",
    "Please call for refill": "Please call for refill",
    "Requires renewal": "Requires renewal",
    "Shipped to Other": "Shipped to Other",
    "Shipped to Patient": "Shipped to Patient",
    "Shipped to Prescriber": "Shipped to Prescriber",
    "Shipped to ZOD Retail Store": "Shipped to ZOD Retail Store",
  } as KeyedTexts,
};

export const nonActionablePrescriptionItem = {
  optedOutSuccessMessage: {
    phoneNumber: "xxx-xxx-xxxx",
    successMessage: "OK, we've got it. If you change your mind and want to switch later, contact us at %1.",
  },
  savingOpportunityButton: {
    buttonTitle: "Switch to a 90-day supply",
    successMessage:
      "Success! We've received your request. Please note that it may take up to 24 hours to process your request.",
  },
};

/**
 * Refill and renewal statuses come in matching sets of eligible, enrolled and ready, so a new
 * status of one kind probably needs its counterpart. The days and months texts are bare units,
 * without a number slot.
 */
export const prescriptionsDefaultFilters = {
  all: "All",
  dateRange: {
    filters: {
      days: "Days",
      months: "Months",
    },
    title: "Date Range",
  },
  memberName: "Member Name",
  prescriptionStatus: {
    filters: {
      eligibleForAutoRefill: "Eligible for Auto Refill",
      eligibleForAutoRenewal: "Eligible for Auto Renewal",
      enrolledInAutoRefill: "Enrolled in Auto Refill",
      enrolledInAutoRenewal: "Enrolled in Auto Renewal",
      readyForRefill: "Ready for Refill",
      readyForRenewal: "Ready for Renewal",
    },
    title: "Prescription Status",
  },
};

/**
 * The two last-filled entries are the same sort field in opposite directions; the other sorters
 * name no direction.
 */
export const prescriptionsDefaultSorts = {
  labelReset: "Reset Sort",
  sorters: {
    fulfilledBy: "Fulfilling Pharmacy Name",
    lastFilledNewestToOldest: "Last Filled Newest to Oldest",
    lastFilledOldestToNewest: "Last Filled Oldest to Newest",
    medicationName: "Medication Name",
    memberName: "Member Name",
  },
};
