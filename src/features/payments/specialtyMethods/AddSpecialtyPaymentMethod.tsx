import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { SpecialtyPaymentActions } from "../../../navigation/actions";
import { type PaymentMethod, TransactionMode } from "../../../types";
import { AddPaymentMethodView } from "../methods/pages/AddPaymentMethodView";
import { saveSpecialtyMethod } from "./saveSpecialtyMethod";

/** The page that adds a card or a bank account, with its billing address, to one member's specialty account. */
export class AddSpecialtyPaymentMethod extends NavigableComponent {
  private onSave = (method: PaymentMethod) =>
    saveSpecialtyMethod(this, method, TransactionMode.ADD, SpecialtyPaymentActions.SAVE_PRESSED);

  render() {
    return <AddPaymentMethodView isSpecialty onSave={this.onSave} />;
  }
}
