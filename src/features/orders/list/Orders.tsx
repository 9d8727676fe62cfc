import type { ReactNode } from "react";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { GET_ORDERS } from "../../../network/endpoints";
import type { OrderInfo, PharmacyPartialError } from "../../../types";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import { LoadFailure } from "../../common/LoadFailure";
import { FilteredList, type ListControls, type ListRules, remember } from "../../common/lists";
import { type ListedOrder, toListedOrder } from "./ListedOrder";

/** What a view gets to show the orders and to change their search, filter and sort. */
export interface OrderList {
  controls: ListControls<ListedOrder>;
  /** The first answer is still to come, so an empty list says nothing yet. */
  isLoading: boolean;
  /** Filtered, searched and sorted. */
  orders: ListedOrder[];
  pharmacyPartialError?: PharmacyPartialError;
}

interface Props {
  children: (list: OrderList) => ReactNode;
  rules: ListRules<ListedOrder>;
}

interface State extends Pick<OrderList, "isLoading" | "pharmacyPartialError"> {
  /** No answer has come yet. A later failure leaves the list as it is. */
  hasLoadFailed: boolean;
  orders: OrderInfo[];
}

/** Loads the member's orders whenever its screen comes to the front. */
export class Orders extends BaseComponent<Props, State> {
  state: State = { hasLoadFailed: false, isLoading: true, orders: [] };

  private toListed = remember((orders: OrderInfo[]) => orders.map(toListedOrder));

  /** Back from the filter or an order, the cache answers: the busy overlay would only flash over the list. */
  private load = () =>
    this.execute(GET_ORDERS, { showLoadingIndicator: !this.state.orders.length }).then(
      ({ ordersInfo, pharmacyPartialError }) =>
        this.setState({ hasLoadFailed: false, isLoading: false, orders: ordersInfo, pharmacyPartialError }),
      () => this.setState(({ isLoading }) => ({ hasLoadFailed: isLoading })),
    );

  render() {
    const { children, rules } = this.props;
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        {this.state.hasLoadFailed ? (
          <LoadFailure message={this.labels.loadFailure.orders} onPressRetry={this.load} />
        ) : (
          <FilteredList items={this.toListed(this.state.orders)} rules={rules}>
            {(orders, controls) => children({ ...this.state, controls, orders })}
          </FilteredList>
        )}
      </>
    );
  }
}
