/*
 * Shows the two lists of prescriptions as tabs within a stack of one page. The lists take no props
 * here: prepare requests the prescriptions and loads both groups into the cart state.
 */
import { ActionablePrescriptions } from "../../features/prescriptions/list/general/ActionablePrescriptions";
import { NonActionablePrescriptions } from "../../features/prescriptions/list/general/NonActionablePrescriptions";
import { titleHeader } from "../../navigation/stacks/headers";
import { PrescriptionsTabBar } from "../../navigation/tabBar/PrescriptionsTabBar";
import { createStack } from "../../navigation/tree/createNavigators";
import { createTabs } from "../../navigation/tree/createTabs";
import { GET_PRESCRIPTIONS } from "../../network/endpoints";
import type { Flow } from "./Flow";

/**
 * The tabs are a navigator of their own, nested as the stack's single route. The stack gives the
 * title, and the tabs add their bar below it.
 */
const tabs = () =>
  createTabs({
    first: "GeneralActionablePrescriptions",
    routes: {
      GeneralActionablePrescriptions: () => ActionablePrescriptions,
      GeneralNonActionablePrescriptions: () => NonActionablePrescriptions,
    },
    // Passes on what the navigator gives its tab bar, so the custom bar knows the routes and the
    // selected one.
    tabBar: (props) => <PrescriptionsTabBar {...props} />,
    options: { tabBarPosition: "top" },
  });

/** The two lists of prescriptions with check boxes, automatic refills and saving opportunities. */
export const prescriptions = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "GeneralPrescriptions",
      routes: { GeneralPrescriptions: tabs() },
      header: (header) => titleHeader(header, { isBackButtonVisible: false }),
      titles: () => ({ GeneralPrescriptions: context.labels.pharmacy.prescriptions.navigator.prescriptions }),
    }),
  // One answer holds both groups. They are passed by position, actionable first, so swapping the
  // arguments would fill each list with the other's prescriptions.
  async prepare(context) {
    const answer = await context.getServiceExecutor().execute(GET_PRESCRIPTIONS);
    await context.appStateActions.cart.loadPrescriptions(
      answer.actionablePrescriptions.prescriptions,
      answer.nonActionablePrescriptions.prescriptions,
    );
  },
});
