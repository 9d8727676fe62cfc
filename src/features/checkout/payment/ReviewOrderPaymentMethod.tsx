/*
 * Lets the member pick a payment method for the pharmacy half of the cart. The payment manager
 * loads the list and reports it through onLoad, which settles the selection; later presses replace
 * it in component state. Apply copies the selection to the cart and goes back.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { findSameMethod, getDefaultPaymentMethod } from "../../../app/shared/paymentMethods";
import type { PaymentMethod } from "../../../types";
import { FormButtons } from "../../../ui";
import { PaymentMethodManager, pharmacyWallet, selectPreferredMethod } from "../../payments";

interface State {
  paymentMethods: PaymentMethod[];
  /**
   * Absent when there is nothing to preselect, which keeps Apply disabled.
   */
  selectedMethod?: PaymentMethod;
}

/** The choice of what pays for the home-delivery half of the order. Only Apply changes the cart. */
export class ReviewOrderPaymentMethod extends NavigableComponent<object, State> {
  state: State = { paymentMethods: [] };

  private onLoad = (paymentMethods: PaymentMethod[], saved?: PaymentMethod) => {
    const inCart = this.appState.prescriptionCart.pharmacy.paymentMethod;
    // A method that was just saved wins, then the cart's method as found in the new list, then the
    // wallet's preferred one. Taking the list's entry instead of the cart's copy picks up a
    // changed expiry date.
    const selectedMethod =
      saved ?? findSameMethod(paymentMethods, inCart) ?? selectPreferredMethod(this, pharmacyWallet, paymentMethods);
    this.setState({ paymentMethods, selectedMethod });
  };

  private onSelect = (selectedMethod: PaymentMethod) => this.setState({ selectedMethod });

  /**
   * Goes to the default method, which need not be the one that was in the cart on opening.
   */
  private onPressReset = () => this.setState({ selectedMethod: getDefaultPaymentMethod(this.state.paymentMethods) });

  /**
   * Goes back only after the cart has taken the method, so a failure leaves the member on this
   * screen.
   */
  private onPressSave = this.guarded(async () => {
    await this.appStateActions.cart.setPaymentMethod(this.state.selectedMethod);
    this.navigateBack();
  });

  render() {
    const { selectedMethod } = this.state;
    const texts = this.labels.pharmacy.changePaymentMethods.selectablePaymentMethod;
    return (
      <PaymentMethodManager
        footer={
          <FormButtons
            isPrimaryDisabled={!selectedMethod?.accountName}
            onPrimaryButtonOnPress={this.onPressSave}
            onSecondaryButtonOnPress={this.onPressReset}
            primaryButtonTitle={texts.saveButtonText}
            secondaryButtonTitle={texts.resetButtonText}
          />
        }
        onLoad={this.onLoad}
        onSelect={this.onSelect}
        selectedMethod={selectedMethod}
        subtitle={texts.subHeaderLabel}
        title={texts.pageTitle}
        wallet={pharmacyWallet}
      />
    );
  }
}
