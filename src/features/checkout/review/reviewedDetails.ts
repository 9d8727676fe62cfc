import type { Address, PrescriptionCartCheckout } from "../../../types";
import { propsFromShippingAddress } from "../../common/addresses";
import { isCardExpired } from "../../common/orderCards";
import { ReviewOrderScreen } from "./ReviewOrderScreen";

/** What a review step shows of the member's own records. The keys are those of the alert's texts. */
export interface ReviewedDetails {
  address?: string;
  paymentMethod?: string;
}

/** The plan and the pharmacy may write the same address in small or capital letters. */
const linesOf = (address: Address | null) => propsFromShippingAddress(address)?.join("\n").toUpperCase();

/** Once these have changed, the member must see the step again. A half without prescriptions has none. */
export function getReviewedDetails(checkout: PrescriptionCartCheckout, step: ReviewOrderScreen): ReviewedDetails {
  const { pharmacy, specialty } = checkout.cart;
  if (step === ReviewOrderScreen.REVIEW_PHARMACY && checkout.selectedPharmacyPrescriptions.length) {
    const isCharged = checkout.pharmacyAmountDue > 0 && !isCardExpired(pharmacy.paymentMethod);
    return {
      address: linesOf(pharmacy.deliveryAddress),
      paymentMethod: isCharged ? pharmacy.paymentMethod?.accountName : undefined,
    };
  }
  if (step === ReviewOrderScreen.REVIEW_SPECIALTY && checkout.selectedSpecialtyPrescriptions.length) {
    return { address: linesOf(specialty.deliveryAddress) };
  }
  return {};
}
