import { NavigableComponent } from "../../../app/base/NavigableComponent";

/** What the filter screen and the sort screen share: the parameters `selectedValues` and `onChange`. */
export abstract class ChoiceScreen extends NavigableComponent {
  protected abstract warnings: { noOnChange: string; noSelectedValues: string };

  componentDidMount() {
    if (!this.getNavigationParams("selectedValues")) this.logger.warn(this.warnings.noSelectedValues);
  }

  protected get selectedValues() {
    return this.getNavigationParams<string[]>("selectedValues");
  }

  protected onApply = (selection: string[]) => {
    const onChange = this.getNavigationParams<(selection: string[]) => void>("onChange");
    if (onChange) onChange(selection);
    else this.logger.warn(this.warnings.noOnChange);
    this.navigateBack();
  };
}
