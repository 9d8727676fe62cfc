/** The screens of the legal pages. Each is loaded on its first visit. */
export const legal = {
  PrivacyPolicy: () => require("../../../features/help/legal/PrivacyPolicy").PrivacyPolicy,
  TermsOfUse: () => require("../../../features/help/legal/TermsOfUse").TermsOfUse,
};
