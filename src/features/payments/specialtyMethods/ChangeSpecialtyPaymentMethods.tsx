/*
 * Lets the member pick a specialty payment method from the account of one household member. The
 * screen builds a wallet whose load fetches all accounts, keeps them in the state and returns the
 * methods of one of them; the shared picker works with that wallet. Switching the member replaces
 * the wallet, and saving stores the choice in two parts of the app state before going back.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { SpecialtyPaymentActions } from "../../../navigation/actions";
import { GET_SPECIALTY_ACCOUNTS } from "../../../network/endpoints";
import type { AccountInfo, PaymentMethod } from "../../../types";
import { ChangePaymentMethods } from "../methods/picker/ChangePaymentMethods";
import type { Wallet } from "../methods/wallets";
import { specialtyWallet } from "./specialtyWallet";

interface State {
  accounts: AccountInfo[];
  /** Undefined for the household's first account. */
  memberUid?: string;
  wallet: Wallet;
}

/**
 * Picks the method of a specialty payment. Opened for one account (the parameter `selectedSpecialtyAccount`) it stays
 * with that; otherwise the member can switch between the household's accounts.
 */
export class ChangeSpecialtyPaymentMethods extends NavigableComponent<object, State> {
  /**
   * Has to stand above the state, whose initial value reads it: class fields are set in the order
   * they are written.
   */
  private readonly givenUid =
    this.getNavigationParams<SpecialtyPaymentActions.CHANGE_SPECIALTY_PAYMENT_METHOD_PRESSED>().selectedSpecialtyAccount
      ?.memberUid;
  state: State = { accounts: [], memberUid: this.givenUid, wallet: this.createWallet(this.givenUid) };

  /**
   * The uid is fixed when the wallet is created, so another member needs a new wallet. Creating
   * one loads nothing until load is called.
   */
  private createWallet(memberUid?: string): Wallet {
    const load = async () => {
      const accounts = await this.execute(GET_SPECIALTY_ACCOUNTS);
      // Render needs all the accounts to offer the switch, not just the methods returned below.
      this.setState({ accounts });
      // Without a uid the first account is used. A uid that matches no account, like an empty
      // household, gives an empty list.
      const account = memberUid ? accounts.find((item) => item.memberUid === memberUid) : accounts.at(0);
      return account?.paymentMethods ?? [];
    };
    return { ...specialtyWallet, load };
  }

  private onChangeMember = (memberUid: string) => this.setState({ memberUid, wallet: this.createWallet(memberUid) });

  private onPressSaveButton = async (method: PaymentMethod) => {
    const { payAccountBalance, payments } = this.appStateActions;
    // Goes back only after both updates are done; if one rejects, the screen stays open.
    await Promise.all([
      payments.setSelectedSpecialtyPaymentMethod(method),
      payAccountBalance.setSelectedSpecialtyPaymentMethod(method),
    ]);
    this.navigateBack();
  };

  render() {
    // Falls back to the first account just as load does, so the forms get the uid of the account
    // whose methods are listed.
    const { accounts, memberUid = accounts.at(0)?.memberUid, wallet } = this.state;
    const canSwitch = !this.givenUid && accounts.length > 1;
    return (
      <ChangePaymentMethods
        addPaymentRouteName={SpecialtyPaymentActions.ADD_PAYMENT_METHOD_PRESSED}
        editBankAccountRouteName={SpecialtyPaymentActions.BANK_ACCOUNT_SPECIALTY_EDIT_PRESSED}
        editCreditCardRouteName={SpecialtyPaymentActions.CREDIT_CARD_SPECIALTY_EDIT_PRESSED}
        formParams={{ specialtyMemberUid: memberUid }}
        hasRadioButtons
        memberSelection={
          canSwitch ? { accounts, onChange: this.onChangeMember, selectedMemberUid: memberUid } : undefined
        }
        onPressSaveButton={this.onPressSaveButton}
        onSaveRoute={SpecialtyPaymentActions.SAVE_PRESSED}
        saveButtonText={this.labels.pharmacy.changeSpecialtyPaymentMethods.saveButtonText}
        wallet={wallet}
      />
    );
  }
}
