import type { AppState } from "../../../app/state/AppState";
import { isEligibleForRefillOrRenew } from "./eligibility";

/** What the member can order now; nothing while that isn't certain. */
export const getOrderablePrescriptions = ({ actionablePrescriptions, arePrescriptionsLoaded }: AppState) =>
  arePrescriptionsLoaded ? actionablePrescriptions.filter(isEligibleForRefillOrRenew) : [];
