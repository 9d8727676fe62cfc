/**
 * Supplies the English text for the More menu, its language screen and its navigation titles. Some
 * wording appears under both support and navigator, so a menu row and the title of its screen can
 * be changed separately; a rename usually needs both. The link text fills %1 to give "Please log
 * in to continue."
 */
export const moreMenuCold = {
  appVersion: "App Version",
  languages: {
    title: {
      header: "App language",
    },
    languageOptions: {
      english: "English",
      spanish: "Spanish",
    },
    loginContinue: {
      content: "Please %1 to continue.",
      link: "log in",
    },
  },
  manageHealthcare: {
    findADoctor: "Find a Doctor",
    title: "MANAGE HEALTHCARE",
  },
  navigator: {
    defaultTitle: "More",
    frequentQuestions: "Frequent Questions",
    languages: "App Language",
    termsOfUse: "Terms of Use",
    privacyPolicy: "Privacy Policy",
  },
  support: {
    accessibility: "Accessibility",
    appLanguage: "App Language",
    frequentQuestions: "Frequent Questions",
    privacyPolicy: "Privacy Policy",
    title: "SUPPORT",
    tou: "Terms of Use",
    visitWebsite: "Visit Our Full Website",
    wasteFraudAbuse: "Waste, Fraud and Abuse",
  },
  title: "More",
};
