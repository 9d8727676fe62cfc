/*
 * Chooses what a stored payment method offers: a card form, a bank account form or just its
 * details with a notice. A counter that grows whenever the screen gains focus is part of the
 * form's key, so entries left behind at an earlier visit don't come back.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy, H1 } from "../../../../ui";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { FormPage } from "../../../common/forms/FormPage";
import type { PaymentMethodFormProps } from "../forms/PaymentMethodForm";
import { getChangesNotice } from "../getChangesNotice";
import { isCard } from "../methodTexts";
import { BankAccountForm } from "./BankAccountForm";
import { CreditCardForm } from "./CreditCardForm";
import { StoredBankAccount } from "./StoredBankAccount";

interface Props extends PaymentMethodFormProps {
  editablePaymentMethod?: PaymentMethod;
}

/** The form for a stored method, which starts anew at each visit. What can't be edited here says whom to call. */
export class EditPaymentMethodView extends BaseComponent<Props, { visit: number }> {
  state = { visit: 0 };

  private onFocus = () => this.setState(({ visit }) => ({ visit: visit + 1 }));

  private renderForm() {
    const { editablePaymentMethod: method, isSpecialty } = this.props;
    // After a return to the screen the key goes from "VISA-1111 1" to "VISA-1111 2", for example.
    // React then mounts a new form, which reads its draft from the props again. Another method has
    // the same effect.
    const key = `${method?.accountName} ${this.state.visit}`;
    // Cards are editable for both pharmacies, bank accounts only for specialty. A home-delivery
    // account falls through to the details and the notice, and without a method the notice stands
    // alone.
    if (method && isCard(method)) return <CreditCardForm key={key} {...this.props} />;
    if (method && isSpecialty) return <BankAccountForm key={key} {...this.props} />;
    return (
      <>
        {method && <StoredBankAccount account={method} />}
        <BodyCopy>{getChangesNotice(this)}</BodyCopy>
      </>
    );
  }

  render() {
    const { editablePaymentMethod: method } = this.props;
    // Without a method the title is the one for cards.
    const { editBankAccount, editCreditCard } = this.labels.pharmacy.editPaymentMethod;
    return (
      <FormPage>
        <ScreenFocus onFocus={this.onFocus} />
        <H1>{method && !isCard(method) ? editBankAccount : editCreditCard}</H1>
        {this.renderForm()}
      </FormPage>
    );
  }
}
