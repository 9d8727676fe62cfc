/*
 * Opens the edit view for the method given in the navigation parameters and saves the result in
 * edit mode. Where it goes after saving depends on the screen that opened it.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { type ActionWith, ProfileActions } from "../../../navigation/actions";
import { type PaymentMethod, TransactionMode } from "../../../types";
import { EditPaymentMethodView } from "../methods/pages/EditPaymentMethodView";
import { saveSpecialtyMethod } from "./saveSpecialtyMethod";

type EditAction = ActionWith<{ editablePaymentMethod: PaymentMethod }>;

/** The page that changes a specialty method's billing address and a card's expiry. */
export class EditSpecialtyPaymentMethod extends NavigableComponent {
  private onSave = (method: PaymentMethod) => {
    // An opener such as the picker can pass its own route; without one, saving leads to the
    // specialty methods of the profile.
    const { onSaveRoute = ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED } = this.getNavigationParams<EditAction>();
    return saveSpecialtyMethod(this, method, TransactionMode.EDIT, onSaveRoute);
  };

  render() {
    const { editablePaymentMethod } = this.getNavigationParams<EditAction>();
    return <EditPaymentMethodView editablePaymentMethod={editablePaymentMethod} isSpecialty onSave={this.onSave} />;
  }
}
