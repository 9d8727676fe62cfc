/*
 * Builds the profile menu as three sections: communication, security and account details. Each
 * entry ties a navigation action to an icon, a label and, except for logout, the feature or
 * features it depends on. The full lists are written out first and then passed through
 * renderedItems, which takes out the entries whose features are off. The result is plain data for
 * the landing page to draw.
 */
import { FeatureNames } from "../../../app/features/FeatureNames";
import type { Features } from "../../../app/features/Features";
import type { LabelTree } from "../../../labels/types";
import { ProfileActions } from "../../../navigation/actions";
import { IconNames } from "../../../ui/theme/IconNames";
import { type MenuEntry, type MenuSection, renderedItems } from "../../common/renderedItems";

/** The menu of the profile. A section stays when all its items are off. */
export function getProfileSections(features: Pick<Features, "isRendered">, { profile }: LabelTree): MenuSection[] {
  // The texts come from the label tree, and so do the section titles used at the end.
  const { accountDetailsSubMenu, communicationSubMenu, securitySubMenu } = profile.landingPage.menuItems;
  // Both entries depend on a feature, so this section can end up with a title and no items.
  const communication: MenuEntry[] = [
    {
      action: ProfileActions.CONTACT_INFORMATION_PRESSED,
      feature: FeatureNames.CONTACT_INFO,
      iconLeft: IconNames.INFO_HELP_ICON,
      text: communicationSubMenu.contactInformation,
    },
    {
      action: ProfileActions.COMMUNICATION_PREFERENCES_PRESSED,
      feature: FeatureNames.COMMUNICATION_PREFERENCES,
      iconLeft: IconNames.COMMUNICATION_PREFERENCES,
      text: communicationSubMenu.communicationPreferences,
    },
  ];
  // Each of these entries has a feature of its own, so one can be turned off without touching the
  // others.
  const security: MenuEntry[] = [
    {
      action: ProfileActions.LOGIN_SECURITY_PRESSED,
      feature: FeatureNames.LOGIN_AND_SECURITY,
      iconLeft: IconNames.LOGIN_SECURITY,
      text: securitySubMenu.loginAndSecurity,
    },
    {
      action: ProfileActions.UPDATE_PASSWORD_PRESSED,
      feature: FeatureNames.UPDATE_PASSWORD,
      iconLeft: IconNames.INPUT_SECURE_ICON,
      text: securitySubMenu.updatePassword,
    },
    {
      action: ProfileActions.UPDATE_SECURITY_QUESTIONS_PRESSED,
      feature: FeatureNames.UPDATE_SECURITY_QUESTIONS,
      iconLeft: IconNames.INPUT_VALIDATOR_INITIAL_ICON,
      text: securitySubMenu.updateSecurityQuestions,
    },
  ];
  // Payments and the medical profile name PHARMACY next to a feature of their own, and turning
  // PHARMACY off is enough to remove both. Logout names no feature, so no switch takes it away and
  // this section keeps at least that entry. It also sets iconRight to null, where the other
  // entries leave it out.
  const accountDetails: MenuEntry[] = [
    {
      action: ProfileActions.PCP_INFO_PRESSED,
      feature: FeatureNames.PCP_INFO,
      iconLeft: IconNames.TOOL_FIND_DOCTOR_ICON,
      text: accountDetailsSubMenu.pcpInformation,
    },
    {
      action: ProfileActions.PAYMENT_INFORMATION_PRESSED,
      feature: [FeatureNames.PHARMACY, FeatureNames.PHARMACY_PAYMENT_METHODS],
      iconLeft: IconNames.PAYMENT_CARD_ICON,
      text: accountDetailsSubMenu.paymentInformation,
    },
    {
      action: ProfileActions.RENEWAL_BENEFITS_PRESSED,
      feature: FeatureNames.RENEWAL_BENEFITS,
      iconLeft: IconNames.RENEWAL_BENEFITS,
      text: accountDetailsSubMenu.renewBenefits,
    },
    {
      action: ProfileActions.SHOW_MEDICAL_PROFILES_PRESSED,
      feature: [FeatureNames.PHARMACY, FeatureNames.MEDICAL_PROFILE],
      iconLeft: IconNames.MEDICAL_PROFILE,
      text: accountDetailsSubMenu.medicalProfile,
    },
    {
      action: ProfileActions.LOGOUT_PRESSED,
      iconLeft: IconNames.LOGOUT,
      iconRight: null,
      text: accountDetailsSubMenu.logout,
    },
  ];
  // The order here is the order on the page. Sections aren't filtered, so the caller gets three of
  // them even when one has an empty item list.
  return [
    { items: renderedItems(features, communication), title: communicationSubMenu.title },
    { items: renderedItems(features, security), title: securitySubMenu.title },
    { items: renderedItems(features, accountDetails), title: accountDetailsSubMenu.title },
  ];
}
