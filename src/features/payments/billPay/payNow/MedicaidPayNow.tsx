/*
 * Submits the home-delivery pharmacy balance as one payment with the chosen or default method.
 * Each focus loads the methods and the balance, and `canSubmit` derives from them whether Submit
 * is open. `onSubmit` checks that again, re-reads the balance if an earlier payment got no
 * response, then sends, records the payment in the app state and moves on. Both ways of leaving
 * without paying drop the chosen method first.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PaymentActions } from "../../../../navigation/actions";
import { GET_PAYMENT_ACCOUNTS, MAKE_PBM_PAYMENT } from "../../../../network/endpoints";
import { type PaymentMethod, PharmacyLob } from "../../../../types";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { isUsable } from "../../methods/selection";
import { loadBalances } from "../shared/balances";
import { clearPbmPaymentMethod, findMethodToCharge } from "../shared/chosenMethods";
import { isPaymentInDoubt, watchPayment } from "../shared/unansweredPayments";
import { MedicaidPayNowView } from "./MedicaidPayNowView";

interface Props {
  hasHistoryLink?: boolean;
}

interface State {
  accounts: PaymentMethod[];
}

/** Pays the whole balance of the home-delivery pharmacy. */
export class MedicaidPayNow extends NavigableComponent<Props, State> {
  state: State = { accounts: [] };
  /** Nothing more is paid until the balance has been read anew. Not state: it must hold before the next render. */
  private isPaid = false;

  componentDidMount() {
    // Replaces the plain back step, so that the chosen method is forgotten on that way out too.
    this.setNavigationParams({ onPressBack: this.onPressBack });
  }

  private load = async () => {
    const [accounts] = await Promise.all([this.execute(GET_PAYMENT_ACCOUNTS), loadBalances(this)]);
    // Reached only when both requests succeeded. If the balance can't be read, a payment already
    // made keeps Submit closed.
    this.isPaid = false;
    // A copy, so that a cached list renders again too.
    this.setState({ accounts: [...accounts] });
  };

  private get paymentMethod() {
    return findMethodToCharge(this.state.accounts, this.appState.payAccountBalanceCart.selectedPbmPaymentMethod);
  }

  private get canSubmit() {
    return this.appState.pbmAccountBalance > 0 && isUsable(this.paymentMethod) && !this.isPaid;
  }

  private onSubmit = this.guarded(async () => {
    const { paymentMethod } = this;
    if (!paymentMethod || !this.canSubmit) return;
    // `pbmAccountBalance` is the amount the member saw on pressing Submit; it is held in a
    // constant to be compared after the reload.
    const { payAccountBalanceCart, pbmAccountBalance } = this.appState;
    if (isPaymentInDoubt(this, PharmacyLob.PBM)) {
      await loadBalances(this);
      // If 42.10 was due and the new balance is 0, the lost payment evidently counted, so nothing
      // is sent and the screen shows the new amount. A failed reload throws before this line and
      // also sends nothing.
      if (this.appState.pbmAccountBalance !== pbmAccountBalance) return;
    }
    const payload = {
      // Despite its name, `accountBalance` is the last amount paid since sign-in.
      accountInfo: {
        accountBalance: String(payAccountBalanceCart.paymentAmount),
        accountId: paymentMethod.accountName,
      },
      paymentAmount: String(pbmAccountBalance),
      paymentMethod,
    };
    await watchPayment(this, this.execute(MAKE_PBM_PAYMENT, { payload }), PharmacyLob.PBM);
    // A rejected payment never gets here, so the lock and the recorded amount stay as they were
    // and the member can submit again.
    this.isPaid = true;
    // The next payload sends this as `accountInfo.accountBalance`: "0" for the first payment,
    // "42.1" for the one after a payment of 42.10.
    this.appStateActions.payAccountBalance.setPaymentAmount(pbmAccountBalance);
    this.appStateActions.payAccountBalance.setSelectedPbmPaymentMethod(paymentMethod);
    this.navigate(PaymentActions.SUBMIT_PAYMENT_PRESSED);
  });

  private onPressBack = () => {
    clearPbmPaymentMethod(this);
    this.navigateBack();
  };

  private onCancel = () => {
    clearPbmPaymentMethod(this);
    this.navigate(PaymentActions.PAY_NOW_CANCEL_PRESSED);
  };

  private onPressChangePaymentMethod = () => {
    const action = PaymentActions.CHANGE_PHARMACY_PAYMENT_METHOD_PRESSED;
    this.navigate(action, { onSaveRoute: action });
  };

  private onPressPaymentHistory = () => this.navigate(PaymentActions.PAYMENT_HISTORY_PRESSED);

  render() {
    const isInDoubt = isPaymentInDoubt(this, PharmacyLob.PBM);
    return (
      <LoadOnFocus load={this.load} message={this.labels.loadFailure.payments}>
        {() => (
          <MedicaidPayNowView
            accounts={this.state.accounts}
            amountDue={this.appState.pbmAccountBalance}
            isPaymentInDoubt={isInDoubt}
            isSubmitButtonDisabled={!this.canSubmit}
            onCancel={this.onCancel}
            onPressChangePaymentMethod={this.onPressChangePaymentMethod}
            onPressPaymentHistory={this.props.hasHistoryLink || isInDoubt ? this.onPressPaymentHistory : undefined}
            onSubmit={this.onSubmit}
            paymentMethod={this.paymentMethod}
          />
        )}
      </LoadOnFocus>
    );
  }
}
