/*
 * Builds the filters, sorts and search test for a household's order list. Each filter or sorter
 * pairs a label with the function that judges or compares the listed orders. The profiles are
 * captured when the rules are made, so a changed household needs new rules.
 */
import { byProperty, FilterOperator, getUnique } from "../../../../app/shared/lists";
import type { LabelTree } from "../../../../labels/types";
import type { MedicalProfile } from "../../../../types";
import {
  byDay,
  type Comparator,
  type Filter,
  FilterModal,
  getRollingFilter,
  type ListRules,
  SortModal,
} from "../../../common/lists";
import { getFullName } from "../../../common/prescriptions";
import { byOrderDate, type ListedOrder } from "../ListedOrder";
import { matchesOrder } from "../searchOrders";

const byMember = (name: string): Filter<ListedOrder> => ({
  label: name,
  // The profile's name must contain the patient's, ignoring case: "LEO RUIZ" matches the choice
  // "Leo Ruiz", but a patient name longer than the profile's does not. Empty names are ruled out
  // first, because every string includes the empty one. One matching prescription is enough.
  method: ({ order }) =>
    order.prescriptions
      .map(({ prescribedTo }) => getFullName(prescribedTo).toLowerCase())
      .some((patient) => patient && name.toLowerCase().includes(patient)),
});

function CheckOrderDefaultFilter({ pharmacy }: LabelTree, medicalProfiles: MedicalProfile[]) {
  const { dateRange, memberName } = pharmacy.checkOrderDefaultFilters;
  const ranges = [
    ...[30, 60, 90].map((amount) => getRollingFilter(amount, "days", dateRange.days, byDay)),
    ...[6, 12, 24].map((amount) => getRollingFilter(amount, "months", dateRange.months, byDay)),
  ];
  // Profiles without a name would otherwise add a blank choice.
  const names = getUnique(medicalProfiles.map(({ memberDetails }) => getFullName(memberDetails)).filter(Boolean));
  return FilterModal.create<ListedOrder>({
    filters: [
      { children: { filters: ranges, isSingle: true }, label: dateRange.title },
      { children: { filters: names.map(byMember), isSingle: true, operator: FilterOperator.OR }, label: memberName },
    ],
  });
}

/** By the pharmacy of each order that comes first in the alphabet; without one last. */
const byFulfillingPharmacy: Comparator<ListedOrder> = (...pair) => {
  // An absent or empty pharmacy becomes `[]`, which `flatMap` drops. Upper case makes the sort
  // ignore case, so "alpha" comes before "Zeta".
  const [first, second] = pair.map(({ order }) =>
    order.prescriptions.flatMap(({ fulfilledBy }) => fulfilledBy?.toUpperCase() || []).sort(),
  );
  // Index 0 holds the first pharmacy in the alphabet. It is undefined for an order without one.
  return byProperty("0")(first, second);
};

function CheckOrderDefaultSorts({ pharmacy }: LabelTree) {
  const texts = pharmacy.checkOrderDefaultSorts;
  // The key serves as the value, so a choice does not depend on the language, and `initialSort`
  // can name it.
  const entry = (value: keyof typeof texts) => ({ label: texts[value], value });
  return SortModal.create<ListedOrder>({
    isSingle: true,
    labelReset: pharmacy.checkOrderStatus.orderSort.resetLabel,
    sorters: [
      { ...entry("orderDateNewestToOldest"), method: byOrderDate(true) },
      { ...entry("orderDateOldestToNewest"), method: byOrderDate() },
      { ...entry("fulfillingPharmacy"), method: byFulfillingPharmacy },
    ],
  });
}

/** For a household: filters by date and by member. */
export const getGeneralOrderRules = (medicalProfiles: MedicalProfile[]): ListRules<ListedOrder> => ({
  // The member choices come from the profiles, not from the loaded orders, so a member without
  // orders is offered too.
  getFilterGroup: (labels) => CheckOrderDefaultFilter(labels, medicalProfiles),
  getSortGroup: CheckOrderDefaultSorts,
  initialSort: ["orderDateNewestToOldest"],
  isDateRangeRequired: true,
  matches:
    (text) =>
    ({ order }) =>
      matchesOrder(order, text),
});
