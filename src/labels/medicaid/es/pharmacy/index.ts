/*
 * Merges the Spanish pharmacy modules into one object checked against the English one.
 */
import type { pharmacy as english } from "../../en/pharmacy";
import * as communicationPreferences from "./communicationPreferences";
import * as orders from "./orders";
import * as paymentMethods from "./paymentMethods";
import * as payments from "./payments";
import * as pharmacySearch from "./pharmacySearch";
import * as prescriptions from "./prescriptions";
import * as reviewOrder from "./reviewOrder";
import * as shipping from "./shipping";

/**
 * Each spread lifts a module's exports to the top level, so export names must be unique across
 * these modules; on a clash the later spread wins.
 */
export const pharmacy: typeof english = {
  ...communicationPreferences,
  ...orders,
  ...paymentMethods,
  ...payments,
  ...pharmacySearch,
  ...prescriptions,
  ...reviewOrder,
  ...shipping,
};
