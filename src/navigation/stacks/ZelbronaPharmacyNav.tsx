/*
 * Builds the stack for everything about the pharmacy, from its landing page to orders, claims,
 * prescriptions and payment. Orders, claims, prescriptions and the payment page are stacks nested
 * as single routes, each with its own first page. The filter and sort pages take their title from
 * the parameters of the action that opened them, if it gave one.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { BrandedHeader } from "../../ui/brandedHeader";
import type { PharmacyLandingPageActions, PrescriptionsActions, ScreenParams } from "../actions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { OrdersNavigator } from "./OrdersNavigator";
import { PharmacyClaimsNav } from "./PharmacyClaimsNav";
import { PrescriptionsNavigator } from "./PrescriptionsNavigator";
import { help } from "./screens/help";
import { prescriptions } from "./screens/prescriptions";
import { webPage } from "./webPages";

/** The account balance is paid on a web page. */
const paymentPage = () =>
  createStack({
    first: "makePayment",
    routes: {
      makePayment: given<PharmacyLandingPageActions.ACCOUNT_BALANCE_PRESSED>(help.InAppBrowser, ({ url = "" }) => ({
        url,
      })),
    },
  });

/** The Pharmacy tab. */
export const ZelbronaPharmacyNav = (context: AppContextInterface) =>
  createStack({
    first: "PharmacyLandingPage",
    routes: {
      FindAPharmacy: webPage,
      MakePayment: paymentPage(),
      MedicaidFilters: prescriptions.NavFilters,
      MedicaidSorters: prescriptions.NavSorters,
      OrdersNavigator: OrdersNavigator(context),
      PharmacyClaimsNav: PharmacyClaimsNav(context),
      PharmacyLandingPage: prescriptions.ZelbronaPharmacyLandingPage,
      PrescriptionsNavigator: PrescriptionsNavigator(context),
    },
    // There are three cases: the landing page has the branded header, FindAPharmacy yields false,
    // and any other route has a title header. Both headers are given showEmptyCart.
    header: (header, { route }) => {
      if (route.name === "PharmacyLandingPage") return <BrandedHeader showEmptyCart />;
      return route.name !== "FindAPharmacy" && titleHeader(header, { showEmptyCart: true });
    },
    titles: ({ params }) => {
      const { filterPrescriptions, sortPrescriptions } = context.labels.pharmacy.navigator;
      // A route opened without parameters has params undefined, and taking headerTitle from that
      // would throw, hence the empty object.
      const { headerTitle } = (params ?? {}) as ScreenParams<PrescriptionsActions.FILTERS_PRESSED>;
      return {
        MedicaidFilters: headerTitle || filterPrescriptions,
        MedicaidSorters: headerTitle || sortPrescriptions,
      };
    },
  });
