/*
 * Presents a balance with a phone number to call and a link to pay it. It shows whatever balance
 * it is given, so the caller decides if there is anything to offer.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { H5, PhoneLink } from "../../../../ui";
import { Line } from "../../../common/Line";
import { ArrowLink } from "../shared/ArrowLink";
import { Section } from "../shared/Section";

export class SpecialtyBalanceOffer extends BaseComponent<{ balance: number; onPress: () => void }> {
  render() {
    // Two decimals without a currency sign, which the label has to bring: 12.5 becomes "12.50" and
    // reads "Total: $12.50".
    const { balance, onPress } = this.props;
    const texts = this.labels.pharmacy.paymentConfirmation.specialtyAccountBalance;
    return (
      <Section>
        <H5>{texts.menuHeader}</H5>
        <Line>
          {texts.primaryBodyCopy} <PhoneLink isUnderlined>{texts.phoneNumber}</PhoneLink> {texts.secondaryBodyCopy}
        </Line>
        <Line>{formatText(texts.cardBalanceAmount, balance.toFixed(2))}</Line>
        <ArrowLink onPress={onPress}>{texts.cardBalanceHeader}</ArrowLink>
      </Section>
    );
  }
}
