import { Platform } from "react-native";
import { deleteBiometrics } from "../../features/sign-in/biometrics/biometricStore";
import { removeRememberedUserName } from "../../features/sign-in/shared/signInStorage";
import { APP_INIT } from "../../network/endpoints";
import { accessibility } from "../../platform/accessibility";
import { cardScanner } from "../../platform/cardScanner";
import { getDeviceLocale } from "../../platform/locale";
import { type GeolocationPosition, Languages } from "../../types";
import { FeatureNames } from "../features/FeatureNames";
import { getFirstLoadDone, getSelectedLanguage, setFirstLoadDone, setSelectedLanguage } from "../shared/deviceSettings";
import { currentLocation } from "../shared/location";
import { getInitialAppState } from "../state/AppState";
import { SurveyEvents } from "../surveys";
import type { BaseAppContext } from "./BaseAppContext";

const otherLanguage = (language: Languages) => (language === Languages.EN ? Languages.ES : Languages.EN);

/** From the stored language to the content of the login page, which the root component then opens. */
export class DefaultAppInitializer {
  constructor(private readonly appContext: BaseAppContext) {}

  async start() {
    const { accessibility: actions } = this.appContext.appStateActions;
    await this.setDefaultLanguage();
    if (this.appContext.features.isRendered(FeatureNames.APPTENTIVE))
      this.appContext.getSurveyService().launchSurvey(SurveyEvents.APP_LAUNCH);
    this.appInitCall();
    accessibility.onScreenReaderChange((isOn) => actions.setScreenReaderEnabled(isOn));
    actions.setScreenReaderEnabled(await accessibility.isScreenReaderEnabled());
  }

  /** Goes back to the language that the member chose. */
  private async setDefaultLanguage() {
    const { appStateActions, state } = this.appContext;
    const stored = await this.read(getSelectedLanguage);
    if (!stored) setSelectedLanguage(Languages.EN);
    else if (stored !== state.selectedLanguage) appStateActions.languages.updateSelectedLanguage(stored);
  }

  /** The app has started whatever happens here: signing in may work all the same. */
  async appInitCall() {
    const { fontsLoaded, logger } = this.appContext;
    await this.loadContent().catch((failure) => logger.warn("starting without content", failure));
    if (this.appContext.isCurrentLocationRequired() && !this.appContext.state.isCurrentLocationRequested) {
      await this.requestLocation();
    }
    await fontsLoaded;
    this.appContext.declareStarted();
    cardScanner.cleanUp();
  }

  /** The member may refuse; either way they are asked once. */
  private async requestLocation() {
    const { setCurrentLocation, setLocationRequestStatus } = this.appContext.appStateActions.location;
    const position = await new Promise<GeolocationPosition | undefined>((done) =>
      currentLocation(done, () => done(undefined), this.appContext.labels.locationAlert),
    );
    if (position) setCurrentLocation(position);
    setLocationRequestStatus(true);
  }

  private async loadContent() {
    const { appStateActions, state } = this.appContext;
    // Read once: on a first launch the language may still change, and the answer waited for stays this one's.
    const language = state.selectedLanguage;
    await appStateActions.memberContext.setMemberContext(getInitialAppState().memberContext);
    if (await this.isFirstLaunch()) {
      this.setLanguageForAppFirstLoad();
      if (Platform.OS === "ios") await this.deleteStaleKeyChainEntries();
      setFirstLoadDone();
    }
    const executor = this.appContext.getServiceExecutor();
    const answer = executor.execute(APP_INIT, { payload: language });
    executor.execute(APP_INIT, { payload: otherLanguage(language), showLoadingIndicator: false }).catch(() => {});
    await answer;
  }

  private async isFirstLaunch() {
    const isFirst = !(await this.read(getFirstLoadDone));
    this.appContext.logger.info(`First load, ${isFirst}`);
    return isFirst;
  }

  /** An iPhone keeps its keychain when the app is removed, so a new installation would know the last member. */
  private async deleteStaleKeyChainEntries() {
    await Promise.all([deleteBiometrics(), removeRememberedUserName()]).catch((failure) =>
      this.appContext.logger.warn("Error in deleteStaleKeyChainEntries", failure),
    );
  }

  private setLanguageForAppFirstLoad() {
    const analytics = this.appContext.getAnalyticsService();
    const page = { name: "Initial App Load" };
    const locale = getDeviceLocale();
    analytics.track(page, `User's Language ${locale}`);
    if (locale !== "es_US") return;
    analytics.track(page, "Setting app to spanish");
    this.appContext.appStateActions.languages.updateSelectedLanguage(Languages.ES);
  }

  /** What can't be read counts as never stored: the app starts either way. */
  private read<T>(setting: () => Promise<T>): Promise<T | undefined> {
    return setting().catch((failure) => {
      this.appContext.logger.warn("starting without a stored setting", failure);
      return undefined;
    });
  }
}
