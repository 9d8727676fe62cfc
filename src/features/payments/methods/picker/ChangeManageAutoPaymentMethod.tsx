import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ManageAutoActions } from "../../../../navigation/actions";
import { UPDATE_CREDIT_CARD } from "../../../../network/endpoints";
import type { PaymentMethod } from "../../../../types";
import { isCard } from "../methodTexts";
import { ChangePaymentMethods } from "./ChangePaymentMethods";

/** Picks the method that pays automatic refills. A card becomes the default; no request does that for a bank account. */
export class ChangeManageAutoPaymentMethod extends NavigableComponent {
  private onPressSaveButton = async (method: PaymentMethod) => {
    const { payments } = this.appStateActions;
    if (!isCard(method)) {
      await payments.setSelectedPaymentMethod(method);
      return this.navigate(ManageAutoActions.SAVE_PRESSED, { manageAutoBankAccount: method });
    }
    // A copy: the list's record is also the service's cached one.
    const payload = { ...method, isDefaultMethod: true };
    await this.execute(UPDATE_CREDIT_CARD, { payload });
    await payments.setSelectedPaymentMethod(payload);
    this.navigate(ManageAutoActions.SAVE_PRESSED);
  };

  render() {
    const { saveButtonText, subHeaderLabel } = this.labels.pharmacy.changeManageAutoPaymentMethod;
    return (
      <ChangePaymentMethods
        addPaymentRouteName={ManageAutoActions.ADD_NEW_PAYMENT_PRESSED}
        editBankAccountRouteName={ManageAutoActions.EDIT_BANK_ACCOUNT_PRESSED}
        editCreditCardRouteName={ManageAutoActions.EDIT_CREDIT_CARD_PRESSED}
        hasRadioButtons
        onPressSaveButton={this.onPressSaveButton}
        saveButtonText={saveButtonText}
        subHeaderLabel={subHeaderLabel}
      />
    );
  }
}
