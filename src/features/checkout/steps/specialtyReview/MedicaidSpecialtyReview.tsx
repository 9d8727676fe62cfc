/*
 * Runs the review of the specialty prescriptions: the method and the offered dates are local
 * state, while the addresses, the selected date and the prescriptions live in the shared cart. A
 * chosen method is written to both places. Method, address and prescriptions together form the
 * request for dates, and the answer puts a date back into the cart. Whether the step is complete
 * follows from the cart and the dates that belong to the current address.
 */
import { ReviewOrderActions } from "../../../../navigation/actions";
import { GET_ADDRESSES } from "../../../../network/endpoints";
import type { ShippingOption } from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import { getDefaultAddress, getHomeAddress } from "../../../common/addresses";
import { ReviewStep, type ReviewStepState } from "../ReviewStep";
import { refreshQuestions } from "../specialtyQuestions/refreshQuestions";
import { MedicaidSpecialtyReviewView } from "./MedicaidSpecialtyReviewView";
import {
  getInitialShippingDate,
  getShippingDatesFromResponse,
  getShippingDatesRequest,
  getShippingMethod,
  isColdPackToPOBox,
  isSignatureRequiredForDelivery,
  isSpecialtyOrderComplete,
  type ShippingMethod,
} from "./specialtyReviewRules";

interface State extends ReviewStepState {
  method?: ShippingMethod;
  /** From the last response, which may have been for another address. */
  shippingDates: string[];
}

/** The review of the specialty half: delivery or pickup, where, and on which day. No address is chosen for the member. */
export class MedicaidSpecialtyReview extends ReviewStep<State> {
  /**
   * The method is read back from the cart: a delivery address gives homeDelivery, otherwise a
   * pickup address gives storePickup. With neither it stays undefined, and no option is
   * preselected.
   */
  state: State = { hasLoadFailed: false, method: getShippingMethod(this.checkout.cart), shippingDates: [] };

  /**
   * Lives on the instance because it changes nothing on screen. It lasts as long as this mounted
   * step, so a new visit can warn again.
   */
  private hasSeenSignatureRequiredAlert = false;
  private prescriptionCount = this.checkout.selectedSpecialtyPrescriptions.length;

  componentDidMount() {
    // The cart is told of a restored method before the base class does its own mount work.
    if (this.state.method) this.storeMethod(this.state.method);
    super.componentDidMount();
  }

  componentDidUpdate() {
    super.componentDidUpdate();
    const { length } = this.checkout.selectedSpecialtyPrescriptions;
    if (length === this.prescriptionCount) return;
    // Stored before the load, so that an update caused by the load finds equal counts and returns
    // above instead of loading again.
    this.prescriptionCount = length;
    this.load();
  }

  /**
   * Undefined without a method, an address or a selected specialty prescription, since there is
   * then nothing to ask dates for.
   */
  protected get shippingRequest() {
    return getShippingDatesRequest(this.checkout, this.state.method);
  }

  protected get isColdPackToPOBox() {
    return isColdPackToPOBox(this.checkout);
  }

  /**
   * Unknown dates count as none, so while specialty prescriptions are selected the step stays
   * incomplete until the current answer contains the selected date.
   */
  protected get isComplete() {
    return isSpecialtyOrderComplete(this.checkout, this.offeredDates ?? []);
  }

  /** Absent until the response for the current address is here. */
  private get offeredDates() {
    // Undefined and empty mean different things to the view: undefined is "not known yet", an
    // empty array is "none offered" and brings up the alert about missing dates.
    return this.shippingRequest && this.isShippingCurrent ? this.state.shippingDates : undefined;
  }

  protected onShippingOptions(options: ShippingOption[]) {
    const shippingDates = getShippingDatesFromResponse(options);
    this.setState({ shippingDates });
    // Keeps the selected date if it is offered again, otherwise takes the first one: with 06-02
    // selected and 06-01 and 06-02 offered, 06-02 stays. An empty list gives undefined, which
    // clears the earlier date.
    this.onSelectDate(getInitialShippingDate(this.checkout.cart.specialty.selectedShippingDate, shippingDates));
  }

  /** The questions belong to the next step, but they tell whether a delivery needs a signature. */
  protected loadDetails() {
    // Both requests run side by side, and the combined promise rejects as soon as one of them
    // fails.
    return Promise.all([this.loadAddresses(), refreshQuestions(this)]);
  }

  private async loadAddresses() {
    const addresses = await this.execute(GET_ADDRESSES);
    // Checked after the wait, so that nothing is written to the app state if isLeft became true
    // during the request.
    if (this.isLeft) return;
    const { refreshInCarts, setDefaultAddress, setMemberAddresses, setSelectedAddress } = this.appStateActions.address;
    // The default address wins over the home address. With neither, the selected address is left
    // as it was.
    const selected = getDefaultAddress(addresses) ?? getHomeAddress(addresses);
    refreshInCarts(addresses);
    setMemberAddresses(addresses);
    setDefaultAddress(getDefaultAddress(addresses));
    if (selected) setSelectedAddress(selected);
  }

  /** Also drops the address of the other method, so that an order never carries two. */
  private storeMethod(method: ShippingMethod) {
    this.appStateActions.cart.setOrderForDelivery(method === "homeDelivery");
  }

  private onPressShippingOptions = (method: ShippingMethod) => {
    // A press on the active option must end here, or it would clear the date that is already
    // chosen.
    if (method === this.state.method) return;
    if (method === "homeDelivery") this.handleSignatureRequiredCheck();
    else this.props.setScreenLevelAlert(null);
    this.setState({ method });
    this.storeMethod(method);
    // The date was offered for the other method's address, so it goes. onShippingOptions sets a
    // new one when an answer for the new address arrives.
    this.onSelectDate(undefined);
  };

  private handleSignatureRequiredCheck() {
    if (this.hasSeenSignatureRequiredAlert) return;
    // Returns without setting the flag, so that questions which arrive later can still raise the
    // alert at the next switch to delivery.
    if (!isSignatureRequiredForDelivery(this.checkout.cart.specialty.specialtyQuestions)) return;
    this.hasSeenSignatureRequiredAlert = true;
    const message = this.labels.pharmacy.reviewOrder.specialtyReview.signatureRequired;
    this.props.setScreenLevelAlert({ alertType: "warning", message });
  }

  private onSelectDate = (date: string | undefined) => this.appStateActions.cart.setShippingDate(date);

  private onPressAddAddress = () => this.navigate(ReviewOrderActions.CHANGE_SPECIALTY_ADDRESS_OPTION_PRESSED);

  private onPressAddLocation = () => this.navigate(ReviewOrderActions.SELECT_STORE_BUTTON_PRESSED);

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.onFocus} />
        <MedicaidSpecialtyReviewView
          cart={this.checkout.cart}
          hasLoadFailed={this.state.hasLoadFailed}
          isPOBoxSelected={this.isColdPackToPOBox}
          method={this.state.method}
          onPressAddAddress={this.onPressAddAddress}
          onPressAddLocation={this.onPressAddLocation}
          onPressRetry={this.load}
          onPressShippingOptions={this.onPressShippingOptions}
          onRemovePrescription={this.onRemovePrescription}
          onSelectDate={this.onSelectDate}
          shippingDates={this.offeredDates}
        />
      </>
    );
  }
}
