/** The screens of the legal pages. Each is loaded on its first visit. */
export const legal = {
  PrivacyPolicy: () =>
    (
      require("../../../features/help/legal/PrivacyPolicy") as typeof import("../../../features/help/legal/PrivacyPolicy")
    ).PrivacyPolicy,
  TermsOfUse: () =>
    (require("../../../features/help/legal/TermsOfUse") as typeof import("../../../features/help/legal/TermsOfUse"))
      .TermsOfUse,
};
