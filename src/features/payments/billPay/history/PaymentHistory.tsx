import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { OrderStatusActions } from "../../../../navigation/actions";
import { GET_ORDER_DETAIL, GET_PAYMENT_HISTORY } from "../../../../network/endpoints";
import type { PaymentHistory as Entry } from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { getRecentEntries } from "./historyRules";
import { PaymentHistoryView } from "./PaymentHistoryView";
import { toOrderInfo } from "./toOrderInfo";

interface State {
  entries?: Entry[];
}

/** The charges and payments of both pharmacies, newest first. */
export class PaymentHistory extends NavigableComponent<{ numMonthsToShow?: number }, State> {
  state: State = {};

  private load = () =>
    this.executeService(GET_PAYMENT_HISTORY, (entries) =>
      this.setState({ entries: getRecentEntries(entries, this.props.numMonthsToShow ?? 12) }),
    );

  private onPressViewOrder = this.guarded(async (entry: Entry) => {
    const { memberContext, myFamilyAccessRights } = this.appState;
    const memberUid = memberContext.memberInfo?.memberUid ?? memberContext.mbrUid ?? "";
    const payload = { contractUid: "", memberUid, orderNumber: entry.orderNumber };
    const details = await this.execute(GET_ORDER_DETAIL, { payload });
    await this.appStateActions.orders.setSelectedOrder(toOrderInfo(details, entry, myFamilyAccessRights));
    this.navigate(OrderStatusActions.ORDER_DETAILS);
  });

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        <PaymentHistoryView entries={this.state.entries} onPressViewOrder={this.onPressViewOrder} />
      </>
    );
  }
}
