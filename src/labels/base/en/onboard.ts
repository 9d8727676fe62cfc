/**
 * Supplies the English text for the introduction pages shown to new users, along with their close,
 * next and previous controls. Page groups repeat the page name in their inner keys, so a lookup
 * needs both parts, as in getNotifications.getNotificationTitle. Pages do not share one shape:
 * some add a link or extra content, findCare has a title alone, and the welcome and pharmacy
 * benefits titles sit directly under onboardingPages. Keys are case-sensitive, and WelcomeToOurApp
 * starts with a capital.
 */
export const onboard = {
  accessibilityLabel: {
    close: "Close onboarding",
  },
  close: "Close",
  next: "Next",
  onboardingPages: {
    bottomNavigation: {
      bottomNavigationTitle: "Menu bar on every screen",
      bottomNavigationMessage: "Use the menu at the bottom to get around the app.",
    },
    completeYourMedicalProfile: {
      completeYourMedicalProfileTitle: "Complete your medical profile",
      completeYourMedicalProfileMessage:
        "Tell us about your allergies and health conditions so we can fill your prescriptions safely.",
      fillOutYourMedicalProfileLink: "Fill out your medical profile",
    },
    dashBoardIntroduction: {
      dashBoardIntroductionTitle: "Easy-to-use dashboard",
      dashBoardIntroductionMessage: "See your benefits, ID card and prescriptions in one place.",
    },
    getNotifications: {
      getNotificationTitle: "Get notifications",
      getNotificationMessage: "We can tell you when it's time to refill and when your order ships.",
      setYourAlertPreferencesLink: "Set your alert preferences",
    },
    findCare: {
      findCareTitle: "Find care",
    },
    pharmacyBenefitsTitle: "Introducing pharmacy benefits",
    refillAndRenew: {
      refillAndRenewTitle: "Refill and renew your medications",
      refillAndRenewMessage: "Order refills and ask for renewals in the app.",
      refillAndRenewContent: "We'll send your medications to your home.",
    },
    welcomeTitle: "Welcome to your new app experience!",
    WelcomeToOurApp: "Welcome to our app!",
  },
  previous: "Previous",
};
