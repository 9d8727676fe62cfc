import { BaseComponent } from "../../../../app/base/BaseComponent";
import { FinePrint } from "../../../../ui";

/** Marks a prescription for which the doctor is asked first. */
export class RenewalRequested extends BaseComponent {
  render() {
    const color = this.appContext.colorSchema.alerts.warningText;
    return (
      <FinePrint style={{ finePrint: { color, marginTop: 4 } }}>
        {this.labels.pharmacy.reviewOrder.reviewOrderPrescriptionItem.renewalRequested}
      </FinePrint>
    );
  }
}
