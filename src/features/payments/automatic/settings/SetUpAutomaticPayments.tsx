/*
 * Shows the settings of an enrolled method and lets the member change or end the enrollment. The
 * account and the method come from the navigation parameters; the state holds just whether the
 * dialog is open. Ending takes two steps: the first press opens the dialog, and its confirmation
 * sends the update and then navigates to the confirmation screen.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PaymentActions } from "../../../../navigation/actions";
import { UPDATE_SPECIALTY_ACCOUNT } from "../../../../network/endpoints";
import { type PaymentMethod, TransactionMode } from "../../../../types";
import { SetUpAutomaticPaymentsView } from "./SetUpAutomaticPaymentsView";

/**
 * Copies the listed fields by name, so `chargeLimit` and `frequency` are left behind. A field that
 * is added to `PaymentMethod` later isn't sent until it is listed here too.
 */
function withoutEnrollment(method: PaymentMethod) {
  const { accountID, accountName, accountNumber, bankAccountType, billingAddress, companyName } = method;
  const { expirationDate, isDefaultMethod, isFSA, paymentType, relationshipToCardHolder, routingNumber } = method;
  return {
    ...{ accountID, accountName, accountNumber, bankAccountType, billingAddress, companyName },
    ...{ expirationDate, isDefaultMethod, isFSA, paymentType, relationshipToCardHolder, routingNumber },
    isRecurring: false,
  };
}

/** Shows one member's automatic payments, and ends them. */
export class SetUpAutomaticPayments extends NavigableComponent<object, { isDialogVisible: boolean }> {
  state = { isDialogVisible: false };

  private get account() {
    return this.getNavigationParams<PaymentActions.SET_UP_AUTOMATIC_PAYMENTS_PRESSED>().selectedSpecialtyAccount;
  }

  private get method() {
    return this.getNavigationParams<PaymentActions.SET_UP_AUTOMATIC_PAYMENTS_PRESSED>().enrolledPaymentMethod;
  }

  /**
   * Sends nothing; the request waits for the confirmation in the dialog.
   */
  private showDialog = () => this.setState({ isDialogVisible: true });

  private hideDialog = () => this.setState({ isDialogVisible: false });

  /** The dialog closes first: an iPhone wouldn't show an error over it. */
  private onPressUnenroll = this.guarded(async () => {
    // Read once at the start, so the request and the navigation after it use the same account.
    const { account, method } = this;
    if (!account || !method) return;
    this.hideDialog();
    const { memberUid } = account;
    const payload = { memberUid, paymentMethod: withoutEnrollment(method), transactionMode: TransactionMode.EDIT };
    // Must be awaited before navigating. If the request is refused, the next line isn't reached
    // and the member stays on the settings, where unenrolling can be tried again.
    await this.execute(UPDATE_SPECIALTY_ACCOUNT, { payload });
    this.navigate(PaymentActions.AUTOMATIC_PAYMENTS_UNENROLL_PRESSED, { selectedSpecialtyAccount: account });
  });

  /**
   * Leads to the same form as a first enrollment, with this member selected.
   */
  private onPressChangeSettings = () =>
    this.navigate(PaymentActions.MANAGE_AUTO_SPECIALTY_PRESSED, { selectedMemberUid: this.account?.memberUid });

  private onPressDone = () => this.navigateBack();

  render() {
    const { account, method } = this;
    // Nothing is drawn unless both parameters are there, since the view needs the account and the
    // method.
    if (!account || !method) return null;
    return (
      <SetUpAutomaticPaymentsView
        account={account}
        isDialogVisible={this.state.isDialogVisible}
        method={method}
        onPressCancelEnrollment={this.showDialog}
        onPressCancelUnenrollment={this.hideDialog}
        onPressChangeSettings={this.onPressChangeSettings}
        onPressDone={this.onPressDone}
        onPressUnenroll={this.onPressUnenroll}
      />
    );
  }
}
