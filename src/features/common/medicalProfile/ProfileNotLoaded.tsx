/*
 * Shows an error alert whose link calls `onPressRetry`; it keeps no state, so the owner has to
 * remove it once a retry succeeds.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import { InlineAlert } from "../../../ui";

const spacing = { container: { marginVertical: 20 } };

/** Stands in place of the lists after a failed read. */
export class ProfileNotLoaded extends BaseComponent<{ onPressRetry: () => void }> {
  render() {
    const { notLoaded, tryAgain } = this.labels.pharmacy.medicalConditionsList;
    return (
      <InlineAlert alertType="error" linkCopy={tryAgain} onLinkPress={this.props.onPressRetry} style={spacing}>
        {notLoaded}
      </InlineAlert>
    );
  }
}
