import { BaseComponent } from "../../../../app/base/BaseComponent";
import { DOUBLE_TAP_TIME } from "../../../../platform/interaction/ignoreSecondTap";
import { prescriptionsCount } from "../../../common/prescriptions";
import type { StepProps } from "../StepProps";
import { MedicaidSubmitOrderView } from "./MedicaidSubmitOrderView";

/** The last step: what is about to be ordered, and its cost. The page around it places the order. */
export class MedicaidSubmitOrder extends BaseComponent<StepProps> {
  private enabling?: ReturnType<typeof setTimeout>;

  /** Submit appears where Next was, and must not take the second half of a double tap. */
  componentDidMount() {
    this.enabling = setTimeout(
      () => this.props.onDisabledContinue(!prescriptionsCount(this.appState.prescriptionCart)),
      DOUBLE_TAP_TIME,
    );
  }

  componentWillUnmount() {
    clearTimeout(this.enabling);
  }

  render() {
    return <MedicaidSubmitOrderView cart={this.appState.prescriptionCart} />;
  }
}
