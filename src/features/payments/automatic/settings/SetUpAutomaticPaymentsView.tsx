/*
 * Shows the settings of an enrolled automatic payment: when it is charged, which method it uses,
 * and the ways to change or cancel it. The component declares no state. Its parent controls the
 * cancellation dialog through isDialogVisible and hears of each press through a callback.
 * Cancelling takes two steps: the link in the status line reports the wish, and the dialog's
 * primary button confirms it.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { AccountInfo, PaymentMethod } from "../../../../types";
import { BodyCopy, DialogBox, H1 } from "../../../../ui";
import { FormPage } from "../../../common/forms/FormPage";
import { Line } from "../../../common/Line";
import { getHolderName } from "../../billPay/shared/accountFacts";
import { ClosingButtons } from "../../billPay/shared/ClosingButtons";
import { LineWithLink } from "../../billPay/shared/LineWithLink";
import { MethodLines } from "../../billPay/shared/MethodLines";
import { Section } from "../../billPay/shared/Section";
import { isCard } from "../../methods/methodTexts";
import { getChargeRule, getEnrolledMethodName } from "../enrollmentTexts";

interface Props {
  account: AccountInfo;
  isDialogVisible: boolean;
  /** The one that is enrolled. */
  method: PaymentMethod;
  /**
   * Comes from the link beside the enrolled status, before the dialog. The confirmed cancellation
   * goes to onPressUnenroll.
   */
  onPressCancelEnrollment: () => void;
  /**
   * Serves both the dialog's secondary button and its onClose, so closing the dialog has the same
   * effect as declining.
   */
  onPressCancelUnenrollment: () => void;
  onPressChangeSettings: () => void;
  onPressDone: () => void;
  onPressUnenroll: () => void;
}

export class SetUpAutomaticPaymentsView extends BaseComponent<Props> {
  /**
   * The dialog stays in the tree and is shown or hidden by isVisible. DialogBox hands its Buttons
   * to the render function, which lets the body text stand above them.
   */
  private renderDialog() {
    const { isDialogVisible, onPressCancelUnenrollment, onPressUnenroll } = this.props;
    const { cancelEnrollmentDialogContent: texts, header } = this.labels.setUpAutomaticPayments;
    return (
      <DialogBox
        accessibilityLabel={header.cancelEnrollment}
        isVisible={isDialogVisible}
        onClose={onPressCancelUnenrollment}
        primaryMethod={onPressUnenroll}
        primaryText={texts.primaryText}
        secondaryMethod={onPressCancelUnenrollment}
        secondaryText={texts.secondaryText}
      >
        {({ Buttons }) => (
          <>
            <Line>{texts.body}</Line>
            <Buttons />
          </>
        )}
      </DialogBox>
    );
  }

  render() {
    const { account, method, onPressCancelEnrollment, onPressChangeSettings, onPressDone } = this.props;
    const { body, footer, header } = this.labels.setUpAutomaticPayments;
    // The checking account note needs both a method that isn't a card and an account that requires
    // ACH authorization. Without accountBalancePaymentInfo the result is undefined, and the note
    // is left out.
    const isChecking = !isCard(method) && account.accountBalancePaymentInfo?.achAuthorizationRequired;
    return (
      <FormPage>
        <H1>{this.labels.pharmacy.makePayment.automaticPaymentSection.title}</H1>
        <BodyCopy>{`${header.member} ${getHolderName(account)}`}</BodyCopy>
        <LineWithLink link={header.cancelEnrollment} onPress={onPressCancelEnrollment} text={header.statusEnrolled} />
        <Section title={body.automaticPaymentSettings}>
          <Line>{getChargeRule(this.labels, method, this.appState.selectedLanguage)}</Line>
        </Section>
        <Section title={body.paymentMethod}>
          <MethodLines
            expirationDate={method.expirationDate}
            name={getEnrolledMethodName(method)}
            note={isChecking ? body.checkingAccount : undefined}
          />
        </Section>
        <ClosingButtons
          onPressPrimaryButton={onPressDone}
          onPressTextLink={onPressChangeSettings}
          primaryButtonText={footer.done}
          textLinkText={footer.changeSettings}
        />
        {this.renderDialog()}
      </FormPage>
    );
  }
}
