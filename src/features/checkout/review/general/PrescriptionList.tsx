/*
 * Splits the given prescriptions into renewals and refills and renders each group as a heading
 * with cards beneath. The caller has already chosen the half of the cart; isSpecialty affects
 * nothing but the wording of the refill heading.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PrescriptionInfo } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { groupByRenewal } from "../../steps/prescriptionList/groupByRenewal";
import { StepTitle } from "../../steps/StepTitle";
import { SummaryCards } from "../summary";
import { ReviewOrderPrescriptionItem } from "./ReviewOrderPrescriptionItem";

interface Props {
  isSpecialty?: boolean;
  prescriptions: PrescriptionInfo[];
}

/** One half of a cart that may hold prescriptions of several members, renewals first. */
export class PrescriptionList extends BaseComponent<Props> {
  /**
   * An empty group returns null, so no heading stands without cards. The renewal note has two
   * uses: it is shown under the title, and its presence marks the items as renewals. A group of
   * renewals therefore has to pass a text that isn't empty.
   */
  private renderGroup(prescriptions: PrescriptionInfo[], title: string, renewalNote?: string) {
    if (!prescriptions.length) return null;
    return (
      <>
        <StepTitle title={title}>{renewalNote && <BodyCopy>{renewalNote}</BodyCopy>}</StepTitle>
        <SummaryCards>
          {prescriptions.map((prescription) => (
            <ReviewOrderPrescriptionItem
              isRenewal={Boolean(renewalNote)}
              key={prescription.uniqueRxId}
              prescription={prescription}
            />
          ))}
        </SummaryCards>
      </>
    );
  }

  render() {
    const { refillListHeader, renewListHeader } = this.labels.pharmacy.prescriptionList;
    const { refillInYourCart, refillsInYourCart, specialty } = refillListHeader;
    const { refills, renewals } = groupByRenewal(this.props.prescriptions);
    // Two refills give "2", and in the specialty half "2 " followed by the specialty label. The
    // result replaces the placeholder in the singular or plural title. Zero would take the plural,
    // but renderGroup then drops the group.
    const count = this.props.isSpecialty ? `${refills.length} ${specialty}` : String(refills.length);
    const title = (refills.length === 1 ? refillInYourCart : refillsInYourCart).replace("{prescriptionCount}", count);
    return (
      <>
        {this.renderGroup(renewals, renewListHeader.title, renewListHeader.subTitle)}
        {this.renderGroup(refills, title)}
      </>
    );
  }
}
