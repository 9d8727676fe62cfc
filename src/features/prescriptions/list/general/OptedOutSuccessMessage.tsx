import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { InlineAlert, PhoneLink } from "../../../../ui";
import { getPharmacyHelpNumber } from "../../../common/prescriptions";

const SHOWN_FOR = 15000;

/** Confirms that the member declined the saving opportunity of `optedOutPrescriptionId`. */
export class OptedOutSuccessMessage extends BaseComponent {
  /** The timer outlives the row: else the message would be back with the next visit. */
  componentDidMount() {
    const { appContext } = this;
    const { optedOutPrescriptionId } = appContext.state;
    setTimeout(() => {
      if (appContext.state.optedOutPrescriptionId !== optedOutPrescriptionId) return;
      appContext.appStateActions.savingOpportunity.setOptedOutPrescriptionId("");
    }, SHOWN_FOR);
  }

  render() {
    const { successMessage } = this.labels.pharmacy.nonActionablePrescriptionItem.optedOutSuccessMessage;
    const link = (
      <PhoneLink isUnderlined key="number" smallText>
        {formatPhoneNumber(getPharmacyHelpNumber(this))}
      </PhoneLink>
    );
    return <InlineAlert alertType="confirm">{this.formatLabel(successMessage, link)}</InlineAlert>;
  }
}
