/**
 * Provides the English menu entries and screen titles for the privacy section. The same topics
 * appear twice: landingPage.menuItems wraps each title in an object, while navigator maps a topic
 * straight to a string, so the two are read differently. Wording may differ between them, as with
 * the long "Informed Members Make Better Health Care Choices" in the menu and the short "Informed
 * Members" in navigator. The sets do not match one to one either: the two pharmacy notices exist
 * only in the menu, and hipaaPrivacyPages only in navigator. The effective date is fixed text
 * inside the subtitle.
 */
export const privacyPolicy = {
  landingPage: {
    menuItems: {
      adServerCompaniesSubMenu: {
        title: "Ad Server Companies",
      },
      changesToPolicySubMenu: {
        title: "Changes to This Policy",
      },
      cookiesSubMenu: {
        title: "Cookies",
      },
      howToContactUsSubMenu: {
        title: "How to Contact Us",
      },
      informedMembersChoicesSubMenu: {
        title: "Informed Members Make Better Health Care Choices",
      },
      ourPledgeToMembersSubMenu: {
        title: "Our Pledge to Our Members",
      },
      personalInformationAndPrivacySubMenu: {
        title: "Personal Information and Privacy",
      },
      pharmacyPbmHomeDelivery: {
        title: "CorvantixRx Home Delivery Pharmacy Notice of Privacy",
      },
      pharmacySpecialtyHomeDelivery: {
        title: "CorvantixRx Specialty Pharmacy Notice of Privacy",
      },
      securitySubMenu: {
        title: "Security",
      },
      weTakePrivacySubMenu: {
        title: "We Take Your Privacy Seriously",
      },
      whenNeedCareSubMenu: {
        title: "When You Need Care",
      },
    },
    subtitle: "This is the Zelbrona website privacy statement. It applies as of January 1, 2021.",
    title: "Website privacy",
  },
  navigator: {
    adServerCompanies: "Ad Server Companies",
    changesToPolicy: "Changes to This Policy",
    cookies: "Cookies",
    hipaaPrivacyPages: "HIPAA Notice of Privacy Practices",
    howToContactUs: "How to Contact Us",
    informedMembersChoices: "Informed Members",
    ourPledgeToMembers: "Our Pledge to Our Members",
    personalInformationAndPrivacy: "Personal Information and Privacy",
    privacyPolicy: "Privacy Policy",
    security: "Security",
    weTakePrivacy: "We Take Your Privacy Seriously",
    whenNeedCare: "When You Need Care",
  },
};
