/*
 * Loads the days on which the chosen pharmacy offers a pickup, keeps the member's choice and
 * places the order. The choice is the component's whole state, and `describeChoice` turns it into
 * props for the view. After a successful order the prescription is marked as processed, the
 * prescriptions are refreshed and the confirmation opens.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PrescriptionsActions } from "../../../../navigation/actions";
import { PLACE_RETAIL_ORDER } from "../../../../network/endpoints";
import { refreshPrescriptions } from "../../../common/prescriptions";
import { describeChoice, findDay, loadPickupDays, type PickupChoice, startChoice } from "./pickupChoice";
import { RetailPickupView } from "./RetailPickupView";
import { toRetailOrder } from "./toRetailOrder";

/** The last of the three steps: day and hour of the pickup at `selectedPharmacy`, and the order. */
export class RetailPickup extends NavigableComponent<object, PickupChoice> {
  state: PickupChoice = {};

  componentDidMount() {
    loadPickupDays(this, this.appState.selectedPharmacy.id, (days) => this.setState(startChoice(days)));
  }

  /**
   * The hour is cleared because it was picked for the previous day. That also disables the submit
   * button until a new one is picked.
   */
  private onChangeDate = (date: string) => this.setState({ day: findDay(this.state, date), time: undefined });

  private onChangeTime = (time: string) => this.setState({ time });

  private postOrderCall = this.guarded(async () => {
    const { day, time } = this.state;
    const { processedPrescription, savingOpportunityPrescription: prescription, selectedPharmacy } = this.appState;
    // A prescription that was already ordered is the same object as the processed one, so a second
    // press sends nothing.
    if (!prescription || prescription === processedPrescription || !day || !time) return;
    const retailRequestBody = toRetailOrder(prescription, selectedPharmacy, day.date, time);
    await this.execute(PLACE_RETAIL_ORDER, { payload: retailRequestBody });
    // Reached only when the request succeeded, so a failed order can be sent again.
    this.appStateActions.savingOpportunity.setProcessedPrescription(prescription);
    refreshPrescriptions(this);
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_PICKUP_CONFIRMATION_PRESSED, { retailRequestBody });
  });

  private onPressCancel = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_CANCEL_PRESSED);

  render() {
    return (
      <RetailPickupView
        {...describeChoice(this.state)}
        onChangeDate={this.onChangeDate}
        onChangeTime={this.onChangeTime}
        onPressCancel={this.onPressCancel}
        onPressSubmit={this.postOrderCall}
      />
    );
  }
}
