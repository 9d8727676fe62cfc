import type { AppState } from "../AppState";
import { replace, replaceIn } from "./Reducer";

/** A balance comes as decimal text; a member without an account may have none. */
const readBalance = (balance?: string | null) => Number.parseFloat(balance ?? "0.00");

export const PayAccountBalanceReducers = {
  setAmountDue: replaceIn("payAccountBalanceCart", "amountDue"),
  setPaymentAmount: replaceIn("payAccountBalanceCart", "paymentAmount"),
  setPbmAccountBalance: (_state: AppState, balance?: string | null) => ({ pbmAccountBalance: readBalance(balance) }),
  setPbmAccounts: replace("pbmAccounts"),
  setSelectedPbmPaymentMethod: replaceIn("payAccountBalanceCart", "selectedPbmPaymentMethod"),
  setSelectedSpecialtyAccount: replaceIn("payAccountBalanceCart", "selectedSpecialtyAccount"),
  setSelectedSpecialtyPaymentMethod: replaceIn("payAccountBalanceCart", "selectedSpecialtyPaymentMethod"),
  setSpecialtyAccountBalance: (_state: AppState, balance?: string | null) => ({
    specialtyAccountBalance: readBalance(balance),
  }),
  setSpecialtyAccounts: replace("specialtyAccounts"),
  setTotalAccountBalance: replace("totalAccountBalance"),
  setUnansweredAccounts: replaceIn("payAccountBalanceCart", "unansweredAccounts"),
};
