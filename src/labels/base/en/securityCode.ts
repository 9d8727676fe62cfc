export const securityCode = {
  cancelButtonText: "Cancel",
  doNotRememberMyDevice:
    "Don't remember my device. It's a shared device or I don't use it regularly, so I'll need a security code next time I sign in from this device.",
  dontRememberMyDeviceHeader: "Don't remember my device",
  nextButtonText: "Next",
  rememberMyDevice:
    "Remember my device. This way next time I sign in from this device, I won't have to enter a security code.",
  rememberMyDeviceHeader: "Remember my device",
  resendCodeText: "Resend code",
  resentCodeSucceedMessage: "We sent you a new security code.",
  securityCodeSentMessage: "Your one-time security code was sent to %1. Enter the six digits to continue.",
  subHeading: "Please enter your security code.",
  textFieldTitle: "Security code",
  title: "Enter the security code.",
  wrongCode: "Security code entered was incorrect",
};
