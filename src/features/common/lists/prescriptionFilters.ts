/*
 * Builds the filter tree of a prescription list from the labels and the prescriptions themselves.
 * Three groups, for date range, member and status, are each made by their own function and joined
 * by `prescriptionFilterGroup`. An item has to pass each group in which something is selected.
 */
import { FilterOperator } from "../../../app/shared/lists";
import type { LabelTree } from "../../../labels/types";
import type { PrescriptionInfo } from "../../../types";
import { getFullName } from "../prescriptions/getFullName";
import { getRollingFilter } from "./dateFilters";
import type { DateUnit } from "./dateRangeValues";
import { createFilterTree, type Filter, type Predicate } from "./filterTree";

type PrescriptionFilter = Filter<PrescriptionInfo>;
type Texts = LabelTree["pharmacy"]["prescriptionsDefaultFilters"];

/** Tests the date of the last fill. A prescription that was never filled passes, or no list would show it. */
export const byLastFilled =
  (isInRange: (lastFilled: Date) => boolean): Predicate<PrescriptionInfo> =>
  ({ lastFilled }) =>
    !lastFilled?.getTime() || isInRange(lastFilled);

export const getDateRangeFilter = (amount: number, unit: DateUnit, unitText: string) =>
  getRollingFilter(amount, unit, unitText, byLastFilled);

export function dateRangeFilters(labels: LabelTree): PrescriptionFilter {
  const { filters: units, title } = labels.pharmacy.prescriptionsDefaultFilters.dateRange;
  // 30 with "days" gets the value "DateRange:30days", which stays the same in every language; only
  // the label is translated.
  const filters = [
    ...[30, 60, 90].map((amount) => getDateRangeFilter(amount, "days", units.days)),
    ...[6, 12, 24].map((amount) => getDateRangeFilter(amount, "months", units.months)),
  ];
  return { children: { filters, isSingle: true }, label: title };
}

type Status = keyof Texts["prescriptionStatus"]["filters"];

/**
 * The order here is the order of the entries in the group. A flag may be undefined, which
 * `Boolean` turns into a plain no.
 */
const statusFlags: [Status, (prescription: PrescriptionInfo) => boolean | undefined][] = [
  ["readyForRefill", (item) => item.eligibility.refill],
  ["readyForRenewal", (item) => item.eligibility.renew],
  ["enrolledInAutoRefill", (item) => item.autoPrescriptionPreferences.isAutoRefillEnrolled],
  ["enrolledInAutoRenewal", (item) => item.autoPrescriptionPreferences.isAutoRenewEnrolled],
  ["eligibleForAutoRefill", (item) => item.autoPrescriptionPreferences.isAutoRefillEligible],
  ["eligibleForAutoRenewal", (item) => item.autoPrescriptionPreferences.isAutoRenewEligible],
];

/**
 * With OR, choosing refill and renewal keeps prescriptions that are ready for either. The entries
 * have no `value`, so a selection holds their translated labels.
 */
export function prescriptionStatusFilters(labels: LabelTree): PrescriptionFilter {
  const { filters: texts, title } = labels.pharmacy.prescriptionsDefaultFilters.prescriptionStatus;
  const filters = statusFlags.map(
    ([status, getFlag]): PrescriptionFilter => ({ label: texts[status], method: (item) => Boolean(getFlag(item)) }),
  );
  return { children: { filters, operator: FilterOperator.OR }, label: title };
}

const getMemberName = ({ prescribedTo }: PrescriptionInfo) => getFullName(prescribedTo);

/** "All", then one filter for each member. A filter matches by name. */
export function getMemberNamesFilters(prescriptions: PrescriptionInfo[], { all }: Texts): PrescriptionFilter[] {
  // Keeps the first name found for each member. A prescription without a name is skipped, so a
  // later one of the same member can still supply it.
  const names = new Map<string | undefined, string>();
  for (const prescription of prescriptions) {
    const name = getMemberName(prescription);
    if (name && !names.has(prescription.memberUid)) names.set(prescription.memberUid, name);
  }
  const byName = (label: string): PrescriptionFilter => ({ label, method: (item) => getMemberName(item) === label });
  // The `Set` merges members of the same name: uids 1 and 2 with equal names give one entry, since
  // two would share a value and match the same items.
  return [{ label: all, method: () => true }, ...[...new Set(names.values())].map(byName)];
}

/**
 * "All" is an entry like the others, so in this single-choice group it replaces a chosen name, and
 * the reverse.
 */
export function memberNamesFilters(labels: LabelTree, prescriptions: PrescriptionInfo[]): PrescriptionFilter {
  const texts = labels.pharmacy.prescriptionsDefaultFilters;
  const filters = getMemberNamesFilters(prescriptions, texts);
  return { children: { filters, isSingle: true, operator: FilterOperator.OR }, label: texts.memberName };
}

/**
 * The member entries come from the given prescriptions, so a changed list needs a new tree.
 */
export const prescriptionFilterGroup = (labels: LabelTree, prescriptions: PrescriptionInfo[]) =>
  createFilterTree({
    filters: [dateRangeFilters(labels), memberNamesFilters(labels, prescriptions), prescriptionStatusFilters(labels)],
  });
