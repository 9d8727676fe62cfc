import { NavigableComponent } from "../../../app/base/NavigableComponent";
import type { OrderStatusActions } from "../../../navigation/actions";
import { InAppBrowser } from "../../common/browser";

/** The carrier's page at the parameter `url`. It never gets the member's session. */
export class OrderTrackingExternal extends NavigableComponent {
  render() {
    return <InAppBrowser url={this.getNavigationParams<OrderStatusActions.ORDER_TRACKING>().url} useSMCookie={false} />;
  }
}
