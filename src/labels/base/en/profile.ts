/**
 * Gathers the English text for the profile area, from menu and screen titles to login settings,
 * benefit renewal and password changes. Under loginAndSecurity, the three ios variants and the
 * flat android object share the same seven keys, so one layout can read whichever fits the device;
 * a key added to one is needed in all four. Keys that mention fingerprints also hold Face ID
 * wording. startAddingFingerprint separates platforms by key prefix instead of nesting. In
 * renewalDate, titleWithoutDate repeats the content sentence, so showing both prints it twice.
 * "Renewal Due %1" needs its marker filled.
 */
export const profile = {
  landingPage: {
    menuItems: {
      accountDetailsSubMenu: {
        logout: "Log Out",
        medicalProfile: "Medical Profile",
        paymentInformation: "Payment Information",
        pcpInformation: "Your PCP Information",
        renewBenefits: "Renew Benefits",
        title: "ACCOUNT DETAILS",
      },
      communicationSubMenu: {
        communicationPreferences: "Communication Preferences",
        contactInformation: "Contact Information",
        title: "COMMUNICATION",
      },
      securitySubMenu: {
        loginAndSecurity: "Login and Security",
        title: "SECURITY",
        updatePassword: "Update Password",
        updateSecurityQuestions: "Update Security Questions",
      },
    },
    pageTitle: "Profile",
  },
  loginAndSecurity: {
    username: "USERNAME",
    ios: {
      faceId: {
        loginAndSecurityTitle: "Username and Face ID",
        loginAndSecuritySubHeading: "See your username and choose how you log in.",
        settingsSectionHeader: "Face ID Settings",
        settingsSectionParagraph: "Use Face ID to log in without typing your password.",
        loginWithFingerprintBodyCopy: "Log In Using Face ID",
        fingerprintDisclaimerFooterOne: "Anyone whose face is set up on this device can log in to your account.",
        fingerprintDisclaimerFooterTwo: "",
      },
      touchId: {
        loginAndSecurityTitle: "Username and Touch ID",
        loginAndSecuritySubHeading: "See your username and choose how you log in.",
        settingsSectionHeader: "TOUCH ID SETTINGS",
        settingsSectionParagraph: "Use Touch ID to log in without typing your password.",
        loginWithFingerprintBodyCopy: "Log In Using Touch ID",
        fingerprintDisclaimerFooterOne: "Anyone whose fingerprint is saved on this device can log in to your account.",
        fingerprintDisclaimerFooterTwo: "You can change your fingerprints in this device's settings.",
      },
      disabledBiometrics: {
        loginAndSecurityTitle: "Username and touch/face identity",
        loginAndSecuritySubHeading: "See your username and choose how you log in.",
        settingsSectionHeader: "TOUCH ID/FACE ID SETTINGS",
        settingsSectionParagraph: "Use Touch ID or Face ID to log in without typing your password.",
        loginWithFingerprintBodyCopy: "Log In Using Touch ID/Face ID",
        fingerprintDisclaimerFooterOne:
          "Anyone whose fingerprint or face is saved on this device can log in to your account.",
        fingerprintDisclaimerFooterTwo: "First turn on Touch ID or Face ID in this device's settings.",
      },
    },
    android: {
      loginAndSecurityTitle: "Username and touch identity",
      loginAndSecuritySubHeading: "See your username and choose how you log in.",
      settingsSectionHeader: "FINGERPRINT SETTINGS",
      settingsSectionParagraph: "Use your fingerprint to log in without typing your password.",
      loginWithFingerprintBodyCopy: "Log In Using Fingerprint",
      fingerprintDisclaimerFooterOne: "Anyone whose fingerprint is saved on this device can log in to your account.",
      fingerprintDisclaimerFooterTwo: "You can change your fingerprints in this device's settings.",
    },
    startAddingFingerprint: {
      androidBodyCopy: "Please go to this Android's Settings, Security & Fingerprint, and then add a fingerprint.",
      androidTitle: "Start by Adding a Fingerprint",
      iosBodyCopy: "Please go to this iPhone's settings, Touch ID/Face ID & Passcode, and then add a Touch/Face ID.",
      iosTitle: "Start by Adding a Touch ID/Face ID",
    },
  },
  navigator: {
    accountRecoveryNumber: "Account Recovery Number",
    addAccountRecoveryNumber: "Add an Account Recovery Number",
    addEmailAddress: "Add Account Email Address",
    addVoiceNumbers: "Add Account Voice Number",
    changePcp: "Change PCP",
    communicationPreferences: "Communication Preferences",
    contactInformation: "Contact Info",
    emailAddresses: "Email Address",
    editAccountRecoveryNumber: "Edit Account Recovery Number",
    editEmailAddress: "Edit Account Email Address",
    editVoiceNumbers: "Edit Account Voice Number",
    loginSecurity: "Login and Security",
    medicalProfile: "Medical Profile",
    paymentInformation: "Payment Information",
    pcpInformation: "Your PCP Information",
    pharmacyPaymentMethods: "Pharmacy Payment Methods",
    physicalAddresses: "Physical Addresses",
    renewalInformation: "Renewal Information",
    specialtyPaymentMethods: "Specialty Payment Methods",
    textNumbers: "Text Numbers",
    updatePassword: "Update Password",
    updateSecurityQuestions: "Update Security Questions",
    voiceNumbers: "Voice Number",
  },
  pcpInfo: {
    addressInfo: {
      header: "Address",
    },
    changePcp: "How do I change my PCP?",
    header: {
      pcpUnavailable: "PCP information unavailable",
      title: "PRIMARY CARE PHYSICIAN",
    },
    phoneInfo: {
      header: "Phone",
    },
  },
  planInformation: {
    saveButton: "Save",
  },
  renewalBenefits: {
    changedInfo: {
      title: "Did you move?",
    },
    header: {
      content: "How to renew",
    },
    howToRenew: {
      title: "Renew:",
      unknownState: "The app doesn’t have the steps for your state. Call us and we’ll tell you how to renew.",
    },
    renewalDueCard: {
      content: "Your account is due for renewal. Please renew soon.",
      title: "Renewal Due %1",
    },
    renewalDate: {
      content: "You’ll get a renewal notice in the mail when it’s time to renew.",
      title: "Your renewal date:",
      titleWithoutDate: "You’ll get a renewal notice in the mail when it’s time to renew.",
    },
    subheader: {
      content: "Don’t lose your benefits! You need to renew every year to keep your benefits.",
    },
  },
  updatePassword: {
    confirmedPassword: {
      label: "Confirm New Password",
    },
    currentPassword: {
      label: "Current Password",
    },
    password: {
      label: "New Password",
    },
    saveButtonText: "Save Changes",
    subHeading: "Create a new password for your account.",
    successModal: {
      content: "Your new password has been updated.",
      primaryButtonTitle: "OK",
      title: "Account info updated!",
    },
    userGreeting: "Update password",
  },
  updateSecurityQuestions: {
    primaryButtonTitle: "Save Changes",
    screenTitle: "Keep your account safe",
    successBanner: {
      content: "Success! You have updated your security questions and answers.",
    },
  },
  memberInformation: {
    changePassword: {
      save: "Save",
    },
  },
};
