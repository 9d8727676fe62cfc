/**
 * Supplies the English text for entering a one-time security code and choosing whether to remember
 * the device. In securityCodeSentMessage, %1 is where the code was sent. The resend confirmation
 * is stored under two keys with equal wording, so a change to one needs the other too.
 */
export const securityCode = {
  cancelButtonText: "Cancel",
  doNotRememberMyDevice:
    "Choose this for a shared device or one you don't use often. You'll need a security code next time you log in.",
  dontRememberMyDeviceHeader: "Don't remember my device",
  nextButtonText: "Continue",
  rememberMyDevice: "You won't need a security code next time you log in on this device.",
  rememberMyDeviceHeader: "Remember my device",
  resendCodeText: "Resend Code",
  resentCodeSucceedMessage: "We sent you a new security code.",
  securityCodeSentMessage: "Your one-time security code was sent to %1. Enter the six digits to continue.",
  successBannerMessage: "We sent you a new security code.",
  subHeading: "Please enter your security code.",
  textFieldTitle: "Security code",
  title: "You're almost done",
};
