/*
 * Offers a menu of claim types under a gradient banner. Each entry names the feature it depends on
 * and the action it stands for, and TitledMenu receives what is left after the check of the
 * features.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { ClaimsLandingPageActions } from "../../../navigation/actions";
import { GradientHeader } from "../../../ui/headers";
import { IconNames } from "../../../ui/theme";
import { renderedItems } from "../../common/renderedItems";
import { TitledMenu } from "../../common/TitledMenu";

/** The choice between medical and pharmacy claims. */
export class ClaimsLandingPage extends BaseComponent {
  render() {
    const { landingPage, navigator } = this.labels.claims;
    // An entry whose feature is not rendered is missing from the result: with pharmacy turned off,
    // the medical entry is the one that stays.
    const menuItems = renderedItems(this.features, [
      {
        action: ClaimsLandingPageActions.MEDICAL_CLAIMS_PRESSED,
        feature: FeatureNames.MEDICAL_CLAIMS,
        iconLeft: IconNames.CLAIMS_LANDING_PAGE_MEDICAL_CLAIMS_ICON,
        text: navigator.medicalClaims,
      },
      {
        action: ClaimsLandingPageActions.PHARMACY_CLAIMS_PRESSED,
        feature: FeatureNames.PHARMACY,
        iconLeft: IconNames.CLAIMS_LANDING_PAGE_PHARMACY_CLAIMS_ICON,
        text: navigator.pharmacyClaims,
      },
    ]);
    return (
      <TitledMenu
        banner={<GradientHeader title={landingPage.heading} />}
        menuItems={menuItems}
        subtitle={landingPage.subheading}
        title={landingPage.screenTitle}
      />
    );
  }
}
