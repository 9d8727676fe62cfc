import equal from "fast-deep-equal";
import { formatText } from "../../../../app/base/formatLabel";
import { NavigableComponent } from "../../../../app/base/NavigableComponent";
import { ReviewOrderActions } from "../../../../navigation/actions";
import { GET_ADDRESSES, GET_PAYMENT_ACCOUNTS, GET_SHIPPING_OPTIONS } from "../../../../network/endpoints";
import { PrescriptionCartCheckout, type ShippingOptionsRequest } from "../../../../types";
import { ScreenFocus } from "../../../../ui/headers/ScreenFocus";
import type { StepProps } from "../StepProps";
import { getPOBoxAlert, getRemovedAlert } from "../stepAlerts";
import { MedicaidPbmReviewView } from "./MedicaidPbmReviewView";
import {
  chooseDeliveryAddress,
  choosePaymentMethod,
  chooseShippingOption,
  getShippingOptionsRequest,
  isColdPackToPOBox,
  isPharmacyOrderComplete,
} from "./pbmReviewRules";

interface State {
  hasLoadFailed: boolean;
  /** What the cart's shipping option was offered for. It counts only while the cart still asks the same. */
  offeredFor?: ShippingOptionsRequest;
}

/** The review of the home-delivery half. It fills address, shipping and payment with the member's defaults. */
export class MedicaidPbmReview extends NavigableComponent<StepProps, State> {
  state: State = { hasLoadFailed: false };

  private askedFor?: ShippingOptionsRequest;
  private isLeft = false;
  private isPOBoxBannerVisible = false;
  private wasColdPackToPOBox = false;

  componentDidMount() {
    const { medicalProfileStep, setScreenLevelAlert } = this.props;
    if (medicalProfileStep) {
      const message = formatText(this.labels.pharmacy.reviewOrder.medicalProfileIncomplete, medicalProfileStep);
      setScreenLevelAlert({ alertType: "warning", message });
    }
    this.followCart();
  }

  componentDidUpdate() {
    this.followCart();
  }

  componentWillUnmount() {
    this.isLeft = true;
  }

  private get checkout() {
    return new PrescriptionCartCheckout(this.appState.prescriptionCart);
  }

  private get isShippingCurrent() {
    const request = getShippingOptionsRequest(this.checkout);
    return !request || equal(request, this.state.offeredFor);
  }

  private followCart() {
    this.props.onDisabledContinue(!this.isShippingCurrent || !isPharmacyOrderComplete(this.checkout));
    this.updatePOBoxBanner();
    this.loadShippingOptions();
  }

  /** Also runs when the member is back from a chooser, where a card may have been renewed or added. */
  private load = () => {
    if (this.state.hasLoadFailed) {
      this.askedFor = undefined;
      this.setState({ hasLoadFailed: false });
    }
    this.loadDefaultAddress().catch(this.onLoadFailed);
    this.loadPaymentMethod().catch(this.onLoadFailed);
  };

  private onLoadFailed = () => this.setState({ hasLoadFailed: true });

  private async loadDefaultAddress() {
    if (this.checkout.cart.pharmacy.deliveryAddress) return;
    const addresses = await this.execute(GET_ADDRESSES);
    if (this.isLeft || this.checkout.cart.pharmacy.deliveryAddress) return;
    await this.appStateActions.cart.setDeliveryAddress(
      chooseDeliveryAddress(addresses, this.appContext.state.memberProfile),
    );
  }

  private async loadPaymentMethod() {
    const methods = await this.execute(GET_PAYMENT_ACCOUNTS);
    if (this.isLeft) return;
    await this.appStateActions.cart.setPaymentMethod(
      choosePaymentMethod(methods, this.checkout.cart.pharmacy.paymentMethod),
    );
  }

  /** Asks once for each address, and again when a removal has taken the last cold pack out. */
  private async loadShippingOptions() {
    const payload = getShippingOptionsRequest(this.checkout);
    if (equal(payload, this.askedFor)) return;
    this.askedFor = payload;
    if (!payload) return;
    try {
      const { shippingOptions } = await this.execute(GET_SHIPPING_OPTIONS, { payload });
      if (this.isLeft || this.askedFor !== payload) return;
      const option = chooseShippingOption(shippingOptions, this.checkout.cart.pharmacy.selectedShippingOption);
      this.appStateActions.cart.updateSelectedShippingOption(option);
      this.setState({ offeredFor: payload });
    } catch {
      if (this.askedFor === payload) this.onLoadFailed();
    }
  }

  private updatePOBoxBanner() {
    const isRefused = isColdPackToPOBox(this.checkout);
    if (isRefused === this.wasColdPackToPOBox) return;
    this.wasColdPackToPOBox = isRefused;
    if (isRefused) this.props.setScreenLevelAlert(getPOBoxAlert(this.labels));
    else if (this.isPOBoxBannerVisible) this.props.setScreenLevelAlert(null);
    this.isPOBoxBannerVisible = isRefused;
  }

  private onFocus = () => {
    // The member may have dismissed the banner, and come back with another post-office box.
    if (isColdPackToPOBox(this.checkout)) this.wasColdPackToPOBox = false;
    this.updatePOBoxBanner();
    this.load();
  };

  private onRemovePrescription = () => {
    this.isPOBoxBannerVisible = false;
    this.props.setScreenLevelAlert(getRemovedAlert(this.labels));
  };

  private onPressChangeAddress = () =>
    this.navigate(ReviewOrderActions.CHANGE_ADDRESS_OPTION_PRESSED, { isFromSpecialty: false });

  private onPressChangePaymentOption = () => this.navigate(ReviewOrderActions.CHANGE_PAYMENT_OPTION_PRESSED);

  private onPressMoreOptions = () => this.navigate(ReviewOrderActions.MORE_OPTIONS_PRESSED);

  render() {
    return (
      <>
        <ScreenFocus onFocus={this.onFocus} />
        <MedicaidPbmReviewView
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
