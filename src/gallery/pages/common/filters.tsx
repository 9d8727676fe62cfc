/*
 * Tries out the shared search, filter and sort tools on 500 made-up prescriptions. In LongList the
 * search text and the chosen filter and sort values are kept in state, and the selector derives
 * the visible rows from them on each render, leaving the source array unchanged. The filter screen
 * shows the same filter tree as a page of its own. Groups, selector and row renderer are made
 * outside the components, so they stay the same between renders.
 */
import { useState } from "react";
import { View } from "react-native";
import { useAppContext } from "../../../app/base/AppContext";
import { byProperty } from "../../../app/shared/lists";
import { hasText } from "../../../app/shared/values";
import {
  createListSelector,
  FilterModal,
  ListExpandable,
  prescriptionFilterGroup,
  remember,
  SearchSortFilterBar,
  SortModal,
} from "../../../features/common/lists";
import { ChoicePage } from "../../../features/common/lists/ChoicePage";
import {
  getPrescriptionName,
  MedicaidPrescriptionDetails,
  MedicaidPrescriptionItem,
} from "../../../features/common/prescriptions";
import type { PrescriptionInfo } from "../../../types";
import { IconNames } from "../../../ui/theme";
import type { Exhibits } from "../../Exhibit";
import { samplePrescription } from "../../samplePrescription";

const ignore = () => {};
const drugs = ["metformin", "atorvastatin", "lisinopril", "albuterol", "sertraline"];
/**
 * Names repeat every five items, 100 of each. Every third item can be renewed and the others
 * refilled: index 0 is metformin with renew, index 1 atorvastatin with refill, which makes 167
 * renewals and 333 refills. The index also serves as uniqueRxId, which the list uses as its key
 * and so must not repeat.
 */
const prescriptions = Array.from({ length: 500 }, (_, index) =>
  samplePrescription(drugs[index % drugs.length], {
    eligibility: { refill: index % 3 > 0, renew: index % 3 === 0 },
    uniqueRxId: String(index),
  }),
);
/**
 * Both components below call this one remembered function with the same `prescriptions` array.
 */
const getFilterGroup = remember(prescriptionFilterGroup);
/**
 * The same object goes to SortModal, which offers the sorters, and to the selector, which applies
 * the chosen ones.
 */
const sortGroup = SortModal.create<PrescriptionInfo>({
  isSingle: true,
  sorters: [
    { label: "Medication Name", method: byProperty("drugInfo.name") },
    { label: "Last Filled", method: byProperty("lastFilled", true) },
  ],
});
/**
 * Search looks at the drug's name alone, so typing a date or an id is not matched against those
 * fields.
 */
const select = createListSelector<PrescriptionInfo>((text) => hasText(text, "drugInfo.name"));

/**
 * The details are mounted only while a row is open, which keeps closed rows of a long list light.
 */
const renderItem = (prescription: PrescriptionInfo, isOpen: boolean) => (
  <>
    <MedicaidPrescriptionItem prescription={prescription} />
    {isOpen && <MedicaidPrescriptionDetails prescription={prescription} />}
  </>
);

function LongList() {
  // One tree serves both FilterModal and the selector, so that the values picked in the modal are
  // looked up in the tree they came from.
  const filterGroup = getFilterGroup(useAppContext().labels, prescriptions);
  const [searchText, setSearchText] = useState("");
  const [filterSelectedValues, setFilters] = useState<string[]>([]);
  const [sortSelectedValues, setSorters] = useState<string[]>([]);
  // The bar sits inside both modals' child functions because it needs `filter` and `sort` to open
  // them. The fixed height gives the list a bounded area to scroll in, whatever the length of the
  // data.
  return (
    <View style={{ height: 600 }}>
      <FilterModal filterGroup={filterGroup} onChange={setFilters} selectedValues={filterSelectedValues}>
        {(filter) => (
          <SortModal onChange={setSorters} selectedValues={sortSelectedValues} sortGroup={sortGroup}>
            {(sort) => (
              <SearchSortFilterBar
                onPressCancelSearch={() => setSearchText("")}
                onPressFilter={() => filter.toggleModalVisible(true)}
                onPressSort={() => sort.toggleModalVisible(true)}
                onUpdateSearchText={setSearchText}
                searchText={searchText}
              />
            )}
          </SortModal>
        )}
      </FilterModal>
      <ListExpandable
        data={select(prescriptions, { filterGroup, filterSelectedValues, searchText, sortGroup, sortSelectedValues })}
        iconAccessibilityLabel={getPrescriptionName}
        iconExpanded={IconNames.LIST_ITEM_COLLAPSE_ICON}
        iconMinimized={IconNames.LIST_ITEM_EXPAND_ICON}
        keyExtractor={({ uniqueRxId }) => uniqueRxId}
        renderItem={renderItem}
      />
    </View>
  );
}

/**
 * Opens with one value already chosen, to show the page in that state. Applying does nothing, so
 * the choice is not kept.
 */
function FilterScreen() {
  const { labels } = useAppContext();
  const tree = getFilterGroup(labels, prescriptions);
  const title = labels.pharmacy.prescriptions.filterBy;
  return <ChoicePage defaultValues={["DateRange:6months"]} onApply={ignore} title={title} tree={tree} />;
}

export const filters: Exhibits = {
  "500 prescriptions with search, filter and sort": LongList,
  "SearchSortFilterBar, no search": () => (
    <SearchSortFilterBar hideSearch onPressFilter={ignore} onPressSort={ignore} />
  ),
  "Filter screen": FilterScreen,
};
