/*
 * Sends an added or edited method to a specialty account and navigates on once the request has
 * succeeded. The caller chooses the mode and the next action; the account comes from the screen's
 * own parameters.
 */
import type { NavigableComponent } from "../../../app/base/NavigableComponent";
import { formatExpirationDate } from "../../../app/shared/paymentMethods";
import type { ProfileActions, SpecialtyPaymentActions } from "../../../navigation/actions";
import { UPDATE_SPECIALTY_ACCOUNT } from "../../../network/endpoints";
import type { PaymentMethod, TransactionMode } from "../../../types";
import { isCard } from "../methods/methodTexts";

/** Saves a form's method to the account named by the screen's parameter `specialtyMemberUid`, then moves on. */
export async function saveSpecialtyMethod(
  screen: NavigableComponent,
  method: PaymentMethod,
  transactionMode: TransactionMode,
  nextAction: ProfileActions.SPECIALTY_PAYMENT_METHOD_PRESSED | SpecialtyPaymentActions.SAVE_PRESSED,
) {
  const { specialtyMemberUid: memberUid } =
    screen.getNavigationParams<SpecialtyPaymentActions.ADD_PAYMENT_METHOD_PRESSED>();
  // Only cards have their expiry reformatted, into an empty string if there is no result. A bank
  // account is sent as it is.
  const paymentMethod = isCard(method)
    ? { ...method, expirationDate: formatExpirationDate(method.expirationDate, true) ?? "" }
    : method;
  // A rejected request skips the navigation below and reaches the caller.
  await screen.execute(UPDATE_SPECIALTY_ACCOUNT, { payload: { memberUid, paymentMethod, transactionMode } });
  screen.navigate(nextAction, { specialtyMemberUid: memberUid });
}
