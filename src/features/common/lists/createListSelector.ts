import { remember } from "../../../app/shared/remember";
import { applyFilters, type FilterGroup, type Predicate } from "./filterTree";
import { applySorters, type SortGroup } from "./sortTree";

export interface ListQuery<T> {
  filterGroup?: FilterGroup<T>;
  filterSelectedValues?: string[];
  searchText?: string;
  sortGroup?: SortGroup<T>;
  sortSelectedValues?: string[];
}

const none: string[] = [];

/**
 * Makes the function that sorts, filters and searches one list; keep it in a field of the screen and call it in
 * `render`. Each step runs only when its own inputs are new objects, so a typed letter neither sorts nor filters.
 */
export function createListSelector<T>(matches?: (searchText: string) => Predicate<T>) {
  const sort = remember(applySorters<T>);
  const filter = remember(applyFilters<T>);
  const search = remember((items: T[], text?: string) => (text && matches ? items.filter(matches(text)) : items));
  return (items: T[], query: ListQuery<T>): T[] => {
    const { filterGroup, filterSelectedValues = none, searchText, sortGroup, sortSelectedValues = none } = query;
    return search(filter(sort(items, sortGroup, sortSelectedValues), filterGroup, filterSelectedValues), searchText);
  };
}
