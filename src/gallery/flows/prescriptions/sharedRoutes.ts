/*
 * Holds what several prescription flows share: one way to raise a navigation action, the address
 * routes and the payment form routes. Routes either reuse a screen from the app's own stacks as it
 * is or wrap it with `given`, which supplies its props. The edit routes get their subject through
 * navigation params, so whoever raises the action must send it.
 */
import type { MedicaidAppContext } from "../../../app/context/MedicaidAppContext";
import { Addresses } from "../../../features/checkout/delivery/addressList/Addresses";
import {
  type NavigationActionName,
  type ParamsOf,
  type PaymentActions,
  ReviewOrderActions,
} from "../../../navigation/actions";
import { given } from "../../../navigation/stacks/given";
import { orders } from "../../../navigation/stacks/screens/orders";
import { payments } from "../../../navigation/stacks/screens/payments";
import type { Address } from "../../../types";

/**
 * The Action type parameter ties the params to the action, so params belonging to another action
 * don't compile. The handler is asked for on each call rather than kept.
 */
export const raise = <Action extends NavigationActionName>(
  context: MedicaidAppContext,
  navigationAction: Action,
  navigationParams?: ParamsOf<Action>,
) => context.getNavigationHandler().navigate({ navigationAction, navigationParams });

/** Checkout's list of addresses and its two forms, under checkout's names. `onPressSave` makes the list a choice. */
export const addressRoutes = (context: MedicaidAppContext, onPressSave?: (address: Address) => void) => ({
  ReviewOrderAddNewAddress: orders.ReviewOrderAddNewAddress,
  ReviewOrderAddressListing: given(
    () => Addresses,
    () => ({
      onPressAddNewAddress: () => raise(context, ReviewOrderActions.ADD_NEW_ADDRESS_OPTION_PRESSED),
      // The address travels as the param `addressToEdit`, the same name that the
      // ReviewOrderEditAddress route reads below.
      onPressEditAddress: (addressToEdit: Address) =>
        raise(context, ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED, { addressToEdit }),
      onPressSave,
    }),
  ),
  ReviewOrderEditAddress: given<ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED>(
    orders.ReviewOrderEditAddress,
    ({ addressToEdit }) => ({ addressToEdit }),
  ),
});

/**
 * A constant rather than a function, because neither route needs the context: the edit form takes
 * its payment method from the params.
 */
export const paymentFormRoutes = {
  AddPharmacyPaymentMethod: payments.AddPaymentMethod,
  EditPharmacyPaymentMethod: given<PaymentActions.PHARMACY_CREDIT_CARD_EDIT_PRESSED>(
    payments.EditPaymentMethod,
    ({ editablePaymentMethod }) => ({ editablePaymentMethod }),
  ),
};
