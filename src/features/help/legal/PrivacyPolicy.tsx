/*
 * Builds the landing page of the privacy policy: a titled menu in which each entry pairs a
 * navigation action with a title from the labels. The entries pass through `renderedItems`
 * together with the app's features before `TitledMenu` draws them.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { PrivacyPolicyActions } from "../../../navigation/actions";
import { renderedItems } from "../../common/renderedItems";
import { TitledMenu } from "../../common/TitledMenu";

/** Leads to the sections of the privacy policy. */
export class PrivacyPolicy extends BaseComponent {
  /**
   * A getter, so the list is built anew at each render from the current labels and features. Ten
   * entries name no feature; the last two each name one that governs whether they are shown. A new
   * entry that depends on a switch needs its `feature` here, and the button count in the help
   * tests has to follow: 10 + 2 gives the 12 expected there.
   */
  private get menuItems() {
    const texts = this.labels.privacyPolicy.landingPage.menuItems;
    return renderedItems(this.features, [
      { action: PrivacyPolicyActions.HOW_TO_CONTACT_US_PRESSED, text: texts.howToContactUsSubMenu.title },
      {
        action: PrivacyPolicyActions.PERSONAL_INFORMATION_AND_PRIVACY_PRESSED,
        text: texts.personalInformationAndPrivacySubMenu.title,
      },
      { action: PrivacyPolicyActions.COOKIES_PRESSED, text: texts.cookiesSubMenu.title },
      { action: PrivacyPolicyActions.AD_SERVER_COMPANIES_PRESSED, text: texts.adServerCompaniesSubMenu.title },
      { action: PrivacyPolicyActions.SECURITY_PRESSED, text: texts.securitySubMenu.title },
      { action: PrivacyPolicyActions.CHANGES_TO_POLICY_PRESSED, text: texts.changesToPolicySubMenu.title },
      { action: PrivacyPolicyActions.OUR_PLEDGE_TO_MEMBERS, text: texts.ourPledgeToMembersSubMenu.title },
      { action: PrivacyPolicyActions.WE_TAKE_PRIVACY_PRESSED, text: texts.weTakePrivacySubMenu.title },
      {
        action: PrivacyPolicyActions.INFORMED_MEMBERS_CHOICES_PRESSED,
        text: texts.informedMembersChoicesSubMenu.title,
      },
      { action: PrivacyPolicyActions.WHEN_NEED_CARE_PRESSED, text: texts.whenNeedCareSubMenu.title },
      {
        action: PrivacyPolicyActions.CORVANTIX_HOME_DELIVERY_NOTICE,
        feature: FeatureNames.PRIVACY_CORVANTIX_HOME_DELIVERY_NOTICE,
        text: texts.pharmacyPbmHomeDelivery.title,
      },
      {
        action: PrivacyPolicyActions.CORVANTIX_SPECIALTY_NOTICE,
        feature: FeatureNames.PRIVACY_CORVANTIX_SPECIALTY_NOTICE,
        text: texts.pharmacySpecialtyHomeDelivery.title,
      },
    ]);
  }

  render() {
    const { subtitle, title } = this.labels.privacyPolicy.landingPage;
    return <TitledMenu className="PrivacyPolicy" menuItems={this.menuItems} subtitle={subtitle} title={title} />;
  }
}
