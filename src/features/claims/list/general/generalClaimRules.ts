/*
 * Sets out how a household's pharmacy claims can be filtered, sorted and searched, as a rules
 * object for FilteredList. The filter group is built from the labels and the claims, since the
 * members on offer are those who have a claim; the sort group needs the labels alone. The initial
 * values must match entries of those groups: twelve months is among the ranges and fillDateNewest
 * among the sorts.
 */
import { byProperty, FilterOperator, getUnique } from "../../../../app/shared/lists";
import { toAmount } from "../../../../app/shared/texts";
import { hasText } from "../../../../app/shared/values";
import type { LabelTree } from "../../../../labels/types";
import {
  byDay,
  type Comparator,
  type Filter,
  FilterModal,
  getDateRangeFilterValue,
  getRollingFilter,
  type ListRules,
  SortModal,
} from "../../../common/lists";
import { getFullName } from "../../../common/prescriptions";
import { byFillDate, type ListedClaim } from "../ListedClaim";

/**
 * The name alone identifies a member here, so two patients with one full name share a filter
 * entry.
 */
const patientOf = ({ patientDetails }: ListedClaim) => getFullName(patientDetails.patient);

function ClaimDefaultFilter({ pharmacy }: LabelTree, claims: ListedClaim[]) {
  const { all, dateRange, memberName } = pharmacy.claimDefaultFilters;
  const ranges = [
    getRollingFilter(7, "days", dateRange.days, byDay),
    ...[3, 6, 12, 24, 36].map((amount) => getRollingFilter(amount, "months", dateRange.months, byDay)),
  ];
  // Claims without a patient name add no entry of their own; the entry for everyone still matches
  // them.
  const members = getUnique(claims.map(patientOf).filter(Boolean)).map(
    (name): Filter<ListedClaim> => ({ label: name, method: (claim) => patientOf(claim) === name }),
  );
  const everyone = { label: all, method: () => true, value: "all" };
  return FilterModal.create<ListedClaim>({
    filters: [
      { children: { filters: ranges, isSingle: true }, label: dateRange.title },
      { children: { filters: [everyone, ...members], isSingle: true, operator: FilterOperator.OR }, label: memberName },
    ],
  });
}

/**
 * Compares amounts and not texts, since "9" would rank above "10" as a text. With direction -1,
 * "10" against "9" gives -1 × (10 − 9) = -1, which puts "10" first.
 */
const byPayAmount =
  (direction: 1 | -1): Comparator<ListedClaim> =>
  (first, second) =>
    direction * (toAmount(first.claim.payAmount) - toAmount(second.claim.payAmount));

function ClaimDefaultSorts({ pharmacy }: LabelTree) {
  const texts = pharmacy.claimDefaultSorts;
  const entry = (value: keyof typeof texts) => ({ label: texts[value], value });
  return SortModal.create<ListedClaim>({
    isSingle: true,
    labelReset: pharmacy.prescriptionsDefaultSorts.labelReset,
    sorters: [
      { ...entry("fillDateNewest"), method: byFillDate(true) },
      { ...entry("fillDateOldest"), method: byFillDate() },
      { ...entry("providedByAtoZ"), method: byProperty("claim.pharmacy.name") },
      { ...entry("providedByZtoA"), method: byProperty("claim.pharmacy.name", true) },
      { ...entry("youPayHighest"), method: byPayAmount(-1) },
      { ...entry("youPayLowest"), method: byPayAmount(1) },
    ],
  });
}

/** For a household's pharmacy claims: filters by date and by member, and a search. */
export const generalClaimRules: ListRules<ListedClaim> = {
  getFilterGroup: ClaimDefaultFilter,
  getSortGroup: ClaimDefaultSorts,
  initialFilter: [getDateRangeFilterValue(12, "months")],
  initialSort: ["fillDateNewest"],
  isDateRangeRequired: true,
  // Looks at the claim number, the prescription's rxNumber and the drug name; the pharmacy and the
  // member are not searched.
  matches: (text) =>
    hasText(text, "claim.claimNumber", "claim.prescription.rxNumber", "claim.prescription.drugInfo.name"),
};
