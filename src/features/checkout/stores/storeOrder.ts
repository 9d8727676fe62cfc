import type { PharmacyInfo } from "../../../types";
import { mapPharmacyToMapItem } from "../../common/stores";

/** A sorted copy, smallest rank first. Stores of the same rank keep their order, those without one come last. */
function sortBy(stores: PharmacyInfo[], getRank: (store: PharmacyInfo) => number) {
  const rankOf = (store: PharmacyInfo) => (Number.isNaN(getRank(store)) ? Number.MAX_VALUE : getRank(store));
  return [...stores].sort((one, other) => rankOf(one) - rankOf(other));
}

export const sortByWholeMiles = (stores: PharmacyInfo[]) =>
  sortBy(stores, ({ distance = "" }) => Math.trunc(Number.parseFloat(distance)));

/** The order of the map, where a marker further south lies over one further north. */
export const sortNorthToSouth = (stores: PharmacyInfo[]) =>
  sortBy(stores, (store) => -Number(mapPharmacyToMapItem(store)?.latitude));
