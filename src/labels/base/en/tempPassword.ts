/**
 * Supplies the English text for replacing a temporary password, with the fields covering the
 * temporary password, the new one and its confirmation. Each field keeps its label beside its
 * error message, so both can be handed to one input. The success text sends the user back to log
 * in with the new password, so its button reads "Log In" and not "OK".
 */
export const tempPassword = {
  buttonContainer: {
    primaryButtonTitle: "Save",
    secondaryButtonTitle: "Cancel",
  },
  confirmNewPassword: {
    errorMessage: "Those passwords don't match",
    label: "Confirm New Password",
  },
  enterNewPassword: {
    errorMessage: "This password does not meet the requirements. Please try another password.",
    label: "Enter New Password",
    validatorTitle: "Passwords are case sensitive",
  },
  enterTempPassword: {
    errorMessage: "Temporary Password has to be valid",
    label: "Enter Temporary Password",
  },
  navigator: {
    title: "Reset Password",
  },
  screenTitle: "Please reset your password.",
  subHeading: "You're using a temporary password.",
  successModal: {
    bodyCopy: "Please continue to login with your username and new password.",
    primaryButtonTitle: "Log In",
    title: "Password updated!",
  },
};
