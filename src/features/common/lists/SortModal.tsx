/*
 * Adapts `ChoiceModal` to sorting: the sorter group goes in as its `tree`, with texts from the
 * labels, and the sort functions hang on the class as statics.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { ChoiceModal, type ChoiceModalProps } from "./ChoiceModal";
import { type Choice, getSelected } from "./choices";
import { applySorters, createSortTree, DEFAULT_SORT_LABEL } from "./sortTree";

/** A link that opens the sorters of a list in a sheet. Its statics build and apply sort trees. */
export class SortModal extends BaseComponent<ChoiceModalProps & { sortGroup: Choice }> {
  static apply = applySorters;
  static create = createSortTree;
  static getSelected = getSelected;

  /** Sorts in place, oldest first. */
  static sortByDate = <Field extends string, T extends Record<Field, Date>>(items: T[], field: Field) =>
    items.sort((a, b) => (a[field].getTime() || 0) - (b[field].getTime() || 0));

  render() {
    const { headerRightText, listModalItemLabelFooter, sort, sortBy } = this.labels.sorters;
    // `sortGroup` is taken out of the props because the modal gets it as `tree`.
    const { children = sort, sortGroup, ...props } = this.props;
    // Swaps only the exact default label for its translation; other texts pass unchanged. It
    // serves both the title and the footer.
    const translate = (text: string) => (text === DEFAULT_SORT_LABEL ? sortBy : text);
    return (
      <ChoiceModal
        {...props}
        doneText={headerRightText}
        getFooterText={({ label, labelReset }) => translate(labelReset ?? `${listModalItemLabelFooter} ${label}`)}
        tree={{ ...sortGroup, label: translate(sortGroup.label) }}
      >
        {children}
      </ChoiceModal>
    );
  }
}
