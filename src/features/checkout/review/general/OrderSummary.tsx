/*
 * Shows the confirmation address and the order's total, and keeps Continue disabled while either
 * an address or a selected prescription is missing. The address is read whenever the screen gains
 * focus, so a change made on another screen shows on return. Comparing it with the one in state
 * decides whether the alert about a changed address appears.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { GET_MEMBER_PREFERENCES } from "../../../../network/endpoints";
import { PrescriptionCartCheckout } from "../../../../types";
import { ScreenLevelAlert } from "../../../../ui";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { OrderTotal } from "../../../common/orderCards";
import type { StepProps } from "../../steps/StepProps";
import { StepTitle } from "../../steps/StepTitle";
import { ReviewOrderEmail } from "./ReviewOrderEmail";

interface State {
  /** Absent until it has been read, empty when the member has none. */
  emailAddress?: string;
  isEmailAlertVisible: boolean;
}

/** A last step for plans that confirm orders by e-mail and charge the outstanding balance with them. */
export class OrderSummary extends BaseComponent<Pick<StepProps, "onDisabledContinue">, State> {
  state: State = { isEmailAlertVisible: false };

  componentDidUpdate() {
    // An address not read yet and an empty one block alike; render does tell them apart and leaves
    // the e-mail card out until the read is done.
    this.props.onDisabledContinue(!this.state.emailAddress || !this.checkout.selectedPrescriptions.length);
  }

  private get checkout() {
    return new PrescriptionCartCheckout(this.appState.prescriptionCart);
  }

  /**
   * On the first read the address in state is undefined, so before defaults to the new address and
   * no alert shows. An empty string isn't replaced by the default, so going from none to an
   * address does raise it. Reading the same address again gives false and also takes down an alert
   * that is still open.
   */
  private getMemberPreferences = () =>
    this.executeService(GET_MEMBER_PREFERENCES, ({ commercialSettings: { emailAddress = "" } }) =>
      this.setState(({ emailAddress: before = emailAddress }) => ({
        emailAddress,
        isEmailAlertVisible: Boolean(emailAddress) && emailAddress !== before,
      })),
    );

  private onPressDismissEmailAlert = () => this.setState({ isEmailAlertVisible: false });

  render() {
    const { emailAddress, isEmailAlertVisible } = this.state;
    const { pbmReview, reviewOrder } = this.labels.pharmacy;
    const { checkout } = this;
    return (
      <>
        <ScreenFocus onFocus={this.getMemberPreferences} />
        {isEmailAlertVisible && (
          <ScreenLevelAlert onDismissAlert={this.onPressDismissEmailAlert}>
            {reviewOrder.emailAlert.screenLevelAlert.message}
          </ScreenLevelAlert>
        )}
        <StepTitle title={pbmReview.orderSummary.orderSummary}>
          {emailAddress !== undefined && <ReviewOrderEmail email={emailAddress} />}
          <OrderTotal
            isPharmacyBalanceUsed={checkout.selectedPharmacyPrescriptions.length > 0}
            shippingCost={checkout.shippingCost}
            subTotal={checkout.totalCost}
          />
        </StepTitle>
      </>
    );
  }
}
