import { FilterOperator } from "../../../app/shared/lists";
import type { Choice } from "./choices";

export const DEFAULT_FILTER_LABEL = "All Filters";

export type Predicate<T> = (item: T) => boolean;

interface GroupRules {
  /** While none of the group's own leaves is selected, no item passes. */
  filterOnUnselected?: boolean;
  isSingle?: boolean;
  /** Joins the group's own leaves. Groups always combine with AND. */
  operator?: `${FilterOperator}`;
}

/** An entry as it is written down. Without a `value`, its label is the value, which changes with the language. */
export interface Filter<T> extends Omit<Choice, "children" | "value"> {
  children?: GroupRules & { filters: Filter<T>[] };
  method?: Predicate<T>;
  value?: string;
}

export interface FilterGroup<T> extends Filter<T> {
  children?: GroupRules & { filters: FilterGroup<T>[] };
  value: string;
}

interface TreeOptions<T> extends Pick<GroupRules, "isSingle" | "operator"> {
  filters: Filter<T>[];
  label?: string;
  labelReset?: string;
}

function complete<T>({ children, ...entry }: Filter<T>): FilterGroup<T> {
  const leaf = { ...entry, value: entry.value || entry.label };
  if (!children) return leaf;
  const { filters, operator = FilterOperator.AND } = children;
  return { ...leaf, children: { ...children, filters: filters.map(complete), operator } };
}

export function createFilterTree<T>({
  filters,
  isSingle = false,
  label = DEFAULT_FILTER_LABEL,
  labelReset = label,
  operator = FilterOperator.OR,
}: TreeOptions<T>): FilterGroup<T> {
  return complete({ children: { filters, isSingle, operator }, label, labelReset });
}

/** One predicate for each group that narrows the list. */
function getPredicates<T>({ children, method, value }: FilterGroup<T>, selection: string[]): Predicate<T>[] {
  if (!children) return method && selection.includes(value) ? [method] : [];
  const { filterOnUnselected, filters, operator } = children;
  const collect = (entries: FilterGroup<T>[]) => entries.flatMap((entry) => getPredicates(entry, selection));
  const ofGroups = collect(filters.filter((entry) => entry.children));
  const ofLeaves = collect(filters.filter((entry) => !entry.children));
  if (!ofLeaves.length) return filterOnUnselected ? [() => false] : ofGroups;
  if (operator === FilterOperator.AND) return [...ofGroups, ...ofLeaves];
  return [...ofGroups, (item) => ofLeaves.some((passes) => passes(item))];
}

/** The items that pass the selected filters and all extra predicates, in their order. */
export function applyFilters<T>(
  items: T[],
  tree: FilterGroup<T> | undefined,
  selection: string[],
  ...extraPredicates: Predicate<T>[]
): T[] {
  const predicates = [...extraPredicates, ...(tree ? getPredicates(tree, selection) : [])];
  return items.filter((item) => predicates.every((passes) => passes(item)));
}
