/*
 * Lays out the payment page of one member: the balance, then either the form or a reason why there
 * is none, then automatic payments and the history. The entry and the handlers come from
 * `SpecialtyPaymentForm` through the props and are passed on to the parts. `renderPayment` picks
 * one of three bodies by the amount due and by whether a payment is pending.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { AccountInfo } from "../../../../types";
import { BodyCopy, DisclaimerCopy, H1, InlineAlert } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import { Line } from "../../../common/Line";
import { getEnrollmentStatus } from "../../automatic/getEnrollmentStatus";
import { AmountDue } from "../shared/AmountDue";
import { ArrowLink } from "../shared/ArrowLink";
import { getAmountDue, getHolderName, isPaymentPending } from "../shared/accountFacts";
import { ClosingButtons } from "../shared/ClosingButtons";
import { LineWithLink } from "../shared/LineWithLink";
import { Section } from "../shared/Section";
import { AmountChoice } from "./AmountChoice";
import { PendingPaymentContent } from "./PendingPaymentContent";
import type { PaymentEntry } from "./paymentEntry";
import { SpecialtyMethodCard } from "./SpecialtyMethodCard";
import type { SpecialtyFormProps } from "./SpecialtyPaymentForm";

interface Props extends SpecialtyFormProps<PaymentEntry> {
  /**
   * When this is false, the entry stays at the total balance, since nothing else on this page
   * calls `onChange`.
   */
  allowPartialPayment: boolean;
  /** Without it automatic payments aren't offered. */
  onPressManageAutoSpecialty?: () => void;
}

export class SpecialtyPayNowView extends BaseComponent<Props> {
  private renderPayment(account: AccountInfo) {
    const { allowPartialPayment, entry, isSubmitButtonDisabled, onChange, onPressCancel, onSubmit } = this.props;
    const { payNow, specialtyPayNow: texts } = this.labels.pharmacy;
    const amountDue = getAmountDue(account);
    // Comes before the pending check, so a member who owes nothing reads that no payment is needed
    // even if one is still being processed. Only an exact 0 matches, so `getAmountDue` has to give
    // 0 for a credit too: a balance of -4 is expected to end up here.
    if (amountDue === 0) return <BodyCopy>{texts.noPaymentContent.text}</BodyCopy>;
    // A member who owes 39 with a payment pending gets the notice in place of the form. The base
    // form refuses to send in that state as well, so the two checks must agree.
    if (isPaymentPending(account)) return <PendingPaymentContent />;
    // The warning about an unanswered payment doesn't disable Submit by itself. The form reads the
    // balance again on the press and decides then.
    return (
      <>
        {allowPartialPayment && <AmountChoice amountDue={amountDue} entry={entry} onChange={onChange} />}
        <Section>
          <SpecialtyMethodCard {...this.props} />
          <DisclaimerCopy>{payNow.disclaimer}</DisclaimerCopy>
          {this.props.isPaymentInDoubt && <InlineAlert alertType="warning">{payNow.unansweredPayment}</InlineAlert>}
        </Section>
        <ClosingButtons
          onPressPrimaryButton={onSubmit}
          onPressTextLink={onPressCancel}
          primaryButtonDisabled={isSubmitButtonDisabled}
          primaryButtonText={texts.primaryButtonText}
          textLinkText={texts.textLinkText}
        />
      </>
    );
  }

  private renderAutomaticPayments(account: AccountInfo, onPress: () => void) {
    const { subTitle, title } = this.labels.pharmacy.specialtyPayNow.automaticPayments;
    // The status brings the link and its text. `onPress` and `subject` follow the spread, so they
    // win over fields of the same name.
    return (
      <Section title={title}>
        <Line>{subTitle}</Line>
        <LineWithLink {...getEnrollmentStatus(this.labels, [account])} onPress={onPress} subject={title} />
      </Section>
    );
  }

  render() {
    const { account, alert, onPressManageAutoSpecialty, onPressPaymentHistory } = this.props;
    const { payNow, specialtyPayNow: texts } = this.labels.pharmacy;
    // Without an account, as before the first load or for a member who has none, just the title
    // remains. The form, automatic payments and history link all need one.
    return (
      <FormPage>
        {alert}
        <H1>{texts.memberContent.title}</H1>
        {account && (
          <>
            <BodyCopy>{`${texts.memberContent.member} ${getHolderName(account)}`}</BodyCopy>
            <AmountDue title={texts.amountDue.sectionLabel} tooltip={payNow.tooltip} value={getAmountDue(account)} />
            {this.renderPayment(account)}
            {onPressManageAutoSpecialty && this.renderAutomaticPayments(account, onPressManageAutoSpecialty)}
            <Section>
              <ArrowLink onPress={onPressPaymentHistory}>{payNow.paymentActivity}</ArrowLink>
            </Section>
          </>
        )}
      </FormPage>
    );
  }
}
