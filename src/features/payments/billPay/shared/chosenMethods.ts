import type { BaseComponent } from "../../../../app/base/BaseComponent";
import { findSameMethod, getDefaultPaymentMethod } from "../../../../app/shared/paymentMethods";
import type { PaymentMethod } from "../../../../types";

type Screen = Pick<BaseComponent, "appStateActions">;

/** Always one of the account's own records, so a method that was chosen for another member is never charged. */
export const findMethodToCharge = (methods: PaymentMethod[], chosen: PaymentMethod | null) =>
  findSameMethod(methods, chosen) ?? getDefaultPaymentMethod(methods);

export function clearPbmPaymentMethod({ appStateActions }: Screen) {
  appStateActions.payAccountBalance.setSelectedPbmPaymentMethod(null);
  appStateActions.payments.setSelectedPaymentMethod(null);
}

export function clearSpecialtyPaymentMethod({ appStateActions }: Screen) {
  appStateActions.payments.setSelectedSpecialtyPaymentMethod(null);
  appStateActions.payAccountBalance.setSelectedSpecialtyPaymentMethod(null);
}
