/*
 * Builds the two search stacks, one for a prescriber and one for a store, as createStack trees.
 * Both take the same path: a results page hands over the chosen item, the item is stored in app
 * state, and the action from getNext is raised to move on. The app context and getNext are held in
 * closures, so the pages receive plain callbacks and know nothing of what comes next.
 */
import type { MedicaidAppContext } from "../../../app/context/MedicaidAppContext";
import { PrescriberResults } from "../../../features/prescriptions/savings/prescriber/PrescriberResults";
import { PrescriberSearch } from "../../../features/prescriptions/savings/prescriber/PrescriberSearch";
import { RetailSearch } from "../../../features/prescriptions/savings/retail/RetailSearch";
import { type NavigationActionName, PrescriptionsActions } from "../../../navigation/actions";
import { given } from "../../../navigation/stacks/given";
import { titleHeader } from "../../../navigation/stacks/headers";
import { orders } from "../../../navigation/stacks/screens/orders";
import { createStack, type StackOptions } from "../../../navigation/tree/createNavigators";
import type { PharmacyInfo, PrescriberInfo } from "../../../types";
import { raise } from "./sharedRoutes";

// Each use of a search is a stack of its own, so that a second use doesn't return to the pages of the first.

interface Options {
  /** Gives the action that follows the member's choice. */
  getNext: () => NavigationActionName;
  /** The search is one of the numbered steps to a pickup. */
  isRetailStep?: boolean;
}

/**
 * `first` is a plain string that the compiler doesn't check against `routes`, so a renamed route
 * must be renamed in the caller's second argument too.
 */
const searchStack = (context: MedicaidAppContext, first: string, routes: StackOptions["routes"]) =>
  createStack({
    first,
    routes,
    header: (header) => titleHeader(header),
    // The title is keyed by the current page's own name, so search and results pages share one
    // header text without being listed.
    titles: ({ name }) => ({ [name]: context.labels.pharmacy.savingOpportunity.headerTitle }),
  });

export function prescriberStack(context: MedicaidAppContext, { getNext, isRetailStep }: Options) {
  const onPressPrescriberSearch = () =>
    raise(context, PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESCRIBER_SEARCH_RESULT_PRESSED);
  // The prescriber is stored before the action is raised, so the page that opens next can already
  // read it from state. getNext runs at the moment of the choice, not when the stack is built, so
  // its answer may depend on what has happened since.
  const onPressResult = (prescriber: PrescriberInfo) => {
    context.appStateActions.prescribers.setApprovingPrescriber(prescriber);
    raise(context, getNext());
  };
  return searchStack(context, "PrescriberSearch", {
    PrescriberResults: given(
      () => PrescriberResults,
      () => ({ onPressResult }),
    ),
    PrescriberSearch: given(
      () => PrescriberSearch,
      () => ({ isRetailStep, onPressPrescriberSearch }),
    ),
  });
}

/** Checkout's store search. */
export function storeStack(context: MedicaidAppContext, { getNext, isRetailStep }: Options) {
  // Same order as for a prescriber: store first, then navigate. In the results route below,
  // onApply stands after the spread params, so a param of that name can't replace it.
  const onApply = (pharmacy: PharmacyInfo) => {
    context.appStateActions.pharmacies.setSelectedPharmacy(pharmacy);
    raise(context, getNext());
  };
  return searchStack(context, "RetailSearch", {
    RetailSearch: given(orders.MedicaidPharmacySearch, () => ({
      heading: <RetailSearch isRetailStep={isRetailStep} />,
    })),
    ReviewOrderPharmacySearchResults: given(orders.ReviewOrderPharmacySearchResults, (params) => ({
      ...params,
      onApply,
    })),
  });
}
