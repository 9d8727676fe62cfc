/*
 * Splits the prescriptions into renewals and refills, draws a section for each group that isn't
 * empty, and handles removal. A press on a row opens the global dialog, and only its primary
 * button leads on to the change in the cart. The component keeps no list of its own, so a removed
 * row goes away when the owner passes the shorter list.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import type { PrescriptionInfo } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { MenuSectionHeader } from "../../../../ui/menuPages/MenuSectionHeader";
import { prescriptionInCart } from "../../../common/prescriptions";
import { SummaryCards } from "../../review/summary";
import { StepSection } from "../StepSection";
import { groupByRenewal } from "./groupByRenewal";
import { MedicaidReviewOrderPrescriptionItem } from "./MedicaidReviewOrderPrescriptionItem";

interface Props {
  /**
   * Changes the heading of the refills and the screen name in the tracking event. Removal works
   * the same for both halves.
   */
  isSpecialty?: boolean;
  /** Called when the member has confirmed, before the list takes the prescription out of the cart. */
  onRemovePrescription?: (prescription: PrescriptionInfo) => void;
  prescriptions: PrescriptionInfo[];
}

/** One half of the cart, renewals first. It brings its own side margins. */
export class MedicaidReviewOrderPrescriptionList extends BaseComponent<Props> {
  private onPressRemovePrescription = (prescription: PrescriptionInfo) => {
    const texts = this.labels.pharmacy.reviewOrder.reviewOrderPrescriptionItem.removePrescriptionModal;
    GlobalModalHandler.show({
      bodyText: texts.subTitle,
      // The closure keeps the pressed prescription until the member answers. The secondary button
      // gets no handler, so declining leaves the cart as it is.
      onPressPrimaryButton: () => this.remove(prescription),
      primaryButtonTitle: texts.primaryText,
      secondaryButtonTitle: texts.secondaryText,
      title: texts.title,
    });
  };

  private remove(prescription: PrescriptionInfo) {
    // A second tap on the closing dialog would toggle the prescription back in.
    if (!prescriptionInCart(this.appContext.state.prescriptionCart, prescription)) return;
    const { isSpecialty, onRemovePrescription } = this.props;
    onRemovePrescription?.(prescription);
    this.appStateActions.cart.togglePrescription(prescription);
    GlobalModalHandler.hide();
    // The check at the top has already turned away a repeated call, so one removal is tracked
    // once.
    this.trackEvent({ name: isSpecialty ? "MedicaidSpecialtyReview" : "MedicaidPbmReview" }, "Removed a prescription");
  }

  /**
   * An empty group gives null, which avoids a heading over nothing. The rows are keyed by
   * uniqueRxId, so that id must not occur twice within a group.
   */
  private renderGroup(prescriptions: PrescriptionInfo[], title: string, subtitle: string, isRenewal = false) {
    if (!prescriptions.length) return null;
    return (
      <>
        <MenuSectionHeader text={title} />
        <StepSection>
          <BodyCopy>{subtitle}</BodyCopy>
        </StepSection>
        <SummaryCards>
          {prescriptions.map((prescription) => (
            <MedicaidReviewOrderPrescriptionItem
              isRenewal={isRenewal}
              key={prescription.uniqueRxId}
              onPressRemove={this.onPressRemovePrescription}
              prescription={prescription}
            />
          ))}
        </SummaryCards>
      </>
    );
  }

  render() {
    const { refillListHeader, renewListHeader } = this.labels.pharmacy.prescriptionList;
    const { specialtyTitle, subTitlePlural, subTitleSingular, title } = refillListHeader;
    // The two filters are exact opposites, so each prescription lands in one group and none is
    // lost or shown twice.
    const { refills, renewals } = groupByRenewal(this.props.prescriptions);
    // Counts the refills alone: two refills and one renewal give 2 with the plural text. Zero also
    // picks the plural, but that group isn't drawn.
    const readyCount = formatText(refills.length === 1 ? subTitleSingular : subTitlePlural, refills.length);
    return (
      <>
        {this.renderGroup(renewals, renewListHeader.title, renewListHeader.subTitle, true)}
        {this.renderGroup(refills, this.props.isSpecialty ? specialtyTitle : title, readyCount)}
      </>
    );
  }
}
