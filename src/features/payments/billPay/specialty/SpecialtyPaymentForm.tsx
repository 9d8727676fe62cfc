/*
 * Holds the loading, guarding and sending that a single specialty payment and an enrollment share.
 * `load` puts the accounts into state, the getters derive the account, the method and the payment
 * from it on each read, and `onSubmit` sends that payment and then calls `onSent`. Subclasses
 * supply the entry, the terms and the view. Two things prevent a double charge: `isSent` after a
 * success, and the list of unanswered accounts in app state after a lost response.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { type NavigationActionName, PaymentActions, SpecialtyPaymentActions } from "../../../../navigation/actions";
import { MAKE_SPECIALTY_PAYMENT } from "../../../../network/endpoints";
import type { PaymentRequest } from "../../../../services/payments/PaymentAdapter";
import { type AccountInfo, type PaymentMethod, TransactionMode } from "../../../../types";
import { ScreenLevelAlert } from "../../../../ui";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { isUsable } from "../../methods/selection";
import { findAccount, isPaymentPending } from "../shared/accountFacts";
import { loadSpecialtyAccounts } from "../shared/balances";
import { clearSpecialtyPaymentMethod, findMethodToCharge } from "../shared/chosenMethods";
import { isPaymentInDoubt, watchPayment } from "../shared/unansweredPayments";

/** What differs between a single payment and an enrollment. */
export type PaymentTerms = Pick<
  PaymentRequest,
  "paymentAmount" | "paymentFrequency" | "paymentFrequencyDate" | "paymentIndicator"
>;

/** What the views of both forms get. */
export interface SpecialtyFormProps<Entry> {
  /** Undefined when the member has none. */
  account?: AccountInfo;
  /** Stands above the title and scrolls with it. */
  alert: ReactNode;
  entry: Entry;
  isPaymentInDoubt: boolean;
  /**
   * True whenever there is no complete payment to send, for whatever reason.
   */
  isSubmitButtonDisabled: boolean;
  onChange: (change: Partial<Entry>) => void;
  onPressCancel: () => void;
  onPressChangePaymentMethod: () => void;
  onPressPaymentHistory: () => void;
  onSubmit: () => void;
  paymentMethod?: PaymentMethod;
}

interface State<Entry> {
  accounts: AccountInfo[];
  entry: Entry;
  isAlertDismissed: boolean;
}

/** Whether an account that was read anew shows no trace of a payment. */
const isUnchanged = (before: AccountInfo, now?: AccountInfo) =>
  now !== undefined && now.accountBalance === before.accountBalance && !isPaymentPending(now);

/** A form that charges the specialty account of the member named by the parameter `selectedMemberUid`. */
export abstract class SpecialtyPaymentForm<Entry, P = object> extends NavigableComponent<P, State<Entry>> {
  /**
   * This initializer runs before the fields of a subclass are set, so `getInitialEntry` must be a
   * method and can't rely on such fields.
   */
  state: State<Entry> = { accounts: [], entry: this.getInitialEntry(), isAlertDismissed: false };
  /** Nothing more is sent until the accounts have been read anew. Not state: it must hold before the next render. */
  private isSent = false;

  protected abstract readonly cancelAction: NavigationActionName;

  protected abstract getInitialEntry(): Entry;

  /** What stays of the entry when a payment in doubt has left a trace. It must not pay the same amount again. */
  protected getEntryAfterTrace(entry: Entry) {
    return entry;
  }

  /** Undefined while the entry can't be sent. */
  protected abstract getTerms(account: AccountInfo, method: PaymentMethod): PaymentTerms | undefined;

  protected abstract onSent(account: AccountInfo, method: PaymentMethod, terms: PaymentTerms): void;

  protected abstract getPendingAlert(): string;

  protected abstract renderForm(props: SpecialtyFormProps<Entry>): ReactNode;

  componentDidMount() {
    this.setNavigationParams({ onPressBack: this.onPressBack });
  }

  /** A confirmation can lead back here for another member, who starts with an empty form. */
  private load = async () => {
    // Taken before the new accounts replace the old ones, since the comparison below needs both.
    // It is undefined on the first load, and then nothing is compared.
    const { account: before } = this;
    const { accounts } = await loadSpecialtyAccounts(this);
    // After a confirmed payment the entry is used up. Otherwise it is kept, unless a payment in
    // doubt shows up as a changed balance, a pending payment or a missing account.
    if (this.isSent) this.setState({ entry: this.getInitialEntry() });
    else if (
      before &&
      isPaymentInDoubt(this, before.memberUid) &&
      !isUnchanged(before, findAccount(accounts, before.memberUid))
    ) {
      this.setState(({ entry }) => ({ entry: this.getEntryAfterTrace(entry) }));
    }
    // Reached only when the accounts were read. If the load fails, the flag stays set and nothing
    // more can be sent.
    this.isSent = false;
    // A pending alert that was dismissed shows again after each load.
    this.setState({ accounts, isAlertDismissed: false });
    // `onSubmit` needs the fresh accounts at once, and `this.state` may not have them yet.
    return accounts;
  };

  /**
   * Looked up on each read, so a new `selectedMemberUid` switches the member without a copy that
   * could go stale.
   */
  protected get account() {
    const { selectedMemberUid } = this.getNavigationParams<
      PaymentActions.MANAGE_AUTO_SPECIALTY_PRESSED | PaymentActions.SPECIALTY_PAY_NOW_PRESSED
    >();
    return findAccount(this.state.accounts, selectedMemberUid);
  }

  private get paymentMethod() {
    const { selectedSpecialtyPaymentMethod } = this.appState.payAccountBalanceCart;
    // The choice is app state and may belong to another member. Matching it against this account's
    // methods falls back to the default in that case.
    return findMethodToCharge(this.account?.paymentMethods ?? [], selectedSpecialtyPaymentMethod);
  }

  /**
   * The one test for whether something can be sent. Rendering uses it to disable Submit, and
   * `onSubmit` asks again at the press, so the button and the action can't follow different rules.
   */
  private get payment() {
    const { account, paymentMethod: method } = this;
    if (!account || !method || !isUsable(method) || isPaymentPending(account) || this.isSent) return undefined;
    const terms = this.getTerms(account, method);
    return terms && { account, method, terms };
  }

  private onSubmit = this.guarded(async () => {
    if (!this.payment) return;
    // Taken before any load below, which can change the entry. What is sent is then what the form
    // held at the press.
    const { account, method, terms } = this.payment;
    if (isPaymentInDoubt(this, account.memberUid)) {
      // With 90 due and an unanswered payment of 40, a fresh balance of 50 means that it arrived:
      // `load` has already adjusted the entry, and nothing is sent. If the balance is still 90 and
      // nothing is pending, the payment goes out.
      const accounts = await this.load();
      if (!isUnchanged(account, findAccount(accounts, account.memberUid))) return;
    }
    const payload = {
      ...terms,
      accountInfo: account,
      billingAddress: method.billingAddress,
      recurringPaymentMethod: method,
      transactionMode: TransactionMode.NONE,
    };
    // Rethrows a failure, so the lines below run only after a success. An unanswered request also
    // marks the account as in doubt.
    await watchPayment(this, this.execute(MAKE_SPECIALTY_PAYMENT, { payload }), account.memberUid);
    this.isSent = true;
    // `isSent` isn't state, so setting it renders nothing. This draws Submit as disabled.
    this.forceUpdate();
    // Comes last because it navigates away, and by then a second press already finds no payment.
    this.onSent(account, method, terms);
  });

  /**
   * Merges into the latest entry, so a blur that changes just `isChecked` can't undo the amount
   * typed right before it.
   */
  private onChange = (change: Partial<Entry>) => this.setState(({ entry }) => ({ entry: { ...entry, ...change } }));

  private onPressBack = () => {
    // The choice outlives this screen in app state, so both ways of abandoning the form clear it.
    // Changing the method or viewing the history keeps it.
    clearSpecialtyPaymentMethod(this);
    this.navigateBack();
  };

  private onPressCancel = () => {
    clearSpecialtyPaymentMethod(this);
    this.navigate(this.cancelAction);
  };

  private onPressChangePaymentMethod = () =>
    this.navigate(SpecialtyPaymentActions.CHANGE_SPECIALTY_PAYMENT_METHOD_PRESSED, {
      selectedSpecialtyAccount: this.account,
    });

  private onPressPaymentHistory = () => this.navigate(PaymentActions.PAYMENT_HISTORY_PRESSED);

  private onDismissAlert = () => this.setState({ isAlertDismissed: true });

  render() {
    const { account } = this;
    const alert = isPaymentPending(account) && !this.state.isAlertDismissed && (
      <View style={{ marginBottom: 20 }}>
        <ScreenLevelAlert onDismissAlert={this.onDismissAlert}>{this.getPendingAlert()}</ScreenLevelAlert>
      </View>
    );
    return (
      <LoadOnFocus load={this.load} message={this.labels.loadFailure.payments}>
        {() =>
          this.renderForm({
            account,
            alert,
            entry: this.state.entry,
            isPaymentInDoubt: isPaymentInDoubt(this, account?.memberUid),
            isSubmitButtonDisabled: !this.payment,
            onChange: this.onChange,
            onPressCancel: this.onPressCancel,
            onPressChangePaymentMethod: this.onPressChangePaymentMethod,
            onPressPaymentHistory: this.onPressPaymentHistory,
            onSubmit: this.onSubmit,
            paymentMethod: this.paymentMethod,
          })
        }
      </LoadOnFocus>
    );
  }
}
