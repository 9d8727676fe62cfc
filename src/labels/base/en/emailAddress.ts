/**
 * Provides the English title of the email address screen as constant text.
 */
export const emailAddress = {
  screenTitle: "Your email address",
};
