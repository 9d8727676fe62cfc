/*
 * Stores pharmacy lists and choices under separate keys, so replacing one list leaves the
 * selection alone.
 */
import { replace } from "./Reducer";

export const PharmacyReducers = {
  setDefaultPharmacy: replace("defaultPharmacy"),
  setFilteredPharmacies: replace("filteredPharmacies"),
  setPharmacies: replace("pharmacies"),
  setRapidRefillViewed: replace("isRapidRefillViewed"),
  setSelectedPharmacies: replace("selectedPharmacy"),
};
