/*
 * Shows the list of orders with the details of an order and of a pharmacy behind it. Opening a
 * pharmacy goes through the mapped action. Before that, prepare requests the medical profiles and
 * puts them in the app's state, where the pages can read them without a prop from this stack.
 */
import { OrderDetails } from "../../features/orders/details/general/OrderDetails";
import { CheckOrderStatus } from "../../features/orders/list/general/CheckOrderStatus";
import { PharmacySearchActions } from "../../navigation/actions";
import { titleHeader } from "../../navigation/stacks/headers";
import { orders as screens } from "../../navigation/stacks/screens/orders";
import { createStack } from "../../navigation/tree/createNavigators";
import { GET_MEDICAL_PROFILES } from "../../network/endpoints";
import type { Flow } from "./Flow";

/** A household's orders, with consent to ship and the removal of a scheduled refill. */
export const orders = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "GeneralOrders",
      routes: {
        GeneralOrders: () => CheckOrderStatus,
        OrderDetails: () => OrderDetails,
        PharmacyDetails: screens.PharmacyDetails,
      },
      // Tied to the name given in `first`; the two must change together for the entry page to stay
      // without a back button.
      header: (header, { route }) => titleHeader(header, { isBackButtonVisible: route.name !== "GeneralOrders" }),
      titles: () => {
        const { checkOrderStatus, orderDetails, pharmacyDetails } = context.labels.pharmacy.orders.navigator;
        return { GeneralOrders: checkOrderStatus, OrderDetails: orderDetails, PharmacyDetails: pharmacyDetails };
      },
    }),
  routesByAction: { [PharmacySearchActions.PHARMACY_DETAILS_PRESSED]: "PharmacyDetails" },
  // Stores the whole answer, unlike generalCheckout, which keeps one profile. If the request
  // fails, the error goes to the caller and the state is left as it was.
  async prepare(context) {
    const profiles = await context.getServiceExecutor().execute(GET_MEDICAL_PROFILES);
    await context.appStateActions.medicalProfiles.setMedicalProfiles(profiles);
  },
});
