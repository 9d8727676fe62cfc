/*
 * Turns the chosen payment method into the lines of a card, worded by its type, or shows a prompt
 * while none is chosen. `render` picks between the two and leaves the wording to `getContent`. The
 * same card serves pages where the method can be changed and pages that just show it, depending on
 * `onActionPress`.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { getFormattedAccountNameMaskedDigits } from "../../../../app/shared/paymentMethods";
import { type PaymentMethod, PaymentType } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { getExpirationFromCreditCard, isCardExpired, MedicaidCard } from "../../../common/orderCards";

interface Props {
  /** Without it the card only shows the method. */
  onActionPress?: () => void;
  paymentMethod: PaymentMethod | null;
}

/** What pays for the order, or a link to choose it. */
export class MedicaidPaymentInfo extends BaseComponent<Props> {
  private getContent(method: PaymentMethod) {
    const { paymentCard, pharmacy } = this.labels;
    const { invalid } = this.appContext.colorSchema.pages.formColors.validation;
    switch (method.paymentType) {
      case PaymentType.CREDIT_CARD:
        return [
          getFormattedAccountNameMaskedDigits(method.accountName, pharmacy.creditCardForm.companyNames),
          getExpirationFromCreditCard(method, paymentCard.expired, paymentCard.expires, {
            expiredText: { color: invalid },
          }),
        ];
      // Both account types show what follows the last dash: "HARBOR-C-5103" splits into "HARBOR",
      // "C" and "5103", which gives "Account Ending in 5103". A name without a dash is shown
      // whole.
      case PaymentType.BANK_ACCOUNT:
      case PaymentType.CHECK_ACCOUNT:
        return [formatText(pharmacy.changePaymentMethods.bankPrefix, method.accountName?.split("-").at(-1))];
      // A type not handled above is logged rather than thrown, so the page still renders, with a
      // card that has a title but no lines.
      default:
        this.logger.warn("Unkown payment type");
        return [];
    }
  }

  render() {
    const { onActionPress, paymentMethod } = this.props;
    const { expiredCard, footer, title } = this.labels.paymentCard;
    const texts = this.labels.pharmacy.paymentMethodCard;
    const card = paymentMethod
      ? { content: this.getContent(paymentMethod), rightIconName: IconNames.TAG_EDIT_ICON }
      : { content: [texts.selectMethod], footerText: texts.footer.addPayment };
    // The expiry alert asks for action, so it appears only where the member can act. A read-only
    // card still passes the expired text and its colour along in its content.
    return (
      <MedicaidCard
        {...card}
        alertMessage={onActionPress && isCardExpired(paymentMethod) ? expiredCard : undefined}
        footerAccessibilityHint={footer.accessibilityHint}
        footerIconName={IconNames.FORM_ADD_ITEM_ICON}
        leftIconName={IconNames.PAYMENT_CARD_ICON}
        onActionPress={onActionPress}
        title={title}
      />
    );
  }
}
