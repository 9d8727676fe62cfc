/**
 * Supplies the wording for claims lists, their sorting and filtering, and the claim details.
 * Numbered slots are filled in order: supplyInfo with 30 and 90 reads "30 for 90 days".
 * defaultText leaves out "the" because inTheLast and zeroClaims already have it, giving "In the
 * last 6 months" and "You have 0 claims in the last 6 months." Count labels come in pairs, so 1
 * needs medicalClaim and 2 needs medicalClaims. The approved, pending and denied keys recur in the
 * status labels, the filter choices and the descriptions, so a new status needs an entry in all
 * three.
 */
export const claims = {
  badge: {
    pharmacy: "PHARMACY",
    medical: "MEDICAL",
  },
  defaultText: "last 6 months",
  details: {
    drugInfo: {
      supply: "Supply",
      supplyInfo: "%1 for %2 days",
      refills: "Refills",
      refillsInfo: "%1 before %2",
      rx: "RX#",
    },
    network: {
      inNetwork: "In network",
      outOfNetwork: "Out of network",
    },
    billingInfo: {
      allowedByPlan: "Allowed by plan",
      averageRetailPrice: "Average retail price",
      amountNotCovered: "Amount not covered",
      amountPlanPaid: "Amount plan paid",
      appliedTowardsDeductible: "Applied toward deductible",
      billing: "BILLING",
      billed: "Billed",
      copay: "Copay",
      coinsurance: "Coinsurance",
      deductible: "Deductible",
      notAllowedByPlan: "Not allowed by plan",
      ourDiscountedPrice: "Our discounted price",
      planPays: "Plan pays",
      planSavings: "Plan savings",
      youPay: "You pay",
      yourResponsibility: "Your responsibility",
      total: "Total",
    },
    providedTo: {
      claimNumber: "Claim number:",
      on: "Date of service:",
      prescribedBy: "Prescribed by:",
    },
    status: {
      approved: "Approved",
      pending: "Pending",
      denied: "Denied",
    },
  },
  inTheLast: "In the %1",
  navigator: {
    medicalClaims: "Medical Claims",
    pharmacyClaims: "Pharmacy Claims",
    claim: "Claim #",
  },
  claimSort: {
    title: "Sort",
    medicalClaimsTitle: "Sort Medical Claims",
    pharmacyClaimsTitle: "Sort Pharmacy Claims",
    sorters: {
      mostRecent: "Most recent",
      oldest: "Oldest",
    },
  },
  claimFilter: {
    medicalClaimsTitle: "Filter Medical Claims",
    pharmacyClaimsTitle: "Filter Pharmacy Claims",
    pharmacyClaimsFilterTitle: "Filter by Date Range",
    filters: {
      dateRange: "Date Range",
      status: "Status",
      statusFilters: {
        approved: "Approved",
        pending: "Pending",
        denied: "Denied",
      },
    },
  },
  noClaims: {
    zeroClaims:
      "You have 0 claims in the %1. Change the date filter if you're looking for a claim further in the past.",
    noClaimsHeader: "Not seeing your claim?",
    noClaimsText: "New claims can take a few weeks to show up. If you still don't see yours, call us.",
  },
  landingPage: {
    heading: "Claims",
    screenTitle: "What type of claim?",
    subheading: "Select the type of claim.",
    medicalClaim: "Medical Claims",
    pharmacyClaim: "Pharmacy Claims",
  },
  medicaidClaimDetails: {
    on: "on ",
  },
  medicalClaimsLength: {
    medicalClaims: "%1 medical claims",
    medicalClaim: "%1 medical claim",
    pharmacyClaims: "%1 pharmacy claims",
    pharmacyClaim: "%1 pharmacy claim",
  },
  status: {
    Description: {
      approved: "We finished reviewing this claim and approved it under your plan.",
      pending:
        "We received this claim, but it's still being reviewed. Details aren't yet available. Typical processing time is 30 days.",
      denied:
        "Common reasons are that we received the same claim twice, or the service performed is not covered under your plan.",
    },
    question: "What does %1 mean?",
  },
};
