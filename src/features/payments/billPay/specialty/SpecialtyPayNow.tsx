/*
 * Fills in the shared specialty form for a single payment. The base class loads the accounts,
 * guards Submit and sends the payment, and calls the methods here for the starting entry, the
 * terms and the step after success. What is typed lives in the base class's state as a
 * `PaymentEntry`, and `getPaymentTerms` turns it into an amount or refuses it.
 */
import { PaymentActions } from "../../../../navigation/actions";
import type { AccountInfo, PaymentMethod } from "../../../../types";
import { openAutomaticPayments } from "../../automatic/openAutomaticPayments";
import { getAmountDue } from "../shared/accountFacts";
import { getPaymentTerms, type PaymentEntry, totalBalanceEntry } from "./paymentEntry";
import { type PaymentTerms, type SpecialtyFormProps, SpecialtyPaymentForm } from "./SpecialtyPaymentForm";
import { SpecialtyPayNowView } from "./SpecialtyPayNowView";

interface Props {
  /** On unless given. */
  allowPartialPayment?: boolean;
  offersAutomaticPayments?: boolean;
}

/** Pays one member's specialty balance, whole or from a third upwards. */
export class SpecialtyPayNow extends SpecialtyPaymentForm<PaymentEntry, Props> {
  protected readonly cancelAction = PaymentActions.SPECIALTY_PAY_NOW_CANCEL_PRESSED;

  protected getInitialEntry() {
    return totalBalanceEntry;
  }

  /** Submit then waits for another amount. The total may stay, for it is what is still owed. */
  protected getEntryAfterTrace({ paymentIndicator }: PaymentEntry) {
    // If 40 was typed as the other amount, the field becomes empty while that option stays
    // selected, and `getPaymentTerms` returns undefined for an empty amount.
    return { ...totalBalanceEntry, paymentIndicator };
  }

  protected getTerms(account: AccountInfo) {
    return getPaymentTerms(this.state.entry, getAmountDue(account));
  }

  protected onSent({ memberUid }: AccountInfo, method: PaymentMethod, { paymentAmount }: PaymentTerms) {
    // The terms hold the amount as text, such as "1600.5", and the store gets it as a number. It
    // is set before navigating, so the next screen can read it.
    this.appStateActions.payAccountBalance.setPaymentAmount(Number(paymentAmount));
    // The charged method is stored even when it was merely the account's default and nobody had
    // chosen it.
    this.appStateActions.payAccountBalance.setSelectedSpecialtyPaymentMethod(method);
    this.navigate(PaymentActions.SUBMIT_SPECIALTY_PAYMENT_PRESSED, { selectedMemberUid: memberUid });
  }

  protected getPendingAlert() {
    return this.labels.pharmacy.specialtyPayNow.paymentAlert.screenAlert;
  }

  /**
   * Does nothing while the account isn't loaded or the member has none.
   */
  private onPressManageAutoSpecialty = () => this.account && openAutomaticPayments(this, this.account);

  protected renderForm(form: SpecialtyFormProps<PaymentEntry>) {
    const { allowPartialPayment = true, offersAutomaticPayments } = this.props;
    return (
      <SpecialtyPayNowView
        {...form}
        allowPartialPayment={allowPartialPayment}
        onPressManageAutoSpecialty={offersAutomaticPayments ? this.onPressManageAutoSpecialty : undefined}
      />
    );
  }
}
