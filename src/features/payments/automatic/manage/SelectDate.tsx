/*
 * Shows when the charge will happen and lets the member change it where that is possible. The day
 * comes from `getPaymentDay`, the function that also fills the terms to send, so the display can't
 * drift from the request. Changes go up through `onChange` and return as a new entry.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import type { PaymentMethod } from "../../../../types";
import { RadioButtonGroup } from "../../../../ui";
import { formatDay } from "../../../../ui/links/formatDay";
import { Line } from "../../../common/Line";
import { Section } from "../../billPay/shared/Section";
import { isCard } from "../../methods/methodTexts";
import { DayPicker } from "./DayPicker";
import { type EnrollmentEntry, getPaymentDay } from "./enrollmentEntry";

interface Props {
  amountDue: number;
  entry: EnrollmentEntry;
  onChange: (change: Partial<EnrollmentEntry>) => void;
  paymentMethod?: PaymentMethod;
}

/** When the method is charged: stated while an amount is due, else chosen. */
export class SelectDate extends BaseComponent<Props> {
  /**
   * The order of the radio items counts: index 0 is the immediate payment. The chosen day is left
   * alone, so switching back to monthly brings it up again.
   */
  private onPressOption = (index: number) => this.props.onChange({ isImmediate: index === 0 });

  /**
   * Clears `isImmediate` as well. Otherwise a day picked for a bank account would be dropped if
   * the member then changed to a card.
   */
  private onPickDay = (chosenDay: number) => this.props.onChange({ chosenDay, isImmediate: false });

  render() {
    const { amountDue, entry, paymentMethod } = this.props;
    const { activeBalanceDue, noBalanceBankAccount, paymentDate, radioButtonDetails } = this.labels.pharmacy.selectDate;
    const day = getPaymentDay(entry, amountDue, paymentMethod);
    // With an amount due the fixed day is simply stated, and neither the radio buttons nor the
    // picker are rendered.
    if (day && amountDue > 0) {
      return (
        <Section title={activeBalanceDue.title}>
          <Line>{formatText(activeBalanceDue.subTitle, formatDay(day, this.appState.selectedLanguage))}</Line>
        </Section>
      );
    }
    const { items, title } = paymentDate.radioButtonGroup;
    // A card gets both options. A bank account, or no method yet, gets the plain text, and
    // `getPaymentDay` then gives the chosen day, so the picker shows.
    const hasOptions = paymentMethod && isCard(paymentMethod);
    return (
      <Section title={hasOptions ? title : noBalanceBankAccount.title}>
        {hasOptions ? (
          <RadioButtonGroup
            activeIndex={day ? 1 : 0}
            onPress={this.onPressOption}
            radioButtonGroupAccessibilityLabel={title}
            radioButtonItems={[items.immediatePayment, items.monthly]}
            style={{ rootContainer: { marginVertical: 0 } }}
          />
        ) : (
          <Line>{noBalanceBankAccount.subtitle}</Line>
        )}
        {day ? <DayPicker day={day} onPick={this.onPickDay} /> : <Line>{radioButtonDetails.subText}</Line>}
      </Section>
    );
  }
}
