/**
 * Carries the English texts for offering a 90-day supply, by home delivery or retail pickup, along
 * with the opt-out, the home delivery request and its confirmation. From the offer the user can
 * take one of the two options or decline, and declining leads to the wording in optOut. The rxm90
 * keys are alternatives to description and to the retail button and paragraph, so they should be
 * switched as a set: the default retail texts name one store chain, while the rxm90 ones speak of
 * any retail pharmacy.
 */
export const savingOpportunity = {
  description:
    "In order for this prescription to be covered by your plan, choose one of the following. If you don't switch to a 90-day supply, you'll be responsible for the full price of this medication.",
  headerTitle: "90-Day Supply",
  homeDelivery: {
    buttonLabel: "Switch to 90-Day Home Delivery",
    paragraph:
      "Save a trip to the pharmacy by switching to a 90-day supply with home delivery and free standard shipping.",
  },
  noPrescription: "No prescription is selected. Go back and choose one from your list.",
  optOutContainer: {
    header: "Not interested?",
    optOutLink: "I want to continue filling my prescription at my current pharmacy.",
  },
  retailPickup: {
    buttonLabel: "Switch to 90-Day at a ZOD Retail Store",
    paragraph: "Save time and pick up your 90-day supply at a ZOD retail store near you.",
    rxm90ButtonLabel: "Switch to 90-Day at Retail Pharmacy",
    rxm90Paragraph: "Pick up your 90-day supply at a retail pharmacy near you.",
  },
  rxm90Description:
    "Choose one of the following options for a 90-day supply. According to your plan, If you don’t switch to a 90-day supply, you’ll be responsible for the full price of this medication.",
  title: "Switch to a 90-day supply",
};

/**
 * The buttons are worded from the side of declining: the primary one confirms "Don't Switch", and
 * "Cancel" abandons the opt-out rather than the 90-day offer. Reversing them would turn a
 * confirmation into its opposite.
 */
export const optOut = {
  primaryButtonText: "Don't Switch",
  subTitle:
    "I understand that by not switching that it may take up to 24 hours to process. If I want to receive this medication as home delivery, I will need to get a new prescription from my physician.",
  textLinkText: "Cancel",
  title: "Are you sure you don't want to switch?",
};

/**
 * The main button has two wordings: "Submit" sends the request, while
 * primaryButtonNoMedicalProfile leads to the medical profile first. refillRenewEligible ends in a
 * space because disclaimerLink finishes its sentence as a separate piece, so the two must stay
 * adjacent and in that order. Address, phone and email each have an alert saying the order can't
 * be placed without them. noPrescriberSelected exists both at the top level and under prescriber
 * with equal wording, and an edit to one doesn't reach the other.
 */
export const homeDelivery = {
  cancelSwitchTo90Day: "Cancel Switch to 90-Day",
  disclaimer:
    "* This is the amount we estimate you’ll pay for your medication. Your actual cost will be determined after your order is processed and insurance, coupons and other discounts and charges have been applied.",
  disclaimer2:
    "As a Medicare Part D Member you can have prescription drugs shipped directly to your home through CorvantixRx Home Delivery Pharmacy. You can expect to receive your drugs within 7-10 days after you place your order. If your prescription does not arrive within 14 days, you should call %1. %2",
  refillRenewEligible:
    "You may be able to sign up for automatic delivery of eligible prescriptions to your home at any time by visiting ",
  disclaimerLink: "Auto Refill & Renew.",
  noPrescriberSelected: "You don't have a prescriber selected",
  prescriber: {
    change: "Change",
    noPrescriberSelected: "You don't have a prescriber selected",
    select: "Select",
    title: "Approving Prescriber",
  },
  prescription: "Prescription",
  primaryButton: "Submit",
  primaryButtonNoMedicalProfile: "Continue to Medical Profile",
  medicalProfile: {
    header1: "Before switching, please review the following required details.",
    header2: "Make sure your medical profile is up to date.",
    header3: "Please review before submitting. If your prescriber isn't shown, make sure to add before submitting.",
    update: "Update Medical Profile",
    submitButtonlabel: "Continue to Submit Request",
  },
  address: {
    alert: "You must have an address on file to place an order.",
  },
  phone: {
    text: "Contact phone number",
    alert: "You must have a phone number on file to place an order.",
    edit: "Edit",
    add: "Add Phone Number",
  },
  email: {
    text: "Confirmation email",
    alert: "You must have an email address on file to place an order.",
    edit: "Edit",
    add: "Add Email",
  },
};

/**
 * Confirms that a request was received, not that the medication is on its way: the subtitle says
 * the prescriber still has to be contacted for a new prescription. The approvingPrescriber group
 * has a text for the case where none was chosen, so that row need not be left blank.
 */
export const homeDeliveryConfirmation = {
  confirmationData: {
    approvingPrescriber: {
      content: {
        noPrescriberSelected: "You don't have a prescriber selected",
      },
      title: "Approving Prescriber",
    },
    contactNumber: "Contact Phone Number",
    email: "Confirmation Email",
    paymentMethod: {
      title: "Payment Method",
    },
    shippingAddress: "Shipping Address",
    shippingOptions: {
      title: "Shipping Options",
    },
  },
  prescriptionHeader: "Prescription",
  primaryButton: "Return to Other Prescriptions",
  subTitle: "We received your transfer request. We'll contact your prescriber for a new 90-day prescription.",
  title: "Thanks!",
};
