import { placeholder } from "../placeholder";

/** The screens of the legal pages. Each is loaded on its first visit. */
export const legal = {
  PrivacyPolicy: placeholder("PrivacyPolicy"),
  TermsOfUse: placeholder("TermsOfUse"),
};
