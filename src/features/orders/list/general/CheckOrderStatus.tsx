/*
 * Connects the loading and filtering in `Orders` with the view that draws the result. The profiles
 * in the app state become the rules, and the list comes back through the child function, where the
 * two press handlers join it.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { OrderStatusActions } from "../../../../navigation/actions";
import { links } from "../../../../platform/links";
import type { OrderInfo } from "../../../../types";
import { remember } from "../../../common/lists";
import { Orders } from "../Orders";
import { CheckOrderStatusView } from "./CheckOrderStatusView";
import { getGeneralOrderRules } from "./generalOrderRules";

/** A household's orders. An order opens through the app state, its tracking page outside the app. */
export class CheckOrderStatus extends NavigableComponent {
  name = "CheckOrderStatus";

  /**
   * Kept per instance, since `getGeneralOrderRules` by itself makes a new rules object on each
   * call.
   */
  private getRules = remember(getGeneralOrderRules);

  private onPressOrder = (order: OrderInfo) => {
    // Stored before the move, because the navigation carries no parameter that tells which order
    // was pressed.
    this.appStateActions.orders.setSelectedOrder(order);
    this.navigate(OrderStatusActions.ORDER_DETAILS);
  };

  private onPressTrackingUrl = (url: string) => {
    this.trackEvent(this, "Track Shipment");
    // A failed opening ends here as a warning instead of an unhandled rejection.
    links.open(url).catch(() => this.logger.warn("Unable to open a tracking link"));
  };

  render() {
    return (
      <Orders rules={this.getRules(this.appState.medicalProfiles)}>
        {(list) => (
          <CheckOrderStatusView
            {...list}
            onPressOrder={this.onPressOrder}
            onPressTrackingUrl={this.onPressTrackingUrl}
          />
        )}
      </Orders>
    );
  }
}
