/*
 * Puts an apply and a cancel button below the store results and hands their presses to the owner.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { FormButtons } from "../../../../ui";

interface Props {
  /**
   * Affects the primary button only, so cancelling stays possible without a chosen store.
   */
  isApplyDisabled: boolean;
  onPressApply: () => void;
  onPressCancel: () => void;
}

/**
 * Created once outside render, so FormButtons receives the same object each time.
 */
const style = { buttonContainer: { marginTop: 0 } };

export class ApplyButtons extends BaseComponent<Props> {
  render() {
    const { apply, cancel } = this.labels.pharmacy.reviewOrder.pharmacySearchResultsList;
    return (
      <FormButtons
        isPrimaryDisabled={this.props.isApplyDisabled}
        onPrimaryButtonOnPress={this.props.onPressApply}
        onSecondaryButtonOnPress={this.props.onPressCancel}
        primaryButtonTitle={apply}
        secondaryButtonTitle={cancel}
        style={style}
      />
    );
  }
}
