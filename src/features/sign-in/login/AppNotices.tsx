import { Platform } from "react-native";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { EnvironmentConfig } from "../../../app/config/EnvironmentConfig";
import { GlobalModalHandler, type GlobalModalOptions } from "../../../app/shared/handlers/GlobalModalHandler";
import { SurveyEvents } from "../../../app/surveys";
import { MoreMenuColdActions } from "../../../navigation/actions";
import { GET_APP_STATUS } from "../../../network/endpoints";
import { links } from "../../../platform/links";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { loadMissingContent } from "../shared/loadMemberContent";
import { convertHtmlEncodedBodyToJsx } from "./convertHtmlEncodedBodyToJsx";

interface Props {
  /** The member was signed out for being away. */
  isInactivityTimeout?: boolean;
  /** Whether a member whose app is too old can still look for care. */
  showFindCareOnForceUpgradeModal: boolean;
}

/** True when the server names the versions that it supports and this one is not among them. */
const shouldDisplayModal = (supportedVersions?: readonly string[]): boolean =>
  !!supportedVersions?.length && !supportedVersions.includes(EnvironmentConfig.headers["X-KWEX-AppVersion"]);

/** What a member must know before signing in: why they were signed out, what is out of service, that the app is too old. */
export class AppNotices extends NavigableComponent<Props> {
  private hadCompletedAppInit = false;
  /** The one that shows, and those after it. */
  private notices: GlobalModalOptions[] = [];

  componentDidMount() {
    const { body, title } = this.labels.login.inactivityModal;
    if (this.props.isInactivityTimeout) this.tell({ bodyText: body, title });
    this.initialAppChecks();
  }

  componentDidUpdate() {
    // After a logout the start-up content comes once more, while this screen already shows.
    const { hasCompletedAppInit } = this.appState;
    if (hasCompletedAppInit && !this.hadCompletedAppInit) this.mandatoryForcedUpgradeModal();
    this.hadCompletedAppInit = hasCompletedAppInit;
  }

  private async initialAppChecks() {
    if (!shouldDisplayModal(this.appContent.supportedVersions) && !(await this.statusIoCheck())) {
      this.launchSurvey(SurveyEvents.REGISTER);
    }
    this.mandatoryForcedUpgradeModal();
  }

  private mandatoryForcedUpgradeModal = () => {
    if (this.appState.hasCompletedAppInit && shouldDisplayModal(this.appContent.supportedVersions)) {
      this.showMandatoryModal();
    }
  };

  private showMandatoryModal() {
    const { findCare, login } = this.labels;
    const { body, browserBody, primaryButton, title } = login.mandatoryUpdateModal;
    GlobalModalHandler.show({
      bodyText: Platform.OS === "web" ? browserBody : body,
      onPressBackdrop: () => {}, // signing in is not possible, so the notice stays
      onPressPrimaryButton: this.update,
      onPressSecondaryButton: this.navigateToFindCare,
      primaryButtonTitle: primaryButton,
      secondaryButtonTitle: this.props.showFindCareOnForceUpgradeModal ? findCare.title : "",
      title,
    });
  }

  private update = () => {
    if (Platform.OS === "web") return window.location.reload(); // which asks the server, whatever is in the cache
    const { appStore, playStore } = this.appContent.deeplinks;
    const { android, ios } = EnvironmentConfig.appStoreUrls;
    const address = Platform.OS === "ios" ? appStore || ios : playStore || android;
    links.open(address).catch((failure) => this.logger.warn("Unable to go to store, ", failure));
  };

  private navigateToFindCare = () => {
    this.navigate(MoreMenuColdActions.FIND_CARE_PRESSED);
    GlobalModalHandler.hide();
    // A browser that can't fetch the page stays here, where signing in is still not possible.
    this.appContext.fetchLaterCode().catch(this.mandatoryForcedUpgradeModal);
  };

  /** Tells of outages, and whether there are any. */
  private async statusIoCheck() {
    try {
      const notices = await this.execute(GET_APP_STATUS, { errorConfig: { showModal: () => false } });
      // A member who has signed in meanwhile may be reading a dialog that the way on depends on.
      if (!notices?.length || this.appState.isLoggedIn) return false;
      this.launchSurvey(SurveyEvents.PLANNED_OUTAGE_MODAL);
      this.tell(
        ...notices.map(({ body = "", title }) => ({
          bodyText: convertHtmlEncodedBodyToJsx(body, this.openLink, this.logger),
          title,
        })),
      );
      return true;
    } catch (failure) {
      this.logger.warn("going on without the state of the services", failure);
      return false;
    }
  }

  /** One notice after the other. */
  private tell(...notices: GlobalModalOptions[]) {
    this.notices.push(...notices);
    if (this.notices.length === notices.length) this.showNotice();
  }

  private showNotice() {
    GlobalModalHandler.show({ ...this.notices[0], onPressBackdrop: this.goOn, onPressPrimaryButton: this.goOn });
  }

  private goOn = () => {
    this.notices.shift();
    if (this.notices.length > 0) this.showNotice();
    else GlobalModalHandler.hide();
  };

  private openLink = (address: string) => {
    links.open(address).catch((failure) => this.logger.warn("unable to open the link of a notice", failure));
  };

  render() {
    void this.appState.hasCompletedAppInit; // read here, so that its change redraws
    return (
      <ScreenFocus onBlur={() => loadMissingContent(this.appContext)} onFocus={this.mandatoryForcedUpgradeModal} />
    );
  }
}
