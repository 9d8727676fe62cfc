import type { AppState } from "../AppState";
import { replace } from "./Reducer";

/** Where a quick action of the home screen asks to go. */
export enum QuickActionRedirects {
  ID_CARD = "IdCard",
  RENEWAL_BENEFITS = "RenewalBenefits",
}

export const QuickActionAppStateActions = {
  setQuickActionRedirect: replace("quickActionRedirect"),
  clearQuickActionsData: (_state: AppState) => ({ quickActionRedirect: undefined }),
};
