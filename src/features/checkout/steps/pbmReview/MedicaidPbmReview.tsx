/*
 * Fills the home-delivery half of the cart and hands it to a view for drawing. Addresses and
 * payment accounts are fetched side by side, the functions in pbmReviewRules pick one entry from
 * each list, and the pick is written to the cart through the app-state actions. The render reads
 * the cart, so a choice made on another screen and a default chosen here take the same path. The
 * protected members give the base class the shipping request, the completeness check and the
 * handling of shipping options.
 */
import { formatText } from "../../../../app/base/formatLabel";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { GET_ADDRESSES, GET_PAYMENT_ACCOUNTS } from "../../../../network/endpoints";
import type { ShippingOption } from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { ReviewStep, type ReviewStepState } from "../ReviewStep";
import { MedicaidPbmReviewView } from "./MedicaidPbmReviewView";
import {
  chooseDeliveryAddress,
  choosePaymentMethod,
  chooseShippingOption,
  getShippingOptionsRequest,
  isColdPackToPOBox,
  isPharmacyOrderComplete,
} from "./pbmReviewRules";

interface State extends ReviewStepState {
  /** The member's addresses and payment methods have arrived, so what the cart lacks isn't on file. */
  areDetailsKnown: boolean;
}

/** The review of the home-delivery half. It fills address, shipping and payment with the member's defaults. */
export class MedicaidPbmReview extends ReviewStep<State> {
  state: State = { areDetailsKnown: false, hasLoadFailed: false };

  componentDidMount() {
    const { medicalProfileStep, setScreenLevelAlert } = this.props;
    if (medicalProfileStep) {
      const message = formatText(this.labels.pharmacy.reviewOrder.medicalProfileIncomplete, medicalProfileStep);
      setScreenLevelAlert({ alertType: "warning", message });
    }
    super.componentDidMount();
  }

  /**
   * Worked out from the cart on each read, so another address or the removal of a cold-pack item
   * yields a different request.
   */
  protected get shippingRequest() {
    return getShippingOptionsRequest(this.checkout);
  }

  protected get isColdPackToPOBox() {
    return isColdPackToPOBox(this.checkout);
  }

  protected get isComplete() {
    return isPharmacyOrderComplete(this.checkout);
  }

  /**
   * Matches by shipping type and stores the record from the new list: a two-day choice at 17.0
   * becomes the two-day record at 21.0. With neither that type nor standard delivery on offer, the
   * cart gets undefined.
   */
  protected onShippingOptions(options: ShippingOption[]) {
    const { selectedShippingOption } = this.checkout.cart.pharmacy;
    this.appStateActions.cart.updateSelectedShippingOption(chooseShippingOption(options, selectedShippingOption));
  }

  /** On another screen, an address may have been corrected, and a card renewed or added. */
  protected async loadDetails() {
    await Promise.all([this.loadAddress(), this.loadPaymentMethod()]);
    // Reached only when both loads have resolved. If either rejects, the flag stays as it was, so
    // a failed first load doesn't make an absent address look like one that isn't on file.
    this.setState({ areDetailsKnown: true });
  }

  private async loadAddress() {
    const addresses = await this.execute(GET_ADDRESSES);
    // Checked after the wait, because the step can be left while the request runs. The cart is
    // then not touched.
    if (this.isLeft) return;
    const { address, cart } = this.appStateActions;
    address.refreshInCarts(addresses);
    // An address in the cart is kept, so a reload doesn't replace the member's choice with the
    // default.
    if (this.checkout.cart.pharmacy.deliveryAddress) return;
    await cart.setDeliveryAddress(chooseDeliveryAddress(addresses, this.appContext.state.memberProfile));
  }

  private async loadPaymentMethod() {
    const methods = await this.execute(GET_PAYMENT_ACCOUNTS);
    if (this.isLeft) return;
    // Unlike the address, the method is set on each load. If the cart's method isn't in the list
    // and there is no default, this sets null and so clears it.
    await this.appStateActions.cart.setPaymentMethod(
      choosePaymentMethod(methods, this.checkout.cart.pharmacy.paymentMethod),
    );
  }

  private onPressChangeAddress = () =>
    this.navigate(ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED, { isFromSpecialty: false });

  private onPressChangePaymentOption = () => this.navigate(ReviewOrderActions.CHANGE_PAYMENT_OPTION_PRESSED);

  private onPressMoreOptions = () => this.navigate(ReviewOrderActions.MORE_OPTIONS_PRESSED);

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.onFocus} />
        <MedicaidPbmReviewView
          areDetailsKnown={this.state.areDetailsKnown}
          cart={this.checkout.cart}
          hasLoadFailed={this.state.hasLoadFailed}
          isShippingCurrent={this.isShippingCurrent}
          onPressChangeAddress={this.onPressChangeAddress}
          onPressChangePaymentOption={this.onPressChangePaymentOption}
          onPressMoreOptions={this.onPressMoreOptions}
          onPressRetry={this.load}
          onRemovePrescription={this.onRemovePrescription}
        />
      </>
    );
  }
}
