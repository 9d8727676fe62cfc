/*
 * Shows the result of an enrollment by looking it up in the accounts that are loaded on focus. The
 * navigation parameters carry just the member's id and the account number of the method; the
 * limit, the day and the name come from the loaded data. Until that data is there, the title and
 * the button show without the details.
 */
import { formatText } from "../../../../app/base/formatLabel";
import type { PaymentActions } from "../../../../navigation/actions";
import { BodyCopy, H1 } from "../../../../ui";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { FormPage } from "../../../common/forms/FormPage";
import { ArrowLink } from "../../billPay/shared/ArrowLink";
import { findAccount, getHolderName } from "../../billPay/shared/accountFacts";
import { ClosingButtons } from "../../billPay/shared/ClosingButtons";
import { OutcomeScreen } from "../../billPay/shared/OutcomeScreen";
import { Section } from "../../billPay/shared/Section";
import { EnrollmentInfo } from "./EnrollmentInfo";

/** Confirms an enrollment, with the settings as the server now has them. */
export class AutomaticPaymentsEnabledSpecialty extends OutcomeScreen {
  render() {
    const { accounts = [] } = this.state;
    const { enrolledPaymentMethodAccountNumber: enrolledNumber, selectedMemberUid } =
      this.getNavigationParams<PaymentActions.AGREE_AND_ENROLL_SPECIALTY_PRESSED>();
    const account = findAccount(accounts, selectedMemberUid);
    // The number alone isn't enough: the method must also have a frequency, so one that isn't
    // enrolled is passed over. If none fits, the recap is left out and the rest of the page still
    // shows.
    const method = account?.paymentMethods?.find((item) => item.frequency && item.accountNumber === enrolledNumber);
    const { formView, memberInfo, setUpAdditionalMembers, successContent } =
      this.labels.pharmacy.automaticPaymentsEnabledSpecialty;
    return (
      <FormPage>
        <ScreenFocus onFocus={this.load} />
        <H1>{successContent.title}</H1>
        <BodyCopy>{successContent.subTitle}</BodyCopy>
        {account && <BodyCopy>{formatText(memberInfo.memberName, getHolderName(account))}</BodyCopy>}
        {method && <EnrollmentInfo method={method} />}
        {accounts.length > 1 && (
          <Section>
            <ArrowLink onPress={this.onPressMembers}>{setUpAdditionalMembers.textLink}</ArrowLink>
          </Section>
        )}
        <ClosingButtons
          onPressPrimaryButton={this.onPressReturnToHome}
          primaryButtonText={formView.primaryButtonText}
        />
      </FormPage>
    );
  }
}
