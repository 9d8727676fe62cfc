/*
 * Lays out a search field and the links for filter and sort, all driven by the list's controls. It
 * keeps no state of its own.
 */
import { StyleSheet, View } from "react-native";
import { SearchBar } from "../../../ui";
import type { ListControls } from "./FilteredList";
import { FilterModal } from "./FilterModal";
import { SortModal } from "./SortModal";

/** The bar above a list that filters and sorts in sheets instead of screens. */
export function SearchAndSheetsBar<T>({ controls, placeholder }: { controls: ListControls<T>; placeholder: string }) {
  // The field gets the typed text, not `appliedSearchText`, which would drop spaces and short
  // input while the user types.
  const { filterGroup, filterSelectedValues, searchText, sortGroup, sortSelectedValues } = controls;
  const { onUpdateFilter, onUpdateSearchText, onUpdateSort } = controls;
  return (
    <View style={styles.bar}>
      <View style={styles.search}>
        <SearchBar onChangeText={onUpdateSearchText} textInputValue={searchText} textPlaceholder={placeholder} />
      </View>
      <FilterModal filterGroup={filterGroup} onChange={onUpdateFilter} selectedValues={filterSelectedValues} />
      <SortModal onChange={onUpdateSort} selectedValues={sortSelectedValues} sortGroup={sortGroup} />
    </View>
  );
}

/**
 * In a bar 360 wide, the field's 180 and two gaps of 16 leave 148 for both links; wider ones wrap.
 */
const styles = StyleSheet.create({
  bar: { alignItems: "center", columnGap: 16, flexDirection: "row", flexWrap: "wrap" },
  search: { flexBasis: 180, flexGrow: 1 },
});
