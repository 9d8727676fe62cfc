/*
 * Lays out a payment confirmation from props and labels alone, so screens for different pharmacies
 * can share it. The amount and the method come first, then the caller's children, the button home
 * and the footer. The method section takes one of two forms, for a card or for a bank account.
 */
import type { ReactNode } from "react";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { getMaskedBankName, getMaskedName } from "../../../../app/shared/masks";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import { Line } from "../../../common/Line";
import { isCard } from "../../methods/methodTexts";
import { Amount } from "../shared/Amount";
import { ClosingButtons } from "../shared/ClosingButtons";
import { MethodLines } from "../shared/MethodLines";
import { Section } from "../shared/Section";

interface Props {
  /**
   * Stands above the amount, and is left out if empty. It isn't the accountName of the payment
   * method, which renderMethod reads.
   */
  accountName?: string;
  amountPaid: number;
  /** Stands above the way home. */
  children?: ReactNode;
  /** Stands below it. */
  footer?: ReactNode;
  onPressReturnToHome: () => void;
  /**
   * Null leaves out the method section, while the amount and the way home still show.
   */
  paymentMethod: PaymentMethod | null;
}

export class PaymentConfirmationView extends BaseComponent<Props> {
  /**
   * A card is shown with its expiration date, a bank account with its company as a note. The name
   * is masked in both cases: the card "AMEX-6012" reads "AMEX ****6012".
   */
  private renderMethod(method: PaymentMethod) {
    // The empty default gives the masking functions a string even if the method has no name. A
    // missing companyName isn't formatted, so no half-filled note appears.
    const { accountName = "", companyName, expirationDate } = method;
    const { paymentBankAccount, paymentCreditCard } = this.labels.pharmacy.paymentConfirmation;
    return isCard(method) ? (
      <Section title={paymentCreditCard.paymentMethod}>
        <MethodLines expirationDate={expirationDate} name={getMaskedName(accountName)} />
      </Section>
    ) : (
      <Section title={paymentBankAccount.paymentMethod}>
        <MethodLines
          name={getMaskedBankName(accountName)}
          note={companyName && formatText(paymentBankAccount.account, companyName)}
        />
      </Section>
    );
  }

  render() {
    const { accountName, amountPaid, children, footer, onPressReturnToHome, paymentMethod } = this.props;
    const texts = this.labels.pharmacy.paymentConfirmation;
    return (
      <FormPage>
        <H1>{texts.paymentConfirmationTitle}</H1>
        <BodyCopy>{texts.subtitle}</BodyCopy>
        <Section title={texts.amountPaid.subTitle}>
          {accountName ? <Line>{accountName}</Line> : null}
          <Amount value={amountPaid} />
        </Section>
        {paymentMethod && this.renderMethod(paymentMethod)}
        {children}
        <ClosingButtons onPressPrimaryButton={onPressReturnToHome} primaryButtonText={texts.primaryButtonText} />
        {footer}
      </FormPage>
    );
  }
}
