/*
 * Holds what the user typed and chose for a list, and passes the resulting items to a render
 * function together with the controls that change them. Each control writes to the state; the next
 * render selects by search, filter and sort, then moves preferred items to the front. The filter
 * and sort screens work on the same state, because they get its values and the update functions as
 * navigation parameters.
 */
import type { ReactNode } from "react";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { groupBy } from "../../../app/shared/lists";
import { remember } from "../../../app/shared/remember";
import type { LabelTree } from "../../../labels/types";
import { PrescriptionsActions } from "../../../navigation/actions";
import { getSelected } from "./choices";
import { createListSelector } from "./createListSelector";
import { getDateRangeFilterValue, isDateRangeFilterValue } from "./dateRangeValues";
import type { FilterGroup } from "./filterTree";
import type { ListRules } from "./ListRules";
import type { SortGroup } from "./sortTree";

interface State {
  filterSelectedValues: string[];
  /**
   * As typed, with its spaces, so that a search field can show it unchanged. The list is narrowed
   * by `appliedSearchText` instead.
   */
  searchText: string;
  sortSelectedValues: string[];
}

/** What a view gets to change the search, filter and sort of a list. */
export interface ListControls<T> extends State {
  /** The search text that narrows the list: trimmed, and empty while it is too short. */
  appliedSearchText: string;
  /** Names the chosen date filter, in lower case. */
  dateRange?: string;
  filterGroup: FilterGroup<T>;
  onPressCancelSearch: () => void;
  onPressFilter: () => void;
  onPressSort: () => void;
  onUpdateFilter: (values: string[]) => void;
  onUpdateSearchText: (text: string) => void;
  onUpdateSort: (values: string[]) => void;
  sortGroup: SortGroup<T>;
}

interface Props<T> {
  /** Gets the items filtered, searched and sorted. */
  children: (items: T[], controls: ListControls<T>) => ReactNode;
  items: T[];
  /** Results are remembered for as long as this and `items` are the same objects. */
  rules: ListRules<T>;
}

const sixMonths = [getDateRangeFilterValue(6, "months")];

/** Keeps the search text, filter and sort of a list, and opens the screens that change them. */
export class FilteredList<T> extends NavigableComponent<Props<T>, State> {
  state: State = { filterSelectedValues: this.initialFilter, searchText: "", sortSelectedValues: this.initialSort };

  private getFilterGroup = remember((rules: ListRules<T>, labels: LabelTree, items: T[]) =>
    rules.getFilterGroup(labels, items),
  );
  private getSortGroup = remember((rules: ListRules<T>, labels: LabelTree) => rules.getSortGroup(labels));
  private select = createListSelector(this.props.rules.matches);
  /**
   * Takes the list after it was sorted, since a later sort would mix the preferred items with the
   * rest again. Without the rule the same array goes through uncopied.
   */
  private arrange = remember((items: T[]) => {
    const { isListedFirst } = this.props.rules;
    return isListedFirst ? groupBy(items, isListedFirst).flat() : items;
  });

  private get initialFilter() {
    return this.props.rules.initialFilter ?? sixMonths;
  }

  private get initialSort() {
    return this.props.rules.initialSort ?? [];
  }

  private get filterGroup() {
    return this.getFilterGroup(this.props.rules, this.labels, this.props.items);
  }

  private get sortGroup() {
    return this.getSortGroup(this.props.rules, this.labels);
  }

  private onUpdateSearchText = (searchText: string) => this.setState({ searchText });

  private onPressCancelSearch = () => this.setState({ searchText: "" });

  private onUpdateFilter = (values: string[]) => {
    // Says whether the new choice can stand as it is. With a required date range one of the values
    // must be a date range; otherwise a single value of whatever kind will do.
    const isComplete = this.props.rules.isDateRangeRequired ? values.some(isDateRangeFilterValue) : values.length > 0;
    // Restores date ranges only, so other initial filters stay off once the user clears them. With
    // the six months default, an empty choice becomes six months. A lone status value stays alone,
    // unless a date range is required: then six months is added to it.
    const missing = isComplete ? [] : this.initialFilter.filter(isDateRangeFilterValue);
    this.setState({ filterSelectedValues: [...values, ...missing] });
  };

  private onUpdateSort = (values: string[]) =>
    this.setState({ sortSelectedValues: values.length ? values : this.initialSort });

  private onPressFilter = () => {
    const { filterAction = PrescriptionsActions.FILTERS_PRESSED, getTitles } = this.props.rules;
    // The titles are spread first, so they can't replace the parameters the screen depends on.
    this.navigate(filterAction, {
      ...getTitles?.(this.labels).filter,
      filterGroup: this.filterGroup,
      onChange: this.onUpdateFilter,
      selectedValues: this.state.filterSelectedValues,
    });
  };

  private onPressSort = () => {
    const { getTitles, sortAction = PrescriptionsActions.SORTERS_PRESSED } = this.props.rules;
    this.navigate(sortAction, {
      ...getTitles?.(this.labels).sort,
      onChange: this.onUpdateSort,
      selectedValues: this.state.sortSelectedValues,
      sortGroup: this.sortGroup,
    });
  };

  render() {
    const { children, items, rules } = this.props;
    const { filterGroup, sortGroup, state } = this;
    const wanted = state.searchText.trim();
    // With a minimum of 3, " ab " is trimmed to 2 characters and searches for nothing, while "abc"
    // is applied. The default of 1 rules out only blank text.
    const searchText = wanted.length < (rules.minSearchLength ?? 1) ? "" : wanted;
    // Only date values are looked up, so another chosen filter can't end up as the name of the
    // date range. The first match counts.
    const [dateFilter] = getSelected(filterGroup, state.filterSelectedValues.filter(isDateRangeFilterValue));
    // `searchText` follows the spread state on purpose: the selector must get the trimmed text,
    // not the typed one.
    return children(this.arrange(this.select(items, { ...state, filterGroup, searchText, sortGroup })), {
      ...state,
      appliedSearchText: searchText,
      dateRange: (dateFilter?.headerLabel ?? dateFilter?.label)?.toLowerCase(),
      filterGroup,
      onPressCancelSearch: this.onPressCancelSearch,
      onPressFilter: this.onPressFilter,
      onPressSort: this.onPressSort,
      onUpdateFilter: this.onUpdateFilter,
      onUpdateSearchText: this.onUpdateSearchText,
      onUpdateSort: this.onUpdateSort,
      sortGroup,
    });
  }
}
