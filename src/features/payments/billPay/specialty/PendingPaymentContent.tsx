/*
 * Tells the member that a payment is pending and gives a help number as a link inside the text.
 * The number is looked up after mounting and put into state, which renders the text again with it.
 */
import { Text } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import { BodyCopy, PhoneLink } from "../../../../ui";
import { loadPbmPhoneNumber } from "../../../common/prescriptions/loadPbmPhoneNumber";
import { getPharmacyHelpNumber } from "../../../common/prescriptions/pharmacyHelpNumber";

/** Stands in place of the form while an earlier payment is being processed. */
export class PendingPaymentContent extends BaseComponent<object, { pbmPhoneNumber?: string }> {
  state: { pbmPhoneNumber?: string } = {};

  /**
   * Rendering doesn't wait for the number. Until the callback runs, `getPharmacyHelpNumber` gets
   * undefined and decides by itself what to show.
   */
  componentDidMount() {
    loadPbmPhoneNumber(this, (pbmPhoneNumber) => this.setState({ pbmPhoneNumber }));
  }

  render() {
    const { subtitle, title, tty } = this.labels.pharmacy.specialtyPayNow.pendingPaymentContent;
    const phoneLink = (
      <PhoneLink isUnderlined key="phone">
        {formatPhoneNumber(getPharmacyHelpNumber(this, this.state.pbmPhoneNumber))}
      </PhoneLink>
    );
    return (
      <>
        <BodyCopy>{title}</BodyCopy>
        <BodyCopy>
          {this.formatLabel(subtitle, phoneLink)}
          <Text accessibilityLabel={tty.accessibilityLabel}>{tty.text}</Text>
        </BodyCopy>
      </>
    );
  }
}
