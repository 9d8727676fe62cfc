/*
 * Opens the list of payment methods as a picker and connects it to the add and edit pages. One
 * component serves two routes: as Picker it gets radio buttons and a save callback, and as
 * ChangePaymentMethods it gets no props. Saving stores the chosen method in the app's state and
 * then navigates with an action.
 */
import { ChangePaymentMethods } from "../../features/payments/methods/picker/ChangePaymentMethods";
import { PaymentActions } from "../../navigation/actions";
import { given } from "../../navigation/stacks/given";
import { titleHeader } from "../../navigation/stacks/headers";
import { payments } from "../../navigation/stacks/screens/payments";
import { createStack } from "../../navigation/tree/createNavigators";
import type { PaymentMethod } from "../../types";
import type { Flow } from "./Flow";

/** The payment-method picker with its add and edit pages. Save leads to the same list without radio buttons. */
export const paymentPicker = (): Flow => ({
  createStack: (context) => {
    // The choice is stored before the action is raised, so the next page can read it. If storing
    // fails, the await throws and no navigation follows.
    const onPressSaveButton = async (method: PaymentMethod) => {
      await context.appStateActions.payments.setSelectedPaymentMethod(method);
      await context.getNavigationHandler().navigate({ navigationAction: PaymentActions.SAVE_PRESSED });
    };
    return createStack({
      first: "Picker",
      routes: {
        AddPaymentMethod: payments.AddPaymentMethod,
        ChangePaymentMethods: () => ChangePaymentMethods,
        EditPaymentMethod: given<PaymentActions.CREDIT_CARD_EDIT_PRESSED>(
          payments.EditPaymentMethod,
          ({ editablePaymentMethod }) => ({ editablePaymentMethod }),
        ),
        Picker: given(
          () => ChangePaymentMethods,
          () => ({ hasRadioButtons: true, onPressSaveButton }),
        ),
      },
      header: (header, { route }) => titleHeader(header, { isBackButtonVisible: route.name !== "Picker" }),
      // The four pages share one title, which is read from the labels each time titles are asked
      // for.
      titles: () => {
        const title = context.labels.pharmacy.navigation.pharmacyPaymentsTitle;
        return { AddPaymentMethod: title, ChangePaymentMethods: title, EditPaymentMethod: title, Picker: title };
      },
    });
  },
  routesByAction: {
    [PaymentActions.ADD_PAYMENT_METHOD_PRESSED]: "AddPaymentMethod",
    [PaymentActions.CREDIT_CARD_EDIT_PRESSED]: "EditPaymentMethod",
  },
});
