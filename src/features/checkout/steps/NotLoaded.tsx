import { BaseComponent } from "../../../app/base/BaseComponent";
import { LoadFailure } from "../../common/LoadFailure";

/** Says why the order can't go on after a failed request. */
export class NotLoaded extends BaseComponent<{ onPressRetry: () => void }> {
  render() {
    return <LoadFailure message={this.labels.loadFailure.checkout} onPressRetry={this.props.onPressRetry} />;
  }
}
