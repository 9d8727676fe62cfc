/*
 * Starts the landing page's loads on mount and hands DashboardView the carousel texts and the
 * press handlers. The profile goes into the app state through setMemberProfile; this component
 * keeps no copy and remembers just whether the load failed. Focus makes up for what mount could
 * not do: it repeats a failed profile load and reads the prescriptions again once the state marks
 * them as not loaded. The press handlers send a navigation action, some after tracking an event.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { reportBug } from "../../../app/shared/reportBug";
import { SurveyEvents } from "../../../app/surveys";
import { LandingPageActions } from "../../../navigation/actions";
import { GET_MEMBER_PROFILE } from "../../../network/endpoints";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { BenefitType, getBenefitTexts } from "../../benefits";
import { loadPrescriptions } from "../../common/prescriptions/loadPrescriptions";
import { silent } from "../../common/silent";
import { DashboardView } from "./DashboardView";

const carouselOrder = [BenefitType.MEDICAL, BenefitType.PHARMACY, BenefitType.VISION, BenefitType.DENTAL];

/** The first screen after signing in. */
export class ZelbronaDashboard extends NavigableComponent {
  /**
   * A plain field and not state, as nothing drawn depends on it: it waits for the next focus to be
   * read.
   */
  private hasProfileFailed = false;

  componentDidMount() {
    this.setMemberInfo();
    this.trackEvent({ name: "Home" });
    this.launchSurvey(SurveyEvents.LANDING_PAGE);
    this.loadPrescriptions();
  }

  private setMemberInfo() {
    const { setMemberProfile } = this.appStateActions.memberProfile;
    // Cleared before the request goes out, so that a focus while it is still running does not send
    // a second one.
    this.hasProfileFailed = false;
    // Whoever has just signed in waits for it, but a failure is not worth a message: the page shows what it has.
    this.execute(GET_MEMBER_PROFILE, { errorConfig: silent.errorConfig }).then(setMemberProfile, () => {
      // Reached when the request fails. As the second argument of then, this handler does not see
      // an error thrown by setMemberProfile itself.
      this.hasProfileFailed = true;
    });
  }

  /** Else the member ID and the renewal date would be missing until the next sign-in, and the refills after an order. */
  private onFocus = () => {
    if (this.hasProfileFailed) this.setMemberInfo();
    // Compared with false on purpose: undefined does not start a load here.
    if (this.appContext.state.arePrescriptionsLoaded === false) this.loadPrescriptions();
  };

  private loadPrescriptions() {
    if (!this.features.isRendered(FeatureNames.PHARMACY)) return;
    // The bare name is the imported function, not this method, so this is no recursion.
    loadPrescriptions(this, silent).catch(reportBug);
  }

  /** Screen readers get no carousel: the benefits page says the same in order. */
  private get benefits() {
    const { appState, features, labels } = this;
    if (!features.isRendered(FeatureNames.PLAN_BENEFITS) || appState.isScreenReaderEnabled) return undefined;
    if (features.isRestricted(FeatureNames.PLAN_BENEFITS)) return undefined;
    return getBenefitTexts(carouselOrder, labels.benefits.carousel, appState.memberContext, features);
  }

  onPressBenefitsCard = () => this.navigate(LandingPageActions.BENEFITS_CARD_PRESSED);

  onPressEngagement = () =>
    this.navigate(
      this.features.isRendered(FeatureNames.ENGAGEMENT_DEEPLINK_MHD)
        ? LandingPageActions.MY_HEALTH_DASHBOARD_EXTERNAL_PRESSED
        : LandingPageActions.ENGAGEMENT_PRESSED,
    );

  onPressFindCareCard = () => {
    this.trackEvent({ name: "FindCare" });
    this.navigate(LandingPageActions.FIND_CARE_CARD_PRESSED);
  };

  onPressIdCard = () => {
    this.trackEvent({ name: "ViewIdCard" });
    this.navigate(LandingPageActions.ID_CARD_PRESSED);
  };

  /**
   * The address is read at the press, so content that arrived after the first render counts.
   */
  onPressPharmacyDeeplink = () =>
    this.navigate(LandingPageActions.MANAGE_PHARMACY_PRESSED, { url: this.appContent.deeplinks.managePharmacy });

  onPressPrescriptions = () => this.navigate(LandingPageActions.REFILL_PRESCRIPTIONS_PRESSED);

  onPressRenewalSoon = () => {
    this.trackEvent({ name: "AlertCard" });
    this.navigate(LandingPageActions.RENEWAL_SOON_PRESSED);
  };

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.onFocus} />
        <DashboardView
          benefits={this.benefits}
          onPressBenefitsCard={this.onPressBenefitsCard}
          onPressEngagement={this.onPressEngagement}
          onPressFindCareCard={this.onPressFindCareCard}
          onPressIdCard={this.onPressIdCard}
          onPressPharmacyDeeplink={this.onPressPharmacyDeeplink}
          onPressPrescriptions={this.onPressPrescriptions}
          onPressRenewalSoon={this.onPressRenewalSoon}
        />
      </>
    );
  }
}
