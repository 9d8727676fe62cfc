/*
 * Holds the English brand wording for three areas of a member's profile: the allergy and
 * health-condition section, the error for a bad phone number, and the renewal of benefits state by
 * state. Sentences carry a %1 slot, and nothing here fills it. In the renewal texts the value for
 * the slot stands beside the sentence under a related key, while the DC sentence of the medical
 * profile has no such neighbour, so its number must come from elsewhere. Phone, fax and web values
 * are read from the shared contacts when the module loads, so a changed number reaches both
 * languages at once.
 */
import { memberServices, stateOffices } from "../../contacts";

/**
 * The Spanish table is typed from this one, so a key added, renamed or dropped here must change
 * there too. State blocks differ on purpose in shape: TX has no phone and sends address changes to
 * a website, IA offers a form without a number, and TN has no block, so readers must allow for
 * missing keys. A link needs two values besides its sentence: for GA, "Online at the %1" takes
 * "Georgia Gateway website" as its words and onlineLink as its target. WA takes the address-change
 * number from addressChangePhone but the renewal call from phone; swapping them would send members
 * to the wrong line.
 */
export const profile = {
  medicalProfile: {
    sectionDescription: {
      stateSpecificContent: {
        DC: "If you have any allergies or health conditions that are not listed below, please call Pharmacy Enrollee Services at %1 (TTY 711).",
      },
    },
  },
  memberInformation: {
    voiceNumber: {
      errorText: "Please enter a valid phone number.",
    },
  },
  renewalBenefits: {
    contactUs: {
      phoneNumber: memberServices.general,
    },
    DC: {
      changedInfo: {
        content: "If your address changes, be sure to call DHS at %1 (TTY 711) and let them know.",
        contentNumber: stateOffices.DC.phone,
      },
      howToRenew: {
        options: {
          call: "Call %1 (TTY 711)",
          callNumber: stateOffices.DC.phone,
          fax: "Fax to %1 (Economic Security Administration)",
          faxNumber: stateOffices.DC.fax,
          mail: "Mail back the form you got from DHS",
          visit: "Visit a %1 near you",
          visitWebsite: "DHS service center",
          websiteLink: stateOffices.DC.website,
        },
        title: "Choose one way to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
        title: "Your renewal date:",
      },
      healthcareAlliance: {
        subheader: {
          content: "You must renew your DC Healthcare Alliance benefits on time to keep them.",
        },
      },
    },
    GA: {
      changedInfo: {
        content: "If your address changes, be sure to call DFCS at %1 (TTY 711) and let them know.",
        contentNumber: stateOffices.GA.phone,
      },
      howToRenew: {
        options: {
          call: "Call %1 (TTY 711)",
          callNumber: stateOffices.GA.phone,
          online: "Online at the %1",
          onlineLink: stateOffices.GA.website,
          onlineWebsite: "Georgia Gateway website",
          paper: "Fill out the paper form you got in the mail and send it back",
        },
        title: "Choose one way to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
        title: "Your renewal date:",
      },
    },
    IA: {
      changedInfo: {
        content: "If your address changes, be sure to call DHS at %1 (TTY 711) and let them know.",
        contentNumber: stateOffices.IA.phone,
      },
      howToRenew: {
        options: {
          form: "DHS will mail you a renewal form. Fill it out, sign it and send it back by the date on the form.",
        },
        title: "How to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
      },
    },
    MD: {
      changedInfo: {
        content:
          "If your address changes, be sure to call Maryland Health Connections at %1 (TTY 711) and let them know.",
        contentNumber: stateOffices.MD.phone,
      },
      howToRenew: {
        options: {
          call: "Call %1 (TTY 711)",
          callNumber: stateOffices.MD.phone,
          online: "Online at %1",
          onlineLink: stateOffices.MD.website,
          onlineWebsite: "marylandhealthconnection.gov",
          mobile: "Use the free Maryland Health Connection mobile app, %1",
          mobileLink: stateOffices.MD.mobileApp,
          mobileWebsite: "Enroll MHC",
        },
        title: "Choose one way to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
      },
    },
    NJ: {
      changedInfo: {
        content: "If your address changes, be sure to call NJ FamilyCare at %1 (TTY 711) and let them know.",
        contentNumber: stateOffices.NJ.phone,
      },
      howToRenew: {
        options: {
          call: "Call %1 (TTY 711)",
          callNumber: stateOffices.NJ.phone,
          form: "Fill out the renewal form you got in the mail and send it back",
          online: "Visit your local %1",
          onlineLink: stateOffices.NJ.website,
          onlineWebsite: "County Social Service Agency",
        },
        title: "Choose one way to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
      },
    },
    TX: {
      changedInfo: {
        content: "If your address changes, be sure to update it in your account on %1.",
        contentUrl: stateOffices.TX.website,
        contentWebsite: "YourTexasBenefits.com",
      },
      howToRenew: {
        options: {
          online: "Online at %1",
          onlineLink: stateOffices.TX.website,
          onlineWebsite: "YourTexasBenefits.com",
        },
        title: "How to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
      },
    },
    WA: {
      changedInfo: {
        content:
          "If your address changes, be sure to call the DSHS Community Services Office at %1 (TTY 711) and let them know.",
        contentNumber: stateOffices.WA.addressChangePhone,
      },
      howToRenew: {
        options: {
          call: "Call %1 (TTY 711)",
          callNumber: stateOffices.WA.phone,
          form: "Fill out the renewal form you got in the mail and send it back",
          online: "Online at %1",
          onlineLink: stateOffices.WA.website,
          onlineWebsite: "wahealthplanfinder.org",
        },
        title: "Choose one way to renew:",
      },
      renewalDate: {
        content: "Renew by this date to keep your benefits.",
      },
    },
  },
};
