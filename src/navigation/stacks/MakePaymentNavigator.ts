/*
 * Builds the stack for paying the pharmacy, which opens on MakePayment. The caller's `routes` are
 * spread last, so an entry with a known name replaces the page here and a new name adds one.
 * Titles are looked up by route name, with the account balance as the general title. The page for
 * editing a payment method receives that method from the parameters of the action that opens it.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { PaymentActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import type { Navigator } from "../tree/Navigator";
import { given } from "./given";
import { titleHeader } from "./headers";
import { SpecialtyPaymentNavigator } from "./SpecialtyPaymentNavigator";
import { billPay } from "./screens/billPay";
import { payments } from "./screens/payments";

/** Paying the pharmacy inside the app. `routes` adds screens or replaces some. */
export const MakePaymentNavigator = (context: AppContextInterface, routes?: Navigator["routes"]) =>
  createStack({
    first: "MakePayment",
    routes: {
      AutomaticPaymentsDisabled: billPay.AutomaticPaymentsDisabled,
      AutomaticPaymentsEnabledSpecialty: billPay.AutomaticPaymentsEnabledSpecialty,
      ChangePharmacyPaymentMethod: payments.MedicaidPaymentMethod,
      EditPharmacyPaymentMethod: given<PaymentActions.PHARMACY_CREDIT_CARD_EDIT_PRESSED>(
        payments.EditPaymentMethod,
        ({ editablePaymentMethod }) => ({ editablePaymentMethod }),
      ),
      MakePayment: billPay.MedicaidMakePayment,
      ManageAutoSpecialty: billPay.ManageAutoSpecialty,
      OrderDetails: billPay.OrderDetails,
      PayNow: billPay.MedicaidPayNow,
      PaymentConfirmation: billPay.MedicaidPaymentConfirmation,
      PaymentHistory: billPay.PaymentHistory,
      PaymentSpecialtyConfirmation: billPay.PaymentSpecialtyConfirmation,
      SetUpAutomaticPayments: billPay.SetUpAutomaticPayments,
      SpecialtyPayNow: billPay.SpecialtyPayNow,
      SpecialtyPayNowMultipleMembers: billPay.SpecialtyPayNowMultipleMembers,
      SpecialtyPaymentNavigator: SpecialtyPaymentNavigator(),
      ...routes,
    },
    // A swipe would uncover the form that has just been sent.
    withoutSwipe: [
      "AutomaticPaymentsDisabled",
      "AutomaticPaymentsEnabledSpecialty",
      "PaymentConfirmation",
      "PaymentSpecialtyConfirmation",
    ],
    // Every page of this stack passes the same option, so the cart shows in the header even when
    // it is empty.
    header: (header) => titleHeader(header, { showEmptyCart: true }),
    // The computed key comes first, so that a later entry of the same name overrides it: PayNow is
    // titled with the account balance, OrderDetails with its own text. A page added through
    // `routes` gets the balance title too, unless its name is listed here, as
    // AddPharmacyPaymentMethod is.
    titles: ({ name }) => {
      const texts = context.labels.pharmacy.makePayment.navigator;
      return {
        [name]: texts.accountBalance,
        AddPharmacyPaymentMethod: texts.paymentMethods,
        ChangePharmacyPaymentMethod: texts.paymentMethods,
        EditPharmacyPaymentMethod: texts.paymentMethods,
        OrderDetails: texts.orderDetails,
        PaymentConfirmation: texts.paymentConfirmation,
        PaymentHistory: texts.paymentHistory,
        PaymentSpecialtyConfirmation: texts.paymentConfirmation,
      };
    },
  });
