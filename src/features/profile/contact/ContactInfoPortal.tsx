import { BaseComponent } from "../../../app/base/BaseComponent";
import { InAppBrowser } from "../../common/browser";

/** The member portal's page for the contact details that the app can't change. */
export class ContactInfoPortal extends BaseComponent {
  private getUrl() {
    const { contactInfoPortal } = this.appContent.deeplinks;
    if (!contactInfoPortal) this.logger.warn("Invalid stateLob for ContactInfoPortal");
    return contactInfoPortal || "";
  }

  render() {
    return <InAppBrowser url={this.getUrl()} />;
  }
}
