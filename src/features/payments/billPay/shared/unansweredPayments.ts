import type { BaseComponent } from "../../../../app/base/BaseComponent";
import { errorCodeOf } from "../../../../app/shared/errorCodeOf";
import { PAYMENT_UNANSWERED } from "../../../../types";

type Screen = Pick<BaseComponent, "appState" | "appStateActions">;

const getUnanswered = ({ appState }: Screen) => appState.payAccountBalanceCart.unansweredAccounts ?? [];

/** The account's last payment got no response. Its form then warns, and reads the balance anew before it sends. */
export const isPaymentInDoubt = (screen: Screen, account = "") => getUnanswered(screen).includes(account);

/** Settles like `payment`. A refusal doesn't end a doubt about an earlier payment. */
export async function watchPayment(screen: Screen, payment: Promise<unknown>, account = "") {
  const { setUnansweredAccounts } = screen.appStateActions.payAccountBalance;
  const others = getUnanswered(screen).filter((other) => other !== account);
  try {
    await payment;
  } catch (failure) {
    if (errorCodeOf(failure) === PAYMENT_UNANSWERED) setUnansweredAccounts([...others, account]);
    throw failure;
  }
  setUnansweredAccounts(others);
}
