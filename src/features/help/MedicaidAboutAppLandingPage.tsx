/*
 * Builds the menu for the app's language, accessibility and legal pages and shows it without a
 * header. The entries go through `renderedItems` with the current features, and one further
 * feature decides which icon two of the legal entries carry.
 */
import { BaseComponent } from "../../app/base/BaseComponent";
import { FeatureNames } from "../../app/features/FeatureNames";
import { MoreMenuHotActions } from "../../navigation/actions";
import { MenuPages } from "../../ui/menuPages";
import { IconNames } from "../../ui/theme/IconNames";
import { renderedItems } from "../common/renderedItems";

/** Leads a member to the app's language, accessibility and legal pages. */
export class MedicaidAboutAppLandingPage extends BaseComponent {
  private get menuItems() {
    const { support } = this.labels.moreMenuCold;
    // With this feature on, the privacy policy and the terms of use show the external link icon,
    // otherwise the usual arrow. The waste, fraud and abuse entry has the external icon in both
    // cases, and the first two entries name no icon at all.
    const isOutside = this.features.isRendered(FeatureNames.SUPPORT_CONTENT_DEEPLINKED);
    const documentIcon = isOutside ? IconNames.EXTERNAL_LINK : IconNames.LIST_ITEM_NAVIGATE_ICON;
    return renderedItems(this.features, [
      {
        action: MoreMenuHotActions.ACCESSIBILITY_PRESSED,
        feature: FeatureNames.ACCESSIBILITY,
        text: support.accessibility,
      },
      {
        action: MoreMenuHotActions.LANGUAGES_PRESSED,
        feature: FeatureNames.LANGUAGES,
        text: support.appLanguage,
      },
      {
        action: MoreMenuHotActions.PRIVACY_POLICY_PRESSED,
        feature: FeatureNames.PRIVACY_POLICY,
        iconRight: documentIcon,
        text: support.privacyPolicy,
      },
      {
        action: MoreMenuHotActions.TERMS_OF_USE_PRESSED,
        feature: FeatureNames.TERMS_OF_USE,
        iconRight: documentIcon,
        text: support.tou,
      },
      {
        action: MoreMenuHotActions.WASTE_FRAUD_ABUSE_PRESSED,
        feature: FeatureNames.WASTE_FRAUD_ABUSE,
        iconRight: IconNames.EXTERNAL_LINK,
        text: support.wasteFraudAbuse,
      },
    ]);
  }

  /**
   * Reads the getter inside the function child, so the entries are built when `MenuPages` calls
   * it.
   */
  render() {
    return <MenuPages>{({ Menu }) => <Menu hasHeader={false} menuItems={this.menuItems} />}</MenuPages>;
  }
}
