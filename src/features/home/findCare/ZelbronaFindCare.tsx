/*
 * Shows the care options that the member's features allow and turns a press into a navigation
 * action with the params its page needs. The menu carries just the action, so onMenuItemPress
 * finds the option again in careOptions. Pages that depend on the plan get their address from
 * getPlanUrl, the others straight from the content.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { _get } from "../../../app/shared/values";
import { FindCareActions, type NavigationActionName } from "../../../navigation/actions";
import { GradientHeader } from "../../../ui/headers";
import { IconNames } from "../../../ui/theme/IconNames";
import { TitledMenu } from "../../common/TitledMenu";
import { type CareOption, careOptions } from "./careOptions";
import { getUrlWithZipcode } from "./getUrlWithZipcode";

const NURSE_LINE_PROGRAM = "247NRSLN";

/** The ways to care outside the app. */
export class ZelbronaFindCare extends NavigableComponent {
  private get menuItems() {
    const { menu } = this.labels.findCare;
    return careOptions.filter(this.isOffered).map(({ action, deeplink, iconLeft, texts }) => ({
      action,
      iconLeft,
      iconRight: deeplink ? IconNames.EXTERNAL_LINK : undefined,
      subtext: menu[texts].subtitle,
      text: menu[texts].title,
    }));
  }

  /**
   * An arrow field, because filter calls it without this. The screener is the one option that also
   * needs its address in the content; others stay in the menu without one.
   */
  private isOffered = ({ action, feature }: CareOption) =>
    this.features.isRendered(feature) &&
    (action !== FindCareActions.HEALTH_SCREENER_PRESSED || Boolean(this.appContent.deeplinks.healthScreener));

  /** None where the content has no page for the member's plan. */
  private getPlanUrl({ deeplink, providerType }: CareOption) {
    const { memberContext, memberProfile } = this.appState;
    const planType = memberContext.stateSpecificContext?.zelbronaPlanType;
    // For a Georgia member with the Pathways plan this reads
    // findDoctorPlanSpecificLinks.GA.PATHWAYS.
    const path = `${deeplink}.${memberContext.stateLob}.${planType}`;
    const url = _get<string | undefined>(this.appContent.deeplinks, path) ?? undefined;
    if (!providerType || !this.features.isRendered(FeatureNames.STATE_PLAN_URL)) return url;
    // Five digits are enough for the directory: 940771804 becomes 94077. Without a home address
    // the ZIP code is undefined and the address stays unchanged.
    return getUrlWithZipcode(url, memberProfile.addresses?.home?.zipCode?.slice(0, 5), providerType);
  }

  onMenuItemPress = (action?: NavigationActionName) => {
    const option = careOptions.find((one) => one.action === action);
    if (!option) return;
    // Must come before the general case below, where the content holds a tree by state and plan
    // under this key instead of one address.
    if (option.providerType) return this.navigate(option.action, { url: this.getPlanUrl(option) });
    if (option.action === FindCareActions.TALK_TO_NURSE_PRESSED && this.features.isRendered(FeatureNames.ENGAGEMENT))
      return this.navigate(option.action, { programId: NURSE_LINE_PROGRAM });
    // The nurse option gets here when ENGAGEMENT is not rendered, and as it has no deeplink its
    // url is undefined.
    this.navigate(option.action, {
      url: option.deeplink && this.appContent.deeplinks[option.deeplink],
      useSMCookie: option.action !== FindCareActions.COMMUNITY_RESOURCES_PRESSED,
    });
  };

  render() {
    const { headerSection, title } = this.labels.findCare;
    return (
      <>
        <GradientHeader title={title} />
        <TitledMenu
          menuItems={this.menuItems}
          onMenuItemPress={this.onMenuItemPress}
          subtitle={headerSection.subheader}
          title={headerSection.header}
        />
      </>
    );
  }
}
