import { BaseComponent } from "../../../app/base/BaseComponent";
import { InlineAlert } from "../../../ui";
import { StepSection } from "./StepSection";

const spacing = { marginVertical: 20 };

/** Says why the order can't go on after a failed request, and offers to send it again. */
export class NotLoaded extends BaseComponent<{ onPressRetry: () => void }> {
  render() {
    const { message, tryAgain } = this.labels.pharmacy.reviewOrder.notLoaded;
    return (
      <StepSection style={spacing}>
        <InlineAlert alertType="error" linkCopy={tryAgain} onLinkPress={this.props.onPressRetry}>
          {message}
        </InlineAlert>
      </StepSection>
    );
  }
}
