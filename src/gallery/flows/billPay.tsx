/*
 * Puts the bill payment pages behind a small entrance page with one card. Pressing the card
 * navigates with an action, and the pages themselves come from MakePaymentNavigator as a nested
 * stack. Both flows share one builder: the plain one passes no routes, while the variant for one
 * member passes replacements and adds a step that adjusts the sample data.
 */
import { NavigableComponent } from "../../app/base/NavigableComponent";
import { FormPage } from "../../features/common/forms/FormPage";
import { LoadOnFocus } from "../../features/common/LoadOnFocus";
import { MakePaymentCard } from "../../features/payments/billPay/landing/MakePaymentCard";
import { loadSpecialtyAccounts } from "../../features/payments/billPay/shared/balances";
import { ChangePharmacyPaymentMethod } from "../../features/payments/methods/picker/ChangePharmacyPaymentMethod";
import { PaymentActions, PharmacyLandingPageActions, SpecialtyPaymentActions } from "../../navigation/actions";
import { given } from "../../navigation/stacks/given";
import { titleHeader } from "../../navigation/stacks/headers";
import { MakePaymentNavigator } from "../../navigation/stacks/MakePaymentNavigator";
import { billPay as screens } from "../../navigation/stacks/screens/billPay";
import { payments } from "../../navigation/stacks/screens/payments";
import { createStack } from "../../navigation/tree/createNavigators";
import type { Navigator } from "../../navigation/tree/Navigator";
import type { Flow } from "./Flow";

/**
 * Stands in front of the payment pages and supplies what the card needs. The card is a child
 * function of LoadOnFocus, with the specialty accounts as the load and the payments label as the
 * message for a failure.
 */
class Entrance extends NavigableComponent {
  render() {
    return (
      <LoadOnFocus load={() => loadSpecialtyAccounts(this)} message={this.labels.loadFailure.payments}>
        {() => (
          <FormPage>
            <MakePaymentCard onActionPress={() => this.navigate(PharmacyLandingPageActions.ACCOUNT_BALANCE_PRESSED)} />
          </FormPage>
        )}
      </LoadOnFocus>
    );
  }
}

/**
 * Exported because pickerVariants opens the same specialty pages. Bank accounts and credit cards
 * share one edit page, and saving leads back to the list of methods, so that list is the target of
 * two actions.
 */
export const specialtyRoutesByAction = {
  [SpecialtyPaymentActions.ADD_PAYMENT_METHOD_PRESSED]: "AddSpecialtyPaymentMethod",
  [SpecialtyPaymentActions.BANK_ACCOUNT_SPECIALTY_EDIT_PRESSED]: "EditSpecialtyPaymentMethod",
  [SpecialtyPaymentActions.CHANGE_SPECIALTY_PAYMENT_METHOD_PRESSED]: "ChangeSpecialtyPaymentMethods",
  [SpecialtyPaymentActions.CREDIT_CARD_SPECIALTY_EDIT_PRESSED]: "EditSpecialtyPaymentMethod",
  [SpecialtyPaymentActions.SAVE_PRESSED]: "ChangeSpecialtyPaymentMethods",
};

/**
 * The optional routes go unchanged to MakePaymentNavigator. The header and the title here concern
 * the Entrance page, and no title is given for MakePayment.
 */
const createFlow = (routes?: Navigator["routes"]): Flow => ({
  createStack: (context) =>
    createStack({
      first: "Entrance",
      routes: { Entrance: () => Entrance, MakePayment: MakePaymentNavigator(context, routes) },
      header: (header) => titleHeader(header, { isBackButtonVisible: false }),
      titles: () => ({ Entrance: context.labels.pharmacy.navigation.pharmacyPaymentsTitle }),
    }),
  routesByAction: {
    [PaymentActions.SET_UP_AUTOMATIC_PAYMENTS_PRESSED]: "SetUpAutomaticPayments",
    [PaymentActions.SPECIALTY_PAY_NOW_MULTIPLE_MEMBERS_PRESSED]: "SpecialtyPayNowMultipleMembers",
    ...specialtyRoutesByAction,
  },
});

/** Paying inside the app, for a household with three specialty accounts. */
export const billPay = (): Flow => createFlow();

/** The same for a single member, with the screens' options on and the picker in place of the list of methods. */
export const billPayOneMember = (): Flow => ({
  ...createFlow({
    AddPharmacyPaymentMethod: payments.AddPaymentMethod,
    // This key and the others in the object replace or extend the navigator's own routes, so their
    // spelling must match the route names that the payment pages navigate to.
    ChangePharmacyPaymentMethod: () => ChangePharmacyPaymentMethod,
    MakePayment: given(screens.MedicaidMakePayment, () => ({ hasOverview: true })),
    PayNow: given(screens.MedicaidPayNow, () => ({ hasHistoryLink: true })),
    SpecialtyPayNow: given(screens.SpecialtyPayNow, () => ({ offersAutomaticPayments: true })),
  }),
  // Expo writes EXPO_PUBLIC_ values into the bundle when it is built, which needs the variable
  // spelled out in full as it is here. The comparison is with the text "1", so a value such as
  // "true" leaves the step out. The mock module is imported inside the condition and is loaded
  // only when sample data is on.
  async prepare() {
    if (process.env.EXPO_PUBLIC_SAMPLE_DATA === "1") {
      (await import("../../mocks/answers/walkthrough/billPay")).keepOneSpecialtyMember("120.50");
    }
  },
});
