/*
 * Opens the content's page for changing the provider in the in-app browser and logs a warning when
 * the content has no such link.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { InAppBrowser } from "../../common/browser";

/** Where members choose another primary-care provider. */
export class ChangePCP extends BaseComponent {
  private getUrl() {
    const { changePcp } = this.appContent.deeplinks;
    if (changePcp === undefined) {
      const { memberContext, selectedLanguage } = this.appState;
      // Without a `stateLob` the warning still names a state, "Cold State".
      const state = memberContext.stateLob ?? "Cold State";
      this.logger.warn(
        `There is no Change PCP deeplink defined for state [${state}] and language [${selectedLanguage}]`,
      );
    }
    return changePcp;
  }

  render() {
    return <InAppBrowser url={this.getUrl()} />;
  }
}
