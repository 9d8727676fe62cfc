import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { SpecialtyPaymentNavigator } from "./SpecialtyPaymentNavigator";
import { orders } from "./screens/orders";
import { payments } from "./screens/payments";

/** Paying the pharmacy inside the app. */
export const MakePaymentNavigator = (context: AppContextInterface) =>
  createStack({
    first: "MakePayment",
    routes: {
      AutomaticPaymentsDisabled: payments.AutomaticPaymentsDisabled,
      AutomaticPaymentsEnabledSpecialty: payments.AutomaticPaymentsEnabledSpecialty,
      ChangePharmacyPaymentMethod: payments.MedicaidPaymentMethod,
      EditPharmacyPaymentMethod: given(payments.EditPaymentMethod, ({ editablePaymentMethod }) => ({
        editablePaymentMethod,
      })),
      MakePayment: payments.MakePayment,
      OrderDetails: orders.OrderDetails,
      PayNow: payments.PayNow,
      PaymentConfirmation: payments.PaymentConfirmation,
      PaymentHistory: payments.PaymentHistory,
      PaymentSpecialtyConfirmation: payments.PaymentSpecialtyConfirmation,
      SetUpAutomaticPayments: payments.SetUpAutomaticPayments,
      SpecialtyPayNow: payments.SpecialtyPayNow,
      SpecialtyPayNowMultipleMembers: payments.SpecialtyPayNowMultipleMembers,
      SpecialtyPaymentNavigator: SpecialtyPaymentNavigator(),
    },
    header: (header) => titleHeader(header, { showEmptyCart: true }),
    titles: ({ name }) => {
      const texts = context.labels.pharmacy.makePayment.navigator;
      return {
        [name]: texts.accountBalance,
        ChangePharmacyPaymentMethod: texts.paymentMethods,
        EditPharmacyPaymentMethod: texts.paymentMethods,
        OrderDetails: texts.orderDetails,
        PaymentConfirmation: texts.paymentConfirmation,
        PaymentHistory: texts.paymentHistory,
        PaymentSpecialtyConfirmation: texts.paymentConfirmation,
      };
    },
  });
