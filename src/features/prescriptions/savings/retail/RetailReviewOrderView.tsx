/*
 * Arranges the review page of a store transfer: a header, the store to transfer from, the store to
 * transfer to, the pickup time and the prescriber. These cards are placed inside
 * `SwitchReviewView`, which receives the remaining review props. It holds no state, and each
 * action goes back to the parent through a callback.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PharmacyInfo, PrescriberInfo } from "../../../../types";
import { PharmacyTransferCard, PharmacyTransferType } from "../review/PharmacyTransferCard";
import { PickUpDateTimeCard } from "../review/PickUpDateTimeCard";
import { PrescriberCard } from "../review/PrescriberCard";
import { ReviewOrderHeaderInfo } from "../review/ReviewOrderHeaderInfo";
import { type SwitchReviewProps, SwitchReviewView } from "../review/SwitchReviewView";
import type { PickupChoiceProps } from "./pickupChoice";

interface Props extends SwitchReviewProps {
  onPressChangePharmacy: () => void;
  onPressPrescriberCard: () => void;
  /**
   * Carries the choice together with its change handlers, so the pickup card can take it whole.
   */
  pickup: PickupChoiceProps;
  prescriber?: PrescriberInfo;
  selectedToPharmacy: PharmacyInfo;
}

export class RetailReviewOrderView extends BaseComponent<Props> {
  render() {
    // What only this page uses is taken out here, and the rest is passed on to `SwitchReviewView`.
    const { onPressChangePharmacy, onPressPrescriberCard, pickup, prescriber, selectedToPharmacy, ...review } =
      this.props;
    // Read from `review` without being removed, since the shared view gets them too. An incomplete
    // profile leaves the header with a single paragraph and no update action.
    const { isProfileCompleted, onPressUpdateMedicalProfile, prescription } = review;
    const { cancelButton, header, ...texts } = this.labels.pharmacy.retailReviewOrder;
    return (
      <SwitchReviewView {...review} cancelLabel={cancelButton} texts={texts}>
        <ReviewOrderHeaderInfo
          isPaidAtPharmacy
          onPressUpdateMedicalProfile={isProfileCompleted ? onPressUpdateMedicalProfile : undefined}
          paragraphs={isProfileCompleted ? [header.title, header.subTitle] : [header.nonMedicalProfileTitle]}
        />
        <PharmacyTransferCard selectedPharmacy={prescription.opportunity.pharmacy} />
        <PharmacyTransferCard
          isFooterTextVisible
          onActionPress={onPressChangePharmacy}
          selectedPharmacy={selectedToPharmacy}
          transferType={PharmacyTransferType.TO}
        />
        <PickUpDateTimeCard {...pickup} />
        <PrescriberCard onActionPress={onPressPrescriberCard} prescriber={prescriber} />
      </SwitchReviewView>
    );
  }
}
