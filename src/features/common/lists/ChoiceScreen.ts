/*
 * Lets a screen show choices that its opener supplies and hand back the result. The selection
 * comes in through the navigation parameters, and applying sends the new one to the opener's
 * callback before the screen closes.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import type { ActionWith } from "../../../navigation/actions";
import type { Choice } from "./choices";

export type FilterAction = ActionWith<{ filterGroup: Choice }>;
export type SortAction = ActionWith<{ sortGroup: Choice }>;

/** What the filter screen and the sort screen share: the parameters `selectedValues` and `onChange`. */
export abstract class ChoiceScreen extends NavigableComponent {
  protected abstract warnings: { noOnChange: string; noSelectedValues: string };

  componentDidMount() {
    // Only logs: the subclass still renders, with `undefined` as its selection.
    if (!this.selectedValues) this.logger.warn(this.warnings.noSelectedValues);
  }

  protected get selectedValues() {
    return this.getNavigationParams<FilterAction | SortAction>().selectedValues;
  }

  protected onApply = (selection: string[]) => {
    const { onChange } = this.getNavigationParams<FilterAction | SortAction>();
    if (onChange) onChange(selection);
    else this.logger.warn(this.warnings.noOnChange);
    // Runs with or without a callback, so applying leaves the screen either way.
    this.navigateBack();
  };
}
