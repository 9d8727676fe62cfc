import type { BaseComponent } from "../../../../app/base/BaseComponent";
import { toAmount } from "../../../../app/shared/texts";
import { GET_ACCOUNT_BALANCE, GET_SPECIALTY_ACCOUNTS } from "../../../../network/endpoints";
import type { AccountBalance, AccountInfo } from "../../../../types";

type Screen = Pick<BaseComponent, "appStateActions" | "execute">;

/** Also writes both totals into the app state. The specialty total is the sum of the members' balances. */
export async function loadBalances(screen: Screen) {
  const balance = await screen.execute(GET_ACCOUNT_BALANCE);
  const specialtyTotal = balance.specialtyAccounts.reduce((sum, account) => sum + toAmount(account.accountBalance), 0);
  const { setPbmAccountBalance, setSpecialtyAccountBalance } = screen.appStateActions.payAccountBalance;
  setPbmAccountBalance(balance.totalPbmBalance);
  setSpecialtyAccountBalance(specialtyTotal.toFixed(2));
  return balance;
}

/** Only the balance record tells whether a member's payment is pending, and whether a debit needs authorization. */
export const withPaymentInfo = (accounts: AccountInfo[], balance?: AccountBalance): AccountInfo[] =>
  accounts.map((account) => {
    const record = balance?.specialtyAccounts.find(({ accountId }) => accountId === account.memberUid);
    return {
      ...account,
      accountBalance: account.accountBalance ?? record?.accountBalance,
      accountBalancePaymentInfo: record?.accountBalancePaymentInfo,
    };
  });

export async function loadSpecialtyAccounts(screen: Screen) {
  const [balance, listed] = await Promise.all([loadBalances(screen), screen.execute(GET_SPECIALTY_ACCOUNTS)]);
  const accounts = withPaymentInfo(listed, balance);
  screen.appStateActions.payAccountBalance.setSpecialtyAccounts(accounts);
  return { accounts, balance };
}
