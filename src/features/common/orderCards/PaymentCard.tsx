/*
 * Fills a `Card` from a payment method and the rules in `paymentCardRules`. The defaults are
 * applied first, then the rules work out footer text, alert message and alert type from the
 * completed situation. Remaining props are spread over the card's own, so a caller can replace the
 * title, the left icon or the content.
 */
import type { TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { Card, type CardProps } from "../../../ui/cards/Card";
import { IconNames } from "../../../ui/theme";
import { getAlertMessage, getAlertType, getFooterText, type PaymentSituation } from "./paymentCardRules";
import { getPaymentCardProps } from "./paymentLines";

interface PaymentCardStyle {
  expiredText: TextStyle;
}

const defaultStyle: StyleFunction<PaymentCardStyle> = ({ colorSchema }) => ({
  expiredText: { color: colorSchema.pages.formColors.validation.invalid },
});

/** A framed card with a payment method, and an alert when it has expired or is missing. A given alert wins. */
export class PaymentCard extends StyledComponent<CardProps & Partial<PaymentSituation>, PaymentCardStyle> {
  name = "PaymentCard";
  defaultStyle = defaultStyle;

  render() {
    const {
      alertMessage,
      alertType,
      arePaymentsPresent = true,
      footerIconName = IconNames.LIST_ITEM_NAVIGATE_ICON,
      isDefaultNecessary = true,
      isPaymentNecessary = true,
      isSpecialty = false,
      paymentMethod,
      ...props
    } = this.props;
    // Built from the values after defaulting, so the rules see `true` for an omitted
    // `arePaymentsPresent`, not undefined.
    const situation = { arePaymentsPresent, isDefaultNecessary, isPaymentNecessary, isSpecialty, paymentMethod };
    const texts = this.labels.paymentCard;
    // An empty string from the caller is kept and also removes the icon. Both footer props stand
    // after the spread in `Card`, or the caller's raw values would undo this.
    const footerText = props.footerText ?? getFooterText(texts, situation);
    return (
      <Card
        alertMessage={alertMessage || getAlertMessage(texts, situation)}
        alertType={alertType ?? getAlertType(situation)}
        content={getPaymentCardProps(this.labels, paymentMethod, this.style)}
        footerAccessibilityHint={texts.footer.accessibilityHint}
        footerAccessibilityLabel={texts.footer.accessibilityLabel}
        leftIconName={IconNames.PAYMENT_CARD_ICON}
        title={texts.title}
        {...props}
        footerIconName={footerText ? footerIconName : undefined}
        footerText={footerText}
      />
    );
  }
}
