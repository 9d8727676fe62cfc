/*
 * Builds the filter and sort rules of two claim lists, one narrowed by date and status, the other
 * by date alone. Each rules object joins functions that turn the labels into modals and titles
 * with the selection a list starts from. The status and sorter values in that starting selection
 * are the same ones the modal entries carry, so a change to one side has to reach the other.
 */
import { FilterOperator } from "../../../app/shared/lists";
import type { LabelTree } from "../../../labels/types";
import { MyClaimsActions } from "../../../navigation/actions";
import { ClaimStatusType } from "../../../types";
import {
  byDay,
  type Filter,
  FilterModal,
  getDateFilters,
  getDateRangeFilterValue,
  type ListRules,
  SortModal,
} from "../../common/lists";
import { type StatusKey, statusKeyOf } from "../statusKeyOf";
import { byFillDate, type ListedClaim } from "./ListedClaim";

enum ClaimFilter {
  DATE_RANGE = "DATE_RANGE",
  STATUS = "STATUS",
}

enum ClaimSorter {
  MOST_RECENT = "MOST_RECENT",
  OLDEST = "OLDEST",
}

/**
 * Feeds both the status filters and the initial selection of the medical list, so a new row is
 * offered and preselected at once. Its key also needs a text in the `statusFilters` labels.
 */
const statuses: [StatusKey, ClaimStatusType][] = [
  ["approved", ClaimStatusType.APPROVED],
  ["pending", ClaimStatusType.PENDING],
  ["denied", ClaimStatusType.DENIED],
];

function dateFilters({ pharmacy: { prescriptionsDefaultFilters: texts } }: LabelTree): Filter<ListedClaim>[] {
  return getDateFilters(texts, byDay, { sixMonths: texts.lastSixMonths, twelveMonths: texts.lastTwelveMonths });
}

function MedicaidClaimDefaultFilter(labels: LabelTree) {
  const { status, statusFilters } = labels.claims.claimFilter.filters;
  const filters = statuses.map(
    ([key, value]): Filter<ListedClaim> => ({
      default: true,
      label: statusFilters[key],
      // Compares keys and not raw statuses: a PENDED claim maps to "pending" and so passes the
      // filter whose value is PENDING. An unknown status maps to undefined and matches none of the
      // rows.
      method: ({ claim }) => statusKeyOf(claim.status) === key,
      value,
    }),
  );
  return FilterModal.create({
    filters: [
      {
        children: { filters: dateFilters(labels), isSingle: true },
        label: labels.pharmacy.prescriptionsDefaultFilters.dateRange.title,
        value: ClaimFilter.DATE_RANGE,
      },
      {
        children: { filterOnUnselected: true, filters, operator: FilterOperator.OR },
        label: status,
        value: ClaimFilter.STATUS,
      },
    ],
  });
}

/**
 * The date filters are the top level here, so the single choice is set on the modal itself and not
 * on a nested group.
 */
const MedicaidPharmacyClaimDefaultFilter = (labels: LabelTree) =>
  FilterModal.create({ filters: dateFilters(labels), isSingle: true });

function MedicaidClaimDefaultSorts({ claims }: LabelTree) {
  const { mostRecent, oldest } = claims.claimSort.sorters;
  return SortModal.create<ListedClaim>({
    isSingle: true,
    sorters: [
      { default: true, label: mostRecent, method: byFillDate(true), value: ClaimSorter.MOST_RECENT },
      { label: oldest, method: byFillDate(), value: ClaimSorter.OLDEST },
    ],
  });
}

/**
 * Spread first into both rules, so a key written after the spread wins. `as const` keeps the type
 * of the one action instead of widening it.
 */
const shared = {
  filterAction: MyClaimsActions.FILTER_CLAIMS as const,
  getSortGroup: MedicaidClaimDefaultSorts,
  initialSort: [ClaimSorter.MOST_RECENT],
  sortAction: MyClaimsActions.SORT_CLAIMS as const,
};

/** By date and status. A claim of any other status is never listed. */
export const medicalClaimRules: ListRules<ListedClaim> = {
  ...shared,
  getFilterGroup: MedicaidClaimDefaultFilter,
  getTitles: ({ claims: { claimFilter, claimSort } }) => ({
    filter: { headerTitle: claimFilter.medicalClaimsTitle },
    sort: { headerTitle: claimSort.medicalClaimsTitle },
  }),
  initialFilter: [getDateRangeFilterValue(6, "months"), ...statuses.map(([, value]) => value)],
};

/** By date alone. */
export const pharmacyClaimRules: ListRules<ListedClaim> = {
  ...shared,
  getFilterGroup: MedicaidPharmacyClaimDefaultFilter,
  getTitles: ({ claims: { claimFilter, claimSort } }) => ({
    filter: { headerTitle: claimFilter.pharmacyClaimsTitle, title: claimFilter.pharmacyClaimsFilterTitle },
    sort: { headerTitle: claimSort.pharmacyClaimsTitle },
  }),
};
