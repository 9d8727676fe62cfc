/**
 * Holds the English message shown when an entered security code is rejected.
 */
export const securityCode = {
  wrongCode: "Security code entered was incorrect",
};
