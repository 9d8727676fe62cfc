/*
 * Lays out a household's order list: an alert if the answer was partial, then the rows under a
 * header with the search bar and the count. It keeps no list of its own. The orders arrive
 * filtered and sorted, and the search bar gets the `controls` that change them.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { OrderInfo } from "../../../../types";
import { HorizontalRule, P } from "../../../../ui";
import { RowList, SearchAndSheetsBar } from "../../../common/lists";
import { PharmacyPartialErrorAlert } from "../../../common/orderCards";
import type { OrderList } from "../Orders";
import { OrderRow } from "./OrderRow";

interface CheckOrderStatusStyle {
  block: ViewStyle;
  leadIn: TextStyle;
}

const defaultStyle: StyleFunction<CheckOrderStatusStyle> = ({ colorSchema }) => ({
  block: { marginHorizontal: colorSchema.pages.layout.paddingHorizontal, marginVertical: 16, rowGap: 10 },
  leadIn: { fontFamily: colorSchema.typeFaceParagraphBold },
});

interface Props extends OrderList {
  onPressOrder: (order: OrderInfo) => void;
  onPressTrackingUrl: (url: string) => void;
}

export class CheckOrderStatusView extends StyledComponent<Props, CheckOrderStatusStyle> {
  name = "CheckOrderStatus";
  defaultStyle = defaultStyle;

  /**
   * Counts what is left after filter and search, not all the orders loaded. Two orders under the
   * initial range read "You have placed 2 orders in the last 6 months."
   */
  private renderCount() {
    const { controls, orders } = this.props;
    const { orderDescription, ordersPlaced } = this.labels.pharmacy.checkOrderStatus.orderCount;
    // With no orders both paragraphs change: the first still names the date range, and the second
    // has a text of its own without the bold lead-in.
    if (!orders.length) {
      return (
        <>
          <P>{formatText(ordersPlaced.hasNoOrders, controls.dateRange)}</P>
          <P>{orderDescription.subTitle.hasNoOrders}</P>
        </>
      );
    }
    // Zero has returned above, so the choice is between exactly 1 and 2 or more.
    const noun = orders.length === 1 ? ordersPlaced.order : ordersPlaced.orders;
    return (
      <>
        <P>{formatText(ordersPlaced.hasOrders, orders.length, noun, controls.dateRange)}</P>
        <P>
          <Text style={this.style.leadIn}>{orderDescription.title}</Text>
          {orderDescription.subTitle.hasOrders}
        </P>
      </>
    );
  }

  /**
   * The count sits in a polite live region, so that Android's screen reader can announce it when a
   * search or filter changes it. While `isLoading` holds, the region is there but empty, because a
   * count would claim 0 orders before the first answer.
   */
  render() {
    const { controls, isLoading, onPressOrder, onPressTrackingUrl, orders, pharmacyPartialError } = this.props;
    const { orderSearchBar, partialErrorMessage } = this.labels.pharmacy.checkOrderStatus;
    return (
      <>
        {pharmacyPartialError && (
          <PharmacyPartialErrorAlert label={partialErrorMessage} pharmacyPartialError={pharmacyPartialError} />
        )}
        <RowList
          header={
            <>
              <View style={this.style.block}>
                <SearchAndSheetsBar controls={controls} placeholder={orderSearchBar.search} />
              </View>
              <HorizontalRule />
              <View accessibilityLiveRegion="polite" style={this.style.block}>
                {!isLoading && this.renderCount()}
              </View>
              <HorizontalRule />
            </>
          }
          items={orders}
          renderItem={({ order }) => (
            <OrderRow onPress={onPressOrder} onPressTrackingUrl={onPressTrackingUrl} order={order} />
          )}
        />
      </>
    );
  }
}
