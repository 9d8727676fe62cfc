/*
 * Adds a note with the processing date and a link for removal below a prescription whose status
 * reason is the future fill of an auto refill. The status check comes first and returns null for
 * any other reason, so callers can render it without a check of their own. Date and link then
 * appear independently of each other.
 */
import { View, type ViewStyle } from "react-native";
import { BaseComponent } from "../../../app/base/BaseComponent";
import { formatText } from "../../../app/base/formatLabel";
import { dayjs } from "../../../platform/dates";
import { type PrescriptionInfo, StatusReasonCode } from "../../../types";
import { DisclaimerCopy, TextLink } from "../../../ui";
import { getPrescriptionName } from "../prescriptions/eligibility";

interface Props {
  /** Without it there is no link. */
  onRemovePrescriptionPressed?: () => void;
  prescription: PrescriptionInfo;
}

const container: ViewStyle = { alignItems: "flex-start", marginTop: 12, rowGap: 12 };

/** Tells when an automatic refill of an order will be processed. Renders nothing for other prescriptions. */
export class FutureFillContent extends BaseComponent<Props> {
  render() {
    const { onRemovePrescriptionPressed, prescription } = this.props;
    const { statusReasonCode } = prescription.statusDetails;
    if (statusReasonCode !== StatusReasonCode.FUTURE_FILL_PRESCRIPTION_ENROLLED_IN_AUTO_REFILL_OR_RENEW) return null;
    const texts = this.labels.pharmacy.orderItem.futureFillContent;
    // Read and formatted in UTC, so the calendar day does not shift with the phone's time zone:
    // midnight UTC on March 5 would read as March 4 in New York. With a date that can't be parsed
    // the note is left out, while the link stays.
    const day = dayjs.utc(prescription.futureFillDate);
    return (
      <View style={container}>
        {day.isValid() && <DisclaimerCopy>{formatText(texts.disclaimer, day.format("MM/DD/YYYY"))}</DisclaimerCopy>}
        {onRemovePrescriptionPressed && (
          <TextLink
            accessibilityLabel={formatText(
              texts.removePrescriptionAccessibilityLabel,
              getPrescriptionName(prescription),
            )}
            isUnderlined
            onPress={onRemovePrescriptionPressed}
          >
            {texts.removePrescription}
          </TextLink>
        )}
      </View>
    );
  }
}
