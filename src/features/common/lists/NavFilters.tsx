/*
 * Shows the filter tree from the navigation parameters as a page of choices. The base class
 * supplies the current selection and returns the applied one; this class adds the tree, its
 * default values and the title.
 */
import { ChoicePage } from "./ChoicePage";
import { ChoiceScreen, type FilterAction } from "./ChoiceScreen";
import { entriesOf, getDefaultFilters, valuesOf } from "./choices";

/** The filter screen of a list. Parameters: `filterGroup`, `selectedValues`, `onChange` and optionally `title`. */
export class NavFilters extends ChoiceScreen {
  protected warnings = {
    noOnChange: "no onChange prop passed to medicaid filters, nothing is going to happen",
    noSelectedValues: "opening medicaid filters without providing currently selected values",
  };

  render() {
    // A `title` from the opener wins over the general label.
    const { filterGroup, title } = this.getNavigationParams<FilterAction>();
    return (
      <ChoicePage
        defaultValues={valuesOf(getDefaultFilters(entriesOf(filterGroup)))}
        onApply={this.onApply}
        selectedValues={this.selectedValues}
        title={title ?? this.labels.pharmacy.prescriptions.filterBy}
        tree={filterGroup}
      />
    );
  }
}
