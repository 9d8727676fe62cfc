/*
 * Shows the specialty payment from the cart in the app state, followed by what the household can
 * still pay. OutcomeScreen supplies the accounts, their loading and the way to another member's
 * payment; only the way to the pharmacy payment is added here.
 */
import { PaymentActions } from "../../../../navigation/actions";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { OutcomeScreen } from "../shared/OutcomeScreen";
import { OpenBalances } from "./OpenBalances";
import { PaymentConfirmationView } from "./PaymentConfirmationView";

/** Confirms a payment to the specialty pharmacy. */
export class PaymentSpecialtyConfirmation extends OutcomeScreen {
  private onPressMakePbmPayment = () => this.navigate(PaymentActions.PAY_NOW_PHARMACY_PRESSED);

  render() {
    const { payAccountBalanceCart, pbmAccountBalance } = this.appState;
    // Unset until loaded. OpenBalances reads the length of the list, so it is rendered only once
    // there is one.
    const { accounts } = this.state;
    // The member who has just paid, as named by the navigation that submitted the payment.
    // OpenBalances needs it to mark that payment as sent.
    const { selectedMemberUid } = this.getNavigationParams<PaymentActions.SUBMIT_SPECIALTY_PAYMENT_PRESSED>();
    return (
      <PaymentConfirmationView
        accountName={this.labels.pharmacy.paymentConfirmation.amountPaid.title.specialty}
        amountPaid={payAccountBalanceCart.paymentAmount}
        onPressReturnToHome={this.onPressReturnToHome}
        paymentMethod={payAccountBalanceCart.selectedSpecialtyPaymentMethod}
      >
        <ScreenFocus onFocus={this.load} />
        {accounts && (
          <OpenBalances
            accounts={accounts}
            onPressMakePbmPayment={this.onPressMakePbmPayment}
            onPressPayNow={this.onPressPayMember}
            paidMemberUid={selectedMemberUid}
            pbmBalance={pbmAccountBalance}
          />
        )}
      </PaymentConfirmationView>
    );
  }
}
