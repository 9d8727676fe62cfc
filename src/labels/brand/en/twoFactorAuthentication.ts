/**
 * Supplies the English texts of the dialog shown before a one-time code is sent; %1 in the email
 * text stands for the sender.
 */
export const twoFactorAuthentication = {
  otpConfirmationModal: {
    body: {
      email:
        "We'll send you an email from %1 with the subject line \"Your one-time security code.\" If you don't see it, check your spam folder.",
      text: "You'll get a one-time text message, so make sure your phone can get texts. Standard data fees and text messaging rates may apply.",
    },
    confirmButton: "Okay",
  },
};
