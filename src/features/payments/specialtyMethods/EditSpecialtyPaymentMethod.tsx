import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { type NavigationActionName, ProfileActions } from "../../../navigation/actions";
import { type PaymentMethod, TransactionMode } from "../../../types";
import { EditPaymentMethodView } from "../methods/pages/EditPaymentMethodView";
import { saveSpecialtyMethod } from "./saveSpecialtyMethod";

/** The page that changes a specialty method's billing address and a card's expiry. */
export class EditSpecialtyPaymentMethod extends NavigableComponent {
  private onSave = (method: PaymentMethod) => {
    const next = this.getNavigationParams<NavigationActionName>("onSaveRoute");
    return saveSpecialtyMethod(
      this,
      method,
      TransactionMode.EDIT,
      next ?? ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED,
    );
  };

  render() {
    const method = this.getNavigationParams<PaymentMethod>("editablePaymentMethod");
    return <EditPaymentMethodView editablePaymentMethod={method} isSpecialty onSave={this.onSave} />;
  }
}
