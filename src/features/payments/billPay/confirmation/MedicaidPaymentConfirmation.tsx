/*
 * Shows the amount and method that the cart in the app state holds, and offers the specialty
 * balance in the footer if it is above zero. The accounts and the load given to ScreenFocus come
 * from OutcomeScreen.
 */
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { OutcomeScreen } from "../shared/OutcomeScreen";
import { PaymentConfirmationView } from "./PaymentConfirmationView";
import { SpecialtyBalanceOffer } from "./SpecialtyBalanceOffer";

/** Confirms a payment to the home-delivery pharmacy. */
export class MedicaidPaymentConfirmation extends OutcomeScreen {
  private onPressMakeSpecialtyPayment = () => {
    const { accounts } = this.state;
    // A single account needs no choice of member. Several accounts, none, or accounts that haven't
    // loaded yet go to onPressMembers.
    if (accounts?.length === 1) this.onPressPayMember(accounts[0]);
    else this.onPressMembers();
  };

  render() {
    const { payAccountBalanceCart, specialtyAccountBalance } = this.appState;
    return (
      <PaymentConfirmationView
        amountPaid={payAccountBalanceCart.paymentAmount}
        footer={
          specialtyAccountBalance > 0 && (
            <SpecialtyBalanceOffer balance={specialtyAccountBalance} onPress={this.onPressMakeSpecialtyPayment} />
          )
        }
        onPressReturnToHome={this.onPressReturnToHome}
        paymentMethod={payAccountBalanceCart.selectedPbmPaymentMethod}
      >
        <ScreenFocus onFocus={this.load} />
      </PaymentConfirmationView>
    );
  }
}
