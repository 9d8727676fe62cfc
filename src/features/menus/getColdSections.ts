/*
 * Builds the two sections of the menu shown before signing in: finding a doctor, and support.
 * Feature switches decide three things here: which support entries stay, through `renderedItems`,
 * which action the web site entry sends, and which entries carry the external link icon. The texts
 * come from the labels, and the doctor search address travels along as a parameter of its action.
 */
import { EnvironmentConfig } from "../../app/config/EnvironmentConfig";
import { FeatureNames } from "../../app/features/FeatureNames";
import type { Features } from "../../app/features/Features";
import type { LabelTree } from "../../labels/types";
import { MoreMenuColdActions } from "../../navigation/actions";
import type { AppContent } from "../../network/content/AppContent";
import { IconNames } from "../../ui/theme/IconNames";
import { type MenuEntry, type MenuSection, renderedItems } from "../common/renderedItems";

/** The More menu before signing in. */
export function getColdSections(
  features: Pick<Features, "isRendered">,
  { moreMenuCold: { manageHealthcare, support } }: Pick<LabelTree, "moreMenuCold">,
  { findDoctor }: AppContent["deeplinks"],
): MenuSection[] {
  // Gives the external link icon to whatever leaves the app; `undefined` means that no icon is set
  // here.
  const linkUnless = (isInApp: boolean) => (isInApp ? undefined : IconNames.EXTERNAL_LINK);
  // The negation turns "deeplinked" into "in the app": with the feature on, `linkUnless(false)`
  // yields the icon, for the privacy policy and the terms of use alike.
  const documentIcon = linkUnless(!features.isRendered(FeatureNames.SUPPORT_CONTENT_DEEPLINKED));
  // Changes both the action and the icon of the web site entry, and the two must agree: on, it
  // opens a page in the app and has no icon; off, it goes straight to the site and has one.
  const isMultiState = features.isRendered(FeatureNames.MULTI_STATE);

  const help: MenuEntry[] = [
    {
      action: MoreMenuColdActions.LANGUAGES_PRESSED,
      feature: FeatureNames.LANGUAGES,
      iconLeft: IconNames.LANGUAGES,
      text: support.appLanguage,
    },
    {
      action: MoreMenuColdActions.FAQ_PRESSED,
      feature: FeatureNames.SUPPORT_FREQUENT_QUESTIONS,
      iconLeft: IconNames.INPUT_VALIDATOR_INITIAL_ICON,
      text: support.frequentQuestions,
    },
    {
      action: MoreMenuColdActions.ACCESSIBILITY_PRESSED,
      feature: FeatureNames.ACCESSIBILITY,
      iconLeft: IconNames.ACCESSIBILITY,
      text: support.accessibility,
    },
    {
      action: MoreMenuColdActions.PRIVACY_POLICY_PRESSED,
      feature: FeatureNames.PRIVACY_POLICY,
      iconLeft: IconNames.INPUT_SECURE_ICON,
      iconRight: documentIcon,
      text: support.privacyPolicy,
    },
    {
      action: MoreMenuColdActions.TERMS_OF_USE_PRESSED,
      feature: FeatureNames.TERMS_OF_USE,
      iconLeft: IconNames.TERMS_OF_USE,
      iconRight: documentIcon,
      text: support.tou,
    },
    {
      action: MoreMenuColdActions.WASTE_FRAUD_ABUSE_PRESSED,
      feature: FeatureNames.WASTE_FRAUD_ABUSE,
      iconLeft: IconNames.WASTE_FRAUD_ABUSE,
      iconRight: IconNames.EXTERNAL_LINK,
      text: support.wasteFraudAbuse,
    },
    {
      action: isMultiState
        ? MoreMenuColdActions.VISIT_WEBSITE_PRESSED_MULTI_STATE
        : MoreMenuColdActions.VISIT_WEBSITE_PRESSED_SINGLE_STATE,
      feature: FeatureNames.VISIT_WEBSITE,
      iconLeft: IconNames.VISIT_WEBSITE,
      iconRight: linkUnless(isMultiState),
      text: support.visitWebsite,
    },
    ...(EnvironmentConfig.adminPanel
      ? [{ action: MoreMenuColdActions.ADMIN_PANEL_PRESSED, iconLeft: IconNames.INFO_HELP_ICON, text: "Admin Panel" }]
      : []),
  ];
  // Has no `feature` and bypasses `renderedItems`, so it is in the menu whatever the switches say.
  // They affect just its icon, which is missing when several plans are on.
  const findADoctor: MenuEntry = {
    action: MoreMenuColdActions.FIND_CARE_PRESSED,
    iconLeft: IconNames.TOOL_FIND_DOCTOR_ICON,
    iconRight: linkUnless(features.isRendered(FeatureNames.MULTI_PLAN)),
    param: { findDoctorUrl: findDoctor },
    text: manageHealthcare.findADoctor,
  };
  // The order here is the order on screen, and the tests pick the support section by its position.
  return [
    { items: [findADoctor], title: manageHealthcare.title },
    { items: renderedItems(features, help), title: support.title },
  ];
}
