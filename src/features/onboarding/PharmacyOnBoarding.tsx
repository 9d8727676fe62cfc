/*
 * Presents the pharmacy introduction as an ordered array of four pages that `Onboard` receives
 * together with the handler for closing. The page texts come from the labels, and the refill page
 * is built by `refillIntroduction`, which gets the whole text group. The handlers behind the two
 * text links do nothing but navigate. Only `onClose` touches the stored flag, so that handler
 * alone decides whether the introduction is still due next time.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { OnboardActions, ProfileActions } from "../../navigation/actions";
import { ImageNames } from "../../ui/theme/ImageNames";
import { setPharmacyOnboardingRequired } from "./flags";
import { refillIntroduction } from "./introductions";
import { OnBoardingPage } from "./OnBoardingPage";
import { Onboard } from "./Onboard";

/** Introduces the pharmacy. A link on a page leaves it without closing it, so it comes again. */
export class PharmacyOnBoarding extends NavigableComponent {
  /**
   * The handlers are arrow properties because they are passed on as bare functions and still need
   * `this` for `navigate`.
   */
  onClose = () => {
    // The setter starts the write and returns at once, and it swallows a failed write. Navigation
    // therefore neither waits for storage nor stops on its errors; after a failure the old value
    // stays and the introduction is due again.
    setPharmacyOnboardingRequired(false);
    this.navigate(OnboardActions.ONBOARDING_CLOSED);
  };

  onPressAlertPerference = () => this.navigate(ProfileActions.COMMUNICATION_PREFERENCES_PRESSED);

  onPressMedicalProfile = () => this.navigate(ProfileActions.SHOW_MEDICAL_PROFILES_PRESSED);

  render() {
    const texts = this.labels.onboard.onboardingPages;
    const { completeYourMedicalProfile, getNotifications, pharmacyBenefitsTitle } = texts;
    return (
      <Onboard
        contents={[
          <OnBoardingPage
            imageName={ImageNames.ONBOARDING_PHARMACY_BENEFITS}
            key="pharmacyBenefits"
            headerTitle={pharmacyBenefitsTitle}
          />,
          refillIntroduction(texts),
          <OnBoardingPage
            imageName={ImageNames.ONBOARDING_GET_NOTIFICATION}
            key="notifications"
            onPressTextLink={this.onPressAlertPerference}
            subtitle={getNotifications.getNotificationMessage}
            textLink={getNotifications.setYourAlertPreferencesLink}
            title={getNotifications.getNotificationTitle}
          />,
          <OnBoardingPage
            imageName={ImageNames.ONBOARDING_MEDICAL_PROFILE}
            key="medicalProfile"
            onPressTextLink={this.onPressMedicalProfile}
            subtitle={completeYourMedicalProfile.completeYourMedicalProfileMessage}
            textLink={completeYourMedicalProfile.fillOutYourMedicalProfileLink}
            title={completeYourMedicalProfile.completeYourMedicalProfileTitle}
          />,
        ]}
        onClose={this.onClose}
      />
    );
  }
}
