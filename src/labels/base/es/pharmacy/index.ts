/*
 * Merges the Spanish pharmacy label modules into one flat object, checked against the English one.
 */
import type { pharmacy as english } from "../../en/pharmacy";
import * as automaticPayments from "./automaticPayments";
import * as autoRefill from "./autoRefill";
import * as medicalProfile from "./medicalProfile";
import * as orders from "./orders";
import * as paymentMethods from "./paymentMethods";
import * as payments from "./payments";
import * as pharmacySearch from "./pharmacySearch";
import * as prescriptions from "./prescriptions";
import * as retailPickup from "./retailPickup";
import * as reviewOrder from "./reviewOrder";
import * as savingOpportunity from "./savingOpportunity";
import * as shipping from "./shipping";

/**
 * Each module's export names become the keys here, so renaming an export renames a label group. If
 * two modules exported the same name, the later spread would silently replace the earlier group.
 */
export const pharmacy: typeof english = {
  ...autoRefill,
  ...automaticPayments,
  ...medicalProfile,
  ...orders,
  ...paymentMethods,
  ...payments,
  ...pharmacySearch,
  ...prescriptions,
  ...retailPickup,
  ...reviewOrder,
  ...savingOpportunity,
  ...shipping,
};
