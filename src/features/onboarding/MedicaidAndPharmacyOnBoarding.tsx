/*
 * Puts four pages into the shared frame: the dashboard with a welcome text, refills, the
 * navigation bar and finding care. Closing it, by the cross or from the last page, settles both
 * introductions at once.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { OnboardActions } from "../../navigation/actions";
import { ImageNames } from "../../ui/theme/ImageNames";
import { setMedicaidOnboardingRequired, setPharmacyOnboardingRequired } from "./flags";
import {
  bottomNavigationIntroduction,
  dashboardIntroduction,
  findCareIntroduction,
  refillIntroduction,
} from "./introductions";
import { Onboard } from "./Onboard";

/** Introduces the app and its pharmacy together, to members who know neither. */
export class MedicaidAndPharmacyOnBoarding extends NavigableComponent {
  /**
   * Both flags are cleared because these pages cover both subjects; leaving one set would keep
   * that introduction marked as required. They are cleared before the move, so the next screen
   * finds them up to date.
   */
  onClose = () => {
    setMedicaidOnboardingRequired(false);
    setPharmacyOnboardingRequired(false);
    this.navigate(OnboardActions.ONBOARDING_CLOSED);
  };

  render() {
    const texts = this.labels.onboard.onboardingPages;
    return (
      <Onboard
        contents={[
          dashboardIntroduction(texts, texts.WelcomeToOurApp),
          refillIntroduction(texts),
          bottomNavigationIntroduction(texts, ImageNames.ONBOARDING_MENU_BAR),
          findCareIntroduction(texts),
        ]}
        onClose={this.onClose}
      />
    );
  }
}
