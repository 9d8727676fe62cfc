/**
 * English texts for listing, adding, editing and replacing addresses. Markers such as `%1` stand
 * where a value goes in, and their number and order must survive a rewording. In `ifNotAnOption`
 * there are two, side by side after "help desk at", where a phone number and then the TTY note
 * fit: `%2` becomes "(TTY/TDD: 711)". That note has a second form for screen readers, with spaces
 * between the characters so that they are spelled out, and both forms must name the same number.
 * In `replaceModal.body`, `%1` is the saved address that will be lost.
 */
export const addresses = {
  addAddressTextLink: "Add New Address",
  addAddressTextLinkAccessibilityLabel: "Add New Address",
  addressInformation: {
    addressField: {
      primaryLabel: "Address",
    },
    addressFieldOptional: {
      addressFieldOptional: "(optional)",
      primaryLabel: "Address line 2",
    },
    cityAndState: {
      city: "City",
      accessibilityLabel: "State",
    },
    dropDownInitialValue: "Select",
    editAddressInfo: "To change this address, call Member Services.",
    errorMessages: {
      addressError: "Please enter a valid address",
      cityNameError: "Please enter a valid city",
      zipCodeError: "Please enter a valid ZIP code",
      stateError: "Please select a valid state",
    },
    inputField: {
      address: "Address",
      addressLine2: "Address line 2",
      city: "City",
      state: "State",
      zipCode: "ZipCode",
    },
    replaceModal: {
      body: "The new address will take the place of %1.",
      cancel: "Cancel",
      confirm: "Replace",
      title: "Replace a saved address?",
    },
    shippingInfo: "Default Shipping Address",
    shippingInfoEditDetail: "To change the default, turn on the default setting in another shipping address.",
    shippingInfoDetail: "Make this your default shipping address for all your orders, including Auto Refills.",
    addNewTitle: "Add a new address",
    editTitle: "Edit address",
    zipCode: {
      zipCodeLabel: "ZIP code",
    },
  },
  changeInfoLink: "How do I change this information?",
  changeInfoOverlay: {
    overlayText: "Please contact your benefit administrator to update your address. They’ll notify us of any changes.",
  },
  needChanges: {
    accessibilityLabel: "Need to Make Changes?",
    label: "Need to Make Changes?",
  },
  overlay: {
    primaryText: "OK",
  },
  overlayContent: {
    addNew: "Add New",
    easiestWayToMakeChanges: "The easiest way to make changes is to %1.",
    ifNotAnOption:
      "If that's not an option, or you need to delete, please contact us or call our help desk at %1 %2, Monday-Friday, 8 a.m. to 8 p.m. ET.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
  },
  saveButtonText: "Save",
  sectionLabels: {
    accountAddressTitle: "Account Address",
    primaryAddressMissing: "The Primary address for your account is currently unavailable.",
    shippingAddressTitle: "Shipping Addresses",
  },
  title: "Addresses",
};
