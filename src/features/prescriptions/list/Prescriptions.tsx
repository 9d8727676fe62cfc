import type { ReactNode } from "react";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { groupBy } from "../../../app/shared/lists";
import type { LabelTree } from "../../../labels/types";
import { PrescriptionsActions } from "../../../navigation/actions";
import type { PrescriptionInfo } from "../../../types";
import {
  createListSelector,
  type FilterGroup,
  FilterModal,
  getDateRangeFilterValue,
  isDateRangeFilterValue,
  remember,
  type SortGroup,
} from "../../common/lists";
import type { ListRules } from "./ListRules";

interface State {
  filterSelectedValues: string[];
  searchText: string;
  sortSelectedValues: string[];
}

/** What a view gets to show a list and to change its search, filter and sort. */
export interface PrescriptionList extends State {
  /** The label of the chosen date filter, in lower case. */
  dateRange?: string;
  filterGroup: FilterGroup<PrescriptionInfo>;
  onPressCancelSearch: () => void;
  onPressFilter: () => void;
  onPressSort: () => void;
  onUpdateFilter: (values: string[]) => void;
  onUpdateSearchText: (text: string) => void;
  onUpdateSort: (values: string[]) => void;
  /** Filtered, searched and sorted. */
  prescriptions: PrescriptionInfo[];
  sortGroup: SortGroup<PrescriptionInfo>;
}

interface Props {
  children: (list: PrescriptionList) => ReactNode;
  isNonActionable?: boolean;
  /** The same for as long as the list is mounted. */
  rules: ListRules;
}

const defaultFilter = [getDateRangeFilterValue(6, "months")];

/** Keeps the search text, filter and sort of one of the two lists in the app state. */
export class Prescriptions extends NavigableComponent<Props, State> {
  state: State = { filterSelectedValues: defaultFilter, searchText: "", sortSelectedValues: [] };

  private getFilterGroup = remember((labels: LabelTree, items: PrescriptionInfo[]) =>
    this.props.rules.getFilterGroup(labels, items),
  );
  private getSortGroup = remember((labels: LabelTree) => this.props.rules.getSortGroup(labels));
  private select = createListSelector((text) => this.props.rules.matches(text));
  private arrange = remember((items: PrescriptionInfo[]) => {
    const { isListedFirst } = this.props.rules;
    return isListedFirst ? groupBy(items, isListedFirst).flat() : items;
  });

  private get allPrescriptions() {
    return this.appState[this.props.isNonActionable ? "nonActionablePrescriptions" : "actionablePrescriptions"];
  }

  private get filterGroup() {
    return this.getFilterGroup(this.labels, this.allPrescriptions);
  }

  private get sortGroup() {
    return this.getSortGroup(this.labels);
  }

  private onUpdateSearchText = (searchText: string) => this.setState({ searchText });

  private onPressCancelSearch = () => this.setState({ searchText: "" });

  private onUpdateFilter = (values: string[]) =>
    this.setState({ filterSelectedValues: values.length ? values : defaultFilter });

  private onUpdateSort = (sortSelectedValues: string[]) => this.setState({ sortSelectedValues });

  private onPressFilter = () =>
    this.navigate(PrescriptionsActions.FILTERS_PRESSED, {
      filterGroup: this.filterGroup,
      onChange: this.onUpdateFilter,
      selectedValues: this.state.filterSelectedValues,
    });

  private onPressSort = () =>
    this.navigate(PrescriptionsActions.SORTERS_PRESSED, {
      onChange: this.onUpdateSort,
      selectedValues: this.state.sortSelectedValues,
      sortGroup: this.sortGroup,
    });

  render() {
    const { filterGroup, sortGroup, state } = this;
    const wanted = state.searchText.trim();
    const searchText = wanted.length < this.props.rules.minSearchLength ? "" : wanted;
    const dateFilter = FilterModal.getSelected(filterGroup, state.filterSelectedValues).find(({ value }) =>
      isDateRangeFilterValue(value),
    );
    return this.props.children({
      ...state,
      dateRange: dateFilter?.label.toLowerCase(),
      filterGroup,
      onPressCancelSearch: this.onPressCancelSearch,
      onPressFilter: this.onPressFilter,
      onPressSort: this.onPressSort,
      onUpdateFilter: this.onUpdateFilter,
      onUpdateSearchText: this.onUpdateSearchText,
      onUpdateSort: this.onUpdateSort,
      prescriptions: this.arrange(this.select(this.allPrescriptions, { ...state, filterGroup, searchText, sortGroup })),
      sortGroup,
    });
  }
}
