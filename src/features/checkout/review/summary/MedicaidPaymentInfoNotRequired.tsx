/*
 * Draws the payment card with one line of text instead of a method, worded for specialty or for
 * other orders, and passes no action to it, so there is nothing to choose or edit here.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { IconNames } from "../../../../ui/theme";
import { MedicaidCard } from "../../../common/orderCards";

/** Stands in place of the payment method when nothing is charged. */
export class MedicaidPaymentInfoNotRequired extends BaseComponent<{ isSpecialty?: boolean }> {
  render() {
    const { paymentCard, pharmacy } = this.labels;
    const line = this.props.isSpecialty
      ? pharmacy.reviewOrder.specialtyReview.paymentCard
      : pharmacy.paymentMethodCard.paymentNotRequired;
    return <MedicaidCard content={[line]} leftIconName={IconNames.PAYMENT_CARD_ICON} title={paymentCard.title} />;
  }
}
