/*
 * Connects the order details view to navigation: it reads the order from the screen's parameters,
 * works out the patient's name with the member profile at hand, and passes both down with three
 * handlers. The view itself never navigates.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { OrderStatusActions } from "../../../navigation/actions";
import { MedicaidOrderDetailsView } from "./MedicaidOrderDetailsView";
import { emptyOrder, getPatientName } from "./orderFacts";

/** Shows the parameter `order`. It sends no request. */
export class MedicaidOrderDetails extends NavigableComponent {
  name = "MedicaidOrderDetails";

  /**
   * Falls back to `emptyOrder` when the parameter is missing, so `render` and the handlers can
   * read the order's fields without checking for it first.
   */
  private get order() {
    return this.getNavigationParams<OrderStatusActions.ORDER_DETAILS>().order ?? emptyOrder;
  }

  private onPressReturnToPharmacy = () => this.navigate(OrderStatusActions.PHARMACY_LANDING_PAGE_PRESSED);

  private onPressStoreAddressDetails = () => {
    const { order } = this;
    this.navigate(OrderStatusActions.STORE_DETAILS, { order, storeNumber: order.shippedToStoreNumber });
  };

  private onPressTrackShipment = () => {
    this.trackEvent(this, "Track Shipment link Pressed");
    // `trackingUrl` may be undefined here, but the view offers the link only when there is one.
    this.navigate(OrderStatusActions.ORDER_TRACKING, { url: this.order.trackingInfo?.trackingUrl });
  };

  render() {
    return (
      <MedicaidOrderDetailsView
        onPressReturnToPharmacy={this.onPressReturnToPharmacy}
        onPressStoreAddressDetails={this.onPressStoreAddressDetails}
        onPressTrackShipment={this.onPressTrackShipment}
        order={this.order}
        patientName={getPatientName(this.order, this.appState.memberProfile)}
      />
    );
  }
}
