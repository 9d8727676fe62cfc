import { BaseComponent } from "../../../app/base/BaseComponent";
import { ChoiceModal, type ChoiceModalProps } from "./ChoiceModal";
import { type Choice, getSelected } from "./choices";
import { applyFilters, createFilterTree, DEFAULT_FILTER_LABEL } from "./filterTree";

/** A link that opens the filters of a list in a sheet. Its statics build and apply filter trees. */
export class FilterModal extends BaseComponent<ChoiceModalProps & { filterGroup: Choice }> {
  static apply = applyFilters;
  static create = createFilterTree;
  static getSelected = getSelected;

  render() {
    const { allFilters, filters, headerRightText, reset } = this.labels.filters;
    const { children = filters, filterGroup, ...props } = this.props;
    return (
      <ChoiceModal
        {...props}
        doneText={headerRightText}
        getFooterText={({ label }) => `${reset} ${label}`}
        tree={filterGroup.label === DEFAULT_FILTER_LABEL ? { ...filterGroup, label: allFilters } : filterGroup}
      >
        {children}
      </ChoiceModal>
    );
  }
}
