/*
 * Loads the specialty accounts of a household and passes them to the view, then leads on to a
 * payment, automatic payments or the history. `LoadOnFocus` runs `load`, whose result goes into
 * state and from there to the view as props. The chosen payment method is shared app state, so it
 * is cleared on the way out.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PaymentActions } from "../../../../navigation/actions";
import type { AccountInfo } from "../../../../types";
import { LoadOnFocus } from "../../../common/LoadOnFocus";
import { openAutomaticPayments } from "../../automatic/openAutomaticPayments";
import { getAmountDue } from "../shared/accountFacts";
import { loadSpecialtyAccounts } from "../shared/balances";
import { clearSpecialtyPaymentMethod } from "../shared/chosenMethods";
import { SpecialtyPayNowMultipleMembersView } from "./SpecialtyPayNowMultipleMembersView";

interface State {
  accounts: AccountInfo[];
  totalBalance?: string;
}

/** The specialty balances of a household, from which each member is paid for or enrolled. */
export class SpecialtyPayNowMultipleMembers extends NavigableComponent<object, State> {
  state: State = { accounts: [] };

  componentDidMount() {
    // Hands the back press to this class, so that the chosen method is cleared before leaving.
    this.setNavigationParams({ onPressBack: this.onPressBack });
  }

  private load = async () => {
    // If this rejects, state isn't touched, and the accounts of an earlier load stay in it.
    const { accounts, balance } = await loadSpecialtyAccounts(this);
    this.setState({ accounts, totalBalance: balance.totalSpecialtyBalance });
  };

  private onPressBack = () => {
    clearSpecialtyPaymentMethod(this);
    this.navigateBack();
  };

  private onPressPayNow = (account: AccountInfo) => {
    // The account and its amount are stored before navigating. The payment form gets just the
    // member's uid as a parameter and finds the account again in its own fresh load.
    this.appStateActions.payAccountBalance.setSelectedSpecialtyAccount(account);
    this.appStateActions.payAccountBalance.setAmountDue(getAmountDue(account));
    this.navigate(PaymentActions.SPECIALTY_PAY_NOW_PRESSED, { selectedMemberUid: account.memberUid });
  };

  private onPressAutomaticPayments = (account: AccountInfo) => openAutomaticPayments(this, account);

  private onPressPaymentHistory = () => this.navigate(PaymentActions.PAYMENT_HISTORY_PRESSED);

  render() {
    return (
      <LoadOnFocus load={this.load} message={this.labels.loadFailure.payments}>
        {() => (
          <SpecialtyPayNowMultipleMembersView
            {...this.state}
            onPressAutomaticPayments={this.onPressAutomaticPayments}
            onPressPaymentHistory={this.onPressPaymentHistory}
            onPressPayNow={this.onPressPayNow}
          />
        )}
      </LoadOnFocus>
    );
  }
}
