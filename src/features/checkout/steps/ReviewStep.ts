import equal from "fast-deep-equal";
import { NavigableComponent } from "../../../app/base/NavigableComponent";
import { reportBug } from "../../../app/shared/reportBug";
import { GET_SHIPPING_OPTIONS } from "../../../network/endpoints";
import { PrescriptionCartCheckout, type ShippingOption, type ShippingOptionsRequest } from "../../../types";
import type { StepProps } from "./StepProps";

export interface ReviewStepState {
  hasLoadFailed: boolean;
  /** What the last shipping options were offered for. They count only while the cart still asks the same. */
  offeredFor?: ShippingOptionsRequest;
}

/**
 * What the reviews of both halves of the cart do: keep shipping in line with the address, refuse a cold pack to a
 * post-office box, and tell whether the member may go on. A subclass reads the cart in `render`, and hands `onFocus` to
 * a `ScreenFocus`.
 */
export abstract class ReviewStep<S = object> extends NavigableComponent<StepProps, ReviewStepState & S> {
  /** Once the member has moved on, a response must leave the cart alone. */
  protected isLeft = false;
  private askedFor?: ShippingOptionsRequest;
  private isPOBoxBannerVisible = false;
  private wasColdPackToPOBox = false;

  /** Absent while there is no address, or nothing to ship. */
  protected abstract get shippingRequest(): ShippingOptionsRequest | undefined;
  protected abstract get isColdPackToPOBox(): boolean;
  /** Whether this half can be ordered as it is, given that its shipping options are current. */
  protected abstract get isComplete(): boolean;
  /** Gets only the response for the current address. */
  protected abstract onShippingOptions(options: ShippingOption[]): void;
  /** Loads what else the step needs. Runs at the start, when the member is back from a chooser, and to try again. */
  protected abstract loadDetails(): Promise<unknown>;

  componentDidMount() {
    this.followCart();
  }

  componentDidUpdate() {
    this.followCart();
  }

  componentWillUnmount() {
    this.isLeft = true;
  }

  protected get checkout() {
    return new PrescriptionCartCheckout(this.appState.prescriptionCart);
  }

  protected get isShippingCurrent() {
    const request = this.shippingRequest;
    return !request || equal(request, this.state.offeredFor);
  }

  private followCart() {
    this.props.onDisabledContinue(!this.isShippingCurrent || !this.isComplete);
    this.updatePOBoxBanner();
    this.loadShippingOptions();
  }

  private update(change: Partial<ReviewStepState>) {
    this.setState((state) => ({ ...state, ...change }));
  }

  protected load = () => {
    if (this.state.hasLoadFailed) {
      this.askedFor = undefined;
      this.update({ hasLoadFailed: false });
    }
    this.loadDetails().catch(this.showLoadFailure);
  };

  private showLoadFailure = (failure: unknown) => {
    reportBug(failure);
    this.update({ hasLoadFailed: true });
  };

  /** Asks once for each address, and again when a removal has taken the last cold pack out. */
  private async loadShippingOptions() {
    const payload = this.shippingRequest;
    if (equal(payload, this.askedFor)) return;
    this.askedFor = payload;
    if (!payload) return;
    try {
      const { shippingOptions } = await this.execute(GET_SHIPPING_OPTIONS, { payload });
      if (this.isLeft || this.askedFor !== payload) return;
      this.onShippingOptions(shippingOptions);
      this.update({ offeredFor: payload });
    } catch (failure) {
      if (this.askedFor === payload) this.showLoadFailure(failure);
    }
  }

  private updatePOBoxBanner() {
    const isRefused = this.isColdPackToPOBox;
    if (isRefused === this.wasColdPackToPOBox) return;
    this.wasColdPackToPOBox = isRefused;
    const { text, title } = this.labels.pharmacy.reviewOrder.coldPackIndicator;
    if (isRefused) this.props.setScreenLevelAlert({ alertType: "error", message: text, title });
    else if (this.isPOBoxBannerVisible) this.props.setScreenLevelAlert(null);
    this.isPOBoxBannerVisible = isRefused;
  }

  protected onFocus = () => {
    // The member may have dismissed the banner, and come back with another post-office box.
    if (this.isColdPackToPOBox) this.wasColdPackToPOBox = false;
    this.updatePOBoxBanner();
    this.load();
  };

  protected onRemovePrescription = () => {
    const message = this.labels.pharmacy.reviewOrder.reviewOrderPrescriptionItem.prescriptionRemoved;
    this.isPOBoxBannerVisible = false;
    this.props.setScreenLevelAlert({ alertType: "confirm", isSticky: true, message });
  };
}
