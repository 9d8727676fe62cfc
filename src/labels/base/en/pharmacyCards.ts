/**
 * Supplies the English text for a set of order cards: delivery date, payment, prescriber, pricing,
 * shipping address and pharmacy transfer. Each card has its own export, so one can change without
 * touching the others. Several cards hold alternative wordings for the same spot, such as an add
 * and a change caption, and nothing here chooses between them; that decision belongs to the code
 * showing the card.
 */
export const deliveryDateCard = {
  datePicker: {
    accessibilityLabel: "Choose a delivery date",
    placeholder: "Select date",
    title: "Select a date",
  },
  textContent: {
    subText: "Select a delivery date for your specialty prescriptions.",
  },
  title: "Delivery Date",
};

/**
 * Three separate messages cover a missing default method, no method at all and a missing primary
 * method, so they are not interchangeable. "Expired" and "Expires" are bare words without a
 * marker, which means a date must be joined on by the caller. noPaymentMethod uses a curly
 * apostrophe where its neighbours use a straight one, which matters to any exact text comparison.
 */
export const paymentCard = {
  expired: "Expired",
  expires: "Expires",
  expiredCard: "Your card has expired. Please update.",
  footer: {
    accessibilityHint: "Add or select new payment method",
    accessibilityLabel: "Change Payment Method",
    addPayment: "Add Payment",
    changePayment: "Change",
  },
  noDefaultPayment: "You don't have a default payment method on file.",
  noPaymentMethod: "You don’t have a payment method on file.",
  noPrimaryMethod: "You don't have a primary payment method on file.",
  paymentNotNecessary: "Payment is not needed for this order.",
  title: "Payment Method",
  changePaymentMethod: "Change Payment Method",
  checkingAccount: "Checking Account",
  noAccountType: "None",
  savingsAccount: "Savings Account",
};

/**
 * "Select" fits the state described by noPrescriberSelected, while "Change" presupposes that a
 * prescriber has already been chosen.
 */
export const prescriberCard = {
  change: "Change",
  noPrescriberSelected: "You don't have a prescriber selected",
  select: "Select",
  title: "Approving Prescriber",
};

/**
 * The parentheses belong to the coverage strings, so the inserted value must not bring its own:
 * "$20.00" in employerCost gives "($20.00 covered by plan)". Keys are case-sensitive, and
 * NotCovered starts with a capital while covered does not, so a lookup built from a status value
 * has to match that exactly.
 */
export const prescriptionPricingCard = {
  brandPrescriptionType: "Brand",
  coverageStatus: {
    alternativeCoverageStatus: "(%1)",
    employerCost: "(%1 covered by plan)",
    NotCovered: "Not Covered",
    covered: "Covered",
  },
  genericPrescriptionType: "Generic",
  drugNotAvailable: "No Price Available",
  prescriptionLinks: {
    beAdvisedTextLink: "Be Advised",
    costDetailsTextLink: "Cost Details",
  },
  pricing: {
    memberCostTitle: "Your Cost",
    standardDrugPricingUnavaliable: "No price available",
  },
  requestPrescriptionButton: "Request a New Prescription",
  requestANewPrescriptionAlert:
    "A New Prescription Request can't be submitted digitally for this medication. Contact your prescriber for a new prescription or select a different medication",
};

/**
 * "Add Address" pairs with the no-address message; "Change" only makes sense once an address is
 * present.
 */
export const shippingCard = {
  shippingCardFooter: {
    add: "Add Address",
    change: "Change",
  },
  shippingCardNoAddress: "You don't have an address on file.",
};

/**
 * The from and to titles tell the two ends of a transfer apart, while both share the single
 * "Change" caption.
 */
export const transferPharmacyCard = {
  transferPharmacyFooter: {
    change: "Change",
  },
  title: {
    from: "Transfer From",
    to: "Transfer To",
  },
};
