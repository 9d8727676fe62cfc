/*
 * Turns an outcome and a service into one line of text in an alert. The message doesn't remove
 * itself: when its time is up it calls `onTimeout`, and the owner stops rendering it.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { InlineAlert } from "../../../../ui";
import { TimeoutWrapper } from "../../../common/TimeoutWrapper";
import { type AutoType, autoServices } from "../autoServices";

export type Outcome = "enrolled" | "notEnrolled" | "notOrdered" | "ordered" | "unenrolled";

interface Props {
  onTimeout: () => void;
  outcome: Outcome;
  type: AutoType;
}

const container = { marginTop: 12 };

/** Says for a while what came of a switch. */
export class OutcomeMessage extends BaseComponent<Props> {
  private get text() {
    const { outcome, type } = this.props;
    const texts = this.labels.pharmacy.manageAutoPrescriptionItem;
    const keys = autoServices[type].texts;
    // A placed order reads the same for both services, and leaving has its own group of texts. The
    // other three outcomes are themselves keys in the service's `texts`, so a new outcome needs a
    // key there or a branch here.
    if (outcome === "ordered") return texts.placeOrderSuccessMessage;
    return outcome === "unenrolled" ? texts.unenrollSuccessMessage[keys.unenrolled] : texts[keys[outcome]];
  }

  render() {
    const { onTimeout, outcome } = this.props;
    const hasFailed = outcome === "notEnrolled" || outcome === "notOrdered";
    return (
      <TimeoutWrapper onTimeout={onTimeout} show>
        <InlineAlert alertType={hasFailed ? "warning" : "confirm"} style={{ container }}>
          {this.text}
        </InlineAlert>
      </TimeoutWrapper>
    );
  }
}
