/*
 * Shows under a prescription one of four things: that its offer was declined, that its switch went
 * through, a button for an open offer, or nothing. The choice rests on ids in the app state that
 * are compared with the row's own `uniqueRxId`. The button stores the prescription there before it
 * navigates, and just the timing of the switch's confirmation is kept in the row.
 */
import { StyleSheet, View } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PrescriptionsActions } from "../../../../navigation/actions";
import { OpportunityType, type PrescriptionInfo } from "../../../../types";
import { InlineAlert, SelectorButton } from "../../../../ui";
import { PrescriptionItem } from "../../../common/prescriptions";
import { TimeoutWrapper } from "../../../common/TimeoutWrapper";
import { OptedOutSuccessMessage } from "./OptedOutSuccessMessage";

interface State {
  /** The confirmation of the switch has been shown for long enough. */
  isConfirmed: boolean;
}

/** A row that offers the prescription's saving opportunity, and tells what became of it. */
export class NonActionablePrescriptionItem extends NavigableComponent<{ prescription: PrescriptionInfo }, State> {
  state: State = { isConfirmed: false };

  private onPressSavingOpportunityButton = () => {
    const { prescription } = this.props;
    // The navigation call carries no prescription, so the selection has to be in the app state
    // before the next page opens.
    this.appStateActions.savingOpportunity.setSelectedPrescription(prescription);
    this.navigate(
      prescription.opportunity.opportunityType === OpportunityType.CHANNEL_CHOICE
        ? PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_PRESSED
        : PrescriptionsActions.SAVING_OPPORTUNITY_PRESSED,
    );
  };

  private renderOpportunity() {
    const { opportunity, uniqueRxId } = this.props.prescription;
    const { optedOutPrescriptionId, processedPrescription } = this.appState;
    const { buttonTitle, successMessage } = this.labels.pharmacy.nonActionablePrescriptionItem.savingOpportunityButton;
    // The order decides what wins: a declined offer comes first, then a processed switch, and the
    // button last, so neither outcome appears beside a fresh offer. The id is tested before it is
    // compared, so that an unset one can't match a prescription that has no id either.
    if (optedOutPrescriptionId && optedOutPrescriptionId === uniqueRxId) return <OptedOutSuccessMessage />;
    if (processedPrescription?.uniqueRxId !== uniqueRxId) {
      if (opportunity.opportunityType === OpportunityType.NONE) return null;
      return <SelectorButton onPress={this.onPressSavingOpportunityButton} title={buttonTitle} />;
    }
    // Reached when this prescription is the processed one. Once `isConfirmed` is set, the row
    // doesn't go back to the button, as the check above still finds the prescription processed.
    return (
      <TimeoutWrapper onTimeout={() => this.setState({ isConfirmed: true })} show={!this.state.isConfirmed}>
        <InlineAlert alertType="confirm">{successMessage}</InlineAlert>
      </TimeoutWrapper>
    );
  }

  render() {
    const opportunity = this.renderOpportunity();
    return (
      <PrescriptionItem prescription={this.props.prescription}>
        {opportunity && <View style={styles.opportunity}>{opportunity}</View>}
      </PrescriptionItem>
    );
  }
}

const styles = StyleSheet.create({ opportunity: { marginTop: 12 } });
