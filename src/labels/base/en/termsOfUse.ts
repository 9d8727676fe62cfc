export const termsOfUse = {
  landingPage: {
    varnelApplication:
      "Varnel, Inc.\n100 Main Street, Anytown, USA 00000\n\n© 2019-2026 Varnel, Inc. All rights reserved.",
    menuItems: {
      appropriatenessofContent: "Appropriateness of Content",
      caregiverAccess: "Caregiver Access",
      digitalMillenniumCopyrightAct: "Digital Millennium Copyright Act",
      encryption: "Encryption",
      legal: "Legal",
      limitations: "Limitations",
      linkingtoOtherSites: "Linking to Other Sites",
      medicarePlans: "Medicare Plans",
      miscellaneous: "Miscellaneous",
      notices: "Notices",
      outofNetworkReimbursement: "Out of Network Reimbursement",
      passwordsandAccount: "Passwords and Account",
      privacyandSecurity: "Privacy and Security",
      providerFinder: "Provider Finder",
      questions: "Questions",
      statement: "Changes to This Terms of Use Statement",
      termination: "Termination",
      useOfInformationAndResources: "Use of Information and Resources",
      useOfMaterial: "Use of Material",
      useOfVoiceEnabledDevices: "Use of Voice Enabled Devices",
      yourSubmission: "Your Submissions",
    },
  },
};
