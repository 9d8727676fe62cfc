import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import type { Comparator, FilterGroup, Predicate, SortGroup } from "../../common/lists";

/** How a list of prescriptions is searched, filtered and sorted. */
export interface ListRules {
  getFilterGroup(labels: LabelTree, prescriptions: PrescriptionInfo[]): FilterGroup<PrescriptionInfo>;
  getSortGroup(labels: LabelTree): SortGroup<PrescriptionInfo>;
  /** What passes this test stays above the rest, whatever the sort. */
  isListedFirst?: Predicate<PrescriptionInfo>;
  matches(searchText: string): Predicate<PrescriptionInfo>;
  /** A shorter search text narrows nothing. */
  minSearchLength: number;
}

/** Searched after the drug's name and number. */
export const peopleFields = [
  "prescriber.lastName",
  "prescriber.firstName",
  "prescribedTo.firstName",
  "prescribedTo.lastName",
];

/** A prescription that was never filled counts as the oldest. */
export const byPropertyLastFilled =
  (isNewestFirst = false): Comparator<PrescriptionInfo> =>
  (first, second) =>
    (isNewestFirst ? -1 : 1) * ((first.lastFilled.getTime() || 0) - (second.lastFilled.getTime() || 0));
