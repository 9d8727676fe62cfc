import type { LabelTree } from "../../../labels/types";
import type { FilterAction, SortAction } from "./ChoiceScreen";
import type { FilterGroup, Predicate } from "./filterTree";
import type { SortGroup } from "./sortTree";

/** How a `FilteredList` is searched, filtered and sorted. */
export interface ListRules<T> {
  /** Opens the filter screen; that of the pharmacy's stack unless given. The same goes for `sortAction`. */
  filterAction?: FilterAction;
  getFilterGroup(labels: LabelTree, items: T[]): FilterGroup<T>;
  getSortGroup(labels: LabelTree): SortGroup<T>;
  /** For the header and the heading of the two screens. */
  getTitles?(labels: LabelTree): Record<"filter" | "sort", { headerTitle: string; title?: string }>;
  /** Six months unless given. Its date range comes back when the member empties the filter. */
  initialFilter?: string[];
  /** Also comes back when the member empties the sort. */
  initialSort?: string[];
  /** The first date range comes back as soon as none is chosen, whatever else is. */
  isDateRangeRequired?: boolean;
  /** What passes this test stays above the rest, whatever the sort. */
  isListedFirst?: Predicate<T>;
  matches?(searchText: string): Predicate<T>;
  /** A shorter search text narrows nothing. */
  minSearchLength?: number;
  sortAction?: SortAction;
}
