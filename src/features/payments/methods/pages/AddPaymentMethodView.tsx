/*
 * Shows a selector above the form of the chosen payment type and hands its own props on to that
 * form. The selected index is the only state here, while each form holds its own draft.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { H1, Selector } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import type { PaymentMethodFormProps } from "../forms/PaymentMethodForm";
import { BankAccountForm } from "./BankAccountForm";
import { CreditCardForm } from "./CreditCardForm";

const selectorStyle = { buttonContainer: { paddingHorizontal: 4 }, selectorContainer: { paddingHorizontal: 0 } };

/** The choice between a card and a bank account, over its form. Changing over drops the entries. */
export class AddPaymentMethodView extends BaseComponent<PaymentMethodFormProps, { selectedPaymentTypeIndex: number }> {
  /**
   * Index 0 is the card, so the page opens with the card form.
   */
  state = { selectedPaymentTypeIndex: 0 };

  private onPressPaymentType = (selectedPaymentTypeIndex: number) => this.setState({ selectedPaymentTypeIndex });

  render() {
    const { selectedPaymentTypeIndex } = this.state;
    const { paymentTypes, title } = this.labels.pharmacy.addPaymentMethod;
    // The indexes follow the order of the selector's labels, card first, and both must change
    // together. As the two forms are different components, React unmounts one when the other is
    // chosen, and its draft goes with it.
    const Form = selectedPaymentTypeIndex === 0 ? CreditCardForm : BankAccountForm;
    return (
      <FormPage>
        <H1>{title}</H1>
        <View style={{ marginTop: 24 }}>
          <Selector
            activeIndex={selectedPaymentTypeIndex}
            labels={[paymentTypes.creditCard, paymentTypes.bankAccount]}
            onPress={this.onPressPaymentType}
            style={selectorStyle}
          />
        </View>
        <Form {...this.props} />
      </FormPage>
    );
  }
}
