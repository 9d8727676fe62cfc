/*
 * Splits the placed order once into what was received and what failed, then shows the first part
 * and puts the second back into the cart. The screen draws from its own copy of the order, so
 * emptying the cart doesn't empty the screen.
 */
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../navigation/actions";
import { readOrderOutcome, refreshPrescriptions } from "../../common/prescriptions";
import { MedicaidConfirmationView } from "./MedicaidConfirmationView";
import { separateFailedPrescriptions } from "./separateFailedPrescriptions";

interface State {
  isBannerDismissed: boolean;
}

/**
 * Shows what the pharmacy received, and leaves only the failed prescriptions in the cart. Parameter:
 * `placeOrderResponse`, the response to `PLACE_ORDER`.
 */
export class MedicaidConfirmation extends NavigableComponent<object, State> {
  state: State = { isBannerDismissed: false };

  /** Taken before the cart is cleared. */
  private readonly order = separateFailedPrescriptions(
    readOrderOutcome(this.getNavigationParams<ReviewOrderActions.SUBMIT_ORDER_PRESSED>().placeOrderResponse),
    this.appContext.state.prescriptionCart,
  );

  /**
   * The order of the calls matters: clearing after the failed prescriptions were selected would
   * drop them again. The back action is set before the first wait, so it already works while the
   * cart is being updated.
   */
  async componentDidMount() {
    this.setNavigationParams({ onPressBack: this.onPressGoBackHome });
    const { cart } = this.appStateActions;
    await cart.clearCart();
    await cart.togglePrescriptions(this.order.failedPrescriptions);
    refreshPrescriptions(this);
  }

  private onDismissBanner = () => this.setState({ isBannerDismissed: true });

  private onPressGoBackHome = () => this.navigate(ReviewOrderActions.RETURN_TO_PHARAMCY_PRESSED);

  render() {
    // The failures stay in `order` after the banner is dismissed; only the flag hides it.
    const { failedPrescriptions, successfulCart } = this.order;
    return (
      <MedicaidConfirmationView
        cart={successfulCart}
        hasPartialError={failedPrescriptions.length > 0 && !this.state.isBannerDismissed}
        onDismissBanner={this.onDismissBanner}
        onPressReturnToPharmacy={this.onPressGoBackHome}
      />
    );
  }
}
