/*
 * Renders up to two sections, one for the specialty balances of the members and one for the
 * balance of the home-delivery pharmacy. Their conditions are independent, so either can show
 * without the other. Presses go to the parent, for a member together with the account.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatCurrency } from "../../../../app/shared/texts";
import type { AccountInfo } from "../../../../types";
import { Line } from "../../../common/Line";
import { Amount } from "../shared/Amount";
import { ArrowLink } from "../shared/ArrowLink";
import { getAmountDue, getHolderName, isPaymentPending } from "../shared/accountFacts";
import { LineWithLink } from "../shared/LineWithLink";
import { Section } from "../shared/Section";

interface Props {
  accounts: AccountInfo[];
  onPressMakePbmPayment: () => void;
  onPressPayNow: (account: AccountInfo) => void;
  /** This member's payment counts as sent, even if the server doesn't say so yet. */
  paidMemberUid?: string;
  pbmBalance: number;
}

/** What a household still owes after a specialty payment. */
export class OpenBalances extends BaseComponent<Props> {
  private renderMember(account: AccountInfo) {
    const { payNow, paymentSent } = this.labels.pharmacy.paymentConfirmation.renderMemberAccountBalance.textLink;
    // Either sign is enough. Without the comparison with paidMemberUid, a member whose payment the
    // server doesn't report yet would be offered "Pay Now" again.
    const isSent = isPaymentPending(account) || account.memberUid === this.props.paidMemberUid;
    // Also passed as the subject, which tells equal links apart: Ben's is found as "Pay Now, Ben
    // Pell".
    const name = getHolderName(account);
    return (
      <LineWithLink
        isDisabled={isSent}
        key={account.memberUid}
        link={isSent ? paymentSent : payNow}
        onPress={() => this.props.onPressPayNow(account)}
        subject={name}
        text={`${name}: ${formatCurrency(account.accountBalance)}`}
      />
    );
  }

  render() {
    // The member section depends on the size of the household, counted before members with nothing
    // due are filtered out. Two accounts with 12 and 0 due still give the section, with one line
    // in it.
    const { accounts, onPressMakePbmPayment, pbmBalance } = this.props;
    const { accountBalance, currentBalances } = this.labels.pharmacy.paymentConfirmation;
    return (
      <>
        {accounts.length > 1 && (
          <Section title={currentBalances.title}>
            <Line>{currentBalances.text}</Line>
            {accounts.filter((account) => getAmountDue(account) > 0).map((account) => this.renderMember(account))}
          </Section>
        )}
        {pbmBalance > 0 && (
          <Section title={accountBalance.header.pbm}>
            <Amount value={pbmBalance} />
            <ArrowLink onPress={onPressMakePbmPayment}>{accountBalance.makePayment}</ArrowLink>
          </Section>
        )}
      </>
    );
  }
}
