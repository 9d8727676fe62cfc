/*
 * Supplies the enrollment's part of the specialty payment form: the first entry, the terms to
 * send, the pending alert, the view and where to go afterwards. The base class drives it through
 * these overrides and holds the entry in its state.
 */
import { PaymentActions } from "../../../../navigation/actions";
import { dayjs } from "../../../../platform/dates";
import type { AccountInfo, PaymentMethod } from "../../../../types";
import { getAmountDue } from "../../billPay/shared/accountFacts";
import { type SpecialtyFormProps, SpecialtyPaymentForm } from "../../billPay/specialty/SpecialtyPaymentForm";
import { getFixedDay } from "../paymentDays";
import { type EnrollmentEntry, getEnrollmentTerms } from "./enrollmentEntry";
import { ManageAutoSpecialtyView } from "./ManageAutoSpecialtyView";

/** Enrolls one member's specialty account in automatic payments, or changes its settings. */
export class ManageAutoSpecialty extends SpecialtyPaymentForm<EnrollmentEntry> {
  protected readonly cancelAction = PaymentActions.MANAGE_AUTO_CANCEL_PRESSED;

  protected getInitialEntry(): EnrollmentEntry {
    // The fixed day is taken from the clock once, here. Immediate is the default for a card; a
    // bank account ignores it and starts with day 1.
    return { chosenDay: 1, fixedDay: getFixedDay(dayjs()), isImmediate: true, paymentLimit: "" };
  }

  protected getTerms(account: AccountInfo, method: PaymentMethod) {
    // The amount due comes from the account as it is now, so the terms follow the same rules as
    // the view, which derives it in the same way.
    return getEnrollmentTerms(this.state.entry, getAmountDue(account), method);
  }

  protected onSent({ memberUid }: AccountInfo, { accountNumber }: PaymentMethod) {
    this.navigate(PaymentActions.AGREE_AND_ENROLL_SPECIALTY_PRESSED, {
      enrolledPaymentMethodAccountNumber: accountNumber,
      selectedMemberUid: memberUid,
    });
  }

  protected getPendingAlert() {
    return this.labels.pharmacy.manageAutoSpecialty.paymentAlert.screenAlert.text;
  }

  protected renderForm(form: SpecialtyFormProps<EnrollmentEntry>) {
    return <ManageAutoSpecialtyView {...form} />;
  }
}
