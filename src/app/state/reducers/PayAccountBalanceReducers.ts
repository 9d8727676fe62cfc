/*
 * Stores balances and accounts at the top of the state, and the choices for a payment under
 * `payAccountBalanceCart`. The total is stored as given: setting either single balance does not
 * recompute it.
 */
import { toAmount } from "../../shared/texts";
import type { AppState } from "../AppState";
import { replace, replaceIn } from "./Reducer";

export const PayAccountBalanceReducers = {
  setAmountDue: replaceIn("payAccountBalanceCart", "amountDue"),
  setPaymentAmount: replaceIn("payAccountBalanceCart", "paymentAmount"),
  // The balance comes as text, null or nothing, and `toAmount` converts it before it is stored, as
  // for the specialty balance.
  setPbmAccountBalance: (_state: AppState, balance?: string | null) => ({ pbmAccountBalance: toAmount(balance) }),
  setPbmAccounts: replace("pbmAccounts"),
  setSelectedPbmPaymentMethod: replaceIn("payAccountBalanceCart", "selectedPbmPaymentMethod"),
  setSelectedSpecialtyAccount: replaceIn("payAccountBalanceCart", "selectedSpecialtyAccount"),
  setSelectedSpecialtyPaymentMethod: replaceIn("payAccountBalanceCart", "selectedSpecialtyPaymentMethod"),
  setSpecialtyAccountBalance: (_state: AppState, balance?: string | null) => ({
    specialtyAccountBalance: toAmount(balance),
  }),
  setSpecialtyAccounts: replace("specialtyAccounts"),
  setTotalAccountBalance: replace("totalAccountBalance"),
  setUnansweredAccounts: replaceIn("payAccountBalanceCart", "unansweredAccounts"),
};
