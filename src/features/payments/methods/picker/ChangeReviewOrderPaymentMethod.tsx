/*
 * Supplies ChangePaymentMethods with the order review's routes and texts, and leaves the wallet at
 * its home-delivery default. On Save the choice is written to the cart and to the general payment
 * state, and then an action leads on.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import type { PaymentMethod } from "../../../../types";
import { ChangePaymentMethods } from "./ChangePaymentMethods";

/** Picks the method that pays the order in the cart. */
export class ChangeReviewOrderPaymentMethod extends NavigableComponent {
  private onPressSaveButton = async (method: PaymentMethod) => {
    const { cart, payments } = this.appStateActions;
    // Both writes must finish before the navigation, so that the next screen doesn't start with
    // the earlier method. A rejection in either keeps the member here.
    await Promise.all([cart.setPaymentMethod(method), payments.setSelectedPaymentMethod(method)]);
    this.navigate(ReviewOrderActions.SAVE_BUTTON_PRESSED);
  };

  render() {
    const { saveButtonText, subHeaderLabel } = this.labels.pharmacy.changeReviewOrderPaymentMethod;
    return (
      <ChangePaymentMethods
        addPaymentRouteName={ReviewOrderActions.ADD_NEW_PAYMENT_OPTION_PRESSED}
        editBankAccountRouteName={ReviewOrderActions.EDIT_BANK_ACCOUNT_PAYMENT_OPTION_PRESSED}
        editCreditCardRouteName={ReviewOrderActions.EDIT_CREDIT_CARD_PAYMENT_OPTION_PRESSED}
        hasRadioButtons
        onPressSaveButton={this.onPressSaveButton}
        saveButtonText={saveButtonText}
        subHeaderLabel={subHeaderLabel}
      />
    );
  }
}
