/*
 * Draws the household's total, then one section per account with its balance and its automatic
 * payments, and last a link to the payment history. It holds no state: a press hands the account
 * of that section back to the screen, which does the navigating.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import type { AccountInfo } from "../../../../types";
import { H1, H3 } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import { Line } from "../../../common/Line";
import { getEnrollmentStatus } from "../../automatic/getEnrollmentStatus";
import { AmountDue } from "../shared/AmountDue";
import { ArrowLink } from "../shared/ArrowLink";
import { getAmountDue, getHolderName } from "../shared/accountFacts";
import { LineWithLink } from "../shared/LineWithLink";
import { Section } from "../shared/Section";

interface Props {
  accounts: AccountInfo[];
  onPressAutomaticPayments: (account: AccountInfo) => void;
  onPressPaymentHistory: () => void;
  onPressPayNow: (account: AccountInfo) => void;
  /**
   * Undefined until the first load has finished.
   */
  totalBalance?: string;
}

export class SpecialtyPayNowMultipleMembersView extends BaseComponent<Props> {
  /**
   * The name is part of both subjects because the same links repeat for each member. A screen
   * reader then hears "Pay Now, Ana Pell" rather than several equal links.
   */
  private renderMember(account: AccountInfo) {
    const { onPressAutomaticPayments, onPressPayNow } = this.props;
    const { makePayment, specialtyPayNowMultipleMembers: texts } = this.labels.pharmacy;
    const { title } = makePayment.automaticPaymentSection;
    const name = getHolderName(account);
    // The status is worked out from a list of accounts, so a list of one gives the status of this
    // member alone.
    const status = getEnrollmentStatus(this.labels, [account]);
    // The uid is the key, so it has to be unique within `accounts`. The balance is shown as the
    // account has it, while the link depends on the amount due: 0.75 gets a Pay Now link and -4
    // gets none.
    return (
      <Section key={account.memberUid}>
        <H3>{name}</H3>
        <LineWithLink
          link={getAmountDue(account) > 0 && makePayment.pharmacyAccountBalance.payNow}
          onPress={() => onPressPayNow(account)}
          subject={name}
          text={`${texts.memberContent.balance} ${formatCurrency(account.accountBalance)}`}
        />
        <LineWithLink
          link={status.link}
          onPress={() => onPressAutomaticPayments(account)}
          subject={`${title}, ${name}`}
          text={`${title}: ${status.text}`}
        />
      </Section>
    );
  }

  render() {
    const { accounts, onPressPaymentHistory, totalBalance } = this.props;
    const { payNow, specialtyPayNow, specialtyPayNowMultipleMembers: texts } = this.labels.pharmacy;
    // The title of the total is borrowed from the radio button of the single payment form, so
    // changing that label changes this page too.
    const { items } = specialtyPayNow.radioButtonContainer.radioButtonGroup;
    return (
      <FormPage>
        <H1>{texts.memberContent.title}</H1>
        <AmountDue title={items.totalBalance} tooltip={texts.tooltip} value={totalBalance} />
        <Section title={texts.memberPayments.title}>
          <Line>{texts.memberPayments.content}</Line>
        </Section>
        {accounts.map((account) => this.renderMember(account))}
        <Section>
          <ArrowLink onPress={onPressPaymentHistory}>{payNow.paymentActivity}</ArrowLink>
        </Section>
      </FormPage>
    );
  }
}
