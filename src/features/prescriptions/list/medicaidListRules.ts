/*
 * Supplies the Medicaid lists with one date filter, five sorters and a search. The groups are
 * built from the label tree passed in, while the search works on the prescription itself. Unlike
 * the general rules, these put nothing on top regardless of the sort.
 */
import { byProperty } from "../../../app/shared/lists";
import { hasText } from "../../../app/shared/values";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import { byLastFilled, FilterModal, getDateFilters, SortModal } from "../../common/lists";
import { byPropertyLastFilled, type ListRules, peopleFields } from "./ListRules";

const MedicaidPrescriptionsDefaultFilter = ({ pharmacy }: LabelTree) =>
  FilterModal.create({ filters: getDateFilters(pharmacy.prescriptionsDefaultFilters, byLastFilled), isSingle: true });

/**
 * The default sorts the status text in descending order, which puts "Ready for refill" before "In
 * process" and "Active". It goes by the letters, so a reworded status can change its place.
 */
function MedicaidPrescriptionsDefaultSorts({ pharmacy }: LabelTree) {
  const texts = pharmacy.prescriptions.sorters;
  const entry = (value: keyof typeof texts) => ({ label: texts[value], value });
  return SortModal.create<PrescriptionInfo>({
    isSingle: true,
    sorters: [
      { ...entry("readyForRefill"), default: true, method: byProperty("prescriptionStatus", true) },
      { ...entry("lastFilled"), method: byPropertyLastFilled(true) },
      { ...entry("medicationName"), method: byProperty("drugInfo.name") },
      { ...entry("fulfilledBy"), method: byProperty("fulfilledBy") },
      { ...entry("prescriber"), method: byProperty("prescriber.firstName") },
    ],
  });
}

/** The rules of the app's two tabs. */
export const medicaidListRules: ListRules = {
  getFilterGroup: MedicaidPrescriptionsDefaultFilter,
  getSortGroup: MedicaidPrescriptionsDefaultSorts,
  // Searches by `rxNumber`, where the general list uses `uniqueRxId`.
  matches: (text) => hasText(text, "drugInfo.name", "rxNumber", ...peopleFields),
  minSearchLength: 2,
};
