/*
 * Lays out the pharmacy payment form: the amount due, the method to be charged with any warning
 * about it, and the buttons. It holds no state; the parent decides what can be submitted, and
 * presses go back through the callbacks. Whether the payment part or a "no payment" text appears
 * depends on `amountDue` alone.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { GlobalModalHandler } from "../../../../app/shared/handlers/GlobalModalHandler";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy, DisclaimerCopy, FormButtons, H1, InlineAlert, TextLink } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import { MedicaidPaymentMethodCard } from "../../../common/orderCards/MedicaidPaymentMethodCard";
import { getAlertMessage } from "../../../common/orderCards/paymentCardRules";
import { Amount } from "../shared/Amount";
import { ArrowLink } from "../shared/ArrowLink";
import { Section } from "../shared/Section";

interface Props {
  /**
   * Only its length matters here: it separates having no method on file from having some but none
   * that can be charged.
   */
  accounts: PaymentMethod[];
  amountDue: number;
  /**
   * True after a payment that got no response; it adds a warning that the payment may have gone
   * through.
   */
  isPaymentInDoubt: boolean;
  /**
   * Must also cover a zero or negative balance, because the buttons are drawn even when the
   * payment part is not.
   */
  isSubmitButtonDisabled: boolean;
  onCancel: () => void;
  onPressChangePaymentMethod: () => void;
  /** Without it there is no link. */
  onPressPaymentHistory?: () => void;
  onSubmit: () => void;
  /** The one that is charged. */
  paymentMethod?: PaymentMethod;
}

const linkStyle = { textLink: { alignSelf: "flex-start" } } as const;

export class MedicaidPayNowView extends BaseComponent<Props> {
  private onPressWhatIsThis = () => {
    const { amountDue, tooltip } = this.labels.pharmacy.payNow;
    // The label `amountDue` serves as the modal's title, and is a text here, unlike the number in
    // the props.
    GlobalModalHandler.show({ bodyText: tooltip, title: amountDue });
  };

  /** Why the balance can't be paid with what is on file. */
  private getMethodAlert() {
    // `paymentMethod` can be undefined although `accounts` has entries, for instance when none is
    // the default and none was chosen; the alert then asks for a default.
    const { accounts, paymentMethod } = this.props;
    return getAlertMessage(this.labels.paymentCard, {
      arePaymentsPresent: accounts.length > 0,
      isDefaultNecessary: true,
      isPaymentNecessary: true,
      isSpecialty: false,
      paymentMethod,
    });
  }

  private renderPayment() {
    const { isPaymentInDoubt, onPressChangePaymentMethod, paymentMethod } = this.props;
    const { disclaimer, unansweredPayment } = this.labels.pharmacy.payNow;
    // Computed once, because an empty result must leave out the whole alert box and not just its
    // text.
    const alert = this.getMethodAlert();
    return (
      <>
        <Section>
          {alert ? <InlineAlert alertType="warning">{alert}</InlineAlert> : null}
          <MedicaidPaymentMethodCard
            onChangePaymentMethodPress={onPressChangePaymentMethod}
            paymentMethod={paymentMethod}
          />
        </Section>
        <Section>
          <DisclaimerCopy>{disclaimer}</DisclaimerCopy>
          {isPaymentInDoubt && <InlineAlert alertType="warning">{unansweredPayment}</InlineAlert>}
        </Section>
      </>
    );
  }

  render() {
    // With -5 due, the amount reads -$5.00, the "no payment" text replaces the method card and
    // disclaimer, and Cancel still works.
    const { amountDue, isSubmitButtonDisabled, onCancel, onPressPaymentHistory, onSubmit } = this.props;
    const texts = this.labels.pharmacy.payNow;
    return (
      <FormPage>
        <H1>{texts.payPharmacyAccount}</H1>
        <BodyCopy>{texts.accountBalanceDescription}</BodyCopy>
        <Section title={texts.amountDue}>
          <Amount value={amountDue} />
          <TextLink isUnderlined onPress={this.onPressWhatIsThis} style={linkStyle}>
            {texts.whatIsThis}
          </TextLink>
        </Section>
        {amountDue > 0 ? this.renderPayment() : <BodyCopy>{texts.noPayment}</BodyCopy>}
        <FormButtons
          isPrimaryDisabled={isSubmitButtonDisabled}
          onPrimaryButtonOnPress={onSubmit}
          onSecondaryButtonOnPress={onCancel}
          primaryButtonTitle={texts.primaryButtonText}
          secondaryButtonTitle={texts.textLinkText}
        />
        {onPressPaymentHistory && (
          <Section>
            <ArrowLink onPress={onPressPaymentHistory}>{texts.paymentActivity}</ArrowLink>
          </Section>
        )}
      </FormPage>
    );
  }
}
