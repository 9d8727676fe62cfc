/*
 * Supplies the English text for choosing how to receive a one-time code, plus the error shown when
 * a request fails. The error's phone numbers come from the shared contacts module, so they are
 * changed there.
 */
import { memberServices } from "../../contacts";

/**
 * In errorModal.body, phoneOne belongs in %1 and phoneTwo in %2; swapping them would give MLTC
 * members the general number.
 */
export const twoFactorAuthentication = {
  answerSecurityQuestion: {
    subHeading: "Answer your security question so we know it's you.",
  },
  errorModal: {
    body: {
      content:
        "We're unable to complete your request at this time. Please try again later or call Member Services at %1 (TTY 711). MLTC members, call %2 (TTY 711).",
      phoneOne: memberServices.general,
      phoneTwo: memberServices.longTermCare,
    },
    header: "Sorry, something went wrong",
    primaryButton: "OK",
  },
  headerInfo: "Hello %1",
  navigator: {
    securityQuestion: "Security Question",
  },
  otpConfirmationModal: {
    cancelButton: "Cancel",
    title: {
      email: "Send OTP via email",
      text: "Send OTP via text",
    },
  },
  primaryButtonCodeTitle: "Send Code",
  primaryButtonPhoneTitle: "Call Me Now",
  subHeading: "We'll send you a one-time security code to keep your account safe. Choose how to receive it.",
  textCancelLinkText: "Cancel",
};
