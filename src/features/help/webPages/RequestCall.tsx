/*
 * Opens the content's call-request page in the in-app browser; a missing link is logged, and the
 * browser is rendered all the same.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { InAppBrowser } from "../../common/browser";

/** Where members ask the plan to call them. */
export class RequestCall extends BaseComponent {
  private getUrl() {
    const { requestCall } = this.appContent.deeplinks;
    if (!requestCall) this.logger.warn("Could not open Request a Call deeplink");
    return requestCall;
  }

  render() {
    return <InAppBrowser url={this.getUrl()} />;
  }
}
