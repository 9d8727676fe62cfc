/*
 * Builds the prescriptions stack, which opens on two tabs and leads on to the cart and to
 * checkout. The tabs are a navigator nested as one route, so both share the stack's header and
 * title, while PrescriptionsTabBar switches between them.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { PrescriptionsTabBar } from "../tabBar/PrescriptionsTabBar";
import { createStack } from "../tree/createNavigators";
import { createTabs } from "../tree/createTabs";
import { titleHeader } from "./headers";
import { ReviewOrderNavigator } from "./ReviewOrderNavigator";
import { prescriptions } from "./screens/prescriptions";

/** Prescriptions that can be ordered in the app, and those of other pharmacies. */
const prescriptionsTabs = () =>
  createTabs({
    first: "ActionablePrescriptions",
    routes: {
      ActionablePrescriptions: prescriptions.MedicaidActionablePrescriptions,
      NonActionablePrescriptions: prescriptions.MedicaidNonActionablePrescriptions,
    },
    // The props of the tab navigator are passed on whole, so the bar works on the navigator's own
    // state.
    tabBar: (props) => <PrescriptionsTabBar {...props} />,
    options: { tabBarPosition: "top" },
  });

export const PrescriptionsNavigator = (context: AppContextInterface) =>
  createStack({
    first: "PrescriptionsTabsNavigator",
    routes: {
      PrescriptionsCartLandingPage: prescriptions.PrescriptionsCartLandingPage,
      PrescriptionsTabsNavigator: prescriptionsTabs(),
      ReviewOrder: ReviewOrderNavigator(context),
    },
    header: (header) => titleHeader(header, { showEmptyCart: true }),
    // ReviewOrder has no title here, as the checkout stack names its own pages.
    titles: () => ({
      PrescriptionsCartLandingPage: context.labels.header.cart,
      PrescriptionsTabsNavigator: context.labels.pharmacy.prescriptions.navigator.prescriptions,
    }),
  });
