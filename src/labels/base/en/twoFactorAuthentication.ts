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
  answerSecurityQuestion: {
    subHeading: "Answer your security question so we know it's you.",
  },
  headerInfo: "Let's make sure it's you.",
  otpConfirmationModal: {
    cancelButton: "Cancel",
    confirmButton: "OK",
    body: {
      email: 'We\'ll send you an email with the subject line "Your one-time security code."',
      text: "You'll get a one-time SMS message, so make sure your phone is able to get texts. Standard data fees and text messaging rates may apply.",
    },
    title: {
      email: "Send OTP via email",
      text: "Send OTP via text",
    },
  },
  primaryButtonTitle: "Next",
  radioButtons: {
    emailPlural: "Email Addresses",
    emailSingular: "Email Address",
    phonePlural: "Voice Numbers",
    phoneSingular: "Voice Number",
    textPlural: "Text Numbers",
    textSingular: "Text Number",
  },
  subHeading: "To be extra safe, we'll send you a one-time security code. Choose how to receive your code.",
  securityQuestionLink: "Answer Security Question Instead",
  securityVerification: {
    resendTitle: "Security code not working.",
    resendSubTitle: "The security code you entered is not working or has expired. Please try again.",
    reEnterCode: "Re-enter Code",
    reSendCode: "Re-send Code",
  },
  selectionHeading: "Choose how to receive your security code:",
  textCancelLinkText: "Cancel",
};
