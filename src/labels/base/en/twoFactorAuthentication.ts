/**
 * Provides the English text for adding a recovery number, choosing where a security code is sent,
 * and retrying a code that failed. The addRecovery button has three captions, so the text can
 * follow the state: "Continue" while disabled, "Call Me Now" for voice and "Send Code" for text.
 * radioButtons stores singular and plural forms separately because nothing here derives one from
 * the other; one voice number takes "Voice Number", two take "Voice Numbers".
 */
export const twoFactorAuthentication = {
  addRecovery: {
    bottomDescriptionText: "Standard data fees and text messaging rates may apply.",
    headerText: "Add an Account Recovery Number",
    phoneInputError: "Phone number is required",
    phoneNumberInputTitle: "Enter Phone Number (XXX) XXX-XXXX",
    primaryButtonTitleDisabled: "Continue",
    primaryButtonTitleVoice: "Call Me Now",
    primaryButtonTitleText: "Send Code",
    radioOptionVoice: "Voice Number",
    radioOptionsText: "Text Number",
    radioOptionsHeader: "Type of Number",
    subHeading:
      "Please enter the new number where we should send your security code.  Must be a landline or U.S. cellphone.",
  },
  addRecoveryNumber: "Add an Account Recovery Number",
  primaryButtonTitle: "Next",
  radioButtons: {
    emailPlural: "Email Addresses",
    emailSingular: "Email Address",
    phonePlural: "Voice Numbers",
    phoneSingular: "Voice Number",
    textPlural: "Text Numbers",
    textSingular: "Text Number",
  },
  securityQuestionLink: "Answer Security Question Instead",
  securityVerification: {
    resendTitle: "Security code not working.",
    resendSubTitle: "The security code you entered is not working or has expired. Please try again.",
    reEnterCode: "Re-enter Code",
    reSendCode: "Re-send Code",
  },
  selectionHeading: "Choose how to receive your security code:",
};
