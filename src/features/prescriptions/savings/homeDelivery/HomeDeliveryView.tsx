/*
 * Lays out the home delivery review inside `SwitchReviewView`, with a card for each part of the
 * order. It holds no state: values and handlers come from `HomeDelivery`, and the whole set of
 * props is also passed to the surrounding view. The checks from `mailOrder` and `prescriberNames`
 * decide what a card may show as chosen.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { truncateAddress } from "../../../common/addresses";
import { PaymentCard, ShippingAddressCard, ShippingOptionsCard } from "../../../common/orderCards";
import { isPrescriberValid } from "../prescriber/prescriberNames";
import { PrescriberCard } from "../review/PrescriberCard";
import { ReviewOrderHeaderInfo } from "../review/ReviewOrderHeaderInfo";
import { type SwitchReviewProps, SwitchReviewView } from "../review/SwitchReviewView";
import { isAddressValid, isPaymentMethodValid, type MailOrderInputs } from "./mailOrder";

interface Props extends SwitchReviewProps, MailOrderInputs {
  arePaymentsPresent: boolean;
  onPressChangePaymentMethod: () => void;
  onPressPrescriberCard: () => void;
  onPressShippingAddressCard: () => void;
}

export class HomeDeliveryView extends BaseComponent<Props> {
  render() {
    // An unusable payment method or prescriber reaches its card as undefined. The address is
    // treated differently: one with a street but no ZIP code is still shown, together with the
    // warning, so the member sees what to correct. Without a street only the warning is left.
    const { address, isProfileCompleted, onPressUpdateMedicalProfile, paymentMethod, prescription } = this.props;
    const texts = this.labels.pharmacy.homeDelivery;
    // The first two texts go with a completed profile, which also gets the handler for updating it
    // in the header. The third stands alone while the profile is unfinished.
    const { header1, header2, header3 } = texts.medicalProfile;
    return (
      <SwitchReviewView {...this.props} cancelLabel={texts.cancelSwitchTo90Day} texts={texts}>
        <ReviewOrderHeaderInfo
          onPressUpdateMedicalProfile={isProfileCompleted ? onPressUpdateMedicalProfile : undefined}
          paragraphs={isProfileCompleted ? [header1, header2] : [header3]}
        />
        <ShippingAddressCard
          {...(!isAddressValid(address) && { alertMessage: texts.address.alert, alertType: "warning" })}
          onActionPress={this.props.onPressShippingAddressCard}
          shippingAddress={address.streetAddress1 ? truncateAddress(address) : undefined}
        />
        <ShippingOptionsCard selectedShippingOption={this.props.shippingOption} />
        <PaymentCard
          arePaymentsPresent={this.props.arePaymentsPresent}
          isSpecialty={prescription.isSpecialty}
          onActionPress={this.props.onPressChangePaymentMethod}
          paymentMethod={isPaymentMethodValid(paymentMethod) ? paymentMethod : undefined}
        />
        <PrescriberCard
          onActionPress={this.props.onPressPrescriberCard}
          prescriber={isPrescriberValid(prescription.prescriber) ? prescription.prescriber : undefined}
        />
      </SwitchReviewView>
    );
  }
}
