/**
 * Contains the English texts for moving a prescription to 90-day retail pickup. The subtitles fix
 * the order of the flow: store first (1 of 3), prescriber second (2 of 3), date and time last (3
 * of 3), followed by order review and confirmation texts. The step numbers are written into the
 * strings, so adding or removing a step means editing the subtitles of retailSearch,
 * prescriberSearch and retailPickup together.
 */
export const retailSearch = {
  subTitle: "1 of 3: Select ZOD Retail Store Location",
  title: "Switch to 90-day ZOD retail",
};

/**
 * The first name is marked optional and has no error message, while last name and place each carry
 * one, so their fields are objects and fieldFirstName is a plain string.
 */
export const prescriberSearch = {
  fieldCityStateZip: {
    errorMessage: "Please enter a valid city and state or zip code.",
    label: "City and state, or ZIP code",
  },
  fieldFirstName: "First name (optional)",
  fieldLastName: {
    errorMessage: "Please enter a valid last name.",
    label: "Last name",
  },
  paragraph: "Find the doctor who will approve your 90-day prescription.",
  searchButton: "Search",
  subTitle: "2 of 3: Select Your Prescriber",
  title: "Prescriber search",
};

/**
 * In the item title %1 is the position in the list and %2 the name, so the first result starts
 * with "1. Dr.". The title "Dr." is part of the template, and a name that already includes it
 * would show it twice.
 */
export const prescriberResults = {
  noResults: "We couldn't find this prescriber. Go back and check the name and the place.",
  prescriberListItem: {
    buttonLabel: "Select",
    title: "%1. Dr. %2",
  },
  title: "Select your prescriber",
};

/**
 * The time labels say Eastern, so the times offered beneath them have to be in Eastern time
 * whatever the zone of the device. noPickupDays covers a store with nothing to offer and sends the
 * user back to the store choice.
 */
export const retailPickup = {
  disclaimer: "Payment needs to be made at the ZOD retail store when you pick up your prescription.",
  noPickupDays: "This store has no pickup times right now. Please go back and choose another store.",
  pickupDateDropDown: {
    accessibilityLabel: "Choose a pickup date",
    header: "Pickup date",
    placeholder: "Select date",
    title: "Pickup date",
  },
  pickupTimeDropDown: {
    accessibilityLabel: "Choose a pickup time",
    header: "Pickup time (Eastern)",
    placeholder: "Select time",
    title: "Pickup time (Eastern)",
  },
  primaryButtonText: "Submit",
  subTitle: "3 of 3: Select Pickup Date and Time",
  textLinkText: "Cancel",
  title: "Switch to 90-day ZOD retail",
};

/**
 * The \n in dayAndTime is a real line break: the day goes on the first line, and "at" with the
 * time on the second.
 */
export const retailPickupyConfirmation = {
  confirmationData: {
    dayAndTime: "%1\nat %2",
    pharmacyLocation: "Pharmacy Location",
    pickupDateTime: "Pickup Date & Time",
    approvingPrescriber: {
      content: {
        noPrescriberSelected: "You don't have a prescriber selected",
      },
      title: "Approving Prescriber",
    },
  },
};

/**
 * The sentence in refillRenewEligible is cut before its link: it ends in a space and
 * disclaimerLink completes it, so the link part can be rendered separately. Keep that space and
 * the order, or the words run together. The email and phone groups each pair an alert for a
 * missing value with separate add and edit texts, since a value on file is edited and an absent
 * one is added.
 */
export const retailReviewOrder = {
  cancelButton: "Cancel Switch to 90-Day",
  disclaimer:
    "* This is the amount we estimate you’ll pay for your medication. Your actual cost will be determined after your order is processed and insurance, coupons and other discounts and charges have been applied.",
  disclaimer2:
    "As a Medicare Part D Member you can have prescription drugs shipped directly to your home through CorvantixRx Home Delivery Pharmacy. You can expect to receive your drugs within 7-10 days after you place your order. If your prescription does not arrive within 14 days, you should call %1. %2",
  disclaimerLink: "Auto Refill & Renew.",
  email: {
    text: "Confirmation email",
    alert: "You must have an email address on file to place an order.",
    edit: "Edit",
    add: "Add Email",
  },
  header: {
    nonMedicalProfileTitle:
      "Please review the details before submitting. If your doctor isn't shown under Prescriber, make sure to add before submitting.",
    subTitle: "Make sure your medical profile is up to date.",
    title: "Before switching, please review the following required details.",
  },
  phone: {
    text: "Contact phone number",
    alert: "You must have a phone number on file to place an order.",
    edit: "Edit",
    add: "Add Phone Number",
  },
  prescription: "Prescription",
  primaryButton: "Submit",
  primaryButtonNoMedicalProfile: "Continue to Medical Profile",
  refillRenewEligible:
    "You may be able to sign up for automatic delivery of eligible prescriptions to your home at any time by visiting ",
};

/**
 * The date and time wording repeats that of retailPickup, except that the time title here doesn't
 * name a zone.
 */
export const pickDateTimeCard = {
  date: {
    accessibilityLabel: "Choose a pickup date",
    placeholder: "Select date",
    title: "Pickup date",
  },
  subText: "Select a pickup date & time for your 90-Day prescriptions.",
  time: {
    accessibilityLabel: "Choose a pickup time",
    placeholder: "Select time",
    title: "Pickup time",
  },
  title: "Pickup Date & Time",
};

export const reviewOrderHeader = {
  infoMessage: "Payment needs to be made at the pharmacy when you pick up your prescription.",
  updateMedicalProfile: "Update Medical Profile",
};
