import { inPastYear, inTheLast, inYearToDate } from "../../../app/shared/dateRanges";
import { byProperty } from "../../../app/shared/lists";
import { hasText } from "../../../app/shared/values";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import { byLastFilled, type DateUnit, FilterModal, getDateRangeFilterValue, SortModal } from "../../common/lists";
import { byPropertyLastFilled, type ListRules, peopleFields } from "./ListRules";

function MedicaidPrescriptionsDefaultFilter({ pharmacy }: LabelTree) {
  const texts = pharmacy.prescriptionsDefaultFilters;
  const range = (
    label: string,
    amount: number,
    unit: DateUnit,
    isInRange = (date: Date) => inTheLast(amount, unit, date),
  ) => ({ label, method: byLastFilled(isInRange), value: getDateRangeFilterValue(amount, unit) });
  return FilterModal.create({
    filters: [
      range(texts.last30Days, 30, "days"),
      range(texts.last90Days, 90, "days"),
      { ...range(texts.sixMonths, 6, "months"), default: true },
      range(texts.twelveMonths, 12, "months"),
      range(texts.ytd, 1, "years", inYearToDate),
      range(texts.pastYear, 2, "years", inPastYear),
    ],
    isSingle: true,
  });
}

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
  matches: (text) => hasText(text, "drugInfo.name", "rxNumber", ...peopleFields),
  minSearchLength: 2,
};
