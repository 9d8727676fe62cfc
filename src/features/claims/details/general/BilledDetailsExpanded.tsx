/*
 * Turns a claim's amounts into three striped lists: the price and what the plan paid, what the
 * member paid, and the savings worked out from the amounts. The amounts come in as props, and
 * nothing is loaded or kept here. The link under the lists sends the billing terms action through
 * navigation.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { formatCurrency, toAmount } from "../../../../app/shared/texts";
import { MyClaimsActions } from "../../../../navigation/actions";
import { HorizontalRule, StripesFlatList, TextLink } from "../../../../ui";
import { Line } from "../../../common/Line";

/** Decimal texts. One that is missing counts as zero. */
export type BilledAmounts = Partial<
  Record<"amountAllowedByPlan" | "amountPaidByMember" | "amountPaidByPlan" | "billedAmount", string>
>;

/** What a claim cost whom, with a link to the billing terms. */
export class BilledDetailsExpanded extends NavigableComponent<{ amounts: BilledAmounts }> {
  private onPressTerms = () => this.navigate(MyClaimsActions.BILLING_TERMS);

  /**
   * The savings are the billed amount less the member's payment: "120.00" and "20.00" give 100.
   * Both go through toAmount first, so a missing payment takes off zero.
   */
  render() {
    const { amountAllowedByPlan, amountPaidByMember, amountPaidByPlan, billedAmount } = this.props.amounts;
    const texts = this.labels.claims.billedDetails;
    // Takes a number as well as a text, because the savings are calculated while the other amounts
    // pass through as they came.
    const row = (title: string, amount?: number | string) => ({ title, value: formatCurrency(amount) });
    return (
      <>
        <StripesFlatList
          data={[
            row(texts.averagePrice, billedAmount),
            row(texts.discountedPrice, amountAllowedByPlan),
            row(texts.clientPayAmount, amountPaidByPlan),
          ]}
        />
        <HorizontalRule />
        <StripesFlatList alternateStripes data={[row(texts.payAmount, amountPaidByMember)]} />
        <HorizontalRule />
        <StripesFlatList
          alternateStripes
          data={[row(texts.planSavings, toAmount(billedAmount) - toAmount(amountPaidByMember))]}
        />
        <Line accessibilityLabel={texts.planSavingsCalculationAccessible}>{texts.planSavingsCalculation}</Line>
        <Line>
          {texts.viewTerms.text}
          <TextLink accessibilityLabel={texts.accessibilityLabel} isUnderlined onPress={this.onPressTerms}>
            {texts.viewTerms.linkTitle}
          </TextLink>
        </Line>
      </>
    );
  }
}
