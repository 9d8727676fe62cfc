/*
 * Builds a stack that opens on the address list with radio buttons and can go on to an add form,
 * an edit form and the plain list. The plain list stands under the name ReviewOrder and gets two
 * callbacks, each of which raises an action instead of naming a route. The edit action also
 * carries the chosen address, which the edit route turns into a prop for its form.
 */
import { Addresses } from "../../features/checkout/delivery/addressList/Addresses";
import { ReviewOrderAddressListing } from "../../features/checkout/delivery/addressList/ReviewOrderAddressListing";
import { ReviewOrderActions } from "../../navigation/actions";
import { given } from "../../navigation/stacks/given";
import { titleHeader } from "../../navigation/stacks/headers";
import { orders } from "../../navigation/stacks/screens/orders";
import { createStack } from "../../navigation/tree/createNavigators";
import type { Address } from "../../types";
import type { Flow } from "./Flow";
import { raise } from "./prescriptions/sharedRoutes";

/** Checkout's list of all stored addresses with its two forms. Save leads to the same list without radio buttons. */
export const addressList = (): Flow => ({
  createStack: (context) =>
    createStack({
      first: "ReviewOrderAddressListing",
      routes: {
        ReviewOrder: given(
          () => Addresses,
          () => ({
            onPressAddNewAddress: () => raise(context, ReviewOrderActions.ADD_NEW_ADDRESS_OPTION_PRESSED),
            // The address travels as the action's parameter addressToEdit. The edit route below
            // reads it by that same name, so a rename has to be made on both sides.
            onPressEditAddress: (addressToEdit: Address) =>
              raise(context, ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED, { addressToEdit }),
          }),
        ),
        ReviewOrderAddNewAddress: orders.ReviewOrderAddNewAddress,
        ReviewOrderAddressListing: () => ReviewOrderAddressListing,
        ReviewOrderEditAddress: given<ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED>(
          orders.ReviewOrderEditAddress,
          ({ addressToEdit }) => ({ addressToEdit }),
        ),
      },
      // The first page is recognised by its name, so a change of `first` has to be repeated here,
      // or the entry page would show a back button.
      header: (header, { route }) =>
        titleHeader(header, { isBackButtonVisible: route.name !== "ReviewOrderAddressListing" }),
      titles: () => {
        const { prescriptionsTitle, shippingAddressTitle } = context.labels.pharmacy.navigation;
        return {
          ReviewOrder: shippingAddressTitle,
          ReviewOrderAddNewAddress: prescriptionsTitle,
          ReviewOrderAddressListing: shippingAddressTitle,
          ReviewOrderEditAddress: prescriptionsTitle,
        };
      },
    }),
});
