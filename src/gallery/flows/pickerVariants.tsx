/*
 * Starts on a page with two cards, one for the payment method of the order and one for the
 * specialty method, and each card's action leads to its own picker. The first picker and its forms
 * are routes of this stack, while the specialty pages sit in a nested navigator and are reached
 * through the mapping shared with billPay. The cards read the chosen methods from the app's state,
 * so a choice made in a picker needs no parameter on the way back.
 */
import { View } from "react-native";
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { FormPage } from "../../features/common/forms/FormPage";
import { PaymentCard } from "../../features/common/orderCards/PaymentCard";
import { ChangeReviewOrderPaymentMethod } from "../../features/payments/methods/picker/ChangeReviewOrderPaymentMethod";
import { ReviewOrderActions, SpecialtyPaymentActions } from "../../navigation/actions";
import { given } from "../../navigation/stacks/given";
import { titleHeader } from "../../navigation/stacks/headers";
import { SpecialtyPaymentNavigator } from "../../navigation/stacks/SpecialtyPaymentNavigator";
import { payments } from "../../navigation/stacks/screens/payments";
import { createStack } from "../../navigation/tree/createNavigators";
import { H2 } from "../../ui";
import { specialtyRoutesByAction } from "./billPay";
import type { Flow } from "./Flow";

/**
 * Takes the place of the order review as the page that opens the pickers and shows their results.
 */
class ChosenMethods extends NavigableComponent {
  render() {
    // The two methods live in different places: the pharmacy one belongs to the cart, and the
    // specialty one is kept directly in the app's state.
    const { prescriptionCart, selectedSpecialtyPaymentMethod } = this.appState;
    const { changePaymentMethods, changeSpecialtyPaymentMethods } = this.labels.pharmacy;
    return (
      <FormPage>
        <View style={{ rowGap: 16 }}>
          <H2>{changePaymentMethods.titles.pbm}</H2>
          <PaymentCard
            arePaymentsPresent
            isDefaultNecessary={false}
            onActionPress={() => this.navigate(ReviewOrderActions.CHANGE_PAYMENT_OPTION_PRESSED)}
            paymentMethod={prescriptionCart.pharmacy.paymentMethod}
          />
          <H2>{changeSpecialtyPaymentMethods.pageTitle}</H2>
          <PaymentCard
            arePaymentsPresent
            isDefaultNecessary={false}
            isSpecialty
            onActionPress={() => this.navigate(SpecialtyPaymentActions.CHANGE_SPECIALTY_PAYMENT_METHOD_PRESSED)}
            paymentMethod={selectedSpecialtyPaymentMethod}
          />
        </View>
      </FormPage>
    );
  }
}

/** The picker of an order's payment method, and the specialty picker with its list of the household's members. */
export const pickerVariants = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "ReviewOrder",
      routes: {
        AddReviewOrderPaymentMethod: payments.AddPaymentMethod,
        // The route names with ReviewOrder in them belong to the order's picker. Editing passes
        // the chosen method on as editablePaymentMethod, the name that both the action's parameter
        // and the form's prop use.
        ChangeReviewOrderPaymentMethod: () => ChangeReviewOrderPaymentMethod,
        EditReviewOrderPaymentMethod: given<ReviewOrderActions.EDIT_CREDIT_CARD_PAYMENT_OPTION_PRESSED>(
          payments.EditPaymentMethod,
          ({ editablePaymentMethod }) => ({ editablePaymentMethod }),
        ),
        ReviewOrder: () => ChosenMethods,
        SpecialtyPaymentNavigator: SpecialtyPaymentNavigator(),
      },
      header: (header, { route }) => titleHeader(header, { isBackButtonVisible: route.name !== "ReviewOrder" }),
      // The key is the name of the current route, so one entry covers each page of this stack, and
      // a new route gets the same title without a change here.
      titles: ({ name }) => ({ [name]: context.labels.pharmacy.navigation.pharmacyPaymentsTitle }),
    }),
  routesByAction: specialtyRoutesByAction,
});
