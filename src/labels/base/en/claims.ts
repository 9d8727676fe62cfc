/**
 * English texts for the list of claims, one claim's details, its bill and the billing terms. Some
 * sentences are nested: `claimText` or `claimsText` gives "3 claims", which fits `%1` of
 * `numberOfClaims.text`, and `defaultText` fits `%2`, for "You have 3 claims in the last 12
 * months." The savings formula has a second form in which the dash is the word "minus", since a
 * screen reader may skip the sign; both must state the same calculation. Several labels, such as
 * "Your responsibility:", are repeated per component, so a new wording has to be made in each
 * group.
 */
export const claims = {
  billedDetails: {
    accessibilityLabel: "View terms",
    averagePrice: "Average retail price:",
    clientPayAmount: "Insurance pays:",
    discountedPrice: "Our discounted price:",
    payAmount: "Your responsibility:",
    planSavings: "Plan savings:",
    planSavingsCalculation: "(Average retail price – your responsibility = plan savings)",
    planSavingsCalculationAccessible: "Average retail price minus your responsibility = plan savings",
    title: "Billed Details",
    viewTerms: {
      linkTitle: "View terms",
      text: "Need help with billing terms? ",
    },
  },
  billingTerms: {
    discountedPrice: {
      title: "Our Discounted Price",
      text: "The price we negotiated for CorvantixRx members.",
    },
    headerTitle: "Billing terms",
    insurancePays: {
      title: "Insurance Pays",
      text: "What your plan paid the pharmacy.",
    },
    planSavings: {
      title: "Plan Savings",
      text: "What you saved as a CorvantixRx member, because we negotiate better drug prices.",
    },
    retailPrice: {
      title: "Average Retail Price",
      text: "What most people pay at the pharmacy without a pharmacy benefit.",
    },
    yourResponsibility: {
      title: "Your Responsibility",
      text: "What you owe after discounts, savings and what your plan paid.",
    },
  },
  claimDetails: {
    claimsContainer: {
      dateOfBirth: "Date of birth: %1",
      forName: "For: %1",
      payAmount: "Your responsibility:",
      providedBy: "Provided by:",
      status: "Status:",
    },
    subText: "Your plan covers this claim. You may still have to pay a part of the cost.",
    text: "What does an approved claim mean?",
    title: "Claim Details",
  },
  claimDetailsExpanded: {
    claimNumber: "Claim number",
    inNetwork: "In network",
    network: "Network",
    outNetwork: "Out of network",
    providedBy: "Provided by",
  },
  claimSearchBar: {
    search: "Search",
  },
  claimStatusItem: {
    contentContainer: {
      dateOfBirth: "Date of birth: %1",
      for: "For: %1",
      payAmount: "Your responsibility:",
      providedBy: "Provided by:",
      status: "Status:",
    },
    iconContainer: {
      accessibilityLabel: "View Claim Details",
    },
  },
  content: {
    claimTitle: "Total Claims Covered",
    yearToDate: "Year to date since",
  },
  disclaimer: {
    content: "Due to HIPAA privacy rules, some prescriptions may not appear on this page.",
  },
  navigator: {
    claimDetails: "Claim Details",
    claimsCovered: "Total Claims Covered",
  },
  noClaims: {
    header: "No claims found?",
    mainText: "Can't find your claim?",
    subText: "Try a longer date range.",
    text: "Try filtering by a longer date range to \nsearch for older claims.",
  },
  numberOfClaims: {
    claimText: "%1 claim",
    claimsText: "%1 claims",
    defaultText: "12 months",
    mainText: "Looking for one claim?",
    subText: "Search by drug name or claim number, or use the filters.",
    text: "You have %1 in the last %2.",
  },
  prescription: {
    accessibilityLabel: "Manage Your Refills?",
    daySupply: "Day supply",
    manageRefill: "Manage Your Refills",
    medicine: "Medicine",
    prescribedBy: "Prescribed by",
    refillLeft: "Refills left",
    rxNumber: "Prescription number",
    title: "Prescription Details",
    quantity: "Quantity",
  },
  totalClaimsCovered: {
    clientPayAmount: "Insurance pays:",
    payAmount: "Your responsibility:",
    totalClaims: {
      claimTitle: "Total Claims Covered",
      yearToDate: "Year to date since",
    },
  },
};
