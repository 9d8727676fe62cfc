import { NavigableComponent } from "../../app/base/NavigableComponent";
import { OnboardActions } from "../../navigation/actions";
import { ImageNames } from "../../ui/theme/ImageNames";
import { setMedicaidOnboardingRequired } from "./flags";
import { Onboard } from "./Onboard";
import { bottomNavigationIntroduction, dashboardIntroduction, findCareIntroduction } from "./pages/introductions";
import { OnBoardingCenterImageScreen } from "./pages/OnBoardingCenterImageScreen";

/** Introduces the app. */
export class MedicaidOnboarding extends NavigableComponent {
  onClose = () => {
    setMedicaidOnboardingRequired(false);
    this.navigate(OnboardActions.ONBOARDING_CLOSED);
  };

  render() {
    const texts = this.labels.onboard.onboardingPages;
    return (
      <Onboard
        contents={[
          <OnBoardingCenterImageScreen
            imageName={ImageNames.ONBOARDING_WELCOME}
            key="welcome"
            title={texts.welcomeTitle}
          />,
          dashboardIntroduction(texts),
          bottomNavigationIntroduction(texts, ImageNames.ONBOARDING_BOTTOM_NAVIGATION),
          findCareIntroduction(texts),
        ]}
        onClose={this.onClose}
      />
    );
  }
}
