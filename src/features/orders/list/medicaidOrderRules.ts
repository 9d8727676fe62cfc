/*
 * Supplies the filters, sorts, titles and search test for the Medicaid order list. The labels are
 * passed in at each call, while the values stay the same in every language, so a choice can
 * outlast a change of language.
 */
import type { LabelTree } from "../../../labels/types";
import { byDay, FilterModal, getDateFilters, type ListRules, SortModal } from "../../common/lists";
import { byOrderDate, type ListedOrder } from "./ListedOrder";
import { matchesOrder } from "./searchOrders";

function MedicaidCheckOrderDefaultFilter({ pharmacy }: LabelTree) {
  const { orderFilter, orderRange } = pharmacy.checkOrderStatus;
  // One range at a time can be chosen, and `byDay` gives the filters the day to compare.
  return FilterModal.create<ListedOrder>({ filters: getDateFilters(orderFilter, byDay, orderRange), isSingle: true });
}

function MedicaidCheckOrderDefaultSorts({ pharmacy }: LabelTree) {
  const { newestToOldest, oldestToNewest, resetLabel } = pharmacy.checkOrderStatus.orderSort;
  return SortModal.create<ListedOrder>({
    isSingle: true,
    labelReset: resetLabel,
    sorters: [
      { default: true, label: newestToOldest, method: byOrderDate(true), value: "newestToOldest" },
      { label: oldestToNewest, method: byOrderDate(), value: "oldestToNewest" },
    ],
  });
}

/**
 * A constant suffices, as nothing here depends on the member's profiles.
 */
export const medicaidOrderRules: ListRules<ListedOrder> = {
  getFilterGroup: MedicaidCheckOrderDefaultFilter,
  getSortGroup: MedicaidCheckOrderDefaultSorts,
  getTitles: ({ pharmacy: { navigator } }) => ({
    filter: { headerTitle: navigator.filterOrders },
    sort: { headerTitle: navigator.sortOrders },
  }),
  initialSort: ["newestToOldest"],
  // Together with the minimum length below, "pr" starts no search and "pro" does.
  matches:
    (text) =>
    ({ order }) =>
      matchesOrder(order, text),
  minSearchLength: 3,
};
