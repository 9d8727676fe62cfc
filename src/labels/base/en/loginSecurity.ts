export const loginSecurity = {
  passwordPlaceholder: "Enter Password",
  passwordVerification: {
    primaryButton: "Submit",
    secondaryButton: "Cancel",
    subText: "Please re-enter your password so we know it's you.",
    title: "Password Verification",
    passwordMismatchErrorMessage: "This password is incorrect. Please try again.",
  },
};
