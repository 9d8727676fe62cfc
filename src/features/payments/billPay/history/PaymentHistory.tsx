/*
 * Loads the payment history through LoadOnFocus, keeps the recent entries in state and passes them
 * to the view. Pressing an entry's link fetches its order, stores it in the app state and then
 * opens the order details.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { OrderStatusActions } from "../../../../navigation/actions";
import { GET_ORDER_DETAIL, GET_PAYMENT_HISTORY } from "../../../../network/endpoints";
import type { PaymentHistory as Entry } from "../../../../types";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { getRecentEntries } from "./historyRules";
import { PaymentHistoryView } from "./PaymentHistoryView";
import { toOrderInfo } from "./toOrderInfo";

interface State {
  entries: Entry[];
}

/** The charges and payments of both pharmacies, newest first. */
export class PaymentHistory extends NavigableComponent<{ numMonthsToShow?: number }, State> {
  state: State = { entries: [] };

  /**
   * Twelve months unless the prop says otherwise; zero is kept as a value of its own.
   */
  private load = () =>
    this.execute(GET_PAYMENT_HISTORY).then((entries) =>
      this.setState({ entries: getRecentEntries(entries, this.props.numMonthsToShow ?? 12) }),
    );

  private onPressViewOrder = this.guarded(async (entry: Entry) => {
    const { memberContext, myFamilyAccessRights } = this.appState;
    // Falls back only on null or undefined, first to mbrUid and then to an empty text.
    const memberUid = memberContext.memberInfo?.memberUid ?? memberContext.mbrUid ?? "";
    const payload = { contractUid: "", memberUid, orderNumber: entry.orderNumber };
    const details = await this.execute(GET_ORDER_DETAIL, { payload });
    // Must finish before the navigation, which carries no parameters: the order reaches the next
    // screen through the app state.
    await this.appStateActions.orders.setSelectedOrder(toOrderInfo(details, entry, myFamilyAccessRights));
    this.navigate(OrderStatusActions.ORDER_DETAILS);
  });

  render() {
    return (
      <LoadOnFocus load={this.load} message={this.labels.loadFailure.payments}>
        {() => <PaymentHistoryView entries={this.state.entries} onPressViewOrder={this.onPressViewOrder} />}
      </LoadOnFocus>
    );
  }
}
