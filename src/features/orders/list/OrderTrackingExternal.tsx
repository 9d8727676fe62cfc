import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { InAppBrowser } from "../../common/browser";

/** The carrier's page at the parameter `url`. It never gets the member's session. */
export class OrderTrackingExternal extends NavigableComponent {
  render() {
    return <InAppBrowser url={this.getNavigationParams<string>("url")} useSMCookie={false} />;
  }
}
