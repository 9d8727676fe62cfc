/*
 * Adds two things to the common prescription details: a row that tells who fills the prescription,
 * and a line with the next fill date. The date is worked out before anything is drawn, and without
 * one the line is left out.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { dayjs } from "../../../../platform/dates";
import type { PrescriptionInfo } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { formatDate, PrescriptionDetails } from "../../../common/prescriptions";

/** The day on which an enrolled prescription is filled next. The gateway names it as that of a future fill. */
function getNextFillDate({ autoPrescriptionPreferences, futureFillDate, nextFillDate }: PrescriptionInfo) {
  const { isAutoRefillEnrolled, isAutoRenewEnrolled } = autoPrescriptionPreferences;
  // Enrollment in one of the two services is enough. With neither, no date is shown even if the
  // prescription carries one.
  if (!isAutoRefillEnrolled && !isAutoRenewEnrolled) return "";
  // `nextFillDate` wins if it is there. The other date is read in UTC so that the device's time
  // zone can't move the day: midnight UTC on the 5th stays the 5th, where local time in New York
  // would make it the 4th.
  return formatDate(nextFillDate || dayjs.utc(futureFillDate).format("YYYY-MM-DD"));
}

export class ManageAutoPrescriptionDetails extends BaseComponent<{ prescription: PrescriptionInfo }> {
  render() {
    const { prescription } = this.props;
    const { manageAutoPrescriptionDetails, prescriptionDetails } = this.labels.pharmacy;
    const fulfiller = { title: manageAutoPrescriptionDetails.fulfilledBy, value: prescription.fulfilledBy ?? "" };
    const date = getNextFillDate(prescription);
    return (
      <PrescriptionDetails extraRows={[fulfiller]} prescription={prescription}>
        {date ? (
          <BodyCopy>{formatText(prescriptionDetails.prescriptionsNextFillDate.nextFillDate, date)}</BodyCopy>
        ) : null}
      </PrescriptionDetails>
    );
  }
}
