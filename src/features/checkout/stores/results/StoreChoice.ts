import type { PharmacyInfo } from "../../../../types";

/** What the list and the map both take. */
export interface StoreChoice {
  onPressApply: () => void;
  onPressCancel: () => void;
  onPressPharmacySelection: (pharmacy: PharmacyInfo) => void;
  pharmacies: PharmacyInfo[];
  selectedPharmacy?: PharmacyInfo;
}
