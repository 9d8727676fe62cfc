/*
 * Shows the sort tree from the navigation parameters as a page with a single choice. Reading the
 * selection and returning the new one is left to the base class.
 */
import { ChoicePage } from "./ChoicePage";
import { ChoiceScreen, type SortAction } from "./ChoiceScreen";
import { entriesOf } from "./choices";

/** The sort screen of a list. Parameters: `sortGroup`, `selectedValues` and `onChange`. */
export class NavSorters extends ChoiceScreen {
  protected warnings = {
    noOnChange: "no onChange prop passed to medicaid sorters, nothing is going to happen",
    noSelectedValues: "opening medicaid sorters without providing currently selected valus",
  };

  render() {
    const { sortGroup } = this.getNavigationParams<SortAction>();
    // The last default wins if several are marked. With none the page gets `undefined` instead of
    // a list.
    const defaultSorter = entriesOf(sortGroup)
      .filter((sorter) => sorter.default)
      .pop();
    return (
      <ChoicePage
        defaultValues={defaultSorter && [defaultSorter.value]}
        isAlwaysSingle
        onApply={this.onApply}
        selectedValues={this.selectedValues}
        title={this.labels.pharmacy.prescriptions.sortBy}
        tree={sortGroup}
      />
    );
  }
}
