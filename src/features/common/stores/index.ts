export { type MapItem, mapPharmacyToMapItem } from "./MapItem";
export { OpeningHours } from "./OpeningHours";
export { PharmacySearchResultsMap } from "./PharmacySearchResultsMap";
export { isOpen24Hours } from "./storeHours";
