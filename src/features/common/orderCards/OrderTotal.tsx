/*
 * Lists subtotal and shipping in a striped list, then the outstanding balance if there is one,
 * then the total in bold. Subtotal, shipping cost and flags come from the props, while the balance
 * is read from the app state. The total is added up here from the same three amounts that the rows
 * show, so a new cost needs both a row and a place in the sum.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { formatCurrency } from "../../../app/shared/texts";
import { DisclaimerCopy, HorizontalRule, StripesFlatList } from "../../../ui";

interface OrderTotalStyle {
  chargedAtCheckout: TextStyle;
  label: TextStyle;
  row: ViewStyle;
  rule: ViewStyle;
  text: TextStyle;
  total: TextStyle;
}

const defaultStyle: StyleFunction<OrderTotalStyle> = ({ colorSchema }) => ({
  chargedAtCheckout: { fontStyle: "italic", marginTop: 4, paddingHorizontal: 10, textAlign: "right" },
  label: { flexShrink: 1 },
  row: { columnGap: 10, flexDirection: "row", justifyContent: "space-between", paddingHorizontal: 10 },
  rule: { marginVertical: 10 },
  text: {
    color: colorSchema.pages.text.paragraph,
    fontFamily: colorSchema.typeFaceParagraph,
    fontSize: 16,
    lineHeight: 24,
  },
  total: { fontFamily: colorSchema.typeFaceParagraphBold },
});

interface Props {
  isChargedAtCheckoutVisible?: boolean;
  /** Adds what the member still owes the pharmacy. */
  isPharmacyBalanceUsed?: boolean;
  /**
   * May be text. Null, an empty string or text that is not a number counts as 0, and the row is
   * still shown.
   */
  shippingCost?: number | string | null;
  subTotal: number;
}

/** What an order costs, line by line. */
export class OrderTotal extends StyledComponent<Props, OrderTotalStyle> {
  name = "OrderTotal";
  defaultStyle = defaultStyle;

  /**
   * One label and amount, read together by a screen reader. `emphasis` comes last in both style
   * lists, so it overrides the regular font.
   */
  private renderRow(label: string, amount: number, emphasis?: TextStyle) {
    const { style } = this;
    return (
      <View accessible style={style.row}>
        <Text style={[style.text, style.label, emphasis]}>{label}</Text>
        <Text style={[style.text, emphasis]}>{formatCurrency(amount)}</Text>
      </View>
    );
  }

  render() {
    const { isChargedAtCheckoutVisible, isPharmacyBalanceUsed, shippingCost, subTotal } = this.props;
    const texts = this.labels.pharmacy.orderTotal;
    const { style } = this;
    const shipping = Number(shippingCost) || 0;
    // A negative balance is raised to 0, so it neither gets a row nor lowers the total. With a
    // subtotal of 20, shipping of "5.50" and a balance of 4 the total is 29.5; with a balance of
    // -4 it is 25.5.
    const balance = isPharmacyBalanceUsed ? Math.max(this.appState.pbmAccountBalance, 0) : 0;
    // One element used in two places: after the list, and after the balance row when that is
    // shown.
    const rule = <HorizontalRule style={{ horizontalRule: style.rule }} />;
    return (
      <View>
        <StripesFlatList
          data={[
            { title: texts.subTotal, value: formatCurrency(subTotal) },
            { title: texts.shippingCost, value: formatCurrency(shipping) },
          ]}
        />
        {rule}
        {balance > 0 && (
          <>
            {this.renderRow(texts.outstandingBalance, balance)}
            {rule}
          </>
        )}
        {this.renderRow(texts.orderTotal, subTotal + shipping + balance, style.total)}
        {isChargedAtCheckoutVisible && (
          <DisclaimerCopy style={{ disclaimerCopy: style.chargedAtCheckout }}>{texts.chargedAtCheckout}</DisclaimerCopy>
        )}
      </View>
    );
  }
}
