import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { EnvironmentConfig } from "../../../app/config/EnvironmentConfig";
import { GlobalModalHandler } from "../../../app/shared/handlers/GlobalModalHandler";
import { SurveyEvents } from "../../../app/surveys";
import { MoreMenuColdActions } from "../../../navigation/actions";
import { GET_APP_STATUS } from "../../../network/endpoints";
import { links } from "../../../platform/links";
import type { StatusPageIoResponse } from "../../../types";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { convertHtmlEncodedBodyToJsx } from "./convertHtmlEncodedBodyToJsx";

interface Props {
  /** Whether a member whose app is too old can still look for care. */
  showFindCareOnForceUpgradeModal: boolean;
}

/** True when the server names the versions that it supports and this one is not among them. */
const shouldDisplayModal = (supportedVersions?: readonly string[]): boolean =>
  !!supportedVersions?.length && !supportedVersions.includes(EnvironmentConfig.headers["X-KWEX-AppVersion"]);

/** What a member must know before signing in: that the app has to be updated, or that a service is out. */
export class AppNotices extends NavigableComponent<Props> {
  private hadCompletedAppInit = false;

  componentDidMount() {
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
    const { body, primaryButton, title } = login.mandatoryUpdateModal;
    GlobalModalHandler.show({
      bodyText: body,
      onPressBackdrop: () => {}, // signing in is not possible, so the notice stays
      onPressPrimaryButton: this.openStore,
      onPressSecondaryButton: this.navigateToFindCare,
      primaryButtonTitle: primaryButton,
      secondaryButtonTitle: this.props.showFindCareOnForceUpgradeModal ? findCare.title : "",
      title,
    });
  }

  private openStore = () => {
    const address = this.appContent.deeplinks.playStore || EnvironmentConfig.playStoreUrl;
    links.open(address).catch((failure) => this.logger.warn("Unable to go to store, ", failure));
  };

  private navigateToFindCare = () => {
    this.navigate(MoreMenuColdActions.FIND_CARE_PRESSED);
    GlobalModalHandler.hide();
  };

  /** Tells of outages, and whether there are any. */
  private async statusIoCheck() {
    try {
      const notices = await this.appContext
        .getServiceExecutor()
        .execute<StatusPageIoResponse[]>(GET_APP_STATUS, { errorConfig: { showModal: () => false } });
      if (!notices?.length) return false;
      this.launchSurvey(SurveyEvents.PLANNED_OUTAGE_MODAL);
      this.showNotices(notices);
      return true;
    } catch (failure) {
      this.logger.warn("going on without the state of the services", failure);
      return false;
    }
  }

  /** One after the other. */
  private showNotices([{ body = "", title }, ...later]: StatusPageIoResponse[]) {
    const goOn = () => (later.length > 0 ? this.showNotices(later) : GlobalModalHandler.hide());
    GlobalModalHandler.show({
      bodyText: convertHtmlEncodedBodyToJsx(body, this.openLink),
      onPressBackdrop: goOn,
      onPressPrimaryButton: goOn,
      title,
    });
  }

  private openLink = (address: string) => {
    links.open(address).catch((failure) => this.logger.warn("unable to open the link of a notice", failure));
  };

  render() {
    void this.appState.hasCompletedAppInit; // read here, so that its change redraws
    return <ScreenFocus onFocus={this.mandatoryForcedUpgradeModal} />;
  }
}
