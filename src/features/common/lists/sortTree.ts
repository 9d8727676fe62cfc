import type { Choice } from "./choices";

export const DEFAULT_SORT_LABEL = "Sort By";

export type Comparator<T> = (first: T, second: T) => number;

/** An entry as it is written down. Without a `value`, its label is the value, which changes with the language. */
export interface Sorter<T> extends Omit<Choice, "children" | "value"> {
  children?: { isSingle?: boolean; sorters: Sorter<T>[] };
  method?: Comparator<T>;
  value?: string;
}

export interface SortGroup<T> extends Sorter<T> {
  children?: { isSingle: boolean; sorters: SortGroup<T>[] };
  value: string;
}

interface TreeOptions<T> {
  isSingle?: boolean;
  label?: string;
  labelReset?: string;
  sorters: Sorter<T>[];
}

function complete<T>({ children, ...entry }: Sorter<T>): SortGroup<T> {
  const leaf = { ...entry, value: entry.value || entry.label };
  if (!children) return leaf;
  return { ...leaf, children: { isSingle: Boolean(children.isSingle), sorters: children.sorters.map(complete) } };
}

export function createSortTree<T>({
  isSingle,
  label = DEFAULT_SORT_LABEL,
  labelReset = label,
  sorters,
}: TreeOptions<T>): SortGroup<T> {
  return complete({ children: { isSingle, sorters }, label, labelReset });
}

function getComparators<T>({ children, method, value }: SortGroup<T>, selection: string[]): Comparator<T>[] {
  if (children) return children.sorters.flatMap((entry) => getComparators(entry, selection));
  return method && selection.includes(value) ? [method] : [];
}

/** A sorted copy. The selected sorter that comes last in the tree decides first; equal items keep their order. */
export function applySorters<T>(items: T[], tree: SortGroup<T> | undefined, selection: string[]): T[] {
  const comparators = tree ? getComparators(tree, selection).reverse() : [];
  // The index breaks ties, because not every engine's sort is stable.
  return items
    .map((item, index) => ({ index, item }))
    .sort((a, b) => comparators.reduce((order, compare) => order || compare(a.item, b.item), 0) || a.index - b.index)
    .map(({ item }) => item);
}
