/**
 * Words the address forms, the saved address page, and the delivery choices for shipping or store
 * pickup. The forms have a title for each mix of action and address, so the caller picks by adding
 * or editing and by home delivery or alternate, then shows the success message for the same pair.
 * The address page uses upper-case address types as lookup keys. Dates and other run-time values
 * go into numbered slots.
 */
export const deliveryAddress = {
  addAlternateAddress: {
    addressScreenTitle: "Add an alternate address",
    addressScreenSubtitle: "Enter another address where we can send your prescriptions.",
  },
  addPharmacyAddress: {
    addressScreenTitle: "Add a pharmacy home delivery address",
    addressScreenSubtitle: "Enter the address where we should send your prescriptions.",
  },
  buttonRow: {
    cancel: "Cancel",
    submit: "Save",
  },
  city: "City",
  editPharmacyDeliveryAddress: {
    addressScreenTitle: "Edit your pharmacy home delivery address",
    addressScreenSubtitle: "Change the address where we send your prescriptions.",
  },
  editAlternateDeliveryAddress: {
    addressScreenTitle: "Edit your alternate address",
    addressScreenSubtitle: "Change the other address where we can send your prescriptions.",
  },
  heading: "Delivery address",
  state: "State",
  streetAddress1: "Street address",
  streetAddress2: "Apartment, suite, unit (optional)",
  successAlert: {
    addHomeDeliveryMessage: "You added a pharmacy home delivery address.",
    addAlternateAddressMessage: "You added an alternate address.",
    editAlternateAddressMessage: "You updated an alternate address.",
    editHomeDeliveryAddress: "You updated your pharmacy home delivery address.",
  },
  validation: {
    city: "Enter a valid city",
    street: "Enter a valid street address",
    zip: "Enter a valid zip code",
  },
  zip: "ZIP code",
};

/**
 * content is for an order with no address chosen. coldPackText matters to the address because, as
 * reviewOrder tells members, cold packs can't be shipped to a PO Box.
 */
export const shippingAddressCard = {
  coldPackText: "This order contains a cold pack",
  content: "No pharmacy home delivery address selected. Please select or add a shipping address.",
  footer: {
    accessibilityHint: "Selected alternative delivery address",
    accessibilityLabel: "Add or Select Shipping Address",
    text: "Add/Select Shipping Address",
  },
  title: "Shipping Address",
};

/**
 * Address types are the lookup keys, but the groups don't hold the same ones. cardTitle covers
 * four types, while the edit labels and the add links cover just ALTERNATE_ADDRESS and
 * DEFAULT_ADDRESS, so footerLinkText.HOME would be undefined. noAddressContent uses lower-case
 * home and mailing instead, so an address type can't be used there unchanged.
 */
export const shippingAddressLanding = {
  actionAccessibilityLabels: {
    ALTERNATE_ADDRESS: "Edit alternate address",
    DEFAULT_ADDRESS: "Edit pharmacy home delivery address",
  },
  buttonRow: {
    cancel: "Cancel",
    submit: "Save",
  },
  cardTitle: {
    ALTERNATE_ADDRESS: "Alternate Address",
    HOME: "Home Address",
    MAILING_ADDRESS: "Mailing Address",
    DEFAULT_ADDRESS: "Pharmacy Home Delivery Address",
  },
  footerLinkText: {
    ALTERNATE_ADDRESS: "Add an alternate address",
    DEFAULT_ADDRESS: "Add a pharmacy home delivery address",
  },
  footerLinkAccessibility: {
    ALTERNATE_ADDRESS: {
      accessibilityHint: "Add alternate address",
      accessibilityLabel: "Add alternate address",
    },
    DEFAULT_ADDRESS: {
      accessibilityHint: "Add pharmacy home delivery address",
      accessibilityLabel: "Add pharmacy home delivery address",
    },
  },
  noAddressContent: {
    home: "No home address on file",
    mailing: "No mailing address on file",
  },
  pageHeader: "Manage your shipping address",
  subHeading: "Select the address where you’d like to have your prescription shipped.",
};

/**
 * estimatedDelivery parts its two dates with a dash for the eye, while spokenDays joins them with
 * "to", so a screen reader can say "May 3 to May 5". Both take the earlier date first.
 */
export const shippingOptions = {
  estimatedDelivery: "Estimated Delivery: %1 - %2",
  formButtons: {
    primary: "Apply",
    secondary: "Cancel",
  },
  header: {
    title: "Manage your shipping options",
  },
  noOptions: "There are no shipping options for this address. Go back and choose another address.",
  oneDayShipping: "One-Day Shipping - %1",
  spokenDays: "%1 to %2",
  standardShipping: "Regular Shipping - %1",
  twoDayShipping: "Two-Day Shipping - %1",
};

/**
 * The option names here have no slot, unlike those in shippingOptions, so they can be shown
 * without a value. selectAddress comes before selectOption, since the options depend on the
 * address.
 */
export const shippingOptionsCard = {
  accessibilityLabel: {
    form: "Date selected %1, tap to select a new date",
  },
  oneDayShipping: "One-Day Shipping",
  standardShipping: "Regular Shipping",
  twoDayShipping: "Two-Day Shipping",
  selectAddress: "Please select a shipping address to see your delivery options.",
  selectDate: "Select the date you want to receive your specialty prescriptions.",
  selectDateFormTitle: "Select a Date",
  selectOption: "Please select a shipping option.",
  title: "Delivery Date",
};

/**
 * Store pickup's counterpart to shippingOptionsCard. The date texts are separate copies with the
 * same wording, so change both together. It has no shipping speeds, and it asks for a store where
 * the other asks for an address.
 */
export const shippingOptionsStorePickp = {
  accessibilityLabel: {
    form: "Date selected %1, tap to select a new date",
  },
  selectAddress: "Please select a store location to see your delivery options.",
  selectDate: "Select the date you want to receive your specialty prescriptions.",
  selectDateFormTitle: "Select a Date",
  title: "Pickup Date",
};
