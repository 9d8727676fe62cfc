/*
 * Opens the content's messaging page in the in-app browser; a missing link is logged with the
 * member's state, and the browser is rendered all the same.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { InAppBrowser } from "../../common/browser";

/** Where members write to the plan. */
export class MessageUs extends BaseComponent {
  private getUrl() {
    const { messageUs } = this.appContent.deeplinks;
    if (!messageUs) {
      this.logger.warn(`Could not open Message Us deeplink for state ${this.appState.memberContext.stateLob}`);
    }
    return messageUs;
  }

  render() {
    return <InAppBrowser url={this.getUrl()} />;
  }
}
