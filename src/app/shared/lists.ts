import { _get } from "./values";

/** How the filters of one group combine: every one must take an item, or any. */
export enum FilterOperator {
  AND = "AND",
  OR = "OR",
}

/** Compares two items by the value at a path. A missing value (also 0 and the empty text) counts as the greatest. */
export function byProperty(path: string, isDescending = false) {
  const direction = isDescending ? -1 : 1;
  return (a: unknown, b: unknown): number => {
    const [first, second] = [a, b].map((item) => _get<string | number | null>(item, path));
    if (first === null || second === null) return direction * (Number(first === null) - Number(second === null));
    if (first > second) return direction;
    return first < second ? -direction : 0;
  };
}

export const getUnique = <T>(list: T[]): T[] => [...new Set(list)];

export const removeFromArray = <T>(list: T[], ...items: T[]): T[] => list.filter((item) => !items.includes(item));

/** One group for each test, holding what no earlier test took, and a last group with the rest. */
export function groupBy<T>(list: T[], ...tests: ((item: T) => boolean)[]): T[][] {
  if (!list.length) return [[]];
  let rest = list;
  const groups = tests.map((test) => {
    const { matchingItems, otherItems } = partition(rest, test);
    rest = otherItems;
    return matchingItems;
  });
  return [...groups, rest];
}

export function partition<T>(list: T[], test: (item: T) => boolean): { matchingItems: T[]; otherItems: T[] } {
  const matchingItems: T[] = [];
  const otherItems: T[] = [];
  for (const item of list) (test(item) ? matchingItems : otherItems).push(item);
  return { matchingItems, otherItems };
}

type Nested<T> = T | Nested<T>[];

export const flattenDeep = <T>(list: Nested<T>[]): T[] => (list as unknown[]).flat(Number.POSITIVE_INFINITY) as T[];
