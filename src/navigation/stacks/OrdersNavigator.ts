/*
 * Builds the stack for following orders, from the status list to the details of an order, a
 * pharmacy or a store.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack } from "../tree/createNavigators";
import { titleHeader } from "./headers";
import { orders } from "./screens/orders";

export const OrdersNavigator = (context: AppContextInterface) =>
  createStack({
    first: "CheckOrderStatus",
    routes: {
      CheckOrderStatus: orders.MedicaidCheckOrderStatus,
      OrderDetails: orders.MedicaidOrderDetails,
      OrderTrackingExternal: orders.OrderTrackingExternal,
      PharmacyDetails: orders.PharmacyDetails,
      StoreDetails: orders.StoreDetails,
    },
    // External tracking yields false in place of a header, which is why it has no entry in titles
    // either.
    header: (header, { route }) =>
      route.name !== "OrderTrackingExternal" && titleHeader(header, { showEmptyCart: true }),
    titles: () => {
      // A store and a pharmacy share one title, so StoreDetails has no label of its own.
      const { checkOrderStatus, orderDetails, pharmacyDetails } = context.labels.pharmacy.orders.navigator;
      return {
        CheckOrderStatus: checkOrderStatus,
        OrderDetails: orderDetails,
        PharmacyDetails: pharmacyDetails,
        StoreDetails: pharmacyDetails,
      };
    },
  });
