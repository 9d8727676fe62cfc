/*
 * Shows the result of unenrolling and offers ways on: enrolling the same member again, going to
 * the other members, or returning home. The member comes from the navigation parameters, so the
 * name can show before anything is loaded. The list of accounts comes from the state of the base
 * class, loaded when the screen gets focus, and decides just whether the link to the other members
 * appears.
 */
import { PaymentActions } from "../../../../navigation/actions";
import { BodyCopy, H1 } from "../../../../ui";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { FormPage } from "../../../common/forms/FormPage";
import { Line } from "../../../common/Line";
import { ArrowLink } from "../../billPay/shared/ArrowLink";
import { getHolderName } from "../../billPay/shared/accountFacts";
import { ClosingButtons } from "../../billPay/shared/ClosingButtons";
import { LineWithLink } from "../../billPay/shared/LineWithLink";
import { OutcomeScreen } from "../../billPay/shared/OutcomeScreen";
import { Section } from "../../billPay/shared/Section";

/** Confirms that an account no longer pays automatically. */
export class AutomaticPaymentsDisabled extends OutcomeScreen {
  /**
   * Taken from the parameters of the unenrolling step. It may be absent, in which case the
   * member's section is left out.
   */
  private get account() {
    return this.getNavigationParams<PaymentActions.AUTOMATIC_PAYMENTS_UNENROLL_PRESSED>().selectedSpecialtyAccount;
  }

  private onPressSetUp = () =>
    this.navigate(PaymentActions.MANAGE_AUTO_SPECIALTY_PRESSED, { selectedMemberUid: this.account?.memberUid });

  render() {
    const { account } = this;
    // Empty until the accounts are there, which keeps the link to further members hidden for the
    // time being.
    const { accounts = [] } = this.state;
    const texts = this.labels.automaticPaymentsDisabled;
    return (
      <FormPage>
        <ScreenFocus onFocus={this.load} />
        <H1>{texts.youHaveUnenrolled}</H1>
        <BodyCopy>{texts.unerolledDisclaimer}</BodyCopy>
        {account && (
          <Section>
            <Line>{`${texts.member} ${getHolderName(account)}`}</Line>
            <LineWithLink link={texts.setUp} onPress={this.onPressSetUp} text={texts.status} />
          </Section>
        )}
        {accounts.length > 1 && (
          <Section>
            <ArrowLink onPress={this.onPressMembers}>{texts.setUpAdditionalMembers}</ArrowLink>
          </Section>
        )}
        <ClosingButtons onPressPrimaryButton={this.onPressReturnToHome} primaryButtonText={texts.returnToHome} />
      </FormPage>
    );
  }
}
