/*
 * Draws the review from the cart and the flags it is given, and keeps no state of its own.
 * PrescriptionCartCheckout derives the selected prescriptions and the amount due from the cart.
 * Without prescriptions only a title and a message appear; otherwise the address, shipping and
 * payment cards come first, then the prescriptions and the price disclaimer. Taps go back to the
 * owner through the callback props.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { type PrescriptionCart, PrescriptionCartCheckout } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { MedicaidShippingAddressInfo } from "../../../common/orderCards";
import {
  MedicaidPaymentInfo,
  MedicaidPaymentInfoNotRequired,
  MedicaidShippingOptionsInfo,
  PriceDisclaimer,
  SummaryCards,
} from "../../review/summary";
import { NotLoaded } from "../NotLoaded";
import { MedicaidReviewOrderPrescriptionList } from "../prescriptionList/MedicaidReviewOrderPrescriptionList";
import { StepTitle } from "../StepTitle";
import { isColdPackToPOBox } from "./pbmReviewRules";

interface Props {
  /** Until then no card says that something isn't on file, or offers to add it. */
  areDetailsKnown: boolean;
  cart: PrescriptionCart;
  /**
   * Adds the retry notice above the cards without hiding them, so values that the cart already has
   * stay readable.
   */
  hasLoadFailed: boolean;
  /** False while the cart's shipping option may be that of another address. */
  isShippingCurrent: boolean;
  onPressChangeAddress: () => void;
  onPressChangePaymentOption: () => void;
  onPressMoreOptions: () => void;
  onPressRetry: () => void;
  onRemovePrescription: () => void;
}

export class MedicaidPbmReviewView extends BaseComponent<Props> {
  render() {
    const { areDetailsKnown, cart, hasLoadFailed, isShippingCurrent, onPressRetry, onRemovePrescription } = this.props;
    const { onPressChangeAddress, onPressChangePaymentOption, onPressMoreOptions } = this.props;
    const { pbmReview, title } = this.labels.pharmacy.reviewOrder;
    const { deliveryAddress, paymentMethod, selectedShippingOption } = cart.pharmacy;
    // Built anew on each render, so the amount due follows the cart. Shipping counts towards it: a
    // prescription with a copay of 0.00 still needs a payment method when delivery costs 17.0.
    const checkout = new PrescriptionCartCheckout(cart);
    const prescriptions = checkout.selectedPharmacyPrescriptions;
    // Leaving here also skips the retry notice and the cards, so an emptied half doesn't ask for
    // an address or a payment method.
    if (!prescriptions.length) {
      return (
        <StepTitle title={title}>
          <BodyCopy>{pbmReview.noPrescriptions}</BodyCopy>
        </StepTitle>
      );
    }
    // An address in the cart is shown at once, even during loading. Without one, the address and
    // shipping cards wait for areDetailsKnown and then offer to add it. The payment card follows
    // the same rule while something is due; at zero the notice that no payment is needed appears
    // without waiting. An outdated shipping option is passed as null, which keeps its dates and
    // cost off the screen.
    return (
      <>
        <StepTitle title={title} />
        {hasLoadFailed && <NotLoaded onPressRetry={onPressRetry} />}
        <SummaryCards>
          {(deliveryAddress || areDetailsKnown) && (
            <MedicaidShippingAddressInfo
              isPBM
              isPOBoxSelected={isColdPackToPOBox(checkout)}
              onActionPress={onPressChangeAddress}
              shippingAddress={deliveryAddress}
            />
          )}
          {(deliveryAddress || areDetailsKnown) && (
            <MedicaidShippingOptionsInfo
              hasAddress={Boolean(deliveryAddress)}
              onActionPress={onPressMoreOptions}
              selectedShippingOption={isShippingCurrent ? selectedShippingOption : null}
            />
          )}
          {checkout.pharmacyAmountDue > 0 ? (
            (paymentMethod || areDetailsKnown) && (
              <MedicaidPaymentInfo onActionPress={onPressChangePaymentOption} paymentMethod={paymentMethod} />
            )
          ) : (
            <MedicaidPaymentInfoNotRequired />
          )}
        </SummaryCards>
        <MedicaidReviewOrderPrescriptionList
          onRemovePrescription={onRemovePrescription}
          prescriptions={prescriptions}
        />
        <PriceDisclaimer />
      </>
    );
  }
}
