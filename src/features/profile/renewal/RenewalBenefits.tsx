import { Platform } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { ProfileActions } from "../../../navigation/actions";
import { links } from "../../../platform/links";
import { formatRenewalDate, isRenewalDue } from "../../common/renewal/renewalDate";
import { RenewalBenefitsView } from "./RenewalBenefitsView";
import { type StatePageName, statePages } from "./statePages";

/** When the member's coverage must be renewed, and how to do it. The dashboard has loaded the date. */
export class RenewalBenefits extends NavigableComponent<{ page: StatePageName }> {
  private onPressWebview = (address: string) => {
    const { mockMode, sampleAnswers } = this.appContext;
    const url = (mockMode && sampleAnswers?.toAddress(address)) || address;
    // In a tab of its own the state's form outlasts a logout for inactivity. What is typed in a frame, nobody sees.
    if (Platform.OS === "web") links.open(url).catch((failure) => this.logger.warn("unable to open a tab", failure));
    else this.navigate(ProfileActions.RENEWAL_WEBSITE_PRESSED, { url });
  };

  render() {
    const { renewalDate } = this.appState.memberProfile;
    return (
      <RenewalBenefitsView
        date={formatRenewalDate(renewalDate)}
        isDateShown={this.features.isRendered(FeatureNames.RENEWAL_DATE)}
        isDue={isRenewalDue(renewalDate)}
        onPressWebview={this.onPressWebview}
        page={statePages[this.props.page](this.labels.profile.renewalBenefits)}
      />
    );
  }
}
