/*
 * Keeps the landing screen's data fresh and decides where each menu entry leads. On every focus
 * `load` fetches history, balances and specialty accounts into state; the totals themselves reach
 * the view through the app state that `loadBalances` writes, and state here only tells the view
 * whether they are known. Presses come back up from the view and the overview, and are routed by
 * how many members have a specialty account.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { type NavigationActionName, PaymentActions } from "../../../../navigation/actions";
import { GET_PAYMENT_HISTORY, GET_SPECIALTY_ACCOUNTS } from "../../../../network/endpoints";
import type { AccountBalance, AccountInfo, PaymentHistory } from "../../../../types";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { openAutomaticPayments } from "../../automatic/openAutomaticPayments";
import { loadBalances, withPaymentInfo } from "../shared/balances";
import { BalanceOverview } from "./BalanceOverview";
import { MedicaidMakePaymentView } from "./MedicaidMakePaymentView";

interface Props {
  /** Adds the state of automatic payments and the most recent payment. */
  hasOverview?: boolean;
}

interface State {
  accountBalance?: AccountBalance;
  paymentHistory?: PaymentHistory[];
  specialtyAccounts: AccountInfo[];
}

/** Both balances, and the ways to pay them. */
export class MedicaidMakePayment extends NavigableComponent<Props, State> {
  state: State = { specialtyAccounts: [] };

  /** At every focus, so that a balance that was just paid isn't offered again. */
  private load = () => {
    // Left out of the returned promise, so the balances and accounts don't wait for the history.
    this.executeService(GET_PAYMENT_HISTORY, (paymentHistory) => this.setState({ paymentHistory }));
    // Each answer is stored by its own `then`, so one that fails doesn't keep the other out of
    // state.
    return Promise.all([
      loadBalances(this).then((accountBalance) => this.setState({ accountBalance })),
      this.execute(GET_SPECIALTY_ACCOUNTS).then((specialtyAccounts) => this.setState({ specialtyAccounts })),
    ]);
  };

  private onPressSpecialtyAccount() {
    const { accountBalance, specialtyAccounts } = this.state;
    // The count comes from the balance record. Without that record the first listed account is
    // opened, and with no listed account either the press does nothing.
    if (accountBalance && accountBalance.specialtyAccounts.length > 1) {
      this.navigate(PaymentActions.SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED);
    } else if (specialtyAccounts.length) {
      this.navigate(PaymentActions.SPECIALTY_PAY_NOW_PRESSED, { selectedMemberUid: specialtyAccounts[0].memberUid });
    }
  }

  private onMenuItemPress = (action?: NavigationActionName) => {
    // The specialty action is only a marker here, because its real target depends on the loaded
    // accounts.
    if (action === PaymentActions.SPECIALTY_PAY_NOW_PRESSED) this.onPressSpecialtyAccount();
    else if (action) this.navigate<NavigationActionName>(action);
  };

  private onPressManageAutoSpecialty = () => {
    const accounts = withPaymentInfo(this.state.specialtyAccounts, this.state.accountBalance);
    // No account at all also leads to the members' list, since there is nothing to open.
    if (accounts.length === 1) openAutomaticPayments(this, accounts[0]);
    else this.navigate(PaymentActions.SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED);
  };

  render() {
    const { accountBalance, paymentHistory, specialtyAccounts } = this.state;
    return (
      <MedicaidMakePaymentView areTotalsKnown={Boolean(accountBalance)} onMenuItemPress={this.onMenuItemPress}>
        <LoadOnFocus load={this.load} message={this.labels.loadFailure.payments}>
          {() =>
            this.props.hasOverview && (
              <BalanceOverview
                onPressManageAutoSpecialty={this.onPressManageAutoSpecialty}
                paymentHistory={paymentHistory}
                specialtyAccounts={specialtyAccounts}
              />
            )
          }
        </LoadOnFocus>
      </MedicaidMakePaymentView>
    );
  }
}
