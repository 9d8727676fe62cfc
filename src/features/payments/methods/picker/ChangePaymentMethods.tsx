/*
 * Keeps the list, the selection and the load result for ChangePaymentMethodView, which does the
 * drawing. The list is loaded when the screen gets focus, on retry and after a change of wallet;
 * returning from an add or edit page thus brings fresh data. Each load also decides the selection
 * anew by comparing the new list with the one still in state. Save hands the selection to the host
 * and stores nothing itself.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { reportBug } from "../../../../app/shared/reportBug";
import { type ActionWith, PaymentActions, type SpecialtyPaymentActions } from "../../../../navigation/actions";
import type { PaymentMethod } from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { loadPbmPhoneNumber } from "../../../common/prescriptions/loadPbmPhoneNumber";
import { getPharmacyHelpNumber } from "../../../common/prescriptions/pharmacyHelpNumber";
import { isCard } from "../methodTexts";
import { findSavedMethod, isUsable } from "../selection";
import { pharmacyWallet, selectPreferredMethod, type Wallet } from "../wallets";
import { ChangePaymentMethodView, type HostProps } from "./ChangePaymentMethodView";

type FormAction = ActionWith<{ onSaveRoute: unknown }>;
type EditAction = ActionWith<{ editablePaymentMethod: PaymentMethod }>;

interface Props extends HostProps {
  addPaymentRouteName?: FormAction;
  /**
   * Holds only until the first list arrives, when load sets the selection afresh.
   */
  defaultSelectedPaymentMethod?: PaymentMethod;
  /** Only specialty bank accounts can be edited. */
  editBankAccountRouteName?: EditAction;
  editCreditCardRouteName?: EditAction;
  /** Go to the add and edit pages with their other parameters. */
  formParams?: { specialtyMemberUid?: string };
  /** The host stores the choice and leaves. A second press does nothing until its promise has settled. */
  onPressSaveButton?: (method: PaymentMethod) => unknown;
  onSaveRoute?: SpecialtyPaymentActions.SAVE_PRESSED;
  /** That of home delivery unless given. Another one is loaded at once, so keep its identity between renders. */
  wallet?: Wallet;
}

interface State {
  hasLoadFailed: boolean;
  paymentMethods?: PaymentMethod[];
  pbmPhoneNumber?: string;
  selectedPaymentMethod?: PaymentMethod;
}

/** Lets the member pick one of their methods for a host screen. Adding and editing happen on pages of their own. */
export class ChangePaymentMethods extends NavigableComponent<Props, State> {
  state: State = { hasLoadFailed: false, selectedPaymentMethod: this.props.defaultSelectedPaymentMethod };
  /**
   * Remembered when an edit page opens, so that the next load can find this method again in the
   * new list.
   */
  private editedMethod?: PaymentMethod;

  private get wallet() {
    return this.props.wallet ?? pharmacyWallet;
  }

  /**
   * Fetches only the phone number; the methods are left to ScreenFocus in render.
   */
  componentDidMount() {
    loadPbmPhoneNumber(this, (pbmPhoneNumber) => this.setState({ pbmPhoneNumber }));
  }

  componentDidUpdate({ wallet }: Props) {
    if (wallet === this.props.wallet) return;
    // The old list has to go before the new wallet loads. Otherwise load would compare two
    // members' lists and take the second member's methods for newly added ones. Passing load as
    // the callback makes it run after the state is cleared.
    this.setState({ hasLoadFailed: false, paymentMethods: undefined, selectedPaymentMethod: undefined }, this.load);
  }

  private load = async () => {
    const { wallet } = this;
    const paymentMethods = await wallet.load(this).catch(reportBug);
    // The wallet may have changed while the request ran. A late answer for the earlier one is
    // dropped, so it can't replace the current member's list.
    if (wallet !== this.wallet) return;
    // A list from an earlier load stays in state and on show.
    if (!paymentMethods) return this.setState({ hasLoadFailed: true });
    // Must run before the setState below, as it needs the previous list. A method just added or
    // edited goes before the preferred one.
    const saved = findSavedMethod(this.state.paymentMethods, paymentMethods, this.editedMethod);
    const method = saved ?? selectPreferredMethod(this, wallet, paymentMethods);
    // An unusable method leaves nothing selected instead of passing the choice to another: after
    // adding a card that expired in 05/2020, no radio is marked and Save is disabled.
    this.setState({ paymentMethods, selectedPaymentMethod: isUsable(method) ? method : undefined });
  };

  private openForm(action: FormAction | undefined, params?: { editablePaymentMethod: PaymentMethod }) {
    const { formParams, onSaveRoute } = this.props;
    // Without an action nothing happens, as for a bank account whose host gave no edit route.
    // onSaveRoute comes last and so overrides one in formParams.
    if (action) this.navigate(action, { ...formParams, ...params, onSaveRoute });
  }

  private onPressAdd = () => this.openForm(this.props.addPaymentRouteName ?? PaymentActions.ADD_PAYMENT_METHOD_PRESSED);

  private onPressEdit = (method: PaymentMethod) => {
    const { editBankAccountRouteName, editCreditCardRouteName = PaymentActions.CREDIT_CARD_EDIT_PRESSED } = this.props;
    this.editedMethod = method;
    this.openForm(isCard(method) ? editCreditCardRouteName : editBankAccountRouteName, {
      editablePaymentMethod: method,
    });
  };

  private onSelect = (method: PaymentMethod) => {
    if (isUsable(method)) this.setState({ selectedPaymentMethod: method });
  };

  private onPressSave = this.guarded(async () => {
    const { selectedPaymentMethod } = this.state;
    // The await keeps the guard closed until the host is done; without it a second press could get
    // through while the choice is still being stored.
    if (selectedPaymentMethod) await this.props.onPressSaveButton?.(selectedPaymentMethod);
  });

  render() {
    const { hasRadioButtons, memberSelection, saveButtonText, subHeaderLabel } = this.props;
    const { hasLoadFailed, paymentMethods, pbmPhoneNumber, selectedPaymentMethod } = this.state;
    return (
      <>
        <ScreenFocus onFocus={this.load} />
        <ChangePaymentMethodView
          hasLoadFailed={hasLoadFailed}
          hasRadioButtons={hasRadioButtons}
          helpNumber={getPharmacyHelpNumber(this, pbmPhoneNumber)}
          isSpecialty={this.wallet.isSpecialty}
          memberSelection={memberSelection}
          onPressAdd={this.onPressAdd}
          onPressEdit={this.onPressEdit}
          onPressRetry={this.load}
          onPressSave={this.onPressSave}
          onSelect={this.onSelect}
          paymentMethods={paymentMethods}
          saveButtonText={saveButtonText}
          selectedMethod={selectedPaymentMethod}
          subHeaderLabel={subHeaderLabel}
        />
      </>
    );
  }
}
