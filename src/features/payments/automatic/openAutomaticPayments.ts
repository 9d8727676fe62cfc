/*
 * Routes a specialty account to the settings or to the enrollment form, depending on whether it
 * has an enrolled payment method.
 */
import type { NavigableComponent } from "../../../app/base/NavigableComponent";
import { PaymentActions } from "../../../navigation/actions";
import type { AccountInfo } from "../../../types";
import { getEnrolledPaymentMethod } from "../billPay/shared/accountFacts";

/** Opens the settings of an account that is enrolled, and the enrollment form for any other. */
export function openAutomaticPayments(
  screen: Pick<NavigableComponent, "appStateActions" | "navigate">,
  account: AccountInfo,
) {
  const enrolledPaymentMethod = getEnrolledPaymentMethod(account);
  // Stored before either navigation, so the selection is already made when the next screen opens.
  screen.appStateActions.payAccountBalance.setSelectedSpecialtyAccount(account);
  if (enrolledPaymentMethod) {
    // The settings work from these objects themselves, whereas the enrollment form is given just
    // the member's id.
    const params = { enrolledPaymentMethod, selectedSpecialtyAccount: account };
    screen.navigate(PaymentActions.SET_UP_AUTOMATIC_PAYMENTS_PRESSED, params);
  } else {
    screen.navigate(PaymentActions.MANAGE_AUTO_SPECIALTY_PRESSED, { selectedMemberUid: account.memberUid });
  }
}
