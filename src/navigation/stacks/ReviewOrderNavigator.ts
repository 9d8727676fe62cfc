/*
 * Builds the checkout stack, which starts at the order review and ends at a confirmation. Between
 * them lie side pages for payment, address, pharmacy search and shipping. Pages that need data
 * from the action that opened them are wrapped in given, whose functions pass on named fields;
 * ReviewOrderEditAddress receives null when the action carries no addressToEdit.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { ReviewOrderActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { checkout } from "./screens/checkout";
import { orders } from "./screens/orders";
import { payments } from "./screens/payments";
import { prescriptions } from "./screens/prescriptions";

/**
 * One name ties together the route, the final option, the hidden back button and the disabled
 * swipe. The titles below spell out "Confirmation", so a new value here has to be repeated there
 * or the page loses its title.
 */
const final = "Confirmation";

/** Checkout. */
export const ReviewOrderNavigator = (context: AppContextInterface) =>
  createStack({
    // an order that was placed can't be placed again by going back
    final,
    first: "ReviewOrder",
    routes: {
      AddReviewOrderPaymentMethod: payments.AddPaymentMethod,
      ChangeReviewOrderPaymentMethod: checkout.ReviewOrderPaymentMethod,
      [final]: checkout.MedicaidConfirmation,
      EditReviewOrderPaymentMethod: given<ReviewOrderActions.EDIT_CREDIT_CARD_PAYMENT_OPTION_PRESSED>(
        payments.EditPaymentMethod,
        ({ editablePaymentMethod }) => ({ editablePaymentMethod }),
      ),
      ReviewOrder: checkout.MedicaidReviewOrder,
      ReviewOrderAddNewAddress: orders.ReviewOrderAddNewAddress,
      ReviewOrderAddressListing: orders.ReviewOrderAddressListing,
      ReviewOrderEditAddress: given<ReviewOrderActions.EDIT_ADDRESS_OPTION_PRESSED>(
        orders.ReviewOrderEditAddress,
        ({ addressToEdit = null }) => ({ addressToEdit }),
      ),
      ReviewOrderMedicalProfile: prescriptions.MedicalProfile,
      ReviewOrderPharmacySearch: orders.MedicaidPharmacySearch,
      ReviewOrderPharmacySearchResults: given<ReviewOrderActions.PHARMACY_SEARCH_BUTTON_PRESSED>(
        orders.ReviewOrderPharmacySearchResults,
        ({ centerPoint, distance, location, onPressSearchAgain }) => ({
          centerPoint,
          distance,
          location,
          onPressSearchAgain,
        }),
      ),
      ReviewOrderSpecialtyAddressListing: orders.ReviewOrderSpecialtyAddressListing,
      ShippingOptions: orders.MedicaidShippingOptions,
    },
    // Hiding the button covers one way back and withoutSwipe covers the gesture; dropping either
    // would let a member return from the confirmation to a review page that is already done with.
    header: (header, { route }) => titleHeader(header, { isBackButtonVisible: route.name !== final }),
    titles: () => {
      // Several pages share a title on purpose of the table: adding or editing a card and adding
      // or editing an address all show prescriptionsTitle, and both address lists show
      // shippingAddressTitle. Changing one of these labels changes each page that uses it.
      const texts = context.labels.pharmacy.navigation;
      return {
        AddReviewOrderPaymentMethod: texts.prescriptionsTitle,
        ChangeReviewOrderPaymentMethod: texts.pharmacyPaymentsTitle,
        Confirmation: texts.confirmationTitle,
        EditReviewOrderPaymentMethod: texts.prescriptionsTitle,
        ReviewOrder: texts.reviewOrderTitle,
        ReviewOrderAddNewAddress: texts.prescriptionsTitle,
        ReviewOrderAddressListing: texts.shippingAddressTitle,
        ReviewOrderEditAddress: texts.prescriptionsTitle,
        ReviewOrderMedicalProfile: texts.reviewOrderTitle,
        ReviewOrderPharmacySearch: texts.storeSearchTitle,
        ReviewOrderPharmacySearchResults: texts.storeResultsTitle,
        ReviewOrderSpecialtyAddressListing: texts.shippingAddressTitle,
        ShippingOptions: texts.shippingOptionsTitle,
      };
    },
    withoutSwipe: [final],
  });
