import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PaymentActions } from "../../../../navigation/actions";
import type { AccountInfo } from "../../../../types";
import { loadSpecialtyAccounts } from "./balances";

interface State {
  /** Undefined until the balances after the change have arrived. */
  accounts?: AccountInfo[];
}

/** A screen that confirms a payment or a change to automatic payments. Render `<ScreenFocus onFocus={this.load} />`. */
export abstract class OutcomeScreen extends NavigableComponent<object, State> {
  state: State = {};

  /** Back leads to the balances: the form beneath has been sent, and must not invite a second payment. */
  componentDidMount() {
    this.setNavigationParams({ onPressBack: () => this.navigate(PaymentActions.PAY_NOW_CANCEL_PRESSED) });
  }

  protected load = () =>
    loadSpecialtyAccounts(this).then(
      ({ accounts }) => this.setState({ accounts }),
      () => {}, // What was done is confirmed all the same.
    );

  protected onPressReturnToHome = () => this.navigate(PaymentActions.GO_HOME_PRESSED);

  protected onPressMembers = () => this.navigate(PaymentActions.SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED);

  protected onPressPayMember = ({ memberUid }: AccountInfo) =>
    this.navigate(PaymentActions.SPECIALTY_PAY_NOW_PRESSED, { selectedMemberUid: memberUid });
}
