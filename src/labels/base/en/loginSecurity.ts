/**
 * Holds the English text for a prompt that asks for the password again, including the message for
 * a wrong one.
 */
export const loginSecurity = {
  passwordPlaceholder: "Enter Password",
  passwordVerification: {
    primaryButton: "Submit",
    secondaryButton: "Cancel",
    title: "Password Verification",
    passwordMismatchErrorMessage: "This password is incorrect. Please try again.",
  },
};
