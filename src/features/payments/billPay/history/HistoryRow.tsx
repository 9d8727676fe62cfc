/*
 * Renders one history entry, with the date and descriptions on one side, the amount on the other,
 * and a link to the order below. The link appears only if hasOrder accepts the entry. The styles
 * are computed by defaultStyle from the color schema and text size, and read back through the
 * style of StyledComponent.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import { type PaymentHistory, PharmacyLob } from "../../../../types";
import { TextLink } from "../../../../ui";
import { DateLine } from "../../../common/DateLine";
import { Line } from "../../../common/Line";
import { hasOrder } from "./historyRules";

type HistoryRowStyle = Record<"columns" | "left" | "right" | "rootContainer", ViewStyle> & { link: TextStyle };

/**
 * Large text stacks the two columns, so the flexible width and the right alignment are dropped
 * with it. Otherwise the left column takes the free width and pushes the amount to the edge.
 */
const defaultStyle: StyleFunction<HistoryRowStyle> = ({ colorSchema: { pages }, isTextLarge }) => ({
  columns: { columnGap: 12, flexDirection: isTextLarge ? "column" : "row" },
  left: isTextLarge ? {} : { flex: 1 },
  link: { alignSelf: "flex-start" },
  right: isTextLarge ? {} : { alignItems: "flex-end" },
  rootContainer: {
    borderTopColor: pages.formColors.horizontalSeparators,
    borderTopWidth: 1,
    marginHorizontal: pages.layout.paddingHorizontal,
    paddingVertical: 15,
    rowGap: 8,
  },
});

interface Props {
  entry: PaymentHistory;
  onPressViewOrder: (entry: PaymentHistory) => void;
}

export class HistoryRow extends StyledComponent<Props, HistoryRowStyle> {
  name = "Paymenthistory";
  defaultStyle = defaultStyle;

  /**
   * Hands over the whole entry instead of the press event. As an arrow function it keeps its
   * "this" when passed to the link.
   */
  private onPress = () => this.props.onPressViewOrder(this.props.entry);

  render() {
    const { entry } = this.props;
    // Empty texts are replaced by null below, because React Native doesn't accept a bare string
    // inside a View, as "&&" could leave there.
    const { activity, itemName, lineOfBusiness, orderNumber, transactionAmount, transactionDate } = entry;
    // The link is read out with the order number, as in "View Order 7", so that the links of
    // several rows can be told apart.
    const { order, specialty, viewOrder } = this.labels.payAccountBalance.paymentHistory;
    const { style } = this;
    // The columns form one accessible element and are read out together. The link stays outside
    // it, or screen readers couldn't reach it separately.
    return (
      <View style={style.rootContainer}>
        <View accessible style={style.columns}>
          <View style={style.left}>
            <DateLine date={transactionDate} isBold />
            {activity ? <Line>{activity}</Line> : null}
            {orderNumber ? <Line>{`${order} ${orderNumber}`}</Line> : null}
            {itemName ? <Line>{itemName}</Line> : null}
          </View>
          <View style={style.right}>
            <Line>{formatCurrency(transactionAmount)}</Line>
            {lineOfBusiness === PharmacyLob.SPECIALTY && <Line>{specialty}</Line>}
          </View>
        </View>
        {hasOrder(entry) && (
          <TextLink
            accessibilityLabel={`${viewOrder} ${orderNumber}`}
            isUnderlined
            onPress={this.onPress}
            style={{ textLink: style.link }}
          >
            {viewOrder}
          </TextLink>
        )}
      </View>
    );
  }
}
