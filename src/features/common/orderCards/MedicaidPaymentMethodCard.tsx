/*
 * Fills a `MedicaidCard` with the lines of a payment method. It passes no right icon, so the
 * footer link is the one way to change the method. The link and title stay the same when there is
 * no method; only the content lines depend on it.
 */
import { BaseComponent } from "../../../app/base/BaseComponent";
import type { PaymentMethod } from "../../../types";
import { IconNames } from "../../../ui/theme";
import { MedicaidCard } from "./MedicaidCard";
import { getPaymentCardProps } from "./paymentLines";

interface Props {
  onChangePaymentMethodPress: () => void;
  paymentMethod?: PaymentMethod | null;
}

/** The method that a payment is charged to, with a link to change it. */
export class MedicaidPaymentMethodCard extends BaseComponent<Props> {
  render() {
    const { changePaymentMethod, title } = this.labels.paymentCard;
    return (
      <MedicaidCard
        content={getPaymentCardProps(this.labels, this.props.paymentMethod)}
        footerText={changePaymentMethod}
        leftIconName={IconNames.PAYMENT_CARD_ICON}
        onActionPress={this.props.onChangePaymentMethodPress}
        title={title}
      />
    );
  }
}
