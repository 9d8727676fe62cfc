/*
 * Draws the enrollment page from the props of the payment form: a notice while the account has a
 * payment pending, otherwise the limit, the method and the payment day. It keeps no state. The
 * limit field and the day selection report partial changes through `onChange`, and the changed
 * entry comes back as a prop, from which the error and the day are worked out again.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import type { AccountInfo } from "../../../../types";
import { BodyCopy, DisclaimerCopy, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import { Line } from "../../../common/Line";
import { AmountField } from "../../billPay/shared/AmountField";
import { ArrowLink } from "../../billPay/shared/ArrowLink";
import { getAmountDue, getHolderName, isAccountEnrolled, isPaymentPending } from "../../billPay/shared/accountFacts";
import { getMinimumPayment } from "../../billPay/shared/amounts";
import { ClosingButtons } from "../../billPay/shared/ClosingButtons";
import { Section } from "../../billPay/shared/Section";
import { SpecialtyMethodCard } from "../../billPay/specialty/SpecialtyMethodCard";
import type { SpecialtyFormProps } from "../../billPay/specialty/SpecialtyPaymentForm";
import { type EnrollmentEntry, isLimitAccepted } from "./enrollmentEntry";
import { SelectDate } from "./SelectDate";

export class ManageAutoSpecialtyView extends BaseComponent<SpecialtyFormProps<EnrollmentEntry>> {
  /**
   * Passes the changed field alone, so the days in the entry stay as they are.
   */
  private onChangeLimit = (paymentLimit: string) => this.props.onChange({ paymentLimit });

  /**
   * Uses the same check that makes `getEnrollmentTerms` return nothing, so the message shows
   * exactly when the limit keeps the terms from being built. An empty limit is accepted and gives
   * no message.
   */
  private getLimitError(amountDue: number) {
    if (isLimitAccepted(this.props.entry, amountDue)) return undefined;
    const { invalidMinimumPaymentAmount, invalidPaymentAmount } = this.labels.pharmacy.manageAutoSpecialty.errors;
    // With 45 due and a limit of 14.99 the message names the minimum of $15.00. With nothing due
    // there is no minimum to name, so the general text is used.
    return amountDue ? formatText(invalidMinimumPaymentAmount, getMinimumPayment(amountDue)) : invalidPaymentAmount;
  }

  /**
   * Replaces the whole form, including its submit button, so no enrollment can be sent from here.
   * What remains is the explanation and the link to the payment history.
   */
  private renderPending() {
    const { paymentLinksSection, pendingPaymentContent } = this.labels.pharmacy.manageAutoSpecialty;
    return (
      <>
        <BodyCopy>{pendingPaymentContent.content.paymentProcessing}</BodyCopy>
        <BodyCopy>{pendingPaymentContent.content.helpText}</BodyCopy>
        <Section>
          <ArrowLink onPress={this.props.onPressPaymentHistory}>
            {paymentLinksSection.paymentHistoryLink.textLink}
          </ArrowLink>
        </Section>
      </>
    );
  }

  private renderForm(account: AccountInfo) {
    const { entry, isSubmitButtonDisabled, onChange, onPressCancel, onSubmit, paymentMethod } = this.props;
    const { memberInfo, moreInfo, paymentInfo, primaryButtonText, textLinkText } =
      this.labels.pharmacy.manageAutoSpecialty;
    // Worked out once and handed to both the limit's error and the day selection, so that they
    // agree on whether something is due.
    const amountDue = getAmountDue(account);
    const status = isAccountEnrolled(account) ? memberInfo.enrolled : memberInfo.notEnrolled;
    return (
      <>
        <BodyCopy>{`${memberInfo.member} ${getHolderName(account)}`}</BodyCopy>
        <Line>{`${memberInfo.status} ${status}`}</Line>
        <Section title={paymentInfo.header}>
          <Line>{paymentInfo.subHeader}</Line>
          <AmountField
            errorMessage={this.getLimitError(amountDue)}
            label={paymentInfo.paymentLimit}
            onChange={this.onChangeLimit}
            value={entry.paymentLimit}
          />
          <DisclaimerCopy>{moreInfo}</DisclaimerCopy>
        </Section>
        <Section>
          <SpecialtyMethodCard {...this.props} />
        </Section>
        <SelectDate amountDue={amountDue} entry={entry} onChange={onChange} paymentMethod={paymentMethod} />
        <ClosingButtons
          onPressPrimaryButton={onSubmit}
          onPressTextLink={onPressCancel}
          primaryButtonDisabled={isSubmitButtonDisabled}
          primaryButtonText={primaryButtonText}
          textLinkText={textLinkText}
        />
      </>
    );
  }

  render() {
    // Without an account the page has just the alert and the title. The pending check needs the
    // account, so it comes second.
    const { account, alert } = this.props;
    return (
      <FormPage>
        {alert}
        <H1>{this.labels.pharmacy.makePayment.automaticPaymentSection.title}</H1>
        {account && (isPaymentPending(account) ? this.renderPending() : this.renderForm(account))}
      </FormPage>
    );
  }
}
