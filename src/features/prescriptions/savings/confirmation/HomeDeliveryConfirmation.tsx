/*
 * Lists what a home delivery order was made of and leaves the page around it to
 * `SwitchConfirmation`. Address, shipping option, payment method and prescriber are read from the
 * app's state, where the review left them. The email address and phone number arrive as
 * parameters, because the review keeps those to itself.
 */
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { PrescriptionsActions } from "../../../../navigation/actions";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress } from "../../../common/addresses";
import { getPaymentCardProps, getShippingOptionContent } from "../../../common/orderCards";
import { getPrescriberCard } from "./getPrescriberCard";
import { SwitchConfirmation } from "./SwitchConfirmation";

/** Confirms the mail order. Parameters: `emailAddress`, `phoneNumber`. */
export class HomeDeliveryConfirmation extends NavigableComponent {
  /**
   * The cards appear in the order of this array. They are built anew on each render from the
   * current selections, not from the order that was sent, so clearing a selection while this page
   * is open would change what it shows.
   */
  private getConfirmationData() {
    const { labels } = this;
    const { emailAddress, phoneNumber } =
      this.getNavigationParams<PrescriptionsActions.SAVING_OPPORTUNITY_HOME_DELIVERY_CONFIRMATION_PRESSED>();
    const { prescriptionCart, savingOpportunityPrescription, selectedAddress, selectedPaymentMethod } = this.appState;
    const texts = labels.pharmacy.homeDeliveryConfirmation.confirmationData;
    return [
      {
        content: propsFromShippingAddress(selectedAddress),
        icon: IconNames.SHIPPING_DETAILS_ICON,
        title: texts.shippingAddress,
      },
      {
        content: getShippingOptionContent(this, prescriptionCart.pharmacy.selectedShippingOption),
        icon: IconNames.SHIPPING_OPTIONS_ICON,
        title: texts.shippingOptions.title,
      },
      {
        content: getPaymentCardProps(labels, selectedPaymentMethod),
        icon: IconNames.PAYMENT_CARD_ICON,
        title: texts.paymentMethod.title,
      },
      getPrescriberCard(texts.approvingPrescriber, savingOpportunityPrescription?.prescriber),
      { content: [formatPhoneNumber(phoneNumber)], title: texts.contactNumber },
      { content: [emailAddress], title: texts.email },
    ];
  }

  render() {
    return <SwitchConfirmation cards={this.getConfirmationData()} />;
  }
}
