/**
 * Supplies the English text for the communication preferences, medical profile, PCP info and
 * address screens as one nested object of plain strings. Screens read it by key path, so renaming
 * or moving a key breaks its readers, while rewording a value does not. Values are fixed at load
 * and nothing here computes or fills them. The medical profile's sectionDescription.content
 * carries a %1 slot for a phone number, which whoever displays it must replace. In methods, the
 * keys are upper-case codes that map to display names, and NONE maps to the prompt "Select an
 * Option" rather than to a delivery method.
 */
export const profile = {
  communicationPreferences: {
    buttonRow: {
      cancel: "Cancel",
      submit: "Save",
    },
    communicationOptions: {
      email: "Email",
      mail: "Mail",
      phone: "Phone",
    },
    confirmPaperlessSwitchModal: {
      buttons: {
        primary: "Yes, Go Paperless",
        secondary: "Cancel",
      },
      content: "We'll send these documents by email. You won't get them by mail anymore.",
      title: "Go paperless?",
    },
    explanationOfBenefits: {
      header: {
        content: "How would you like to get your Explanation of Benefits?",
      },
      subheader: {
        content: "An Explanation of Benefits shows what care you got and what your plan paid. It's not a bill.",
      },
      title: "Explanation of Benefits",
    },
    header: "How would you like to get your communications?",
    memberMaterials: {
      header: {
        content: "How would you like to get your member materials?",
      },
      subheader: {
        content: "Member materials are documents like your member handbook and letters about your plan.",
      },
      title: "Member Materials",
    },
    menu: {
      aboutPlan: {
        explanationOfBenefits: "Explanation of Benefits",
        memberMaterials: "Member Materials",
        title: "ABOUT YOUR PLAN",
      },
      email: "Email",
      mail: "Mail",
      phone: "Phone",
      prescriptions: {
        orderStatus: "Order Status",
        paymentNotices: "Payment Notices",
        refillsAvailable: "Refills Available",
        refiillsAvailableReminder: "Refills Available Reminder",
        title: "PRESCRIPTIONS",
      },
    },
    methods: {
      ABBREVIATED: "Abbreviated",
      EMAIL: "Email",
      FULL: "Full",
      MAIL: "Mail",
      NONE: "Select an Option",
      PHONE: "Phone",
      SMS: "SMS",
    },
    title: "Communication Preferences",
    updateSuccessModal: {
      content: "Your communication preferences are saved.",
      title: "Success!",
    },
  },
  medicaidPcpInfo: {
    unableToOpenMap: "Unable to open map",
  },
  medicalProfile: {
    allergiesDescription: "Select your allergies.",
    buttonRow: {
      cancel: "Cancel",
      submit: "Save",
    },
    conditionsDescription: "Select your health conditions.",
    description:
      "For your safety, we need information about your health conditions before we can fill your prescriptions.",
    header: "Medical profile",
    sectionDescription: {
      content:
        "If you have any allergies or health conditions that are not listed below, please call Member Services at %1 (TTY 711).",
    },
    sectionHeader: "Allergies and Health Conditions",
    phoneNumber: "XXX-XXX-XXXX",
    updateSuccessModal: {
      content: "Your medical profile is saved.",
      title: "Success!",
    },
  },
  physicalAddresses: {
    addAlternateAddress: "Add an Alternate Address",
    addPharmacyAddress: "Add a Pharmacy Home Delivery Address",
    alternateAddress: "Alternate Address",
    pharmacyHomeDelivery: "Pharmacy Home Delivery Address",
  },
};
