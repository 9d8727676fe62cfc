/*
 * Sends the member's refusal of an offer and then takes that offer out of the app's state. The
 * prescription comes from `savingOpportunityPrescription`, which the chooser keeps set while this
 * page is open. Cancelling only navigates and sends nothing.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { PrescriptionsActions } from "../../../../navigation/actions";
import { DRUG_OPT_OUT } from "../../../../network/endpoints";
import { BodyCopy, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { PageEnd } from "../../PageEnd";

/** Lets the member decline the switch and stay with their pharmacy. */
export class OptOut extends NavigableComponent {
  private onPressOptOut = this.guarded(async () => {
    const prescription = this.appState.savingOpportunityPrescription;
    if (!prescription) return;
    // The request has to succeed first: a refusal by the server skips both the navigation and the
    // change of state, so the offer stays and the member can press again. `uniqueRxId` is read
    // before the wait, so the same prescription is marked even if the selection has changed
    // meanwhile.
    const { drugInfo, opportunity, uniqueRxId } = prescription;
    const payload = { ndcId: drugInfo.ndcNumber, opportunityId: opportunity.opportunityId, uniqueRxId };
    await this.execute(DRUG_OPT_OUT, { payload });
    this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_OPTOUT_SUBMIT_PRESSED);
    await this.appStateActions.savingOpportunity.setOptedOutPrescriptionId(uniqueRxId);
  });

  private onPressCancel = () => this.navigate(PrescriptionsActions.SAVING_OPPORTUNITY_OPTOUT_CANCEL_PRESSED);

  render() {
    const { primaryButtonText, subTitle, textLinkText, title } = this.labels.pharmacy.optOut;
    return (
      <FormPage>
        <H1>{title}</H1>
        <BodyCopy>{subTitle}</BodyCopy>
        <PageEnd
          onPressPrimaryButton={this.onPressOptOut}
          onPressTextLink={this.onPressCancel}
          primaryButtonText={primaryButtonText}
          textLinkText={textLinkText}
        />
      </FormPage>
    );
  }
}
