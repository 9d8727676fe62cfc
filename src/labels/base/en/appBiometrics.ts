/**
 * English texts for login by face or fingerprint. Many sentences are stored in pieces around the
 * name of the method: "Want to use", then "Face ID", then "?" make one title, and "Other", "Touch
 * ID" and "s" make another. The pieces have no spaces at their ends, so whatever joins them has to
 * add these, but not before "?" or "s". `biometryTypes` offers several wordings for one method,
 * because a title, a sentence and a prompt need different forms. `prompt` takes the name at `%1`
 * instead.
 */
export const appBiometrics = {
  biometryTypes: {
    faceid: "Face ID",
    faceWord: "Face ID",
    fingerprint: "Android Fingerprint",
    fingerprintSubject: "Fingerprint",
    fingerprintWord: "fingerprint",
    touchid: "Touch ID",
    "touchid/faceid": "Touch ID/Face ID",
    touchSecondary: "a fingerprint",
  },
  modalTypes: {
    anotherAccountIsUsing: {
      primaryTitle: "Another account is using",
      bodyCopy: "can only be used to log in to one account. Please log in with a password.",
    },
    biometricsDisabled: {
      primaryButtonTitle: "Yes",
    },
    biometricsFailed: {
      title: "Start by adding a",
    },
    enroll: {
      primaryBodyCopy: "Do you want to use",
      secondaryBodyCopy: "to securely login to the app?",
      primaryTitle: "Want to use",
      secondaryTitle: "?",
      primaryButton: "Yes",
    },
    optInFriendlyReminder: {
      primaryBodyCopy: "Friendly reminder: If someone else's",
      secondaryBodyCopy: "was added to this device, they'll be able to log in to the app as you.",
      primaryTitle: "Other",
      secondaryTitle: "s",
    },
    optOut: {
      primaryBodyCopy: "If you change your mind, turn on",
      secondaryBodyCopy: "for this app in Profile under Login & Security.",
      title: "Not now",
    },
    primaryButtonTitle: "OK",
    secondaryButtonTitle: "Not Now",
    unavailable: {
      body: "A browser can't log you in with your fingerprint. You can set this up in the app on your phone.",
      title: "Fingerprint login isn't available",
    },
  },
  keychainPrompt: "Authenticate to complete setup",
  prompt: "Login with %1",
  promptCancel: "Cancel",
};
