/*
 * Builds the two sections of a signed-in member's menu, healthcare and support, as lists of
 * entries that `renderedItems` then filters by their features. Two entries are settled beforehand,
 * because one switch isn't enough to describe them: claims depends on a pair of features, and
 * benefits changes its target when the feature is restricted. `getClaimsAction` is exported as
 * well, so a change to its rules reaches beyond this menu.
 */
import { FeatureNames } from "../../app/features/FeatureNames";
import type { Features } from "../../app/features/Features";
import type { LabelTree } from "../../labels/types";
import { MoreMenuHotActions } from "../../navigation/actions";
import type { AppContent } from "../../network/content/AppContent";
import { IconNames } from "../../ui/theme/IconNames";
import { type MenuEntry, type MenuSection, renderedItems } from "../common/renderedItems";

/** The claims page that this member has, if any. */
export function getClaimsAction(features: Pick<Features, "isRendered">) {
  // Two switches give four cases: both on lead to the joint claims page, one alone leads to its
  // own page, and with both off there is no action. With pharmacy on and medical claims off, for
  // example, the result is `PHARMACY_CLAIMS_PRESSED`.
  const hasMedicalClaims = features.isRendered(FeatureNames.MEDICAL_CLAIMS);
  if (!features.isRendered(FeatureNames.PHARMACY)) {
    return hasMedicalClaims ? MoreMenuHotActions.MEDICAL_CLAIMS_PRESSED : undefined;
  }
  return hasMedicalClaims ? MoreMenuHotActions.CLAIMS_PRESSED : MoreMenuHotActions.PHARMACY_CLAIMS_PRESSED;
}

/** Some plans tell of their benefits on the web only. */
function getBenefitsTarget(features: Pick<Features, "isRestricted">) {
  // Restricted is a separate question from rendered: a restricted plan still gets its entry, with
  // another action and the external link icon. Whether the entry shows at all is left to the
  // `feature` that the caller adds.
  return features.isRestricted(FeatureNames.PLAN_BENEFITS)
    ? { action: MoreMenuHotActions.BENEFITS_EXTERNAL_PRESSED, iconRight: IconNames.EXTERNAL_LINK }
    : { action: MoreMenuHotActions.PLAN_BENEFITS_PRESSED };
}

/** The More menu of a member. */
export function getHotSections(
  features: Pick<Features, "isRendered" | "isRestricted">,
  { moreMenuHot: { manageHealthcare, support } }: Pick<LabelTree, "moreMenuHot">,
  { familyHealth }: AppContent["deeplinks"],
): MenuSection[] {
  // `undefined` here drops the claims entry from the list below. That entry has no `feature` of
  // its own, since no single one could stand for the three possible actions.
  const claimsAction = getClaimsAction(features);
  // The order is the order on screen. The two pharmacy entries share one text but hang on
  // different features, one for the web and one for the page in the app; the one for the web has a
  // `key` of its own, which tells it from its namesake. The result of `getBenefitsTarget` is
  // spread in because it may bring an icon along with the action.
  const healthcare: MenuEntry[] = [
    {
      action: MoreMenuHotActions.PROFILE_PRESSED,
      feature: FeatureNames.PROFILE,
      iconLeft: IconNames.PROFILE,
      text: manageHealthcare.profile,
    },
    {
      action: MoreMenuHotActions.FIND_CARE_PRESSED,
      feature: FeatureNames.FIND_CARE,
      iconLeft: IconNames.INPUT_SEARCH_ICON,
      text: manageHealthcare.findCare,
    },
    {
      ...getBenefitsTarget(features),
      feature: FeatureNames.PLAN_BENEFITS,
      iconLeft: IconNames.PLAN_BENEFITS,
      text: manageHealthcare.benefits,
    },
    {
      action: MoreMenuHotActions.PHARMACY_PRESSED,
      feature: FeatureNames.PHARMACY_DEEPLINKED,
      iconLeft: IconNames.TOOL_FIND_PHARMACY_ICON,
      iconRight: IconNames.EXTERNAL_LINK,
      key: "pharmacyOnTheWeb",
      text: manageHealthcare.pharmacy,
    },
    {
      action: MoreMenuHotActions.PHARMACY_LANDING_PAGE_PRESSED,
      feature: FeatureNames.PHARMACY,
      iconLeft: IconNames.APP_MAIN_NAVIGATE_PHARMACY_ICON,
      text: manageHealthcare.pharmacy,
    },
    ...(claimsAction ? [{ action: claimsAction, iconLeft: IconNames.DOCUMENT, text: manageHealthcare.claim }] : []),
    {
      action: MoreMenuHotActions.FAMILY_HEALTH_PRESSED,
      feature: FeatureNames.FAMILY_HEALTH,
      iconLeft: IconNames.FIND_CARE_HEALTH_SCREENER,
      iconRight: IconNames.EXTERNAL_LINK,
      param: { externalUrl: familyHealth },
      text: manageHealthcare.familyHealthRecord,
    },
    {
      action: MoreMenuHotActions.ENGAGEMENT_PRESSED,
      feature: FeatureNames.ENGAGEMENT,
      iconLeft: IconNames.ENGAGEMENT_ICON,
      text: manageHealthcare.engagement,
    },
  ];
  // Logging out comes last and names no `feature`, so that no switch is tied to it; a member must
  // be able to leave whatever the plan offers.
  const help: MenuEntry[] = [
    {
      action: MoreMenuHotActions.CONTACT_US_PRESSED,
      feature: FeatureNames.CONTACT_US,
      iconLeft: IconNames.COMMUNICATION_PREFERENCES,
      text: support.contactUs,
    },
    {
      action: MoreMenuHotActions.LIVE_CHAT_PRESSED,
      feature: FeatureNames.LIVE_CHAT,
      iconLeft: IconNames.APP_MAIN_NAVIGATE_CONTACT_US_ICON,
      text: support.liveChat,
    },
    {
      action: MoreMenuHotActions.MESSAGE_US_PRESSED,
      feature: FeatureNames.SUPPORT_MESSAGE,
      iconLeft: IconNames.APP_MAIN_NAVIGATE_MESSAGE_US_ICON,
      iconRight: IconNames.EXTERNAL_LINK,
      text: support.messagesToUs,
    },
    {
      action: MoreMenuHotActions.REQUEST_CALL_PRESSED,
      feature: FeatureNames.SUPPORT_CALL,
      iconLeft: IconNames.CALL,
      iconRight: IconNames.EXTERNAL_LINK,
      text: support.requestACall,
    },
    {
      action: MoreMenuHotActions.FAQ_PRESSED,
      feature: FeatureNames.SUPPORT_FREQUENT_QUESTIONS,
      iconLeft: IconNames.INPUT_VALIDATOR_INITIAL_ICON,
      text: support.frequentQuestions,
    },
    {
      action: MoreMenuHotActions.ABOUT_APP_PRESSED,
      feature: FeatureNames.ABOUT_APP,
      iconLeft: IconNames.ABOUT_APP,
      text: support.aboutApp,
    },
    { action: MoreMenuHotActions.LOGOUT_PRESSED, iconLeft: IconNames.LOGOUT, iconRight: null, text: support.logout },
  ];
  // Both lists pass through the filter here, unlike the menu before signing in, where the first
  // section skips it.
  return [
    { items: renderedItems(features, healthcare), title: manageHealthcare.title },
    { items: renderedItems(features, help), title: support.title },
  ];
}
