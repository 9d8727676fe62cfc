/*
 * Frames the confirmation of either kind of switch: thanks, the caller's cards, the prescription
 * and one button. The button and the back handler share `returnToList`, so both leave in the same
 * way.
 */
import { View } from "react-native";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PrescriptionsActions } from "../../../../navigation/actions";
import { BodyCopy, FlatCardContainer, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { PageEnd } from "../../PageEnd";
import { SwitchedPrescription } from "../SwitchedPrescription";

const details = { marginTop: 20, rowGap: 20 };

/** Thanks for a switch and lists what was ordered. Every way out leads to the list, never back to the order. */
export class SwitchConfirmation extends NavigableComponent<Pick<FlatCardContainer["props"], "cards">> {
  /**
   * The handler is passed through the navigation parameters, which is where the back action gets
   * it from once the page has mounted.
   */
  componentDidMount() {
    this.setNavigationParams({ onPressBack: this.returnToList });
  }

  /**
   * This is the same action that follows an opt-out.
   */
  private returnToList = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_OPTOUT_SUBMIT_PRESSED);

  render() {
    // Without a selected prescription only its section is dropped; the cards and the button
    // remain.
    const prescription = this.appState.savingOpportunityPrescription;
    const { prescriptionHeader, primaryButton, subTitle, title } = this.labels.pharmacy.homeDeliveryConfirmation;
    return (
      <FormPage>
        <H1>{title}</H1>
        <BodyCopy>{subTitle}</BodyCopy>
        <View style={details}>
          <FlatCardContainer cards={this.props.cards} />
          {prescription && <SwitchedPrescription prescription={prescription} title={prescriptionHeader} />}
        </View>
        <PageEnd onPressPrimaryButton={this.returnToList} primaryButtonText={primaryButton} />
      </FormPage>
    );
  }
}
