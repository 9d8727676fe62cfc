/**
 * Holds the English username rule, which states the 6 to 19 character limit but doesn't enforce
 * it.
 */
export const registration = {
  usernamePassword: {
    usernameValidators: {
      isValidLength: "Use 6 - 19 characters",
    },
  },
};
