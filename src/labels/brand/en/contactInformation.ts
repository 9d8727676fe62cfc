/**
 * Holds the brand's English contact texts: pharmacy email banners and an address note for DC,
 * where %1 takes the phone number and must stay.
 */
export const contactInformation = {
  emailAddress: {
    addEmailAddress: {
      addBannerPharmacyEmail: "You added a pharmacy email address.",
    },
    editEmailAddress: {
      editBannerPharmacyEmail: "You updated your pharmacy email address.",
    },
  },
  physicalAddresses: {
    header: {
      pharmacySubheading: {
        stateSpecificContent: {
          DC: "You can add or update your addresses below. To change your home or mailing address, please call Enrollee Services at %1 (TTY 711).",
        },
      },
    },
  },
};
