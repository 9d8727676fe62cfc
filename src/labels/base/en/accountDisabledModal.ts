/**
 * Texts of the dialog for a disabled account; `%1` takes whom to call.
 */
export const accountDisabledModal = {
  body: "Your account has been disabled. Please call %1 for assistance.",
  primaryButtonTitle: "OK",
  title: "Account disabled",
};
