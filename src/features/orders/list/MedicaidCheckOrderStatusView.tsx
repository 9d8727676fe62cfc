/*
 * Draws the list of orders with its title, count, search bar and messages. The list and its
 * controls come from `Orders` through the props; the one thing kept here is whether the count is
 * visible. Focusing the search hides the count and cancelling brings it back. The wording of count
 * and messages follows the applied search and the selected date range.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import type { OrderInfo } from "../../../types";
import { BodyCopy, H1, H4 } from "../../../ui";
import { RowList, SearchSortFilterBar } from "../../common/lists";
import type { ListedOrder } from "./ListedOrder";
import { OrderStatusItem } from "./OrderStatusItem";
import type { OrderList } from "./Orders";
import { prescriptionSearch } from "./searchOrders";

interface MedicaidCheckOrderStatusStyle {
  count: ViewStyle;
  dateRange: TextStyle;
  message: TextStyle;
  titleContainer: ViewStyle;
}

const defaultStyle: StyleFunction<MedicaidCheckOrderStatusStyle> = ({ colorSchema }) => {
  // Title and message are indented by the page's own padding. The count and the date range sit
  // inside the title container and so need no margin of their own.
  const marginHorizontal = colorSchema.pages.layout.paddingHorizontal;
  return {
    count: { marginTop: 12 },
    dateRange: { marginTop: 2 },
    message: { marginHorizontal, marginTop: 20 },
    titleContainer: { marginBottom: 15, marginHorizontal, marginTop: 30 },
  };
};

interface Props extends OrderList {
  onPressOrder: (order: OrderInfo) => void;
  onPressTrackShipment: (url: string) => void;
}

interface State {
  /** The count gives way to the search until that is cancelled. */
  isOrderCountVisible: boolean;
}

export class MedicaidCheckOrderStatusView extends StyledComponent<Props, MedicaidCheckOrderStatusStyle, State> {
  name = "MedicaidCheckOrderStatus";
  defaultStyle = defaultStyle;
  state: State = { isOrderCountVisible: true };

  private onFocusSearchBar = () => this.setState({ isOrderCountVisible: false });

  /**
   * Wraps the list's own cancel, which must still be called to end the search; the count returns
   * with it.
   */
  private onPressCancelSearch = () => {
    this.props.controls.onPressCancelSearch();
    this.setState({ isOrderCountVisible: true });
  };

  /** "The last" fits only the ranges that count back from today. */
  private get isCalendarYear() {
    // One selected filter value with this ending is enough to switch to the wording for a year.
    return this.props.controls.filterSelectedValues.some((value) => value.endsWith("years"));
  }

  /**
   * The singular is for exactly one order, so an empty list reads as 0 with the plural.
   */
  private renderCount() {
    const { controls, orders } = this.props;
    const texts = this.labels.pharmacy.checkOrderStatus.orderCount.ordersPlaced;
    return (
      <View style={this.style.count}>
        <H4 isBold>{`${orders.length} ${orders.length === 1 ? texts.order : texts.orders}`}</H4>
        <BodyCopy style={{ bodyCopy: this.style.dateRange }}>
          {formatText(this.isCalendarYear ? texts.inYear : texts.dateRange, controls.dateRange)}
        </BodyCopy>
      </View>
    );
  }

  /**
   * An applied search gets its result told, with or without matches. Otherwise a message appears
   * just for an empty list.
   */
  private renderMessage() {
    const { appliedSearchText, dateRange, searchText } = this.props.controls;
    const { noOrders, noOrdersInYear, ordersSearch } = this.labels.pharmacy.checkOrderStatus.orderCount;
    const count = this.props.orders.length;
    const { message } = this.style;
    // Goes by the applied text, not by what is being typed, so the message names the search that
    // the list reflects.
    if (appliedSearchText) {
      return (
        <H4 isBold style={{ h4: message }}>
          {count
            ? formatText(count === 1 ? ordersSearch.resultFound : ordersSearch.resultsFound, count, appliedSearchText)
            : formatText(ordersSearch.noResultsFound, appliedSearchText)}
        </H4>
      );
    }
    // While text is typed but not yet applied, an empty list gets no message, as "no orders" would
    // seem to answer that search.
    return count || searchText ? null : (
      <BodyCopy style={{ bodyCopy: message }}>
        {formatText(this.isCalendarYear ? noOrdersInYear : noOrders, dateRange)}
      </BodyCopy>
    );
  }

  /**
   * An arrow function, because it is handed to `RowList` and still needs `this`.
   */
  private renderItem = ({ order }: ListedOrder) => {
    const { controls, onPressOrder, onPressTrackShipment } = this.props;
    // With a search applied, the row is given what that search finds in its order; without one it
    // gets undefined.
    const text = controls.appliedSearchText;
    return (
      <OrderStatusItem
        onPress={onPressOrder}
        onPressTrackShipment={onPressTrackShipment}
        order={order}
        prescription={text ? prescriptionSearch(order, text) : undefined}
      />
    );
  };

  render() {
    const { controls, isLoading, orders } = this.props;
    // Count and message wait until loading is over, so that an unfinished list isn't reported as
    // empty. Their containers stay mounted all the while: as polite live regions they let a screen
    // reader announce the new content once it has finished speaking.
    return (
      <RowList
        header={
          <>
            <View style={this.style.titleContainer}>
              <H1>{this.labels.pharmacy.checkOrderStatus.title}</H1>
              <View accessibilityLiveRegion="polite">
                {!isLoading && this.state.isOrderCountVisible && this.renderCount()}
              </View>
            </View>
            <SearchSortFilterBar
              onFocusSearchBar={this.onFocusSearchBar}
              onPressCancelSearch={this.onPressCancelSearch}
              onPressFilter={controls.onPressFilter}
              onPressSort={controls.onPressSort}
              onUpdateSearchText={controls.onUpdateSearchText}
              searchText={controls.searchText}
            />
            <View accessibilityLiveRegion="polite">{!isLoading && this.renderMessage()}</View>
          </>
        }
        items={orders}
        renderItem={this.renderItem}
      />
    );
  }
}
