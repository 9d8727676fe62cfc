/*
 * Changes the `billPay` branch of the state.
 */
import type { PaymentMethod } from "../../../types";
import type { AppState } from "../AppState";
import { replaceIn } from "./Reducer";

export const BillPayReducers = {
  // Adds to the list rather than replacing it; `concat` takes one method or several and doesn't
  // remove duplicates.
  setTempPaymentMethods: ({ billPay }: AppState, paymentMethods: PaymentMethod | PaymentMethod[]) => ({
    billPay: { ...billPay, tempPaymentMethods: billPay.tempPaymentMethods.concat(paymentMethods) },
  }),
  setCanceledPayment: replaceIn("billPay", "canceledPayments"),
};
