/*
 * Wraps ChangePaymentMethods with its own routes and texts, and passes no wallet, so the
 * home-delivery one applies. A saved choice goes into two parts of the app state before the page
 * closes.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PaymentActions } from "../../../../navigation/actions";
import type { PaymentMethod } from "../../../../types";
import { ChangePaymentMethods } from "./ChangePaymentMethods";

/** Picks the method that pays the home-delivery pharmacy's balance. */
export class ChangePharmacyPaymentMethod extends NavigableComponent {
  private onPressSaveButton = async (method: PaymentMethod) => {
    const { payAccountBalance, payments } = this.appStateActions;
    // Neither call needs the other's result, so they run together. If one rejects, navigateBack
    // isn't reached and the member stays on the picker.
    await Promise.all([
      payments.setSelectedPaymentMethod(method),
      payAccountBalance.setSelectedPbmPaymentMethod(method),
    ]);
    this.navigateBack();
  };

  render() {
    const { saveButtonText, subHeaderLabel } = this.labels.pharmacy.changePharmacyPaymentMethod;
    return (
      <ChangePaymentMethods
        addPaymentRouteName={PaymentActions.ADD_PHARMACY_PAYMENT_METHOD_PRESSED}
        editBankAccountRouteName={PaymentActions.PHARMACY_BANK_ACCOUNT_EDIT_PRESSED}
        editCreditCardRouteName={PaymentActions.PHARMACY_CREDIT_CARD_EDIT_PRESSED}
        hasRadioButtons
        onPressSaveButton={this.onPressSaveButton}
        saveButtonText={saveButtonText}
        subHeaderLabel={subHeaderLabel}
      />
    );
  }
}
