/*
 * Connects the order list to navigation: `Orders` supplies the list under the Medicaid rules, the
 * view draws it, and presses on an order or its tracking lead to other screens.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { OrderStatusActions } from "../../../navigation/actions";
import type { OrderInfo } from "../../../types";
import { MedicaidCheckOrderStatusView } from "./MedicaidCheckOrderStatusView";
import { medicaidOrderRules } from "./medicaidOrderRules";
import { Orders } from "./Orders";

/** The member's pharmacy orders. */
export class MedicaidCheckOrderStatus extends NavigableComponent {
  /**
   * The order itself travels with the action, so the receiver needn't look it up.
   */
  private onPressOrder = (order: OrderInfo) => this.navigate(OrderStatusActions.ORDER_DETAILS, { order });

  private onPressTrackShipment = (url: string) => this.navigate(OrderStatusActions.ORDER_TRACKING, { url });

  render() {
    return (
      <Orders rules={medicaidOrderRules}>
        {(list) => (
          <MedicaidCheckOrderStatusView
            {...list}
            onPressOrder={this.onPressOrder}
            onPressTrackShipment={this.onPressTrackShipment}
          />
        )}
      </Orders>
    );
  }
}
