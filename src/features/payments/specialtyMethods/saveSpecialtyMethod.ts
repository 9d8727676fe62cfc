import type { NavigableComponent } from "../../../app/base/NavigableComponent";
import { formatExpirationDate } from "../../../app/shared/paymentMethods";
import type { NavigationActionName } from "../../../navigation/actions";
import { UPDATE_SPECIALTY_ACCOUNT } from "../../../network/endpoints";
import type { PaymentMethod, TransactionMode } from "../../../types";
import { isCard } from "../methods/methodTexts";

/** Saves a form's method to the account named by the screen's parameter `specialtyMemberUid`, then moves on. */
export async function saveSpecialtyMethod(
  screen: NavigableComponent,
  method: PaymentMethod,
  transactionMode: TransactionMode,
  nextAction: NavigationActionName,
) {
  const memberUid = screen.getNavigationParams<string>("specialtyMemberUid");
  const paymentMethod = isCard(method)
    ? { ...method, expirationDate: formatExpirationDate(method.expirationDate, true) ?? "" }
    : method;
  await screen.execute(UPDATE_SPECIALTY_ACCOUNT, { payload: { memberUid, paymentMethod, transactionMode } });
  screen.navigate(nextAction, { specialtyMemberUid: memberUid });
}
