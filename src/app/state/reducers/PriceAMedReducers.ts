/*
 * Collects pharmacies for a price comparison, appending each one without looking for duplicates.
 */
import type { PharmacyInfo } from "../../../types";
import type { AppState } from "../AppState";

export const PriceAMedReducers = {
  addPharmacy: ({ priceAMed }: AppState, pharmacy: PharmacyInfo) => ({
    priceAMed: { pharmacies: [...priceAMed.pharmacies, pharmacy] },
  }),
};
