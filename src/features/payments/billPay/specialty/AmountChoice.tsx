/*
 * Lets the payer choose between the total balance and another amount, and shows the minimum for
 * the latter. It keeps no state of its own: presses, typing and leaving the field go up through
 * `onChange` as partial changes, and the next render reads the merged entry back from the props.
 * `isAmountAccepted` decides whether the hint or the error stands under the field.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { formatCurrency } from "../../../../app/shared/texts";
import { useUntilPressEnds } from "../../../../platform/interaction/useUntilPressEnds";
import { PaymentIndicator } from "../../../../types";
import { DisclaimerCopy, RadioButtonGroup } from "../../../../ui";
import { AmountField } from "../shared/AmountField";
import { getMinimumPayment, isAmountAccepted } from "../shared/amounts";
import { Section } from "../shared/Section";
import { type PaymentEntry, totalBalanceEntry } from "./paymentEntry";

interface Props {
  amountDue: number;
  entry: PaymentEntry;
  onChange: (change: Partial<PaymentEntry>) => void;
}

const { FULL_AMOUNT, PARTIAL_AMOUNT } = PaymentIndicator;
/**
 * The position is the link between a radio button and its indicator, so this order must match that
 * of `radioButtonItems`.
 */
const options = [FULL_AMOUNT, PARTIAL_AMOUNT];

/** Gives way to the field's error, and no sooner than that one shows. */
function Hint({ isShown, text }: { isShown: boolean; text: string }) {
  // The hook stands first in the expression, so it runs on every render whatever `isShown` is.
  return useUntilPressEnds(isShown) && <DisclaimerCopy>{text}</DisclaimerCopy>;
}

/** The total balance, or another amount. */
export class AmountChoice extends BaseComponent<Props> {
  /**
   * The total balance replaces the whole entry and so wipes a typed amount. The other option
   * changes only the indicator, so an untouched empty field shows no error yet.
   */
  private onPressOption = (index: number) =>
    this.props.onChange(options[index] === FULL_AMOUNT ? totalBalanceEntry : { paymentIndicator: PARTIAL_AMOUNT });

  /** Typing selects the other amount. Focus doesn't: a keyboard passes through the field on its way to Submit. */
  private onChangeAmount = (paymentEntered: string) =>
    this.props.onChange({ isChecked: true, paymentEntered, paymentIndicator: PARTIAL_AMOUNT });

  /**
   * Leaving the field empty counts as a mistake only if the other amount is selected. With the
   * total balance selected, passing through leaves the entry unchecked.
   */
  private onBlur = () => this.props.onChange({ isChecked: this.props.entry.paymentIndicator === PARTIAL_AMOUNT });

  render() {
    const { amountDue, entry } = this.props;
    const { errors, payPartialBalance, radioButtonContainer } = this.labels.pharmacy.specialtyPayNow;
    const { accessibilityLabel, items } = radioButtonContainer.radioButtonGroup;
    const minimum = getMinimumPayment(amountDue);
    // With 100 due, "33.32" is an error and "33.33" is not, but neither is judged before the entry
    // is checked.
    const hasError = entry.isChecked && !isAmountAccepted(entry.paymentEntered, amountDue);
    return (
      <Section title={radioButtonContainer.title}>
        <RadioButtonGroup
          activeIndex={options.indexOf(entry.paymentIndicator)}
          onPress={this.onPressOption}
          radioButtonGroupAccessibilityLabel={accessibilityLabel}
          radioButtonItems={[`${items.totalBalance}: ${formatCurrency(amountDue)}`, items.otherAmount]}
          style={{ rootContainer: { marginVertical: 0 } }}
        />
        <AmountField
          accessibilityLabel={items.otherAmount}
          errorMessage={hasError ? formatText(errors.invalidMinimumPaymentAmount, minimum) : undefined}
          onBlur={this.onBlur}
          onChange={this.onChangeAmount}
          value={entry.paymentEntered}
        />
        <Hint isShown={!hasError} text={formatText(payPartialBalance.minimumPaymentText, minimum)} />
      </Section>
    );
  }
}
