/*
 * Shows the order selected in the app state and carries out what the member decides about it.
 * Mounting may start a search for the pickup store, whose result lands in the state and from there
 * in the view. A removal is first held in the state as a question, then runs as cancellation,
 * unenrollment and reload, in that order. The reloaded order replaces the shown one in the app
 * state and in the component state, so the two stay in step.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PaymentActions, PharmacySearchActions } from "../../../../navigation/actions";
import { CANCEL_ORDER, GET_ORDERS, GET_PHARMACIES, UPDATE_AUTO_PREFERENCES } from "../../../../network/endpoints";
import type { GetOrdersResponse, OrderInfo, PharmacyInfo, PrescriptionInfo } from "../../../../types";
import { formatDate, refreshPrescriptions } from "../../../common/prescriptions";
import { isPrescriptionForPickup } from "../../orderStatus";
import { emptyOrder, isSpecialty } from "../orderFacts";
import { findSameOrder } from "./findSameOrder";
import { OrderDetailsView } from "./OrderDetailsView";
import { RemovePrescriptionModal } from "./RemovePrescriptionModal";
import { ShipConsent } from "./ShipConsent";

interface State {
  /**
   * Taken from the app state once, at creation. After that only `showFreshOrder` replaces it.
   */
  order: OrderInfo;
  /** The store at which a specialty order is picked up. */
  pharmacy?: PharmacyInfo;
  /**
   * Set while the member is being asked. Its presence is what puts the modal on the screen.
   */
  prescriptionToRemove?: PrescriptionInfo;
  /** The last prescription whose automatic refills were stopped. */
  unenrolledRxId?: string;
}

/** Shows the app state's `selectedOrder`, and lets the member consent to its shipping or remove a prescription. */
export class OrderDetails extends NavigableComponent<object, State> {
  name = "OrderDetails";
  /**
   * The fallback has an empty list of prescriptions, so the code below can call `some` and `map`
   * without a null check.
   */
  state: State = { order: this.appState.selectedOrder ?? emptyOrder };

  componentDidMount() {
    const { order } = this.state;
    // An unknown date formats to an empty text. The warning is all that happens here; the view
    // then leaves the date out.
    if (!formatDate(order.orderDate)) {
      this.logger.warn(
        "no order date attached to the order info object, the order date is not going to display correctly",
      );
    }
    // Other orders send no request and keep `pharmacy` undefined, which makes the view show the
    // shipping address.
    if (isSpecialty(order) && order.prescriptions.some(isPrescriptionForPickup)) this.findStore(order);
  }

  private findStore({ shippedToStoreNumber, shippingAddress }: OrderInfo) {
    if (!shippedToStoreNumber) return;
    // The search goes out even so, with each address field undefined and the store number alone to
    // go by.
    if (!shippingAddress) this.logger.warn("No shipping address found");
    const { city, state, streetAddress1, streetAddress2, zipCode, zipCodeSuffix } = shippingAddress ?? {};
    const address = { city, state, streetAddress1, streetAddress2, zipCode, zipCodeSuffix };
    // Turned into text because it is looked for inside the store names.
    const pharmacyName = String(shippedToStoreNumber);
    // The first store whose name contains the number wins: 4127 finds "ZOD 04127" and passes over
    // "ZOD 0007". Without a match `pharmacy` stays undefined.
    this.executeService(
      GET_PHARMACIES,
      (stores) => this.setState({ pharmacy: stores.find(({ name }) => name?.includes(pharmacyName)) }),
      { payload: { address, pharmacyName } },
    );
  }

  private onRemovePrescriptionPressed = (prescriptionToRemove: PrescriptionInfo) =>
    this.setState({ prescriptionToRemove });

  private onPressKeep = () => {
    // The no-break spaces are part of the event name. With plain spaces it would be a different
    // name.
    this.trackEvent(this, "No,\u00a0Keep\u00a0It\u00a0In\u00a0This\u00a0Order\u00a0pressed");
    this.setState({ prescriptionToRemove: undefined });
  };

  /**
   * The steps depend on each other. A failed cancellation throws, so neither the unenrollment nor
   * the reload runs and the order stays as shown.
   */
  private onPressRemove = this.guarded(async () => {
    // Read before the state is cleared below, as the later steps still need it.
    const prescription = this.state.prescriptionToRemove;
    if (!prescription) return;
    this.trackEvent(this, "Yes\u00a0Remove\u00a0And\u00a0Unenroll\u00a0Pressed");
    this.setState({ prescriptionToRemove: undefined });
    await this.cancelOrder(prescription);
    await this.unenroll(prescription);
    // Asked for after both changes have been awaited, so that the answer can already contain them.
    this.executeService(GET_ORDERS, this.showFreshOrder);
    refreshPrescriptions(this);
  });

  private cancelOrder({ uniqueRxId }: PrescriptionInfo) {
    // Enrollment comes from the app state's own list, matched by unique id. A prescription that
    // isn't in it counts as not enrolled, so both flags go out as false.
    const known = this.appState.actionablePrescriptions.find((item) => item.uniqueRxId === uniqueRxId);
    // `rxNumber` carries the unique id here, not the number shown on the screen.
    const payload = {
      orderNumber: this.state.order.orderNumber,
      previouslyEnrolledInAutoRefill: Boolean(known?.autoPrescriptionPreferences.isAutoRefillEnrolled),
      previouslyEnrolledInAutoRenewal: Boolean(known?.autoPrescriptionPreferences.isAutoRenewEnrolled),
      rxNumber: uniqueRxId,
    };
    return this.execute(CANCEL_ORDER, { payload });
  }

  /** A failure doesn't stop the reload: the prescription has left the order all the same. */
  private async unenroll({ uniqueRxId }: PrescriptionInfo) {
    try {
      await this.execute(UPDATE_AUTO_PREFERENCES, {
        payload: { uniqueRxId, updatedAutoRefill: false, updatedAutoRenew: false },
      });
      // Reached only if the request succeeded. The view compares this id to decide which block may
      // confirm the unenrollment.
      this.setState({ unenrolledRxId: uniqueRxId });
    } catch (failure) {
      this.logger.warn(`Failed to update auto status: ${this.errorCodeOf(failure)}`);
    }
  }

  private showFreshOrder = ({ ordersInfo }: GetOrdersResponse) => {
    const order = findSameOrder(ordersInfo, this.state.order);
    // The list may lack the order. The old one then stays on the screen and in the app state.
    if (!order) return;
    this.appStateActions.orders.setSelectedOrder(order);
    this.setState({ order });
  };

  private onPressStoreDetails = () => {
    // Set before navigating, so that the selection is in place when the next screen opens.
    if (this.state.pharmacy) this.appStateActions.pharmacies.setSelectedPharmacy(this.state.pharmacy);
    this.navigate(PharmacySearchActions.PHARMACY_DETAILS_PRESSED);
  };

  private onPressGoHome = () => this.navigate(PaymentActions.GO_HOME_PRESSED);

  render() {
    // The view has no use for the pending question. The rest of the state goes to it as props of
    // the same names.
    const { prescriptionToRemove, ...shown } = this.state;
    return (
      <>
        <OrderDetailsView
          {...shown}
          alerts={<ShipConsent order={shown.order} />}
          onPressGoHome={this.onPressGoHome}
          onPressStoreDetails={this.onPressStoreDetails}
          onRemovePrescriptionPressed={this.onRemovePrescriptionPressed}
        />
        {prescriptionToRemove && (
          <RemovePrescriptionModal
            onPressKeep={this.onPressKeep}
            onPressRemove={this.onPressRemove}
            prescription={prescriptionToRemove}
          />
        )}
      </>
    );
  }
}
