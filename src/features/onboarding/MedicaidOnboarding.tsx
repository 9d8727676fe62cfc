/*
 * Puts a welcome page and three introductions, without one for refills, into the shared frame, and
 * records on closing that this was seen.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { OnboardActions } from "../../navigation/actions";
import { ImageNames } from "../../ui/theme/ImageNames";
import { setMedicaidOnboardingRequired } from "./flags";
import { bottomNavigationIntroduction, dashboardIntroduction, findCareIntroduction } from "./introductions";
import { OnBoardingPage } from "./OnBoardingPage";
import { Onboard } from "./Onboard";

/** Introduces the app. */
export class MedicaidOnboarding extends NavigableComponent {
  /**
   * Clears its own flag and leaves the pharmacy's alone, since these pages don't introduce
   * refills. The flag goes first, so that it is already down when the next screen opens.
   */
  onClose = () => {
    setMedicaidOnboardingRequired(false);
    this.navigate(OnboardActions.ONBOARDING_CLOSED);
  };

  render() {
    const texts = this.labels.onboard.onboardingPages;
    return (
      <Onboard
        contents={[
          <OnBoardingPage imageName={ImageNames.ONBOARDING_WELCOME} key="welcome" headerTitle={texts.welcomeTitle} />,
          dashboardIntroduction(texts),
          bottomNavigationIntroduction(texts, ImageNames.ONBOARDING_BOTTOM_NAVIGATION),
          findCareIntroduction(texts),
        ]}
        onClose={this.onClose}
      />
    );
  }
}
