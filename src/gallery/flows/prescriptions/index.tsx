/*
 * Puts the two lists of prescriptions in tabs and joins them with the automatic refills and the
 * saving opportunities in one stack. The refills come as a nested stack, while the savings pages
 * are spread in as routes of this one, and both bring their tables of actions. The prescriptions
 * are loaded by prepare and again whenever a tab reports focus, so the lists show changes made on
 * the pages behind them.
 */
import type { ComponentType } from "react";
import type { MedicaidAppContext } from "../../../app/context/MedicaidAppContext";
import { ActionablePrescriptions } from "../../../features/prescriptions/list/general/ActionablePrescriptions";
import { NonActionablePrescriptions } from "../../../features/prescriptions/list/general/NonActionablePrescriptions";
import { isFirstPage, titleHeader } from "../../../navigation/stacks/headers";
import { PrescriptionsTabBar } from "../../../navigation/tabBar/PrescriptionsTabBar";
import { createStack } from "../../../navigation/tree/createNavigators";
import { createTabs } from "../../../navigation/tree/createTabs";
import { GET_PRESCRIPTIONS } from "../../../network/endpoints";
import { ScreenFocus } from "../../../ui/headers/ScreenFocus";
import type { Flow } from "../Flow";
import { automaticRoutesByAction, automaticStack } from "./automaticStack";
import { confirmationRoutes, savingsRoutes, savingsRoutesByAction } from "./savingsRoutes";

/**
 * Taken from the routes themselves, so a confirmation page added there loses its back button and
 * its swipe without a change here.
 */
const confirmations = Object.keys(confirmationRoutes);

/**
 * Replaces nothing in the lists directly: it hands both groups to the cart state. The order of the
 * arguments matters, with the actionable group first.
 */
async function loadPrescriptions(context: MedicaidAppContext) {
  const answer = await context.getServiceExecutor().execute(GET_PRESCRIPTIONS);
  await context.appStateActions.cart.loadPrescriptions(
    answer.actionablePrescriptions.prescriptions,
    answer.nonActionablePrescriptions.prescriptions,
  );
}

/**
 * readAtFocus works in three steps: the first call fixes the list, the second is the route's
 * function that returns a component, and the third is that component. It renders the focus
 * listener beside the list, so the list itself needs no knowledge of loading.
 */
function tabs(context: MedicaidAppContext) {
  // In the app the pharmacy's landing page reads the lists.
  const readAtFocus = (List: ComponentType) => () => () => (
    <>
      <ScreenFocus onFocus={() => loadPrescriptions(context)} />
      <List />
    </>
  );
  return createTabs({
    first: "GeneralActionablePrescriptions",
    routes: {
      GeneralActionablePrescriptions: readAtFocus(ActionablePrescriptions),
      GeneralNonActionablePrescriptions: readAtFocus(NonActionablePrescriptions),
    },
    // Rendered by the navigator, which supplies the routes and the selected tab through the props.
    tabBar: (props) => <PrescriptionsTabBar {...props} />,
    options: { tabBarPosition: "top" },
  });
}

/** The two lists of prescriptions with check boxes, and behind them automatic refills and saving opportunities. */
export const prescriptions = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "GeneralPrescriptions",
      routes: {
        AutomaticRefills: automaticStack(context),
        GeneralPrescriptions: tabs(context),
        ...savingsRoutes(context),
      },
      // A confirmation page has no way back, since its order or request has been sent. The first
      // page has none either, as there is nothing below it.
      header: (header, { route }) =>
        titleHeader(header, { isBackButtonVisible: !isFirstPage(header) && !confirmations.includes(route.name) }),
      // Each page gets the title for savings, and the later fixed key then overrides it for
      // GeneralPrescriptions. On that page both keys have the same name, so their order decides
      // the result.
      titles: ({ name }) => {
        const { prescriptions, savingOpportunity } = context.labels.pharmacy;
        return { [name]: savingOpportunity.headerTitle, GeneralPrescriptions: prescriptions.navigator.prescriptions };
      },
      withoutSwipe: confirmations,
    }),
  routesByAction: { ...automaticRoutesByAction, ...savingsRoutesByAction },
  prepare: loadPrescriptions,
});
