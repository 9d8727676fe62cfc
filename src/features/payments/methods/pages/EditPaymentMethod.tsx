/*
 * Sends the edited card to the server and then leaves the page. The form works with a short
 * expiry, which is converted just before sending.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { formatExpirationDate } from "../../../../app/shared/paymentMethods";
import { UPDATE_CREDIT_CARD } from "../../../../network/endpoints";
import type { PaymentMethod } from "../../../../types";
import { EditPaymentMethodView } from "./EditPaymentMethodView";
import { leaveAfterSave, type SaveRouteProps } from "./leaveAfterSave";

interface Props extends SaveRouteProps {
  editablePaymentMethod?: PaymentMethod;
}

/** The page that changes a home-delivery card's expiry and whether it is the default. */
export class EditPaymentMethod extends NavigableComponent<Props> {
  private onSave = async (card: PaymentMethod) => {
    // The form hands over "MM/YY", so the date is formatted anew for the request. Without a result
    // an empty text is sent.
    const expirationDate = formatExpirationDate(card.expirationDate, true) ?? "";
    // When the request fails, the rejection goes to the form that called `onSave`, and the page
    // stays open.
    await this.execute(UPDATE_CREDIT_CARD, { payload: { ...card, expirationDate } });
    leaveAfterSave(this);
  };

  render() {
    return <EditPaymentMethodView editablePaymentMethod={this.props.editablePaymentMethod} onSave={this.onSave} />;
  }
}
